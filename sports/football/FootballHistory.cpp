/*
 * Keeps what is worth remembering of a season: the table with its award winners and leaders, and a
 * line for each player. Names and figures are copied, so what happens to a player later doesn't
 * change the record. Both parts read SeasonFigures, which FootballPlayer::UpdatePlayerAfterSeason
 * clears, so they have to be filled before that.
 */
#include "FootballHistory.h"
#include "DataContainer.h"
#include "FootballMinorTeam.h"
#include "FootballSeason.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(FootballHistory::Leader, Name, TeamId, Count)
SAVED(FootballHistory, ListTeamStats, Mvp, RookieYear, Passing, Receiving, Rushing)
SAVED(FootballPlayerHistory, Position, Figures)
SAVED(FootballSeasonStatsHistory, MapPlayerIdAndHistory)

void FootballHistory::SetSeasonStats(FootballSeason& season) {
    ListTeamStats = season.ListTeamsStats;
    if (const auto team = season.GetTeamById(season.CoachYearTeamId)) SetCoachOfYear(*team);
    // When no club has the cup's MVP any more, both fields stay as they were. Once his club is
    // found, he can be looked up in it without another check.
    if (const auto team = season.GetPlayerTeamById(season.CupMvpPlayerId)) {
        CupMvpAndTeamId = {season.CupMvpPlayerId, team->Id};
        CupMvpName = team->GetPlayerById(season.CupMvpPlayerId)->Name;
    }

    // Who won it, and for whom; nobody when he has left the league.
    const auto leader = [&](const std::shared_ptr<FootballPlayer>& player, int FootballFigures::*figure) {
        // A null player is allowed and ends as an empty Leader, which covers an award nobody
        // holds.
        const auto team = player ? season.GetPlayerTeamById(player->Id) : nullptr;
        return team ? Leader{player->Name, team->Id, player->SeasonFigures.*figure} : Leader();
    };
    const auto players = season.GetAllListPlayers();
    const auto best = [&](int FootballFigures::*figure) {
        return leader(ListExtensions::MaxByOrDefault(players, [&](auto& player) { return player->SeasonFigures.*figure; }), figure);
    };
    // For these two Count is passing yards, whatever position the winner plays.
    Mvp = leader(season.GetPlayerById(season.MvpPlayerId), &FootballFigures::PassingYards);
    RookieYear = leader(season.GetPlayerById(season.RookieYearId), &FootballFigures::PassingYards);
    Passing = best(&FootballFigures::PassingYards);
    Receiving = best(&FootballFigures::ReceivingYards);
    Rushing = best(&FootballFigures::RushingYards);
}

FootballPlayerHistory::FootballPlayerHistory(const FootballPlayer& player, const QString& teamId)
    : AbstractPlayerHistory(player, teamId), Position(player.playerPosition), Figures(player.SeasonFigures) {}

// Each player once, under the first club he is met at; the user's minor team counts as his club.
FootballSeasonStatsHistory::FootballSeasonStatsHistory(const FootballSeason& season, int year, const QString& playerTeamId) {
    Year = year;
    const auto add = [&](const auto& players, const QString& teamId) {
        for (auto& player : players) MapPlayerIdAndHistory.insert({player->Id, {*player, teamId}});
    };
    // Null when there is no minor team or it belongs to another sport; then only the clubs are
    // gone through.
    const auto minorTeam = std::dynamic_pointer_cast<FootballMinorTeam>(DataContainer::Instance().GetMinorTeam());
    for (auto& team : season.ListTeams) {
        add(team->ListPlayers, team->Id);
        if (team->Id == playerTeamId && minorTeam) add(minorTeam->ListPlayers, team->Id);
    }
}
