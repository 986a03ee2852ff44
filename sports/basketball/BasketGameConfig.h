#pragma once
#include "SeasonConfig.h"

// The options of one match.
struct BasketGameConfig {
    QString CoachTeamId;
    bool IsHardMode = false, IsExtremeMode = false;
    bool IsStreetGame = false;              // to 21 points, without a clock, fouls and substitutes; it leaves no trace
    bool HasManualSubsEnabled = false;      // nobody but the coach changes his five

    BasketGameConfig() = default;
    BasketGameConfig(const SeasonConfig& seasonConfig, const QString& coachTeamId)
        : CoachTeamId(coachTeamId), IsHardMode(seasonConfig.IsHardMode), IsExtremeMode(seasonConfig.IsExtremeMode) {}
};
