/*
 * Ranks players and clubs of a season from the counters the players carry. Two helpers do most of
 * the work: one picks the player with the highest value, the other sorts clubs by the sum over
 * their players, and the public functions mostly differ in the value they pass in. Nothing is
 * cached, so a result reflects the counters at the moment of the call. Lists are copied before
 * they are filtered or sorted, which leaves the season's own order alone.
 */
#include "SoccerStatsEngine.h"

using namespace SoccerStatsEngine;

namespace {

// Among equals the first in the list wins. An empty list gives null, so callers must check the
// result.
template <class Value> std::shared_ptr<SoccerPlayer> Best(const SoccerPlayerList& players, const Value& value) {
    const auto best = std::ranges::max_element(players, {}, [&](auto& player) { return value(*player); });
    return best == players.end() ? nullptr : *best;
}

// Clubs by what their players add up to, the most first.
template <class Value> TeamList SortedTeams(const SoccerSeason& season, const Value& value) {
    // Summed as a double so that whole counters and the fractional xG can share this code. A club
    // without players totals 0.
    const auto total = [&](auto& team) {
        double sum = 0;
        for (auto& player : team->ListPlayers) sum += value(*player);
        return sum;
    };
    TeamList teams = season.ListTeams;
    // A stable sort keeps clubs with equal totals in the season's order, so tied clubs do not swap
    // places between calls.
    std::ranges::stable_sort(teams, std::greater(), total);
    return teams;
}

}

SoccerPlayerList SoccerStatsEngine::GetEligiblePlayersForRankings(const SoccerSeason& season, bool shouldFilter) {
    // Through day 9 everybody is eligible; from then on a player needs half the days, rounded
    // down: 5 games on day 10, 12 on day 25.
    const int minimumOfGames = season.CurrentDay <= 9 ? 0 : season.CurrentDay / 2;
    auto players = season.GetAllListPlayers();
    if (shouldFilter) std::erase_if(players, [&](auto& player) { return player->SeasonGames < minimumOfGames; });
    return players;
}

std::shared_ptr<SoccerPlayer> SoccerStatsEngine::GetBestGoalsPlayer(const SoccerSeason& season) {
    // With -1 a keeper ranks below a field player who has yet to score; 0 would tie them.
    return Best(GetEligiblePlayersForRankings(season, true), [](auto& player) { return player.IsGoalie() ? -1 : player.SeasonGoals; });     // a keeper's are those he lets in
}
std::shared_ptr<SoccerPlayer> SoccerStatsEngine::GetBestAssistsPlayer(const SoccerSeason& season) {
    return Best(GetEligiblePlayersForRankings(season, true), [](auto& player) { return player.SeasonAssists; });
}

TeamList SoccerStatsEngine::GetSortedTeamsByGoals(const SoccerSeason& season) {
    // Here a keeper counts 0 and not -1, because the values are added up and -1 would lower the
    // club's total.
    return SortedTeams(season, [](auto& player) { return player.IsGoalie() ? 0 : player.SeasonGoals; });
}
TeamList SoccerStatsEngine::GetSortedTeamsByAssists(const SoccerSeason& season) {
    return SortedTeams(season, [](auto& player) { return player.SeasonAssists; });
}
TeamList SoccerStatsEngine::GetSortedTeamsByXg(const SoccerSeason& season) {
    return SortedTeams(season, [](auto& player) { return player.SeasonXg; });
}
TeamList SoccerStatsEngine::GetSortedTeamsBySaves(const SoccerSeason& season) {
    return SortedTeams(season, [](auto& player) { return player.SeasonStops; });
}
TeamList SoccerStatsEngine::GetSortedTeamsByGoalsAllowed(const SoccerSeason& season) {
    // Negated so that the shared descending sort fits: a club that let in 20 totals -20 and comes
    // before one at -35.
    return SortedTeams(season, [](auto& player) { return player.IsGoalie() ? -player.SeasonGoals : 0; });     // the fewest first
}
TeamList SoccerStatsEngine::GetSortedTeamsByPopularity(const SoccerSeason& season) {
    TeamList teams = season.ListTeams;
    std::ranges::stable_sort(teams, std::greater(), [](auto& team) { return team->Popularity(); });
    return teams;
}

// Five of each line and a keeper, the young ones or the others.
std::vector<TeamAndPlayer> SoccerStatsEngine::GetAllStarPlayers(const SoccerSeason& season, bool forYoungPlayers) {
    std::vector<TeamAndPlayer> pool, squad;
    // The limit is strict: a player of 24 is young, one of 25 is not.
    for (auto& team : season.ListTeams)
        for (auto& player : team->ListPlayers)
            if ((player->Age < 25) == forYoungPlayers && season.HasPlayedEnough(*player)) pool.push_back({team, player});
    // Sorting the whole pool once by game score is enough, since the passes below keep its order
    // within each position.
    std::ranges::stable_sort(pool, std::greater(), [](auto& entry) { return entry.second->GetSeasonGameScore(); });

    constexpr std::pair<SoccerPlayer::PositionType, int> PLACES[] = {
        {SoccerPlayer::Attack, 5}, {SoccerPlayer::Middle, 5}, {SoccerPlayer::Defense, 5}, {SoccerPlayer::Goalkeeper, 1}};
    // Each pass takes the best players of one position until its places are used up. The binding
    // is a copy, so counting down leaves the table intact. If too few players qualify, the squad
    // is simply shorter than sixteen.
    for (auto [position, places] : PLACES)
        for (auto& entry : pool)
            if (entry.second->Position == position && places > 0) squad.push_back(entry), --places;
    return squad;
}

SoccerPlayerList SoccerStatsEngine::GetFilteredListPlayers(SoccerSeason& season, int playerLevel, const QString& searchQuery, bool isFreeAgents,
                                                           const std::vector<Filter>& filters) {
    auto players = isFreeAgents ? season.GetFreeAgentsTeam()->ListPlayers : season.GetAllListPlayers();
    // The name is lowered but the query is not, so the caller must pass the query in lower case.
    // An empty query keeps every name, and a level of -1 keeps every level.
    std::erase_if(players, [&](auto& player) {
        return (playerLevel != -1 && player->PlayerLevel != playerLevel) || !player->Name.toLower().contains(searchQuery);
    });
    // Each filter receives what the previous one returned, so a filter may also reorder the list,
    // and their order can matter.
    for (auto& filter : filters) players = filter(players);
    return players;
}
