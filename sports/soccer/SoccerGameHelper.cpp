/*
 * Decides duels by dice and projects a club's points from its goals. The three Try functions turn
 * ratings, PotentialBonus, badges and the caller's bonuses into two numbers, and DoSkillTest rolls
 * on them. A pass, a dodge and a shot differ in which ratings meet and in what distance costs.
 */
#include "SoccerGameHelper.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "SoccerGameConsts.h"
#include "SoccerTeam.h"

// Both roll 60 on top of their skill. Who rolls very low against a very high one has lost, whatever the skills.
SoccerSkillTestResult SoccerGameHelper::DoSkillTest(int skill1, int skill2) {
    const int attack = RandomExtension::RollD60(), defence = RandomExtension::RollD60();
    SoccerSkillTestResult result;
    // Uses the defence roll but not the attack roll. With 60 against 50 and a defence roll of 40
    // it is (60 - 90 + 70) / 60, about 0.67.
    result.XG = std::clamp((skill1 - (skill2 + defence) + 70) / 60.0, 0.0, 1.0);
    if (attack <= 10 && defence >= 50) {
        result.IsCriticalFailForAttack = true;
        // Positive although the attack failed, so callers must read IsSuccess and not the sign.
        result.Difference = 10;
    } else if (attack >= 50 && defence <= 10) {
        result.IsCriticalFailForDefense = result.IsSuccess = true;
    } else {
        result.Difference = skill1 + attack - (skill2 + defence);
        // A tie goes to the attacker.
        result.IsSuccess = result.Difference >= 0;
    }
    return result;
}

SoccerSkillTestResult SoccerGameHelper::TryToPass(const SoccerPlayer& passer, const SoccerPlayer& defender, int range, int offenseBonus,
                                                  int defenseBonus) {
    if (range == 2 && passer.HasBadge(SoccerPlayer::LONG_PASSER)) offenseBonus += 10;
    // Range 1 costs nothing, range 2 costs 20, of which a LONG_PASSER gets 10 back.
    return DoSkillTest(passer.GetPassingRating(true) + passer.PotentialBonus + offenseBonus - 20 * range + 20,
                       defender.GetDefenseRating(true) + defender.PotentialBonus + defenseBonus);
}

SoccerSkillTestResult SoccerGameHelper::TryToDodgeDefender(const SoccerPlayer& ballOwner, const SoccerPlayer& defender, int offenseBonus,
                                                           int defenseBonus) {
    return DoSkillTest(ballOwner.GetTechnicityRating(true) + ballOwner.PotentialBonus + offenseBonus,
                       defender.GetDefenseRating(true) + defender.PotentialBonus + defenseBonus);
}

SoccerSkillTestResult SoccerGameHelper::TryToKickToGoal(const SoccerPlayer& shooter, const SoccerPlayer& goalKeeper, int shootBonus, int goalBonus,
                                                        int range) {
    if (range == 2 && shooter.HasBadge(SoccerPlayer::LONG_RANGE_SHOOT)) shootBonus += 10;
    if (range == 2 && goalKeeper.HasBadge(SoccerPlayer::LONG_RANGE_STOP)) goalBonus += 10;
    if (shooter.IsGoalie()) shootBonus -= 100;
    return DoSkillTest(shooter.GetShootingRating(true) + shootBonus + shooter.PotentialBonus - 25 * range + 25,
                       goalKeeper.GetGoalKeepingRating(true) + goalBonus + goalKeeper.PotentialBonus + 30);
}

double SoccerGameHelper::GetPythagoreanProjection(const SoccerTeam& team) {
    constexpr int POINTS_A_DAY = 2;
    double scored = 0, conceded = 0;
    // A goalkeeper's SeasonGoals are taken as those he let in.
    for (auto& player : team.ListPlayers) (player->IsGoalie() ? conceded : scored) += player->SeasonGoals;
    // 60 scored and 40 conceded give 0.6 * 40 * 2 = 48 points.
    return NumberExtensions::Ratio(scored, scored + conceded) * SoccerGameConsts::DAYS_IN_SEASON * POINTS_A_DAY;
}
