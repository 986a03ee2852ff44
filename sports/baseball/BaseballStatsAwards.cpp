/*
 * Picks the players for the league's honours: all-star squads, MVP candidates and the leaders of
 * the triple crowns. Each choice takes a fresh list of the season's batters or pitchers, drops
 * whoever doesn't qualify, sorts the rest by one value with SortByBest and cuts the list with
 * Best. The sort is stable and puts the highest first, so a figure where low is good is negated
 * before it is compared. The season itself is only read.
 */
#include "BaseballStatsEngine.h"

using namespace BaseballStatsEngine;

namespace {

// An all-star pitching squad is filled up to SQUAD too: 5 by their starts, then up to 9 - 5 = 4
// from the rest.
constexpr std::size_t SQUAD = 9, STARTERS = 5, CANDIDATES = 3;

// Who has hardly pitched has no figure yet.
double KnownEra(const BaseballPitcher& pitcher) {
    constexpr double FEW_INNINGS = 12, UNKNOWN = 10;
    return pitcher.SeasonInningsPlayed() <= FEW_INNINGS ? UNKNOWN : pitcher.SeasonEra();
}

bool IsOfAge(const BaseballSeason& season, const SportsPlayer& player, bool forYoungPlayers) {
    const int young = season.IsCollegeMode() ? 20 : 24;
    // Comparing with the flag splits the league in two without overlap: at 24 a man is up for the
    // young squad and not for the other, at 25 the reverse.
    return (player.Age <= young) == forYoungPlayers;
}

template <class List> TeamsAndPlayers WithTheirClubs(const BaseballSeason& season, const List& players) {
    TeamsAndPlayers pairs;
    for (auto& player : players) pairs.push_back({season.GetPlayerTeamById(player->Id), player});
    return pairs;
}

// Behind whoever leads.
template <class List> List Next(List players) {
    // Erasing from an empty list would be undefined. With a leader gone, places 2 to 4 remain.
    if (!players.empty()) players.erase(players.begin());
    return Best(players, CANDIDATES);
}

}

// Whole numbers, rounded down: 81 games become 40 in a short season.
int BaseballStatsEngine::ShareOfSeason(const BaseballSeason& season, int games) { return season.SeasonConfig->IsShortSeason ? games / 2 : games; }

TeamsAndPlayers BaseballStatsEngine::GetAllStarBatters(const BaseballSeason& season, bool forYoungPlayers) {
    auto batters = season.AllListBatters();
    std::erase_if(batters, [&](auto& batter) { return !IsOfAge(season, *batter, forYoungPlayers); });
    return WithTheirClubs(season, Best(SortByBest(batters, std::mem_fn(&BaseballBatter::SeasonRunsCreated)), SQUAD));
}

// Who has started well, and then the bullpen.
TeamsAndPlayers BaseballStatsEngine::GetAllStarPitchers(const BaseballSeason& season, bool forYoungPlayers) {
    auto pitchers = season.AllListPitchers();
    std::erase_if(pitchers, [&](auto& pitcher) { return !IsOfAge(season, *pitcher, forYoungPlayers); });
    pitchers = SortByBest(pitchers, [](auto& pitcher) { return pitcher.SeasonFigures.QualityStarts; });
    auto squad = Best(pitchers, STARTERS);
    // Goes by the squad's real size: with fewer than five pitchers, STARTERS would reach past the
    // end.
    pitchers.erase(pitchers.begin(), pitchers.begin() + squad.size());
    // Pairs compare the first part first, and true beats false, so those outside the rotation lead
    // whatever their ERA: (true, -3.0), then (true, -10), then (false, -2.0). Starters left over
    // just fill gaps.
    const auto bullpen = SortByBest(pitchers, [](auto& pitcher) { return std::pair(!pitcher.IsInRotation(), -KnownEra(pitcher)); });
    std::ranges::copy(Best(bullpen, SQUAD - STARTERS), std::back_inserter(squad));
    return WithTheirClubs(season, squad);
}

BaseballTeam::BatterList BaseballStatsEngine::GetBatterMvpCandidates(const BaseballSeason& season) {
    return Next(SortByBest(season.AllListBatters(), std::mem_fn(&BaseballBatter::SeasonRunsCreated)));
}

BaseballTeam::PitcherList BaseballStatsEngine::GetPitcherMvpCandidates(const BaseballSeason& season) {
    // Worked out once, before the sort, as it goes through all the league's pitchers.
    const double average = GetAverageRuns9Average(season);
    return Next(SortByBest(season.AllListPitchers(), [&](auto& pitcher) { return pitcher.GetSeasonVorp(average); }));
}

// Of those who have three at-bats, or an inning, for each day. Ties go to who leads what comes before.
BaseballTeam::PlayerList BaseballStatsEngine::GetTripleCrowns(const BaseballSeason& season) {
    // Counts the whole season, not the days played so far. With 160 days a batter needs 480
    // at-bats, or 240 in a short season.
    const int days = ShareOfSeason(season, season.DaysInSeason());
    auto batters = season.AllListBatters();
    auto pitchers = season.AllListPitchers();
    std::erase_if(batters, [&](auto& batter) { return batter->SeasonFigures.AtBat < 3 * days; });
    std::erase_if(pitchers, [&](auto& pitcher) { return pitcher->SeasonInningsPlayed() < days; });
    BaseballTeam::PlayerList leaders;
    const auto crown = [&](auto& players, const auto& value) {
        // Sorts the caller's list in place, so the next crown starts from this order: of two men
        // with 100 RBI, the one with the better average stays ahead.
        players = SortByBest(players, value);
        leaders.push_back(players.empty() ? nullptr : players[0]);
    };
    crown(batters, std::mem_fn(&BaseballBatter::SeasonAverage));
    crown(batters, [](auto& batter) { return batter.SeasonFigures.Rbi; });
    crown(batters, [](auto& batter) { return batter.SeasonFigures.Homeruns; });
    crown(pitchers, [](auto& pitcher) { return -pitcher.SeasonEra(); });
    crown(pitchers, [](auto& pitcher) { return pitcher.SeasonFigures.Wins; });
    crown(pitchers, [](auto& pitcher) { return pitcher.SeasonFigures.Strikeouts; });
    return leaders;
}
