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
UNSAVED(SoccerGame, GameMetadata)

namespace {

constexpr int MAX_EXTRA_ACTIONS = 1000;     // an overtime without a goal ends here

// The pitch from the other end.
SoccerPlayer::PositionType Mirror(SoccerPlayer::PositionType line) {
    if (line == SoccerPlayer::Defense) return SoccerPlayer::Attack;
    return line == SoccerPlayer::Attack ? SoccerPlayer::Defense : line;
}

}

SoccerGame::SoccerGame() : GameMetadata(SoccerDataContainer::Instance().SoccerGameMetadata) {}

SoccerGame::SoccerGame(const std::shared_ptr<SoccerTeam>& homeTeam, const std::shared_ptr<SoccerTeam>& awayTeam) : SoccerGame() {
    HomeTeam = homeTeam;
    VisitorTeam = awayTeam;
    PrepareStrategiesForCoachGames();
    AdjustBallOwner();
}

void SoccerGame::PrepareStrategiesForCoachGames() {
    homeTeamOriginalStrategiesJson = JsonConverter::ToJson(HomeTeam->GetStrategies());
    visitorTeamOriginalStrategiesJson = JsonConverter::ToJson(VisitorTeam->GetStrategies());
    HomeTeam->CheckLineupSanity();
    VisitorTeam->CheckLineupSanity();
}

bool SoccerGame::BindToSeason(const SoccerSeason& season) {
    for (auto* team : {&HomeTeam, &VisitorTeam}) {
        const auto copy = *team;
        const auto live = copy ? season.GetTeamById(copy->Id) : nullptr;
        if (!live) continue;                // an opponent from outside the league
        for (auto& player : live->ListPlayers) {
            const auto saved = copy->GetPlayerById(player->Id);
            player->CurrentLineupWing = saved ? saved->CurrentLineupWing : SoccerPlayer::None;
            if (saved) player->CurrentLineupPosition = saved->CurrentLineupPosition;
        }
        live->SetStrategies(copy->GetStrategies());
        *team = live;
    }
    return true;
}

bool SoccerGame::IsOvertime() const { return GameMetadata && ActionsPlayed >= GameMetadata->ActionsPerGame; }
bool SoccerGame::IsFinished() const { return !GameMetadata || (IsOvertime() && (!GameConfig.IsEliminationGame || HomeScore != VisitorScore)); }
int SoccerGame::GameProgress() const { return GameMetadata ? int(double(ActionsPlayed) / GameMetadata->ActionsPerGame * 100) : 0; }

SoccerTeam& SoccerGame::GetPlayerTeam(const QString& teamId) const { return teamId == HomeTeam->Id ? *HomeTeam : *VisitorTeam; }
int SoccerGame::GetScoreByTeamId(const QString& teamId) const { return teamId == HomeTeam->Id ? HomeScore : VisitorScore; }

std::shared_ptr<SoccerTeam> SoccerGame::WinnerTeam() const {
    return HomeScore == VisitorScore ? nullptr : HomeScore > VisitorScore ? HomeTeam : VisitorTeam;
}
std::shared_ptr<SoccerTeam> SoccerGame::LoserTeam() const {
    return HomeScore == VisitorScore ? nullptr : HomeScore > VisitorScore ? VisitorTeam : HomeTeam;
}

SoccerGameStats& SoccerGame::StatsOf(const SoccerPlayer& player, bool isHome) {
    auto& lines = isHome ? HomeTeamStats : VisitorTeamStats;
    return lines.try_emplace(player.Id, player.Id, player.Position).first.value();
}

SoccerGameStats* SoccerGame::GetGameStats(const SoccerPlayer& player, bool addToStats) {
    const bool isHome = HomeTeam->GetPlayerById(player.Id) != nullptr;
    auto& lines = isHome ? HomeTeamStats : VisitorTeamStats;
    return addToStats || lines.contains(player.Id) ? &StatsOf(player, isHome) : nullptr;
}

SoccerPlayer* SoccerGame::FindBallOwner() const {
    const SoccerTeam& team = GetTeamWithBall();
    if (!movingPlayerId.isEmpty())
        if (const auto moving = team.GetPlayerById(movingPlayerId)) return moving.get();
    const bool isShot = CurrentBallPositionY == SoccerPlayer::ReadyToShoot;
    return team.GetPlayerClosestTooCoords(CurrentBallPositionX, isShot ? SoccerPlayer::Attack : CurrentBallPositionY);
}

SoccerPlayer* SoccerGame::FindDefender(PositionType line) const {
    const SoccerTeam& team = GetDefensiveTeam();
    return line == SoccerPlayer::ReadyToShoot ? team.GetPlayingGoalie() : team.GetPlayerClosestTooCoords(CurrentBallPositionX, line);
}

void SoccerGame::PlayNextAction() {
    if (IsFinished()) return Logger::Log("Game is over!");
    ++ActionsPlayed;
    MessageToDisplay = LastLoopGoalPlayerId = LastLoopStopPlayerId = QString();

    SoccerPlayer* ballOwner = FindBallOwner();
    SoccerPlayer* defender = FindDefender(Mirror(CurrentBallPositionY));
    bool keepsBall = ballOwner && defender;
    int range = 1;
    if (!ballOwner) ChangeBallOwner();              // a club without players
    if (keepsBall && CurrentBallPositionY == SoccerPlayer::Attack) {
        const int longShot = GetTeamWithBall().GetStrategies().GetFinalProbabilityToShootLongRange(GameMetadata->ProbabilityToShootLongRange);
        if (IsPlayingPatiently(*ballOwner)) {
            defender = FindDefender(SoccerPlayer::Attack);      // their forwards help out
            keepsBall = PassPatiently(*ballOwner, *defender);
        } else if (RandomExtension::RollD100() < longShot) {
            CurrentBallPositionY = SoccerPlayer::ReadyToShoot;
            defender = FindDefender(CurrentBallPositionY);
            range = 2;
        }
    }
    if (keepsBall) {
        if (CurrentBallPositionY == SoccerPlayer::ReadyToShoot) ShootToGoal(*ballOwner, *defender, range);
        else MovingByDefenseOrPassing(*ballOwner, *defender);
    }
    if (ActionsPlayed >= GameMetadata->ActionsPerGame + MAX_EXTRA_ACTIONS && !IsFinished()) ++(IsBallAtHomeTeam ? HomeScore : VisitorScore);
    if (IsFinished()) ClosingGame();
}

// In front of the goal one can wait for the better moment, but not twice in a row.
bool SoccerGame::IsPlayingPatiently(const SoccerPlayer& ballOwner) const {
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
    const int attackers = CountPlayersOnLine(GetTeamWithBall(), SoccerPlayer::Attack);
    const int defenders = CountPlayersOnLine(GetDefensiveTeam(), SoccerPlayer::Defense);
    if (attackers > defenders) contest.attack += 10;
    if (defenders > attackers) contest.defence += 10;

    const auto result = Decide(SoccerGameHelper::TryToPass(ballOwner, defender, 1, contest.attack, contest.defence), ballOwner, defender);
    OwnerStats(ballOwner).OnPass(result.IsSuccess);
    movingPlayerId = QString();
    if (!result.IsSuccess) {
        LoseBallTo(defender);
        return false;
    }
    for (auto& receiver : GetTeamWithBall().ListPlayers) {
        const bool isFree = receiver.get() != &ballOwner && receiver->IsOnPitch() && receiver->CurrentLineupPosition == SoccerPlayer::Attack;
        if (!isFree) continue;
        if (RandomExtension::RollD100() <= 14) {
            assistPlayerId = ballOwner.Id;
            isRealAssist = true;
        }
        CurrentBallPositionX = receiver->CurrentLineupWing;
        break;
    }
    return true;
}

void SoccerGame::MoveBallForward(int lines) {
    CurrentBallPositionY = PositionType(std::min<int>(CurrentBallPositionY + lines, SoccerPlayer::ReadyToShoot));
    AdjustBallOwner();
}

void SoccerGame::AdjustBallOwner() {
    if (CurrentBallPositionY == SoccerPlayer::Goalkeeper || CurrentBallPositionY == SoccerPlayer::ReadyToShoot) return;
    const auto* nearest = GetTeamWithBall().GetPlayerClosestTooCoords(CurrentBallPositionX, CurrentBallPositionY);
    if (nearest) CurrentBallPositionX = nearest->CurrentLineupWing;
}

void SoccerGame::ChangeBallOwner() {
    movingPlayerId = assistPlayerId = QString();
    isShootingFreeKick = isRealAssist = isBallFromGoalKeeper = false;
    IsBallAtHomeTeam = !IsBallAtHomeTeam;
    if (CurrentBallPositionY == SoccerPlayer::Goalkeeper) {
        // A long goal kick is a gift when the keeper can't place it.
        SoccerTeam& team = GetTeamWithBall();
        const bool isLong = RandomExtension::RollD100() < team.GetStrategies().GetFinalProbabilityForLongGoaliePass(GameMetadata->ProbabilityToDoLongGoaliePass);
        CurrentBallPositionY = isLong ? SoccerPlayer::Middle : SoccerPlayer::Defense;
        const auto* keeper = team.GetPlayingGoalie();
        isBallFromGoalKeeper = isLong && keeper && RandomExtension::RollD100() > keeper->PassingRating;
    } else CurrentBallPositionY = Mirror(CurrentBallPositionY);
    AdjustBallOwner();
}

void SoccerGame::ClosingGame() {
    if (!CoachTeamId.isEmpty()) ResetSubsAndLineup(GetPlayerTeam(CoachTeamId));
    if (!GameConfig.IsMpMode) {
        const auto finish = [&](const SoccerTeam& team, bool isHome, int own, int other) {
            for (auto& player : team.ListPlayers) player->FinishGame(own > other, own == other, other == 0, StatsOf(*player, isHome));
        };
        finish(*HomeTeam, true, HomeScore, VisitorScore);
        finish(*VisitorTeam, false, VisitorScore, HomeScore);
    }
    // What was changed during the match was for the match.
    const auto restore = [](SoccerTeam& team, const QString& json) {
        SoccerGameStrategies original;
        if (!json.isEmpty() && SavedJson::Read(json.toUtf8(), original)) team.SetStrategies(original);
    };
    restore(*HomeTeam, homeTeamOriginalStrategiesJson);
    restore(*VisitorTeam, visitorTeamOriginalStrategiesJson);
}

std::vector<std::shared_ptr<SoccerPlayer>> SoccerGame::GetPotentialSubs(const QString& teamId) const {
    const auto& substituted = teamId == HomeTeam->Id ? mapHomeSubReplacedAndReplacingId : mapVisitorSubReplacedAndReplacingId;
    auto players = GetPlayerTeam(teamId).ListPlayers;
    std::erase_if(players, [&](auto& player) { return player->IsOnPitch() || substituted.contains(player->Id); });
    return players;
}

void SoccerGame::SubPlayer(const QString& teamId, const QString& replacedPlayerId, const QString& replacingPlayerId) {
    if (!CanSub()) return;
    const bool isHome = teamId == HomeTeam->Id;
    const auto replaced = GetPlayerTeam(teamId).GetPlayerById(replacedPlayerId);
    const auto replacing = FindById(GetPotentialSubs(teamId), replacingPlayerId);
    if (!replaced || !replacing || !replaced->IsOnPitch()) return;
    replacing->CurrentLineupPosition = replaced->CurrentLineupPosition;
    replacing->CurrentLineupWing = std::exchange(replaced->CurrentLineupWing, SoccerPlayer::None);
    (isHome ? mapHomeSubReplacedAndReplacingId : mapVisitorSubReplacedAndReplacingId)[replacedPlayerId] = replacingPlayerId;
    StatsOf(*replaced, isHome).IsReplacingOrIsReplaced = true;
    StatsOf(*replacing, isHome).IsReplacingOrIsReplaced = true;
    if (movingPlayerId == replacedPlayerId) movingPlayerId = QString();
    --RemainingSubs;
}

// The latest first, so that a substitute who was replaced himself leads back to the one who started.
void SoccerGame::ResetSubsAndLineup(SoccerTeam& team) {
    const auto& substitutions = team.Id == HomeTeam->Id ? mapHomeSubReplacedAndReplacingId : mapVisitorSubReplacedAndReplacingId;
    for (auto& [replacedId, replacingId] : std::views::reverse(substitutions.values_container())) {
        const auto replaced = team.GetPlayerById(replacedId), replacing = team.GetPlayerById(replacingId);
        if (replaced && replacing) replaced->CurrentLineupWing = std::exchange(replacing->CurrentLineupWing, SoccerPlayer::None);
    }
}
