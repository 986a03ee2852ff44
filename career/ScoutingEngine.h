#pragma once
#include "ScoutingMetadata.h"
#include "ScoutingReport.h"

#include <optional>

class IPostmanEngine;
class SportsPlayer;
class SportsTeam;
struct MinorCoach;

// The club's scouts, abroad and at the draft; and the life stories of scouts and coaches.
class ScoutingEngine {
public:
    ::ScoutingMetadata ScoutingMetadata;

    static ScoutingEngine& GetInstance();
    void InitMetadata(const ::ScoutingMetadata& metadata) { ScoutingMetadata = metadata; }
    QString GenerateCoachBio(const MinorCoach& coach, const QString& bio) const;

    void GenerateScoutingDay(SportsTeam&, IPostmanEngine&, int /*day*/, int /*daysInSeason*/) {}
    std::optional<ScoutingReport> OnDraftProspectScouted(const SportsPlayer&, SportsTeam*, IPostmanEngine&) { return {}; }
    void SaveDraftScouts() {}
    void OnSeasonEnds(const std::vector<QString>& /*names*/, const std::vector<QString>& /*cities*/, int /*maxUniversityId*/, IPostmanEngine&) {}
    void ChangeTeamInCareerMode() {}
    void RestartGame() {}
};
