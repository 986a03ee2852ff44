/*
 * Turns a running season into records that can be kept after it ends. The yearly summary copies
 * the final table and asks the stats engine for each leader, storing his id, club, name and
 * figure. The player archive walks through the clubs and makes one line per player, with the minor
 * team's players filed under the user's club.
 */
#include "HockeySeasonHistory.h"
#include "DataContainer.h"
#include "HockeyMinorTeam.h"
#include "HockeyStatsEngine.h"
#include "Saved.h"

SAVED(HockeySeasonHistory, ListTeamStats, MvpAndTeamId, MvpName, GoalsChampionAndTeamId, GoalsChampionName, AssistsChampionAndTeamId,
      AssistsChampionName, BlocksChampionAndTeamId, BlocksChampionName, SavesChampionAndTeamId, SavesChampionName, MostGoals, MostAssists,
      MostBlocks, MostSaves)
SAVED(HockeyPlayerHistory, Figures, SeasonPs)
SAVED(HockeySeasonStatsHistory, MapPlayerIdAndHistory)

void HockeySeasonHistory::SetSeasonStats(HockeySeason& season) {
    // Copied, so the kept table doesn't follow later changes in the season.
    ListTeamStats = season.ListTeamsStats;
    if (const auto team = season.GetTeamById(season.CoachYearTeamId)) SetCoachOfYear(*team);

    // Who won it, and for whom; nothing when nobody did or he has left the league.
    const auto record = [&](const std::shared_ptr<HockeyPlayer>& player, PlayerAndTeam& playerAndTeam, QString& name) {
        const auto team = player ? season.GetPlayerTeamById(player->Id) : nullptr;
        // The empty figures make the caller store 0, while the id pair and the name stay as they
        // were.
        if (!team) return HockeyFigures();
        playerAndTeam = {player->Id, team->Id};
        name = player->Name;
        return player->SeasonFigures;
    };
    using namespace HockeyStatsEngine;
    // Only the side effect counts here: the MVP gets his ids and name, and his figures are
    // dropped.
    record(season.GetPlayerById(season.MvpPlayerId), MvpAndTeamId, MvpName);
    MostGoals = record(GetBest(season, &HockeyFigures::Goals), GoalsChampionAndTeamId, GoalsChampionName).Goals;
    MostAssists = record(GetBest(season, &HockeyFigures::Assists), AssistsChampionAndTeamId, AssistsChampionName).Assists;
    MostBlocks = record(GetBest(season, &HockeyFigures::Blocks), BlocksChampionAndTeamId, BlocksChampionName).Blocks;
    // The champion is picked by save percentage and the number kept is his own saves: .930 with
    // 900 saves beats .915 with 1500, and 900 is stored.
    MostSaves = record(GetBestSavesPercentagePlayer(season), SavesChampionAndTeamId, SavesChampionName).Saves;
}

HockeyPlayerHistory::HockeyPlayerHistory(const HockeyPlayer& player, const QString& teamId)
    : AbstractPlayerHistory(player, teamId), Figures(player.SeasonFigures), SeasonPs(player.GetSeasonPs()) {}

// Each player once, under the first club he is met at; the user's minor team counts as his club.
HockeySeasonStatsHistory::HockeySeasonStatsHistory(const HockeySeason& season, int year, const QString& playerTeamId) {
    Year = year;
    const auto add = [&](const auto& players, const QString& teamId) {
        for (auto& player : players) MapPlayerIdAndHistory.insert({player->Id, {*player, teamId}});
    };
    // Null when there is no minor team or it isn't a hockey one; the loop then adds the main
    // squads alone.
    const auto minorTeam = std::dynamic_pointer_cast<HockeyMinorTeam>(DataContainer::Instance().GetMinorTeam());
    for (auto& team : season.ListTeams) {
        add(team->ListPlayers, team->Id);
        if (team->Id == playerTeamId && minorTeam) add(minorTeam->ListPlayers, team->Id);
    }
}
