#pragma once
#include "SeasonConfig.h"

// The options of one match.
struct HockeyGameConfig {
    QString UserTeamId;
    bool IsHardMode = false, IsExtremeMode = false;

    HockeyGameConfig() = default;
    HockeyGameConfig(const SeasonConfig& seasonConfig, const QString& coachTeamId)
        : UserTeamId(coachTeamId), IsHardMode(seasonConfig.IsHardMode), IsExtremeMode(seasonConfig.IsExtremeMode) {}
};
