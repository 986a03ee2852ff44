#pragma once

class SoccerPlayer;
class SoccerTeam;

// The outcome of one against one.
struct SoccerSkillTestResult {
    bool IsCriticalFailForAttack = false, IsCriticalFailForDefense = false;
    bool IsSuccess = false;         // for the attacker
    int Difference = 0;
    double XG = 0;
};

namespace SoccerGameHelper {
SoccerSkillTestResult DoSkillTest(int skill1, int skill2);
SoccerSkillTestResult TryToPass(const SoccerPlayer& passer, const SoccerPlayer& defender, int range, int offenseBonus, int defenseBonus);
SoccerSkillTestResult TryToDodgeDefender(const SoccerPlayer& ballOwner, const SoccerPlayer& defender, int offenseBonus, int defenseBonus);
SoccerSkillTestResult TryToKickToGoal(const SoccerPlayer& shooter, const SoccerPlayer& goalKeeper, int shootBonus, int goalBonus, int range);

// The points that a club's goals promise.
double GetPythagoreanProjection(const SoccerTeam& team);
}
