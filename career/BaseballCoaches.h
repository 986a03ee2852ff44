#pragma once
#include "MinorCoach.h"

#include <array>
#include <optional>

class IPostmanEngine;

// Who helps the head coach, and who would like to. Whoever has a job has left the list.
struct BaseballCoaches {
    enum CoachType : int { LEADER, BATTING, PITCHING, DEFENSE };
    static constexpr std::array ALL_JOBS{LEADER, BATTING, PITCHING, DEFENSE};

    std::optional<MinorCoach> LeaderCoach, BattingCoach, PitchingCoach, DefenseCoach;
    std::vector<MinorCoach> ListAvailableCoaches;

    std::optional<MinorCoach>& GetCoachByType(CoachType job);
    void SetCoachAtJob(const QString& coachId, CoachType job);              // from the list; his predecessor leaves
    void RetireCoach(const QString& coachId);
    const MinorCoach* GetCoachByName(const QString& name);
    std::optional<CoachType> GetCoachJob(const QString& coachId);
    bool HasMissingCoach() const { return !LeaderCoach || !BattingCoach || !PitchingCoach || !DefenseCoach; }
    bool HasAnyCoach() const { return LeaderCoach || BattingCoach || PitchingCoach || DefenseCoach; }
    int GetTotalSkill(int originalSkill) const { return originalSkill + (LeaderCoach ? LeaderCoach->CoachingBonus : 0); }

    void OnGameEnd(bool isWin);
    void OnSeasonEnds(IPostmanEngine& postmanEngine);                       // a year older; who is old enough says goodbye
};
