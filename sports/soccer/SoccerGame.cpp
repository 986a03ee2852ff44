/*
 * Plays a soccer match one action at a time. Each call of PlayNextAction finds the man on the ball
 * and his opponent, lets them contest a pass, move or shot, and closes the match once it is
 * finished. Ball position, score and statistics are shared by all these steps, and the position is
 * relative to the side in possession. HomeSide and VisitorSide are built from the teams and their
 * statistics, so they have to be rebuilt with NumberPlayers when line-ups change. Substitutions
 * and tactics changed for the match are undone at its close.
 */
#include "SoccerGame.h"
#include "JsonConverter.h"
#include "Logger.h"
#include "RandomExtension.h"
#include "SharedList.h"
#include "SoccerDataContainer.h"
#include "SoccerGameHelper.h"
#include "SoccerSeason.h"
#include "SoccerTeam.h"

SAVED(SoccerGame, HomeTeam, VisitorTeam, IsBallAtHomeTeam, CurrentBallPositionX, CurrentBallPositionY, HomeScore, VisitorScore, HomeTeamStats,
      VisitorTeamStats, CoachTeamId, GameConfig, ActionsPlayed, isShootingFreeKick, assistPlayerId, isRealAssist, movingPlayerId,
      isBallFromGoalKeeper, MessageToDisplay, RemainingSubs, LastLoopGoalPlayerId, LastLoopStopPlayerId, homeTeamOriginalStrategiesJson,
      visitorTeamOriginalStrategiesJson, mapHomeSubReplacedAndReplacingId, mapVisitorSubReplacedAndReplacingId)
UNSAVED(SoccerGame, GameMetadata, HomeSide, VisitorSide)

namespace {

constexpr int MAX_EXTRA_ACTIONS = 1000;     // an overtime without a goal ends here

// The pitch from the other end.
SoccerPlayer::PositionType Mirror(SoccerPlayer::PositionType line) {
    // Only Defense and Attack swap. Middle, Goalkeeper and ReadyToShoot stay as they are, and so a
    // ball that is ready to be shot still leads FindDefender to the keeper.
    if (line == SoccerPlayer::Defense) return SoccerPlayer::Attack;
    return line == SoccerPlayer::Attack ? SoccerPlayer::Defense : line;
}

}

SoccerGame::SoccerGame() : GameMetadata(SoccerDataContainer::Instance().SoccerGameMetadata) {}

SoccerGame::SoccerGame(const std::shared_ptr<SoccerTeam>& homeTeam, const std::shared_ptr<SoccerTeam>& awayTeam) : SoccerGame() {
    HomeTeam = homeTeam;
    VisitorTeam = awayTeam;
    // Line-ups are checked before NumberPlayers builds the sides from them, and AdjustBallOwner
    // comes last because it searches those sides.
    HomeTeam->CheckLineupSanity();
    VisitorTeam->CheckLineupSanity();
    NumberPlayers();
    HomeTeamStats.Reserve(HomeTeam->ListPlayers.size());
    VisitorTeamStats.Reserve(VisitorTeam->ListPlayers.size());
    AdjustBallOwner();
}

void SoccerGame::PrepareStrategiesForCoachGames() {
    // Kept as text, so later changes to the teams' tactics can't reach it, and saved with the
    // match, so ClosingGame can still restore them after a reload.
    homeTeamOriginalStrategiesJson = JsonConverter::ToJson(HomeTeam->GetStrategies());
    visitorTeamOriginalStrategiesJson = JsonConverter::ToJson(VisitorTeam->GetStrategies());
}

void SoccerGame::NumberPlayers() {
    HomeSide = SoccerGameSide(*HomeTeam, HomeTeamStats);
    VisitorSide = SoccerGameSide(*VisitorTeam, VisitorTeamStats);
}

bool SoccerGame::BindToSeason(const SoccerSeason& season) {
    for (auto* team : {&HomeTeam, &VisitorTeam}) {
        // Holds on to the saved club while its place in the match is given to the live one.
        const auto copy = *team;
        const auto live = copy ? season.GetTeamById(copy->Id) : nullptr;
        if (!live) continue;                // an opponent from outside the league
        for (auto& player : live->ListPlayers) {
            const auto saved = copy->GetPlayerById(player->Id);
            // A player the saved club doesn't know is taken out of the line-up, so that nobody is
            // on the pitch who wasn't there when the match was saved.
            player->CurrentLineupWing = saved ? saved->CurrentLineupWing : SoccerPlayer::None;
            if (saved) player->CurrentLineupPosition = saved->CurrentLineupPosition;
        }
        live->SetStrategies(copy->GetStrategies());
        *team = live;
    }
    return true;
}

bool SoccerGame::IsOvertime() const { return GameMetadata && ActionsPlayed >= GameMetadata->ActionsPerGame; }
// With 200 actions per game, a 1-1 at action 200 ends a league match but goes on in an elimination
// game until the scores differ. Without metadata the match counts as finished, which also keeps
// PlayNextAction from reading it.
bool SoccerGame::IsFinished() const { return !GameMetadata || (IsOvertime() && (!GameConfig.IsEliminationGame || HomeScore != VisitorScore)); }
// Dividing as double keeps the fraction until the end: 45 of 200 actions is 22.5, cut to 22.
// Overtime goes above 100.
int SoccerGame::GameProgress() const { return GameMetadata ? int(double(ActionsPlayed) / GameMetadata->ActionsPerGame * 100) : 0; }

// An id that isn't the home team's is taken for the visitors', here and in GetScoreByTeamId.
SoccerTeam& SoccerGame::GetPlayerTeam(const QString& teamId) const { return teamId == HomeTeam->Id ? *HomeTeam : *VisitorTeam; }
int SoccerGame::GetScoreByTeamId(const QString& teamId) const { return teamId == HomeTeam->Id ? HomeScore : VisitorScore; }

std::shared_ptr<SoccerTeam> SoccerGame::WinnerTeam() const {
    return HomeScore == VisitorScore ? nullptr : HomeScore > VisitorScore ? HomeTeam : VisitorTeam;
}
std::shared_ptr<SoccerTeam> SoccerGame::LoserTeam() const {
    return HomeScore == VisitorScore ? nullptr : HomeScore > VisitorScore ? VisitorTeam : HomeTeam;
}

SoccerGameStats* SoccerGame::GetGameStats(const SoccerPlayer& player, bool addToStats) {
    const bool isHome = HomeTeam->GetPlayerById(player.Id) != nullptr;
    auto& lines = isHome ? HomeTeamStats : VisitorTeamStats;
    const auto known = lines.find(player.Id);
    if (known != lines.end()) return &lines.AtPlace(known - lines.begin());
    if (!addToStats) return nullptr;
    lines.Add(player.Id, {player.Id, player.Position});
    // The sides were built from the statistics as they were before this line was added, so they
    // are built again.
    NumberPlayers();
    return &lines.AtPlace(lines.size() - 1);
}

SoccerPlayer* SoccerGame::FindBallOwner() {
    // Who beat his man stays on the ball as long as he is on the pitch; otherwise the nearest
    // player takes it.
    if (!movingPlayerId.isEmpty())
        for (auto& man : SideWithBall().OnPitch())
            if (man.player->Id == movingPlayerId) return man.player;
    // ReadyToShoot is a place for the ball and not a line of players, so the shooter is sought
    // among the forwards.
    const bool isShot = CurrentBallPositionY == SoccerPlayer::ReadyToShoot;
    return SideWithBall().FindNearest(CurrentBallPositionX, isShot ? SoccerPlayer::Attack : CurrentBallPositionY);
}

SoccerPlayer* SoccerGame::FindDefender(PositionType line) {
    return line == SoccerPlayer::ReadyToShoot ? DefensiveSide().FindKeeper() : DefensiveSide().FindNearest(CurrentBallPositionX, line);
}

void SoccerGame::PlayNextAction() {
    if (IsFinished()) return Logger::Log("Game is over!");
    if (!CoachTeamId.isEmpty() || HomeSide.IsEmpty()) NumberPlayers();      // who watches may have changed his side
    ++ActionsPlayed;
    MessageToDisplay = LastLoopGoalPlayerId = LastLoopStopPlayerId = QString();

    SoccerPlayer* ballOwner = FindBallOwner();
    // The defenders see the pitch from the other end: a ball in Attack is met by their Defense.
    SoccerPlayer* defender = FindDefender(Mirror(CurrentBallPositionY));
    bool keepsBall = ballOwner && defender;
    int range = 1;
    if (!ballOwner) ChangeBallOwner();              // a club without players
    if (keepsBall && CurrentBallPositionY == SoccerPlayer::Attack) {
        const int longShot = GetTeamWithBall().GetStrategies().GetFinalProbabilityToShootLongRange(GameMetadata->ProbabilityToShootLongRange);
        if (IsPlayingPatiently(*ballOwner)) {
            defender = FindDefender(SoccerPlayer::Attack);      // their forwards help out
            // A lost pass turns keepsBall false, which skips the shot or move below.
            keepsBall = PassPatiently(*ballOwner, *defender);
        } else if (RandomExtension::RollD100() < longShot) {
            // Moving the ball here makes the shot part of this same action, with the keeper as
            // opponent and range 2 instead of 1.
            CurrentBallPositionY = SoccerPlayer::ReadyToShoot;
            defender = FindDefender(CurrentBallPositionY);
            range = 2;
        }
    }
    if (keepsBall) {
        if (CurrentBallPositionY == SoccerPlayer::ReadyToShoot) ShootToGoal(*ballOwner, *defender, range);
        else MovingByDefenseOrPassing(*ballOwner, *defender);
    }
    // Only a tied elimination game gets this far. The side with the ball is given the deciding
    // goal, so with 200 actions per game the match ends at action 1200 at the latest.
    if (ActionsPlayed >= GameMetadata->ActionsPerGame + MAX_EXTRA_ACTIONS && !IsFinished()) ++(IsBallAtHomeTeam ? HomeScore : VisitorScore);
    // Runs in the same call as the last action, and just once, since the next call returns at the
    // top.
    if (IsFinished()) ClosingGame();
}

// In front of the goal one can wait for the better moment, but not twice in a row.
bool SoccerGame::IsPlayingPatiently(const SoccerPlayer& ballOwner) const {
    // Half the passing rating up to a cap: a rating of 80 gives 40, but a cap of 30 leaves 30. The
    // team's tactics then adjust it, and the player's own strategy moves it by 5.
    int chance = std::min(ballOwner.PassingRating / 2, GameMetadata->MaxPassingPatienceProbability);
    chance = GetTeamWithBall().GetStrategies().GetFinalProbabilityToUsePassingPatience(chance);
    if (ballOwner.Strategy == SoccerPlayer::OFFENSE_SHOT) chance -= 5;
    if (ballOwner.Strategy == SoccerPlayer::OFFENSE_PASS) chance += 5;
    const bool hasJustArrived = !assistPlayerId.isEmpty() && !isRealAssist;
    return !hasJustArrived && RandomExtension::RollD100() < chance;
}

// A short pass to another forward, under pressure. Whether it arrives.
bool SoccerGame::PassPatiently(SoccerPlayer& ballOwner, SoccerPlayer& defender) {
    Contest contest = StartContest(defender);
    if (IsOvertime()) contest.attack += 15;
    const int attackers = SideWithBall().Count(SoccerPlayer::Attack);
    const int defenders = DefensiveSide().Count(SoccerPlayer::Defense);
    // Outnumbering helps whoever has more men: three forwards against two defenders add 10 to the
    // attack, equal numbers add nothing.
    if (attackers > defenders) contest.attack += 10;
    if (defenders > attackers) contest.defence += 10;

    const auto result = Decide(SoccerGameHelper::TryToPass(ballOwner, defender, 1, contest.attack, contest.defence), ballOwner, defender);
    OwnerStats(ballOwner).OnPass(result.IsSuccess);
    // Cleared whether or not the pass arrives, so that the next action looks for the nearest
    // player again.
    movingPlayerId = QString();
    if (!result.IsSuccess) {
        LoseBallTo(defender);
        return false;
    }
    for (auto& receiver : SideWithBall().OnPitch()) {
        // The first other forward in the side's order receives the ball and sets its wing. Without
        // one, the ball stays where it is and no assist is noted.
        if (receiver.player == &ballOwner || receiver.line != SoccerPlayer::Attack) continue;
        if (RandomExtension::RollD100() <= 14) {
            assistPlayerId = ballOwner.Id;
            isRealAssist = true;
        }
        CurrentBallPositionX = receiver.wing;
        break;
    }
    return true;
}

void SoccerGame::MoveBallForward(int lines) {
    // The ball can't go past ReadyToShoot, however many lines it is moved.
    CurrentBallPositionY = PositionType(std::min<int>(CurrentBallPositionY + lines, SoccerPlayer::ReadyToShoot));
    AdjustBallOwner();
}

void SoccerGame::AdjustBallOwner() {
    // At either end the ball keeps its wing.
    if (CurrentBallPositionY == SoccerPlayer::Goalkeeper || CurrentBallPositionY == SoccerPlayer::ReadyToShoot) return;
    const auto* nearest = SideWithBall().FindNearest(CurrentBallPositionX, CurrentBallPositionY);
    if (nearest) CurrentBallPositionX = nearest->CurrentLineupWing;
}

void SoccerGame::ChangeBallOwner() {
    movingPlayerId = assistPlayerId = QString();
    isShootingFreeKick = isRealAssist = isBallFromGoalKeeper = false;
    // Possession changes before the tactics are read, so the goal kick below follows those of the
    // side that now has the ball.
    IsBallAtHomeTeam = !IsBallAtHomeTeam;
    if (CurrentBallPositionY == SoccerPlayer::Goalkeeper) {
        // A long goal kick is a gift when the keeper can't place it.
        const bool isLong = RandomExtension::RollD100() < GetTeamWithBall().GetStrategies().GetFinalProbabilityForLongGoaliePass(GameMetadata->ProbabilityToDoLongGoaliePass);
        CurrentBallPositionY = isLong ? SoccerPlayer::Middle : SoccerPlayer::Defense;
        const auto* keeper = SideWithBall().FindKeeper();
        // With a passing rating of 70, a long kick is marked at a roll of 71 but not at 70.
        isBallFromGoalKeeper = isLong && keeper && RandomExtension::RollD100() > keeper->PassingRating;
    } else CurrentBallPositionY = Mirror(CurrentBallPositionY);
    AdjustBallOwner();
}

void SoccerGame::ClosingGame() {
    // Only the team the user coaches has its line-up put back.
    if (!CoachTeamId.isEmpty()) ResetSubsAndLineup(GetPlayerTeam(CoachTeamId));
    if (!GameConfig.IsMpMode) {
        const auto finish = [&](const SoccerTeam& team, SoccerGameSide& side, SoccerStatsByPlayer& report, int own, int other) {
            for (int number = 0; auto& player : team.ListPlayers)
                player->FinishGame(own > other, own == other, other == 0, side.StatsOf(*player, number++, report));
        };
        finish(*HomeTeam, HomeSide, HomeTeamStats, HomeScore, VisitorScore);
        finish(*VisitorTeam, VisitorSide, VisitorTeamStats, VisitorScore, HomeScore);
    }
    // What was changed during the match was for the match.
    const auto restore = [](SoccerTeam& team, const QString& json) {
        SoccerGameStrategies original;
        // Without a stored text, as when PrepareStrategiesForCoachGames wasn't called, the team
        // keeps its present tactics.
        if (!json.isEmpty() && SavedJson::Read(json.toUtf8(), original)) team.SetStrategies(original);
    };
    restore(*HomeTeam, homeTeamOriginalStrategiesJson);
    restore(*VisitorTeam, visitorTeamOriginalStrategiesJson);
}

std::vector<std::shared_ptr<SoccerPlayer>> SoccerGame::GetPotentialSubs(const QString& teamId) const {
    const auto& substituted = teamId == HomeTeam->Id ? mapHomeSubReplacedAndReplacingId : mapVisitorSubReplacedAndReplacingId;
    auto players = GetPlayerTeam(teamId).ListPlayers;
    // The map's keys are the players who went off, so they can't come back on. The erasing works
    // on a copy of the list.
    std::erase_if(players, [&](auto& player) { return player->IsOnPitch() || substituted.contains(player->Id); });
    return players;
}

void SoccerGame::SubPlayer(const QString& teamId, const QString& replacedPlayerId, const QString& replacingPlayerId) {
    if (!CanSub()) return;
    const bool isHome = teamId == HomeTeam->Id;
    const auto replaced = GetPlayerTeam(teamId).GetPlayerById(replacedPlayerId);
    const auto replacing = FindById(GetPotentialSubs(teamId), replacingPlayerId);
    // An impossible change is ignored and costs no substitution.
    if (!replaced || !replacing || !replaced->IsOnPitch()) return;
    replacing->CurrentLineupPosition = replaced->CurrentLineupPosition;
    // The wing is what puts a man on the pitch: the substitute takes it over and the other is left
    // with None.
    replacing->CurrentLineupWing = std::exchange(replaced->CurrentLineupWing, SoccerPlayer::None);
    (isHome ? mapHomeSubReplacedAndReplacingId : mapVisitorSubReplacedAndReplacingId)[replacedPlayerId] = replacingPlayerId;
    // Adds a line of statistics for a substitute who has none yet.
    for (auto& changed : {replaced, replacing}) GetGameStats(*changed, true)->IsReplacingOrIsReplaced = true;
    // A man who went off can't keep the ball; the next action finds the nearest one.
    if (movingPlayerId == replacedPlayerId) movingPlayerId = QString();
    --RemainingSubs;
    NumberPlayers();
}

// The latest first, so that a substitute who was replaced himself leads back to the one who started.
void SoccerGame::ResetSubsAndLineup(SoccerTeam& team) {
    const auto& substitutions = team.Id == HomeTeam->Id ? mapHomeSubReplacedAndReplacingId : mapVisitorSubReplacedAndReplacingId;
    for (auto& [replacedId, replacingId] : std::views::reverse(substitutions.values_container())) {
        const auto replaced = team.GetPlayerById(replacedId), replacing = team.GetPlayerById(replacingId);
        // If B came on for A and then C for B, B first takes the wing back from C and then gives
        // it to A, leaving B and C with None. In the other order A would get None.
        if (replaced && replacing) replaced->CurrentLineupWing = std::exchange(replacing->CurrentLineupWing, SoccerPlayer::None);
    }
}
