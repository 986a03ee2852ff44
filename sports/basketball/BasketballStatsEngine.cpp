#include "BasketballStatsEngine.h"
#include "NumberExtensions.h"

namespace {

double Average(const BasketballTeam& team, double (BasketballFigures::*share)() const) {
    double sum = 0;
    for (auto& player : team.ListPlayers) sum += (player->SeasonFigures.*share)();
    return NumberExtensions::Ratio(sum, double(team.ListPlayers.size()));
}

}

double BasketballStatsEngine::GetTeamFieldGoalPercentage(const BasketballTeam& team) { return Average(team, &BasketballFigures::FieldGoalPercentage); }
double BasketballStatsEngine::GetTeam3FieldGoalPercentage(const BasketballTeam& team) { return Average(team, &BasketballFigures::ThreePointersPercentage); }

BasketballFigures BasketballStatsEngine::GetTeamFigures(const BasketballTeam& team) {
    BasketballFigures sum;
    for (auto& player : team.ListPlayers) sum += player->SeasonFigures;
    return sum;
}

std::shared_ptr<BasketballPlayer> BasketballStatsEngine::GetBest(const BasketballSeason& season, const Value& value) {
    std::shared_ptr<BasketballPlayer> best;
    double most = 0;
    for (auto& player : season.GetAllListPlayers())
        if (const double his = value(*player); his > most) most = his, best = player;
    return best;
}
