#pragma once
#include "BasketballFigures.h"

#include <QString>

#include <vector>

// What one player did in one match, and what it makes him ready for.
struct BasketGameStats : BasketballFigures {
    QString PlayerId;
    bool IsStarter = false;         // on the floor at the first whistle
    bool IsBlacktopMode = false;    // in the street shots count one point less
    int GameEnergy = 0;
    int GameSuccess = 0;            // a point for all that helped, one less for what didn't
    int ShotBonus = 0;              // percent, for his next shot
    int ShotAssistBonus = 1;        // percent, for whom he passes to

    int PointsMade() const { return IsBlacktopMode ? 2 * ThreePointersMade + FieldGoalsMade : Points(); }
    bool HasPlayed() const;
    void OnSteal();
    void OnAssist();
    void OnShotAssistFailed();
};

using BasketballBoxscore = std::vector<BasketGameStats>;
