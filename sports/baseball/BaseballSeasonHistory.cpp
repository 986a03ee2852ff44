#include "BaseballSeasonHistory.h"
#include "BaseballMinorTeam.h"
#include "BaseballStatsEngine.h"
#include "DataContainer.h"
#include "Saved.h"

SAVED(BaseballSeasonHistory::Leader, Name, TeamId, Count)
SAVED(BaseballSeasonHistory, ListTeamStats, MvpBatter, MvpPitcher, Homeruns, Hits, Steals, Strikeouts, Wins)
SAVED(BaseballPlayerHistory, Batting, Pitching, SeasonErrors, SeasonWar)
SAVED(BaseballSeasonStatsHistory, MapPlayerIdAndHistory)

void BaseballSeasonHistory::SetSeasonStats(BaseballSeason& season) {
    ListTeamStats = season.ListTeamsStats;
    if (const auto team = season.GetTeamById(season.CoachYearTeamId)) SetCoachOfYear(*team);
    if (const auto player = season.GetPlayerById(season.CupMvpPlayerId)) {
        CupMvpName = player->Name;
        CupMvpAndTeamId = {player->Id, season.PlayoffsChampionTeamId};
    }

    // Who won it, and for whom; nobody when he has left the league.
    const auto leader = [&](const auto& player, const auto& count) {
        const auto team = player ? season.GetPlayerTeamById(player->Id) : nullptr;
        return team ? Leader{player->Name, team->Id, count(*player)} : Leader();
    };
    const auto bestBatter = [&](int BatterFigures::*figure) {
        const auto count = [figure](const BaseballBatter& batter) { return batter.SeasonFigures.*figure; };
        return leader(BaseballStatsEngine::GetBest(season.AllListBatters(), count), count);
    };
    const auto bestPitcher = [&](int PitcherFigures::*figure) {
        const auto count = [figure](const BaseballPitcher& pitcher) { return pitcher.SeasonFigures.*figure; };
        return leader(BaseballStatsEngine::GetBest(season.AllListPitchers(), count), count);
    };
    MvpBatter = leader(season.GetPlayerById(season.MvpBatterId), [](auto& player) { return player.SeasonGames; });
    MvpPitcher = leader(season.GetPlayerById(season.MvpPitcherId), [](auto& player) { return player.SeasonGames; });
    Homeruns = bestBatter(&BatterFigures::Homeruns);
    Hits = bestBatter(&BatterFigures::Hits);
    Steals = bestBatter(&BatterFigures::Steals);
    Strikeouts = bestPitcher(&PitcherFigures::Strikeouts);
    Wins = bestPitcher(&PitcherFigures::Wins);
}

BaseballPlayerHistory::BaseballPlayerHistory(const BaseballPlayer& player, const QString& teamId, double averageRunsPerOut, double leagueAverageRa9)
    : AbstractPlayerHistory(player, teamId), SeasonErrors(player.SeasonErrors),
      SeasonWar(player.GetSeasonWar(player.IsPitcher() ? leagueAverageRa9 : averageRunsPerOut)) {
    if (const auto* batter = dynamic_cast<const BaseballBatter*>(&player)) Batting = batter->SeasonFigures;
    if (const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player)) Pitching = pitcher->SeasonFigures;
}

// Each player once, under the first club he is met at; the user's minor team counts as his club.
BaseballSeasonStatsHistory::BaseballSeasonStatsHistory(const BaseballSeason& season, int year, const QString& playerTeamId) {
    Year = year;
    const double runsPerOut = BaseballStatsEngine::GetAverageRunsPerOut(season), runsPerNine = BaseballStatsEngine::GetAverageRuns9Average(season);
    const auto add = [&](const auto& players, const QString& teamId) {
        for (auto& player : players) MapPlayerIdAndHistory.insert({player->Id, {*player, teamId, runsPerOut, runsPerNine}});
    };
    for (auto& team : season.ListTeams) {
        add(team->listBatters, team->Id);
        add(team->listPitchers, team->Id);
        const auto minorTeam = team->Id == playerTeamId ? std::dynamic_pointer_cast<BaseballMinorTeam>(DataContainer::Instance().GetMinorTeam()) : nullptr;
        if (minorTeam) add(minorTeam->ListPlayers, team->Id);
    }
}
