/*
 * Plays out the duels of a running match and moves the ball by their outcome. A duel adds up
 * bonuses for attack and defence, has SoccerGameHelper roll the test, and passes the result
 * through Decide. Then the stats are updated, fouls are booked, and the ball goes forward or
 * changes sides. assistPlayerId, movingPlayerId and isShootingFreeKick carry what happened in one
 * action over to ShootToGoal. A change of ball owner comes last, because IsUserAttacking and the
 * team lookups go by who has the ball.
 */
#include "RandomExtension.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerGameHelper.h"
#include "SoccerTeam.h"

// One against one: who wins the ball, who is fouled, who scores.

using Player = SoccerPlayer;

// The commentator speaks to the user alone, and leaves the match's dice as they are.
template <class Line> void SoccerGame::Comment(const Line& line) {
    if (CoachTeamId.isEmpty()) return;
    const RandomExtension::Undisturbed undisturbed;
    MessageToDisplay = line(SoccerDataContainer::Instance().SoccerInGameMessages);
}

bool SoccerGame::IsUserAttacking() const { return GetTeamWithBall().Id == GameConfig.UserTeamId; }

// What the harder levels take from the user.
int SoccerGame::Handicap(int hard, int extreme) const {
    // The two levels add up: with both flags set, Handicap(5, 10) gives 15.
    return (GameConfig.IsHardMode ? hard : 0) + (GameConfig.IsExtremeMode ? extreme : 0);
}

// A hard tackle wins more balls, and is a foul more often.
SoccerGame::Contest SoccerGame::StartContest(const SoccerPlayer& defender) {
    int hardTackle = GetDefensiveTeam().GetStrategies().GetFinalProbabilityToTackle(GameMetadata->ProbabilityToDoAggressiveTackle);
    if (defender.Strategy == Player::DEFENSE_PLAY_SAFE) hardTackle -= 5;
    if (defender.Strategy == Player::DEFENSE_PLAY_AGGRESSIVE) hardTackle += 5;

    Contest contest;
    contest.isAggressive = RandomExtension::RollD100() < hardTackle;
    if (contest.isAggressive) contest.defence += GameMetadata->AggressiveTackleRollBonus + (defender.HasBadge(Player::AGGRESSIVE_DEFENDER) ? 10 : 0);
    if (defender.Strategy == Player::MIDDLE_DEFENSE) ++contest.defence;
    return contest;
}

// Who was sent off stays on the pitch, and loses whatever he tries there.
SoccerSkillTestResult SoccerGame::Decide(SoccerSkillTestResult result, const SoccerPlayer& ballOwner, const SoccerPlayer& defender) {
    const bool isDefenderOff = DefenderStats(defender).HasRedCard();
    // With exactly one of the two sent off, the other wins; with both or neither, the roll stands.
    // Difference and the critical flags keep their rolled values, so they may disagree with
    // IsSuccess.
    if (OwnerStats(ballOwner).HasRedCard() != isDefenderOff) result.IsSuccess = isDefenderOff;
    return result;
}

void SoccerGame::LoseBallTo(const SoccerPlayer& defender) {
    DefenderStats(defender).OnInterception();
    ChangeBallOwner();
}

void SoccerGame::MovingByDefenseOrPassing(SoccerPlayer& ballOwner, SoccerPlayer& defender) {
    const auto& metadata = *GameMetadata;
    SoccerTeam& attacking = GetTeamWithBall();
    Contest contest = StartContest(defender);

    // Further up there is no pass, just a dodge. PlayAttackAction applies its own handicap and
    // books its own fouls, so this branch leaves before the adjustments below.
    if (CurrentBallPositionY != Player::Defense && CurrentBallPositionY != Player::Middle) {
        if (PlayAttackAction(ballOwner, defender, contest.defence)) MoveBallForward(1);
        else LoseBallTo(defender);
        return;
    }

    const int longPass = attacking.GetStrategies().GetFinalProbabilityToDoLongPass(metadata.ProbabilityToTryLongPass);
    // The roll comes first in the condition, so it is made from midfield as well; swapping the
    // operands would shift the dice that follow.
    const bool isLong = RandomExtension::RollD100() < longPass && CurrentBallPositionY == Player::Defense;
    if (!isLong && CurrentBallPositionY == Player::Middle) {
        // Reading the flag clears it, so a ball from the keeper helps the defence in one midfield
        // action and not again in the next.
        if (std::exchange(isBallFromGoalKeeper, false)) contest.defence += 15;
        const int own = SideWithBall().Count(Player::Middle), theirs = DefensiveSide().Count(Player::Middle);
        if (theirs > own) contest.defence += 10;
        if (own > theirs) contest.attack += 10;
    }
    (IsUserAttacking() ? contest.attack : contest.defence) -= Handicap(5, 10);
    if (GameConfig.IsMpMode && GameConfig.IsSuperTech) contest.attack += 15;
    if (GameConfig.IsMpMode && GameConfig.IsSuperDefense) contest.defence += 15;

    if (!isLong && CurrentBallPositionY == Player::Middle) {
        // The badge doubles before the order adds 5, and the club's setting scales the sum: a base
        // of 10 becomes 20, then 25, then 37 for OftenMoving.
        int dribble = metadata.ProbabilityToMoveInsteadOfPass * (ballOwner.HasBadge(Player::OFFENSIVE_MID) ? 2 : 1);
        if (ballOwner.Strategy == Player::MIDDLE_MOVE_OFFENSE) dribble += 5;
        if (RandomExtension::RollD100() < attacking.GetStrategies().GetFinalProbabilityForToMoveMidfielder(dribble))
            return Dribble(ballOwner, defender, contest);
    }

    // Both the lines gained and the difficulty: TryToPass takes 20 points off for a range of 2.
    const int range = isLong ? 2 : 1;
    const auto result = Decide(SoccerGameHelper::TryToPass(ballOwner, defender, range, contest.attack, contest.defence), ballOwner, defender);
    OwnerStats(ballOwner).OnPass(result.IsSuccess);
    if (result.IsSuccess) OnPassSuccessful(ballOwner, defender, result);
    // A failed pass that draws a foul still moves on, though OnPass has counted it as missed.
    // After a success the foul check here is skipped, as OnPassSuccessful has made its own.
    if (result.IsSuccess || SimulatePotentialFoul(ballOwner, defender, result, contest.isAggressive)) MoveBallForward(range);
    else LoseBallTo(defender);
}

// Who beats his man keeps the ball for the next action.
void SoccerGame::Dribble(SoccerPlayer& ballOwner, SoccerPlayer& defender, const Contest& contest) {
    const auto result = Decide(SoccerGameHelper::TryToDodgeDefender(ballOwner, defender, contest.attack, contest.defence), ballOwner, defender);
    if (result.IsSuccess) {
        // The earlier passer is forgotten, so a shot straight after the run brings him no assist,
        // but gains 8 points for movingPlayerId. A dribbler who is stopped by a foul advances
        // without this.
        assistPlayerId = QString();
        movingPlayerId = ballOwner.Id;
    }
    if (result.IsSuccess || SimulatePotentialFoul(ballOwner, defender, result, contest.isAggressive)) MoveBallForward(1);
    else LoseBallTo(defender);
}

bool SoccerGame::PlayAttackAction(SoccerPlayer& ballOwner, SoccerPlayer& defender, int defence) {
    const bool isPressedHard = GetDefensiveTeam().GetStrategies().PressingStrategy == SoccerGameStrategies::HardPressing;
    if (isPressedHard) defence += 5;
    int attack = IsUserAttacking() ? -Handicap(10, 12) : 0;
    if (ballOwner.HasBadge(Player::ROULETTE_MAN) && RandomExtension::RollD100() <= 4) attack += 20;

    const auto result = Decide(SoccerGameHelper::TryToDodgeDefender(ballOwner, defender, attack, defence), ballOwner, defender);
    if (IsFoul(defender, result, isPressedHard)) {
        BookFoul(defender, ballOwner);
        isShootingFreeKick = true;
    }
    return result.IsSuccess;
}

void SoccerGame::OnPassSuccessful(const SoccerPlayer& ballOwner, const SoccerPlayer& defender, const SoccerSkillTestResult& result) {
    if (IsFoul(defender, result, false)) BookFoul(defender, ballOwner);

    // Through the middle, to the left, else to the right.
    struct Shares { int centre, left; };
    // Indexed by OffenseStrategy, so the rows must follow that enum's order. In the first row a
    // roll of 15 goes through the centre, 45 to the left (below 20 + 40) and 75 to the right.
    static constexpr Shares SHARES[] = {{20, 40}, {50, 25}, {33, 33}};     // wings, centre, balanced
    const auto [centre, left] = SHARES[GetTeamWithBall().GetStrategies().OffenseStrategy];
    const int roll = RandomExtension::RollD100();
    CurrentBallPositionX = roll < centre ? Player::PureCenter : roll < centre + left ? Player::Left : Player::Right;
    assistPlayerId = ballOwner.Id;
    // A plain pass can still bring an assist in ShootToGoal, but not the 12 points that need a
    // real one.
    isRealAssist = false;
}

bool SoccerGame::IsFoul(const SoccerPlayer& defender, const SoccerSkillTestResult& result, bool isHard) {
    if (DefenderStats(defender).HasRedCard()) return false;
    // A critical fail of the defence is a foul without a roll. A hard challenge gets an extra roll
    // before the general one, so it has two chances to be a foul.
    return result.IsCriticalFailForDefense || (isHard && RandomExtension::RollD100() < GameMetadata->ProbabilityToFoulHardPressing) ||
           RandomExtension::RollD100() < GameMetadata->ProbabilityToFoul;
}

// Rescues an attack that lost its duel: true means a foul was booked and the caller moves the ball
// on. A ball owner who was sent off gets no such rescue.
bool SoccerGame::SimulatePotentialFoul(const SoccerPlayer& ballOwner, const SoccerPlayer& defender, const SoccerSkillTestResult& result,
                                       bool isAggressiveTackle) {
    if (OwnerStats(ballOwner).HasRedCard() || !IsFoul(defender, result, isAggressiveTackle)) return false;
    BookFoul(defender, ballOwner);
    return true;
}

// The third foul is always yellow.
void SoccerGame::BookFoul(const SoccerPlayer& defender, const SoccerPlayer& fouled) {
    auto& stats = DefenderStats(defender);
    // Fouls is read before OnFoul raises it, so 2 means that this is the third.
    const bool isYellow = RandomExtension::RollD100() < GameMetadata->ProbabilityToGetYellowCard || stats.Fouls >= 2;
    stats.OnFoul(isYellow, isYellow && RandomExtension::RollD100() < 3);
    Comment([&](auto& commentator) { return commentator.OnFoulOrCard(*this, defender, fouled, isYellow); });
}

void SoccerGame::ShootToGoal(SoccerPlayer& shooter, SoccerPlayer& keeper, int range) {
    int& ownScore = IsBallAtHomeTeam ? HomeScore : VisitorScore;
    const bool isUserDefending = GetDefensiveTeam().Id == GameConfig.UserTeamId;
    const bool isRegular = !GameConfig.IsHardMode && !GameConfig.IsExtremeMode && !GameConfig.IsMpMode;
    const bool hasAssist = !assistPlayerId.isEmpty() && assistPlayerId != shooter.Id;

    // A side that leads meets more resistance, and who has scored is closely watched.
    const int defence = 10 * std::max(0, ownScore - 2) + 40 * OwnerStats(shooter).Goals;
    // Success has its price in defence: a side on 4 goals whose shooter has 1 of them faces 20 +
    // 40 = 60 points.
    int attack = GameMetadata->PermanentAttackerBonus;
    if (isShootingFreeKick) attack += GameMetadata->FreeKickBonus;
    if (hasAssist && isRealAssist) attack += 12;
    if (!movingPlayerId.isEmpty()) attack += 8;
    if (HomeScore == 0 && VisitorScore == 0) attack += 25;
    // At 4 goals this takes 20 and at 5 it takes 30, on top of what defence has already gained.
    if (ownScore >= 4) attack += 20 - 10 * ownScore;
    if (isUserDefending) attack += Handicap(12, 20);
    if (isRegular && IsUserAttacking()) attack -= GameConfig.EasyModeMalus;
    if (GameProgress() >= 90 && shooter.HasBadge(Player::CLUTCH_SHOOTER)) attack += 10;
    if (GameConfig.IsMpMode && GameConfig.IsSuperAttack) attack += 10;
    if (GameConfig.IsMpMode && GameConfig.IsSuperGks) attack -= 10;
    if (GameConfig.IsMpMode && GameConfig.IsRookieFriday && shooter.PlayerLevel == Player::PLAYER_LEVEL_ROOKIE) attack += 20;

    const auto result = Decide(SoccerGameHelper::TryToKickToGoal(shooter, keeper, attack, defence, range), shooter, keeper);
    // A miss within 30 points still counts as on target; a critical fail of the attack carries a
    // Difference of 10 and so does too.
    const bool isGoal = result.IsSuccess, isOnTarget = isGoal || std::abs(result.Difference) <= 30;
    auto& shooterStats = OwnerStats(shooter);
    shooterStats.OnShot(isGoal, isOnTarget);
    shooterStats.AddXG(result.XG);
    DefenderStats(keeper).OnStopOrGoal(isGoal);

    if (isGoal) {
        const auto assister = hasAssist ? GetTeamWithBall().GetPlayerById(assistPlayerId) : nullptr;
        if (assister) GetGameStats(*assister, true)->OnAssist();
        LastLoopGoalPlayerId = shooter.Id;
        ++ownScore;
        // After the score is raised, so the commentator sees the new one, and before
        // ChangeBallOwner, so the scorers still have the ball.
        Comment([&](auto& commentator) { return commentator.OnGoal(*this, shooter, keeper); });
        CurrentBallPositionY = Player::Middle;          // who let it in starts again
    } else {
        LastLoopStopPlayerId = keeper.Id;
        if (isOnTarget) Comment([&](auto& commentator) { return commentator.OnStop(*this, shooter, keeper); });
        CurrentBallPositionY = Player::Goalkeeper;
    }
    CurrentBallPositionX = Player::PureCenter;
    ChangeBallOwner();
}
