/*
 * Finds the players whose careers come nearest to a given one, by a score that starts at 1000 and
 * loses points for each difference in figures, role and rates. GetListSimilarPlayers picks batters
 * or pitchers by the player's real type; FindNearest filters that list, sorts it by GetScore and
 * keeps the first few. The score has no lower limit and serves for ordering alone.
 */
#include "BaseballStatsEngine.h"

namespace {

constexpr int SAME = 1000;              // what two men with one career score

bool HasCareer(const BaseballBatter& batter) { return batter.AllFigures().AtBat >= 250; }
bool HasCareer(const BaseballPitcher& pitcher) { return pitcher.inningsPlayed() >= 50; }

// Each entry is a figure, as a pointer to member, and how large a difference costs one point.
template <class Figures> using Weights = std::initializer_list<std::pair<int Figures::*, int>>;

// A point for each so many.
template <class Figures> int CountDifferences(const Figures& one, const Figures& other, const Weights<Figures>& weights) {
    int points = 0;
    // Each figure is rounded down by itself, so small gaps are free: 40 home runs against 25 cost
    // 15 / 2 = 7 points, and 9 runs of difference cost none.
    for (auto [figure, perPoint] : weights) points += std::abs(one.*figure - other.*figure) / perPoint;
    return points;
}

int GetScore(const BaseballBatter& one, const BaseballBatter& other) {
    // Indexed by preferedPosition, so the order must follow that enum. What counts is the gap: a
    // shortstop (168) and a second baseman (132) are 36 points apart, two outfielders none.
    constexpr int PLACES[] = {12, 132, 84, 48, 48, 48, 168, 240, 0};        // 1B, 2B, 3B, the outfield, SS, C and DH
    using Figures = BatterFigures;
    const Figures a = one.AllFigures(), b = other.AllFigures();
    const int points = CountDifferences(a, b, {{&Figures::AtBat, 75}, {&Figures::Runs, 10}, {&Figures::Hits, 15}, {&Figures::DoubleHits, 5}, {&Figures::TripleHits, 4},
                                               {&Figures::Homeruns, 2}, {&Figures::Rbi, 10}, {&Figures::Walks, 25}, {&Figures::Strikeouts, 150}, {&Figures::Steals, 20}});
    // Rates are small fractions and need scaling: .300 against .270 costs 3 points, slugging of
    // .500 against .450 costs 10.
    const double games = std::abs(one.PlayedGames() - other.PlayedGames()) / 20,
                 rates = std::abs(a.Average() - b.Average()) * 100 + std::abs(a.SluggingAverage() - b.SluggingAverage()) * 200;
    const int places = std::abs(PLACES[one.preferedPosition] - PLACES[other.preferedPosition]), gloves = std::abs(one.DefenseRating - other.DefenseRating);
    return SAME - points - int(games + rates) - places - gloves;
}

int GetScore(const BaseballPitcher& one, const BaseballPitcher& other) {
    // Reached at a difference of 2.00, so that one terrible ERA doesn't outweigh all the rest.
    constexpr double MOST_FOR_ERA = 100;
    using Figures = PitcherFigures;
    const Figures a = one.AllFigures(), b = other.AllFigures();
    const int points = CountDifferences(a, b, {{&Figures::Wins, 1}, {&Figures::Loses, 2}, {&Figures::Saves, 3}, {&Figures::Outs, 150}, {&Figures::Hits, 50},
                                               {&Figures::Strikeouts, 30}, {&Figures::Walks, 10}});
    const double games = std::abs(one.PlayedGames() - other.PlayedGames()) / 10,
                 rates = std::abs(a.WinningPercentage() - b.WinningPercentage()) * 50 + std::min(std::abs(a.Era() - b.Era()) * 50, MOST_FOR_ERA);
    // The role is that of the man asked about: throwing with the other hand costs 10 points if he
    // starts, 25 if he relieves.
    return SAME - points - int(games + rates) - (one.hand == other.hand ? 0 : one.IsStarter ? 10 : 25);
}

template <class List> BaseballTeam::PlayerList FindNearest(List players, const typename List::value_type::element_type& player, std::size_t count) {
    std::erase_if(players, [&](auto& other) {
        // He would be his own best match, so he is taken out by Id. His own career isn't tested,
        // just those of the others.
        return other->Id == player.Id || other->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE || !HasCareer(*other);
    });
    const auto nearest = BaseballStatsEngine::Best(BaseballStatsEngine::SortByBest(players, [&](auto& other) { return GetScore(player, other); }), count);
    return {nearest.begin(), nearest.end()};
}

}

BaseballTeam::PlayerList BaseballStatsEngine::GetListSimilarPlayers(const BaseballSeason& season, const BaseballPlayer& player, std::size_t count) {
    if (const auto* batter = dynamic_cast<const BaseballBatter*>(&player)) return FindNearest(season.AllListBatters(), *batter, count);
    // Casting a reference throws std::bad_cast if the player is neither batter nor pitcher.
    return FindNearest(season.AllListPitchers(), dynamic_cast<const BaseballPitcher&>(player), count);
}
