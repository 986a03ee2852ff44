#pragma once
#include "BasketballGameScore.h"
#include "BasketballTeam.h"
#include "SeriesSeasonOf.h"
#include "SportsTeamStats.h"

// The basketball league: 30 clubs in the west and the east, 82 days, then four rounds of series.
class BasketballSeason : public SeriesSeasonOf<BasketballTeam, SportsTeamStats, BasketballGameDay> {
public:
    void PlayGame(GameScore& game) override;
    void TrainSkill(SportsPlayer& player, SportsTeam& team, int skill) override;
};
