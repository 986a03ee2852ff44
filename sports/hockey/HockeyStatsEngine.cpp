/*
 * Ranks players and clubs from the season's current figures. Player leaders share one path: the
 * eligible players are gathered, then the highest value wins. Club lists are sorted copies, so the
 * season keeps its own order, and units are rated by a plain average.
 */
#include "HockeyStatsEngine.h"

using namespace HockeyStatsEngine;

PlayerList HockeyStatsEngine::GetEligiblePlayersForRankings(const HockeySeason& season) {
    // Through day 9 everybody counts; afterwards a player needs half the days, rounded down: 5
    // games on day 10, 20 on day 41.
    const int minimumOfGames = season.CurrentDay <= 9 ? 0 : season.CurrentDay / 2;
    auto players = season.GetAllListPlayers();
    std::erase_if(players, [&](auto& player) { return player->SeasonGames < minimumOfGames; });
    return players;
}

std::shared_ptr<HockeyPlayer> HockeyStatsEngine::GetBest(const HockeySeason& season, const Value& value) {
    const auto players = GetEligiblePlayersForRankings(season);
    // Null comes back when nobody is eligible, so callers must check.
    const auto best = std::ranges::max_element(players, {}, [&](auto& player) { return value(*player); });
    return best == players.end() ? nullptr : *best;
}

std::shared_ptr<HockeyPlayer> HockeyStatsEngine::GetBest(const HockeySeason& season, Figure figure) {
    return GetBest(season, [&](auto& player) { return player.SeasonFigures.*figure; });
}

std::shared_ptr<HockeyPlayer> HockeyStatsEngine::GetBestSavesPercentagePlayer(const HockeySeason& season) {
    return GetBest(season, [](auto& player) { return player.SeasonFigures.SavePercentage(); });
}

TeamList HockeyStatsEngine::GetSortedTeams(const HockeySeason& season, Figure figure) {
    TeamList teams = season.ListTeams;
    // Highest first; clubs with equal sums keep their order from the season.
    std::ranges::stable_sort(teams, std::greater(), [&](auto& team) {
        int sum = 0;
        for (auto& player : team->ListPlayers) sum += player->SeasonFigures.*figure;
        return sum;
    });
    return teams;
}

TeamList HockeyStatsEngine::GetSortedTeamsBySaves(const HockeySeason& season) {
    TeamList teams = season.ListTeams;
    std::ranges::stable_sort(teams, std::greater(), [](auto& team) { return GetAverageSavesPercentageInTeam(*team); });
    return teams;
}

double HockeyStatsEngine::GetAverageSavesPercentageInTeam(const HockeyTeam& team) {
    const auto goalies = team.GetGoaliePlayers();
    double sum = 0;
    // Each goalkeeper weighs the same, whatever he faced: .900 and .920 give .910.
    for (auto& goalie : goalies) sum += goalie->AllFigures().SavePercentage();
    return goalies.empty() ? 0 : sum / double(goalies.size());
}

double HockeyStatsEngine::GetUnitRating(const PlayerList& unit) {
    double sum = 0;
    for (auto& player : unit) sum += player->GetPlayerRating();
    return unit.empty() ? 0 : sum / double(unit.size());
}

AdviceImportance HockeyStatsEngine::GetUnitLevel(const PlayerList& unit) {
    const double average = GetUnitRating(unit);
    // An average of 69.9 is High, 70 is Low and 80 is Optimization. An empty unit averages 0 and
    // so comes out as High.
    return average < 70 ? High : average < 80 ? Low : Optimization;
}
