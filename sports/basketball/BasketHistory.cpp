/*
 * Fills the record of a past season: copies the table, credits the coach of the year, and looks up
 * the leaders together with their clubs.
 */
#include "BasketHistory.h"
#include "BasketballStatsEngine.h"
#include "Saved.h"

SAVED(BasketHistory::Leader, Name, TeamId, Count)
SAVED(BasketHistory, ListTeamStats, Mvp, Points, Rebounds, Assists)

void BasketHistory::SetSeasonStats(BasketballSeason& season) {
    ListTeamStats = season.ListTeamsStats;
    if (const auto team = season.GetTeamById(season.CoachYearTeamId)) SetCoachOfYear(*team);

    // Who won it, and for whom; nobody when he has left the league.
    const auto leader = [&](const std::shared_ptr<BasketballPlayer>& player, const auto& count) {
        // A missing player or one without a club gives an empty Leader.
        const auto team = player ? season.GetPlayerTeamById(player->Id) : nullptr;
        return team ? Leader{player->Name, team->Id, count(*player)} : Leader();
    };
    // The same count picks the winner and gives his number, so the two can't differ.
    const auto best = [&](const auto& count) { return leader(BasketballStatsEngine::GetBest(season, count), count); };
    const auto points = [](const BasketballPlayer& player) { return player.SeasonFigures.Points(); };
    // The vote chose him, not a count; his season's points are put beside his name.
    Mvp = leader(season.GetPlayerById(season.MvpPlayerId), points);
    Points = best(points);
    Rebounds = best([](const BasketballPlayer& player) { return player.SeasonFigures.Rebounds(); });
    Assists = best([](const BasketballPlayer& player) { return player.SeasonFigures.Assists; });
}
