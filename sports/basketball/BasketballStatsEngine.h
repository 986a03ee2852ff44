#pragma once
#include "BasketballSeason.h"

#include <functional>

// The league's leaders and lists, computed from the players' figures as they stand.
namespace BasketballStatsEngine {

using Value = std::function<double(const BasketballPlayer&)>;

double GetTeamFieldGoalPercentage(const BasketballTeam& team);          // of its players, who never shot counts as 0
double GetTeam3FieldGoalPercentage(const BasketballTeam& team);
BasketballFigures GetTeamFigures(const BasketballTeam& team);

// The place in its five where a club is beaten by most others, and its rank there. Between places ratings don't compare.
struct PlaceRank {
    int Place = 0, Rank = 1;
};
PlaceRank GetWeakestPlace(const BasketballSeason& season, const BasketballTeam& team);

std::shared_ptr<BasketballPlayer> GetBest(const BasketballSeason& season, const Value& value);     // none before anybody has something; the first one on a tie
}
