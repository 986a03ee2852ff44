#pragma once
#include "BaseballFigures.h"
#include "GameHit.h"
#include "OrderedMap.h"

// A batter's line of one match.
struct BatterGameStats : BatterFigures {
    QString ReplacedId;                     // a pinch hitter's: who began in his place
    int SafeOnErrors = 0;                   // at-bats that a fielder has spoilt

    int GetGameScore() const { return 40 + 4 * Hits + 4 * Homeruns + 3 * (Runs - Strikeouts) + 2 * (Walks + Steals - AtBat); }
    int GetMeritOfWeek() const { return GetGameScore() + 2 * (Strikeouts + SafeOnErrors); }        // that one was no out, and the other no second one
};

// A pitcher's line of one match.
struct PitcherGameStats : PitcherFigures {
    bool IsStarter = false;

    int AllRuns() const { return Runs + NotEarnedRuns; }
    int GetGameScore() const;               // from 50: innings and strikeouts raise it, who gets on base lowers it
};

// Everybody's line, from what one side did at bat: who batted and ran, who pitched against it and who dropped a ball.
struct BaseballBoxscore {
    OrderedMap<QString, BatterGameStats> Batters;
    OrderedMap<QString, PitcherGameStats> Pitchers;
    OrderedMap<QString, int> Errors;
    OrderedMap<QString, std::pair<int, int>> StealsAgainst;     // of catchers: attempts, and how many arrived

    explicit BaseballBoxscore(const GameHits& hits);
    BatterGameStats GetBatter(const QString& playerId) const;
    PitcherGameStats GetPitcher(const QString& playerId) const;
    int CountHits() const;
    int CountErrors() const;
    QString GetNotableBatter() const;       // of whom one will talk; none when nobody reached a base
};
