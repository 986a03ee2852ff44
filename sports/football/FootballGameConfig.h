#pragma once
#include "SeasonConfig.h"

// The options of one match.
struct FootballGameConfig {
    QString UserTeamId;
    bool IsHardMode = false, IsExtremeMode = false;
    bool IsSuperPassingMode = false, IsSuperRunningMode = false;        // for both sides
    bool AreSkillsEnabled = false;                                      // what passers were taught counts

    FootballGameConfig() = default;
    FootballGameConfig(const SeasonConfig& seasonConfig, const QString& coachTeamId)
        : UserTeamId(coachTeamId), IsHardMode(seasonConfig.IsHardMode), IsExtremeMode(seasonConfig.IsExtremeMode),
          AreSkillsEnabled(seasonConfig.AreSkillsEnabled()) {}
};
