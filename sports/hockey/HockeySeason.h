#pragma once
#include "HockeyGameScore.h"
#include "HockeyTeam.h"
#include "HockeyTeamStats.h"
#include "SeriesSeasonOf.h"

// The hockey league: 32 clubs in the west and the east, 82 days, then four rounds of series.
class HockeySeason : public SeriesSeasonOf<HockeyTeam, HockeyTeamStats, HockeyGameDay> {
public:
    void PlayGame(GameScore& game) override;
    void TrainSkill(SportsPlayer& player, SportsTeam& team, int skill) override;
    void UpdateTeamStatsAfterGame(const GameScore& game, SportsTeam& team, SportsTeamStats& stats) override;
};
