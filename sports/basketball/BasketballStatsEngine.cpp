/*
 * Works out club and league statistics from the players' season figures and the clubs' starting
 * fives, anew on each call and without changing anything.
 */
#include "BasketballStatsEngine.h"
#include "NumberExtensions.h"

namespace {

// A plain mean over the men, not weighted by their shots: shares of 40 and 60 make 50 even if one
// shot ten times as often.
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

BasketballStatsEngine::PlaceRank BasketballStatsEngine::GetWeakestPlace(const BasketballSeason& season, const BasketballTeam& team) {
    PlaceRank weakest;
    const auto starters = team.GetStarters();
    for (int place = 0; place < int(starters.size()); ++place) {
        const int rating = starters[place]->GetPlayerRating();
        // Only strictly better rivals count, so equals share a rank and the club never counts
        // against itself. An 80 against 85, 82 and 80 has two above it and is third.
        const int better = int(std::ranges::count_if(season.ListTeams, [&](auto& other) {
            const auto rivals = other->GetStarters();
            return place < int(rivals.size()) && rivals[place]->GetPlayerRating() > rating;
        }));
        // On equal ranks the earlier place stays. A club that leads everywhere keeps the initial
        // place 0 and rank 1.
        if (better + 1 > weakest.Rank) weakest = {place, better + 1};
    }
    return weakest;
}

std::shared_ptr<BasketballPlayer> BasketballStatsEngine::GetBest(const BasketballSeason& season, const Value& value) {
    std::shared_ptr<BasketballPlayer> best;
    double most = 0;
    for (auto& player : season.GetAllListPlayers())
        if (const double his = value(*player); his > most) most = his, best = player;
    return best;
}
