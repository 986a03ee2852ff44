#pragma once
#include "Scout.h"
#include "ScoutingReport.h"

#include <memory>
#include <optional>

class SportsTeam;

// One of those who judge prospects of the draft: as a leader, of defenders (and pitchers), of attackers (and batters).
struct DraftScout : Scout {
    static constexpr int TITLE_SCOUT_YEAR = 0, TITLE_ALL_STAR = 1, TITLE_MVP = 2;

    int LeaderSkill = 0, PitchingSkill = 0, BattingSkill = 0;   // 0 to 100
    bool WantsToRetire = false;
    std::vector<int> ListTitles;
    ScoutingReport::ScoutingReportAccuracy ScoutingAccuracy = ScoutingReport::MEDIUM;

    DraftScout() = default;
    DraftScout(const QString& name, int universityId, int age, const QString& originCity);

    void ImproveLeadership(int bonus) { Improve(LeaderSkill, bonus); }
    void ImprovePitching(int bonus) { Improve(PitchingSkill, bonus); }
    void ImproveBatting(int bonus) { Improve(BattingSkill, bonus); }
    int GetPitchingSkillForDraft() const { return PitchingSkill + GetFame(); }
    int GetBattingSkillForDraft() const { return BattingSkill + GetFame(); }
    int GetRecruitingPrice() const;

    bool CanLevelUp(const ScoutingMetadata& metadata) const override;
    void OnProspectScouted(const ScoutingMetadata& metadata, IPostmanEngine& postmanEngine) { Count(ScoutedPlayers, metadata, postmanEngine); }
    void OnSeasonEnds();

private:
    static void Improve(int& skill, int bonus);
    int GetFame() const;
};

// The club's three, and those who could be recruited. Nobody is in two places.
struct DraftScouts {
    enum ScoutType : int { LEADER, PITCHING, BATTING };
    static constexpr ScoutType JOBS[] = {LEADER, PITCHING, BATTING};

    std::vector<std::shared_ptr<DraftScout>> ListAvailableScouts;
    std::shared_ptr<DraftScout> LeaderScout, PitchingScout, BattingScout;

    std::shared_ptr<DraftScout>& At(ScoutType job) { return job == LEADER ? LeaderScout : job == PITCHING ? PitchingScout : BattingScout; }
    void Recruit(const std::shared_ptr<DraftScout>& scout, ScoutType job);      // whoever had the job leaves the club
    std::optional<ScoutType> GetScoutJob(const QString& scoutId);
    bool HasMissingScout() const { return !LeaderScout || !PitchingScout || !BattingScout; }
    int GetScoutTotalSkill(int baseSkill) const { return baseSkill + (LeaderScout ? LeaderScout->LeaderSkill / 10 : 0); }
    void OnSeasonEnds(IPostmanEngine& postmanEngine);
    std::shared_ptr<DraftScout> AddScoutOfYearTitle();                          // whose turn it was; maybe nobody's
};
