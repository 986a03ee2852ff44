#pragma once
#include "BaseballGameConsts.h"
#include "BaseballGameStats.h"
#include "GameDayOf.h"

class BaseballGame;

// The result of one scheduled match, with everything that happened in it.
class BaseballGameScore : public GameScore {
public:
    int homeTeamScore = 0, visitorTeamScore = 0;
    GameHits HomeHitResults, VisitorHitResults;
    QString SavedById;                      // the reliever who held the lead

    void InitFromGame(const BaseballGame& game);
    void Copy(const BaseballGameScore& other);

    bool HasBeenPlayed() const override { return homeTeamScore != visitorTeamScore; }      // no match ends in a draw
    int GetHomeTeamScore() const override { return homeTeamScore; }
    int GetVisitorTeamScore() const override { return visitorTeamScore; }
    bool HasGoneToOvertime() const override { return InningsCount() > BaseballGameConsts::INNINGS_PER_MATCH; }
    int InningsCount() const { return int(VisitorHitResults.size()); }
    const GameHits& GetHitResults(bool isHome) const { return isHome ? HomeHitResults : VisitorHitResults; }
    const GameHits& GetHitResultsForTeam(const QString& teamId) const { return GetHitResults(teamId == homeTeamId); }
    const GameHits& GetPitchingResultsForTeam(const QString& teamId) const { return GetHitResults(teamId != homeTeamId); }
    static int GetRunsScoredInInning(const GameHits& hits, int inning);     // from 1; the last may not have been played to its end
};

class BaseballGameDay : public GameDayOf<BaseballGameScore> {};
