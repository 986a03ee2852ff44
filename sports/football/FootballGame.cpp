/*
 * Plays a match one play at a time, from the calls of both sides to the closing of the books.
 * PlayNextAction starts a fresh LastAction, lets a kick, sack, run or pass work itself out, and
 * then checks for a change of sides, the half and the end. The plays book their figures with the
 * sides and move the ball through IncreaseDriveCounter or StartNextTurn. Attack and Defence follow
 * IsHomeAttacking, which these two can turn round, so whatever belongs to the side with the ball
 * must be booked first or through a reference taken before. Once regular time is over, the first
 * play that leaves the scores unequal ends the match.
 */
#include "FootballGame.h"
#include "EpicEngine.h"
#include "FootballGameConsts.h"
#include "FootballSeason.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(FootballGameAction, Type, IsHomeAttacking, OffenseId, DefenseId, IsCountered, Passer, Runner, Defenders, Yards, RushYards, IsGood, IsTouchdown,
      IsFumble, IsTurnover, IsHalfOver, TrainingPoints, Trained, IsTrainedAttacking, From, To)
SAVED(FootballGame, Home, Visitor, IsHomeAttacking, Situation, CurrentQuarter, SecondsPlayed, PlaysPlayed, WentToOvertime, IsFinished, Drive,
      LastAction, GameConfig)
SAVED(FootballGameConfig, UserTeamId, IsHardMode, IsExtremeMode, IsSuperPassingMode, IsSuperRunningMode, AreSkillsEnabled)

using namespace FootballGameConsts;
using Action = FootballGameAction;
using Strategy = FootballGameStrategy;
using Man = FootballPlayer;

namespace {

constexpr int LAST_DOWN = 3;

// The chance is in hundredths: 17 holds for rolls from 1 to 17, and zero or less never does.
bool Happens(double chance) { return chance >= RandomExtension::RollD100(); }

// What skills add is told in quarters of a yard.
int DrawYards(int quarters) { return quarters == 0 ? 0 : int(quarters / 4.0 + RandomExtension::NextDouble()); }

}

FootballGame::FootballGame(const std::shared_ptr<FootballTeam>& homeTeam, const std::shared_ptr<FootballTeam>& visitorTeam,
                           const FootballGameConfig& config)
    : Home(homeTeam), Visitor(visitorTeam), GameConfig(config) {
    LookUpSkills();
}

bool FootballGame::BindToSeason(const FootballSeason& season) {
    // The visitors are not bound if the home club could not be, and the result is true when both
    // were.
    const bool isBound = Home.Bind(season.GetTeamById(Home.TeamId)) && Visitor.Bind(season.GetTeamById(Visitor.TeamId));
    // Skills are drawn from the players of the sides, so they are looked up again once the sides
    // have been bound.
    if (isBound) LookUpSkills();
    return isBound;
}

void FootballGame::LookUpSkills() {
    for (auto* side : {&Home, &Visitor}) side->Skills = EpicEngine::GetInstance().GetBonuses(side->Players, GameConfig.AreSkillsEnabled);
}

bool FootballGame::IsOvertime() const { return CurrentQuarter > QUARTERS; }
// At the start of the third of four quarters this gives 50. Overtime would lead past the end,
// hence the limit of 100.
int FootballGame::GameProgress() const { return std::min(100, ((CurrentQuarter - 1) * QUARTER_DURATION + SecondsPlayed) * 100 / (QUARTERS * QUARTER_DURATION)); }

// Both sides call a play.
void FootballGame::PlayNextAction() {
    if (IsFinished) return;
    const auto& offense = Attack().GetOffensiveStrategy(Situation, IsOvertime());
    // The defence is given the learner of the attacking club, which has been fed with the plays of
    // that club's own matches, as ClosingGame does.
    PlayNextAction(offense, Defence().GetDefensiveStrategy(Situation, Attack().Team->StrategyLearner));
}

void FootballGame::PlayNextAction(const Strategy& offense, const Strategy& defense) {
    constexpr int MOST_PLAYS = 600;
    if (IsFinished) return;
    ++PlaysPlayed;
    // A drive is the list of distances to the goal after its plays. This looks at the previous
    // LastAction, so it must come before that is replaced.
    if (Drive.empty() || LastAction.IsTurnover || LastAction.IsHalfOver) Drive = {Situation.DistanceToGoal};
    // Both are kept from before the play, because the play itself can turn the sides round and end
    // the quarter.
    const bool wasHomeAttacking = IsHomeAttacking, wasFirstHalf = CurrentQuarter <= QUARTERS / 2;
    const Play play{offense, defense, Attack().Team->CoachingStyle, Defence().Team->CoachingStyle};
    // A new action clears all marks of the last play. To starts out equal to From, for plays that
    // do not move the ball.
    LastAction = {.IsHomeAttacking = IsHomeAttacking, .OffenseId = offense.id, .DefenseId = defense.id, .From = Situation.DistanceToGoal,
                  .To = Situation.DistanceToGoal};
    if (offense.type == Strategy::FieldGoal) KickFieldGoal();
    else if (offense.type == Strategy::Punt) PuntBall();
    else {
        LastAction.IsCountered = play.IsCountered();
        // If nobody in the line-up is a quarterback, its first man throws, so Offense must not be
        // empty.
        const int found = Attack().Find(Attack().Offense, Man::Quarterback), quarterback = found < 0 ? Attack().Offense[0] : found;
        LastAction.Passer = quarterback;

        const auto tacklers = GetTacklingPlayers(play);
        std::vector<int> sackers;
        for (const int tackler : tacklers) {
            // Whoever breaks through gets a tackle, even if he then fails to reach the passer.
            ++Defence().Squad[tackler].DefenseTackles;
            const int protection = Attack().Skills[quarterback].Skill4;
            if (Happens(FootballGameHelper::GetSackChance(*Attack().Players[quarterback], *Defence().Players[tackler], play.IsCountered(), protection)))
                sackers.push_back(tackler);
        }
        // A sack comes before the call itself, be it run or pass. A pass is harder the more went
        // wrong: with nobody through the malus is -5, or 5 if the call was countered; with
        // somebody through it is 0 or 10.
        if (!sackers.empty()) SackQuarterback(quarterback, sackers, play);
        else if (play.IsRun()) DoRunningPlay(quarterback, play);
        else PassBall(quarterback, tacklers.empty() ? (play.IsCountered() ? 5 : -5) : play.IsCountered() ? 10 : 0, play);
    }
    // Every change of sides counts, also after a touchdown or a kick. It must be read before
    // StartSecondHalf, which sets the sides anew.
    LastAction.IsTurnover = wasHomeAttacking != IsHomeAttacking;
    if (!offense.IsKick()) Drive.push_back(LastAction.To);
    // True for the single play that carries the clock over the middle of the match.
    if (wasFirstHalf && CurrentQuarter > QUARTERS / 2) StartSecondHalf();
    // The 601st play settles it: the home club wins by a field goal to nothing, and the quarter is
    // set past the last one so that the check below closes the game.
    if (PlaysPlayed > MOST_PLAYS) Home.Score = FIELD_GOAL_POINTS, Visitor.Score = 0, CurrentQuarter = QUARTERS + 1;     // they would never end
    if (!IsOvertime()) return;
    // A level score in overtime lets the match go on; as this is checked after each play, the next
    // score decides.
    if (Home.Score == Visitor.Score) WentToOvertime = true;
    else ClosingGame();
}

void FootballGame::KickFieldGoal() {
    FootballGameSide& side = Attack();
    // Without a kicker the first man of the attack has to do it.
    const int kicker = side.Kicker < 0 ? side.Offense[0] : side.Kicker, distance = Situation.DistanceToGoal;
    const bool isGood = FootballGameHelper::GetFieldGoalChance(*side.Players[kicker], distance) >= RandomExtension::RollD100();
    LastAction.Type = Action::FieldGoal;
    LastAction.Runner = kicker;
    LastAction.Yards = distance;
    LastAction.IsGood = isGood;
    LastAction.To = isGood ? 0 : distance;
    ++side.Squad[kicker].FgAttempts;
    ++side.OtherPlays;
    // The points go to whoever is attacking, so they are added before StartNextTurn hands over the
    // ball. The reference side still means the kicking club afterwards.
    if (isGood) {
        IncreaseCurrentTeamScore(FIELD_GOAL_POINTS);
        ++side.Squad[kicker].FgMade;
        side.Squad[kicker].FgYards += distance;
    }
    // Good or not, the other side starts from a drawn kickoff distance.
    StartNextTurn(DrawKickoff());
    AddSecondsPlayed(1);
}

void FootballGame::PuntBall() {
    constexpr int USUAL_LENGTH = 40, FURTHEST = 75, NEAREST = 70;
    FootballGameSide& side = Attack();
    // A club without a punter kicks the usual length.
    const int length = side.Punter < 0 ? USUAL_LENGTH : int(side.Players[side.Punter]->getPuntYardsAverage()), luck = RandomExtension::NextInt(-10, 10);
    // The distance the receivers have to go is held to FURTHEST before luck and to NEAREST after
    // it, so it lies between 70 and 85: 60 + 40 becomes 75, and luck of -8 gives 67, raised to 70.
    const int distance = std::max(NEAREST, std::min(Situation.DistanceToGoal + length, FURTHEST) + luck);
    LastAction.Type = Action::Punt;
    LastAction.Runner = side.Punter;
    LastAction.Yards = distance;
    // Told from the kicking side's view, like From, while distance is the view of the receivers.
    LastAction.To = FIELD_LENGTH - distance;
    ++side.OtherPlays;
    // With no punter there is no line in Squad to write to.
    if (side.Punter >= 0) {
        ++side.Squad[side.Punter].PuntsMade;
        side.Squad[side.Punter].PuntsYards += length + luck;
    }
    StartNextTurn(distance);
}

// Man against man along the line, from the centre outwards; who gets through may reach the passer.
std::vector<int> FootballGame::GetTacklingPlayers(const Play& play) {
    // One test serves both sides: linemen of the attack, and on defence the positions from
    // DefensiveEnd to Linebacker.
    const auto isOfLine = [](const FootballGameSide& side, int player) {
        const Man& man = *side.Players[player];
        return man.IsLineman() || (man.playerPosition >= Man::DefensiveEnd && man.playerPosition <= Man::Linebacker);
    };
    std::vector<int> through;
    auto& defenders = Defence().Defense;
    // The iterator is kept between linemen and moves on after each duel, so no defender meets two
    // of them.
    auto defender = defenders.begin();
    for (const int lineman : Attack().Offense) {
        if (!isOfLine(Attack(), lineman)) continue;
        defender = std::find_if(defender, defenders.end(), [&](int player) { return isOfLine(Defence(), player); });
        // When the defenders run out, the linemen left over have nobody to stop.
        if (defender == defenders.end()) break;
        if (Happens(FootballGameHelper::GetBreakthroughChance(*Attack().Players[lineman], *Defence().Players[*defender], play))) through.push_back(*defender);
        ++defender;
    }
    return through;
}

void FootballGame::SackQuarterback(int quarterback, const std::vector<int>& sackers, const Play& play) {
    constexpr int CLUMSY = 17, SURE_HANDS = 24;             // of a hundred
    FootballGameSide &attack = Attack(), &defence = Defence();
    // On the last down the loss of yards already hands the ball over; the old side is kept to
    // notice that below.
    const bool wasHomeAttacking = IsHomeAttacking;
    // Comes before the ball moves, since it notes the situation at the snap and the side then
    // attacking.
    AddStrategyResults(play, false, true);
    ++attack.OtherPlays;
    ++attack.Squad[quarterback].PassingSacks;
    // A quarterback is marked down, while another man who had to stand in for him gets a small
    // reward.
    attack.Squad[quarterback].GameScore += attack.Players[quarterback]->playerPosition == Man::Quarterback ? -25 : 10;
    for (const int sacker : sackers) ++defence.Squad[sacker].DefenseSacks;
    LastAction.Type = Action::Sack;
    LastAction.Defenders = sackers;
    LastAction.Yards = -RandomExtension::NextInt(4, 10);
    // The first sacker gets the training points for all of them, and sackers is never empty here.
    Train(false, sackers[0], GAME_ACTION_TRAINING_POINTS);
    IncreaseDriveCounter(LastAction.Yards, true);

    const bool isStar = attack.Players[quarterback]->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR;
    // Stars get a second way out: their chance to lose the ball falls from 17 in a hundred to 0.76
    // * 17, about 13.
    if ((isStar && Happens(SURE_HANDS)) || !Happens(CLUMSY) || wasHomeAttacking != IsHomeAttacking) return;     // the ball is theirs already
    LastAction.IsFumble = true;
    // The loss has been counted by now, so the others take over at the spot of the sack.
    StartNextTurn(FIELD_LENGTH - Situation.DistanceToGoal);
}

void FootballGame::DoRunningPlay(int quarterback, const Play& play) {
    constexpr int LONG_RUN = 9;
    FootballGameSide &attack = Attack(), &defence = Defence();
    // If no man of the called positions is on the field, the second of the attack runs.
    const int picked = attack.Pick(attack.Offense, play.Offense.listPlayerPositions), runner = picked < 0 ? attack.Offense[1] : picked;
    const int found = defence.Pick(defence.Defense, {Man::Linebacker, Man::Safety}), tackler = found < 0 ? ListExtensions::Sample(defence.Defense) : found;
    const int yards = UpToGoal(FootballGameHelper::DrawRushYards(*attack.Players[runner], *defence.Players[tackler], play) + GetRushBonus(quarterback, play));
    const bool hasGained = yards > 0;

    auto& line = attack.Squad[runner];
    ++line.RushingAttempts;
    line.RushingYards += yards;
    // Whole thirds count: 8 yards bring 2 points, and a loss of 4 costs 1.
    line.GameScore += yards / 3;
    ++attack.RushingPlays;
    attack.RushingYards += yards;
    if (!hasGained) ++defence.Squad[tackler].DefenseTackles;
    // Three yards are the mark, and exactly one of the two calls is noted as having worked.
    AddStrategyResults(play, yards > 2, yards < 3);
    LastAction.Type = hasGained ? Action::Rush : Action::RushFailed;
    LastAction.Passer = quarterback;
    LastAction.Runner = runner;
    LastAction.Defenders = {tackler};
    LastAction.RushYards = yards;
    // After a touchdown the sides have changed, but line still refers to the runner's own figures.
    if (!IncreaseDriveCounter(yards, yards > LONG_RUN)) return;
    ++line.RushedTouchdowns;
    line.GameScore += 25;
    Train(true, runner, GAME_ACTION_TRAINING_POINTS);
}

// The user's runners find it harder on a hard level, and his defenders too: three plays in ten feel it.
int FootballGame::GetRushBonus(int quarterback, const Play& play) {
    constexpr double FELT = 0.3;
    constexpr int WRONG_WAY = -10;
    const bool isHard = GameConfig.IsHardMode || GameConfig.IsExtremeMode;
    int bonus = GameConfig.IsSuperRunningMode ? 5 : 0;
    // The roll is made only on a hard level with the user's club on the field. If it attacks, it
    // loses up to 5 yards, or 8 on the extreme level; if it defends, the runner wins up to 3.
    if (isHard && (IsUsers(Attack()) || IsUsers(Defence())) && RandomExtension::NextDouble() < FELT)
        bonus += IsUsers(Attack()) ? -RandomExtension::RollDie(GameConfig.IsExtremeMode ? 8 : 5) : RandomExtension::RollDie(3);
    // Attacks get stronger in the last quarter, whoever has the ball.
    if (CurrentQuarter == QUARTERS) ++bonus;
    bonus += DrawYards(Attack().Skills[quarterback].Skill3);
    // A risky call can go badly wrong and cost ten yards, whatever the bonus so far.
    return bonus + (RandomExtension::RollD100() < play.Offense.RiskProbability ? WRONG_WAY : 0);
}

double FootballGame::GetPassMalus(int quarterback) {
    constexpr double FELT = 0.3;
    const bool isHard = GameConfig.IsHardMode || GameConfig.IsExtremeMode;
    double malus = 0;
    // Passes are not rolled for like runs but bear the average: 0.3 * 20 = 6 on a hard level and
    // 0.3 * 40 = 12 on the extreme one.
    if (isHard && IsUsers(Attack())) malus += FELT * (GameConfig.IsExtremeMode ? 40 : 20);
    // A negative malus helps the passer, here by 4.5 against the user's defence.
    if (isHard && IsUsers(Defence())) malus -= FELT * 15;
    if (GameConfig.IsSuperPassingMode) malus -= 20;
    malus -= Attack().Skills[quarterback].Skill1 / 2.0;
    return CurrentQuarter == QUARTERS ? malus - 5 : malus;
}

void FootballGame::PassBall(int quarterback, double malus, const Play& play) {
    constexpr int SHORT_PASS = 10;
    FootballGameSide& attack = Attack();
    auto& passer = attack.Squad[quarterback];
    const int picked = attack.Pick(attack.Offense, play.Offense.listPlayerPositions);
    // If the called positions are missing, a wide receiver or tight end is sought, and failing
    // that the second man of the attack.
    const int other = picked < 0 ? attack.Pick(attack.Offense, {Man::WideReceiver, Man::TightEnd}) : picked, receiver = other < 0 ? attack.Offense[1] : other;
    const int defender = FindCover(receiver);
    // Counted before anything is drawn, so passes that go nowhere are attempts as well.
    ++passer.PassingAttempts;
    ++attack.PassingPlays;
    LastAction.Runner = receiver;
    LastAction.Defenders = {defender};

    const bool isThrown = RandomExtension::NextDouble() * 100 < FootballGameHelper::GetPassChance(*attack.Players[quarterback], malus + GetPassMalus(quarterback), play);
    int yards = isThrown ? FootballGameHelper::DrawPassYards(*attack.Players[quarterback], play) : 0;
    // Skill can lengthen a pass but not bring one about: zero yards stay zero.
    if (yards != 0) yards = UpToGoal(yards + DrawYards(attack.Skills[quarterback].Skill2));
    // Covers both a throw that failed and a drawn length of zero. No receiver is charged with a
    // target, but the down is used up.
    if (yards == 0) {
        LastAction.Type = Action::PassFailed;
        AddStrategyResults(play, false, true);
        IncreaseDriveCounter(0, true);
        return;
    }
    LastAction.Yards = yards;
    ++attack.Squad[receiver].ReceivingTargets;
    const Man &catcher = *attack.Players[receiver], &cover = *Defence().Players[defender];
    const bool isCaught = RandomExtension::NextDouble() * 100 < FootballGameHelper::GetCatchChance(catcher, cover, yards, play.IsCountered());
    // The calls are noted before catch or interception moves the ball, while the situation is
    // still that of the snap.
    AddStrategyResults(play, isCaught, !isCaught);
    if (isCaught) return CatchBall(quarterback, receiver, defender, yards, play);
    // Two ways to lose the ball: the cover's own skill, and if that fails, the risk of the call.
    if (Happens(FootballGameHelper::GetInterceptionChance(cover, play.IsCountered())) || RandomExtension::RollD100() < play.Offense.RiskProbability)
        return InterceptBall(quarterback, defender);
    LastAction.Type = Action::ReceptionFailed;
    IncreaseDriveCounter(0, yards < SHORT_PASS);
}

// Cornerbacks cover the wide receivers, safeties the tight end, linebackers the backs; each his own man.
int FootballGame::FindCover(int receiver) {
    const FootballGameSide &attack = Attack(), &defence = Defence();
    const auto position = attack.Players[receiver]->playerPosition;
    const auto wanted = position == Man::WideReceiver ? Man::CornerBack : position == Man::TightEnd ? Man::Safety : Man::Linebacker;
    // Despite its name this returns the indexes of the men at a position, in line-up order.
    const auto count = [&](const std::vector<int>& players, const FootballGameSide& side, auto looked) {
        std::vector<int> found;
        std::ranges::copy_if(players, std::back_inserter(found), [&](int player) { return side.Players[player]->playerPosition == looked; });
        return found;
    };
    const auto likeHim = count(attack.Offense, attack, position), covers = count(defence.Defense, defence, wanted);
    // A defence without the wanted position leaves the receiver to its last man.
    if (covers.empty()) return defence.Defense.back();
    // The second receiver of a position gets the second cover, and those beyond the number of
    // covers share the last one: with three receivers and two cornerbacks, the third meets the
    // second cornerback.
    return covers[std::min<std::size_t>(std::ranges::find(likeHim, receiver) - likeHim.begin(), covers.size() - 1)];
}

void FootballGame::CatchBall(int quarterback, int receiver, int defender, int yards, const Play& play) {
    constexpr int SHORT_PASS = 10, STAYS_WHERE_HE_IS = 70;
    FootballGameSide& attack = Attack();
    auto &passer = attack.Squad[quarterback], &catcher = attack.Squad[receiver];
    ++passer.PassingMade;
    passer.PassingYards += yards;
    // The passer gets a third of the yards and the catcher half: 20 yards are worth 6 and 10
    // points.
    passer.GameScore += yards / 3;
    ++catcher.Receptions;
    catcher.ReceivingYards += yards;
    catcher.GameScore += yards / 2;
    attack.PassingYards += yards;
    LastAction.Type = Action::Pass;
    // A pass caught behind the goal line ends here without a run, and the touchdown counts for
    // both passer and catcher.
    if (yards >= Situation.DistanceToGoal) {
        IncreaseDriveCounter(yards, yards < SHORT_PASS);
        ++passer.PassingTouchdowns;
        passer.GameScore += 25;
        ++catcher.ReceivedTouchdowns;
        catcher.GameScore += 25;
        return Train(true, quarterback, GAME_ACTION_TRAINING_POINTS);
    }

    // Rolls from 70 to 100 run on, so 31 catches in a hundred.
    const bool runs = RandomExtension::RollD100() >= STAYS_WHERE_HE_IS;
    // Catch and run are limited together and the catch is taken off again, so run holds just the
    // part after it.
    const int drawn = runs ? FootballGameHelper::DrawRushYards(*attack.Players[receiver], *Defence().Players[defender], play) : 0, run = UpToGoal(yards + drawn) - yards;
    attack.RushingYards += run;
    ++catcher.RushingAttempts;
    catcher.RushingYards += run;
    catcher.GameScore += run / 3;
    LastAction.RushYards = run;
    if (run != 0) LastAction.Type = Action::PassAndRush;
    // A touchdown reached on foot is a rushed one for the catcher; the passer keeps his yards, and
    // the catcher earns double training points.
    if (!IncreaseDriveCounter(yards + run, run == 0 && yards < SHORT_PASS)) return;
    ++catcher.RushedTouchdowns;
    catcher.GameScore += 25;
    Train(true, receiver, 2 * GAME_ACTION_TRAINING_POINTS);
}

void FootballGame::InterceptBall(int quarterback, int defender) {
    auto& passer = Attack().Squad[quarterback];
    ++passer.PassingInterceptions;
    passer.GameScore -= 50;
    auto& interceptor = Defence().Squad[defender];
    ++interceptor.DefenseInterceptions;
    interceptor.GameScore += 20;
    LastAction.Type = Action::Interception;
    Train(false, defender, 3 * GAME_ACTION_TRAINING_POINTS);
    // The others take over where the ball was snapped, seen from their side; the length of the
    // pass does not matter.
    StartNextTurn(FIELD_LENGTH - Situation.DistanceToGoal);
}

void FootballGame::AddStrategyResults(const Play& play, bool hasOffenseWorked, bool hasDefenseWorked) {
    // Both results go to the attacking side, marked as attack or defence, so its learner sees what
    // it did and what was done against it. That is why this must run before the sides change.
    Attack().Plays.push_back({Situation, play.Offense.id, false, hasOffenseWorked});
    Attack().Plays.push_back({Situation, play.Defense.id, true, hasDefenseWorked});
}

// For the side that he played for when the ball was snapped.
void FootballGame::Train(bool isAttacking, int player, int points) {
    // Compares with the action, not with the current sides, which a touchdown may have turned: if
    // the home club had the ball, a defender's points go to the visitors.
    GetSide(LastAction.IsHomeAttacking == isAttacking).TrainingPoints += points;
    LastAction.TrainingPoints = points;
    LastAction.Trained = player;
    LastAction.IsTrainedAttacking = isAttacking;
}

bool FootballGame::IncreaseDriveCounter(int yards, bool isShortPlay) {
    // The down is counted up for the next play, while the old number decides below whether this
    // was the last chance.
    const int down = Situation.Down++;
    Situation.YardsToGo -= yards;
    Situation.DistanceToGoal -= yards;
    // Saved before a new turn can replace the situation with the other side's.
    LastAction.To = Situation.DistanceToGoal;
    if (Situation.DistanceToGoal <= 0) {
        LastAction.IsTouchdown = true;
        // Scored before StartNextTurn, or the points would go to the wrong club.
        IncreaseCurrentTeamScore(TOUCHDOWN_POINTS);
        StartNextTurn(DrawKickoff());
        return true;
    }
    // Enough yards start a new series: all but the distance to the goal goes back to its defaults,
    // and this is checked first, so success on the last down keeps the ball.
    if (Situation.YardsToGo <= 0) Situation = {.DistanceToGoal = Situation.DistanceToGoal};
    else if (down == LAST_DOWN) StartNextTurn(FIELD_LENGTH - Situation.DistanceToGoal);
    AddSecondsPlayed(isShortPlay ? DRIVE_DURATION_SHORT : DRIVE_DURATION);
    return false;
}

// Between three quarters and five quarters of the usual distance, cut to whole yards.
int FootballGame::DrawKickoff() { return int(KICKOFF_DISTANCE * RandomExtension::NextDouble(0.75, 1.25)); }

// Behind a goal line nobody starts.
void FootballGame::StartNextTurn(int distanceToGoal) {
    IsHomeAttacking = !IsHomeAttacking;
    // Down and yards to go begin anew with each turn.
    Situation = {.DistanceToGoal = std::clamp(distanceToGoal, 1, FIELD_LENGTH - 1)};
}

// The home club has had the first ball, and kicks now.
void FootballGame::StartSecondHalf() {
    LastAction.IsHalfOver = true;
    // StartNextTurn turns the sides round, so setting the home club here gives the visitors the
    // ball, whoever had it before the break.
    IsHomeAttacking = true;
    StartNextTurn(DrawKickoff());
}

void FootballGame::IncreaseCurrentTeamScore(int points) { Attack().Score += points; }

void FootballGame::AddSecondsPlayed(int seconds) {
    SecondsPlayed += seconds;
    if (SecondsPlayed < QUARTER_DURATION) return;
    // Seconds beyond the end of the quarter are dropped, not carried over.
    SecondsPlayed = 0;
    // The number stops one past the last quarter: 4 becomes 5 and 5 stays 5, so overtime lasts
    // until somebody leads.
    CurrentQuarter = std::min(CurrentQuarter, QUARTERS) + 1;
    for (auto* side : {&Home, &Visitor}) ApplyCoachingBonus(*side);
}

// Now and then a good word at the break reaches everybody.
void FootballGame::ApplyCoachingBonus(FootballGameSide& side) {
    constexpr int BONUS = 3;
    // One break in a hundred, and just for coaches of this style.
    if (side.Team->CoachingStyle != SportsTeam::COACHING_TEAM_BUILDING || RandomExtension::RollD100() > 1) return;
    for (auto& line : side.Squad) line.GameScore += BONUS;
}

void FootballGame::ClosingGame() {
    IsFinished = true;
    for (auto* side : {&Home, &Visitor}) {
        // The home side has won if the home team won, the visitors if it did not; a draw must not
        // get here.
        const bool hasWon = HasHomeTeamWon() == (side == &Home);
        // Squad runs parallel to Players, so the same index finds a man and his figures.
        for (std::size_t i = 0; i < side->Players.size(); ++i) side->Players[i]->FinishGame(hasWon, side->Squad[i]);
        side->Team->StrategyLearner.OnGameFinished(side->Plays);
        // Training points are gathered for both sides but paid to the user's club alone.
        if (IsUsers(*side)) side->Team->AddTrainingPoints(side->TrainingPoints);
    }
}
