#include "BaseballSeasonHistory.h"
#include "BaseballMinorTeam.h"
#include "BaseballStatsEngine.h"
#include "DataContainer.h"
#include "NumberExtensions.h"
#include "Saved.h"

SAVED(BaseballSeasonHistory, HomerunsChampionAndTeamId, HomerunsChampionName, StealsChampionAndTeamId, StealsChampionName, OpsChampionAndTeamId, OpsChampionName,
      AvgChampionAndTeamId, AvgChampionName, BatterMvpAndTeamId, BatterMvpName, EraChampionAndTeamId, EraChampionName, StrikeoutsChampionAndTeamId,
      StrikeoutsChampionName, WhipChampionAndTeamId, WhipChampionName, Bb9ChampionAndTeamId, Bb9ChampionName, PitcherMvpAndTeamId, PitcherMvpName, MostHomeruns,
      MostSteals, BestOps, BestAvg, BestEra, MostStrikeouts, BestWhip, BestBb9, AverageOps, AverageEra, ListTeamStats, ListHistoryRecords)
SAVED(BaseballPlayerHistory, Batting, Pitching, SeasonErrors, SeasonWar)
SAVED(BaseballSeasonStatsHistory, MapPlayerIdAndHistory)

namespace {

// Who is best at it writes his name into the book, and what he reached is the answer; none: nobody.
template <class List, class Value>
double Crown(const BaseballSeason& season, const List& players, const Value& value, BaseballSeasonHistory::PlayerAndTeam& ids, QString& name, bool isLowestBest = false) {
    const auto best = BaseballStatsEngine::GetBest(players, [&](auto& player) { return isLowestBest ? -double(value(player)) : double(value(player)); });
    const auto team = best ? season.GetPlayerTeamById(best->Id) : nullptr;
    if (!team) return 0;
    ids = {best->Id, team->Id};
    name = best->Name;
    return value(*best);
}

template <class List, class Value>
void Note(std::vector<HistoryRecord>& records, const BaseballSeason& season, const List& players, SportsSeasonHistory::HistoryType type, const Value& value) {
    const bool isLowestBest = type == SportsSeasonHistory::CareerEra;
    const auto best = BaseballStatsEngine::GetBest(players, [&](auto& player) { return isLowestBest ? -double(value(player)) : double(value(player)); });
    const auto team = best ? season.GetPlayerTeamById(best->Id) : nullptr;
    if (team && value(*best) > 0) records.emplace_back(*best, team->Id, value(*best), type);
}

void Elect(BaseballSeason& season, const QString& playerId, BaseballSeasonHistory::PlayerAndTeam& ids, QString& name) {
    const auto player = season.GetPlayerById(playerId);
    const auto team = player ? season.GetPlayerTeamById(playerId) : nullptr;
    if (team) ids = {playerId, team->Id}, name = player->Name;
}

}

void BaseballSeasonHistory::SetSeasonStats(BaseballSeason& season) {
    ListTeamStats = season.ListTeamsStats;
    SetBattersStats(season);
    SetPitchersStats(season);
    if (const auto team = season.GetTeamById(season.CoachYearTeamId)) SetCoachOfYear(*team);
    if (const auto player = season.GetPlayerById(season.CupMvpPlayerId)) {
        CupMvpName = player->Name;
        CupMvpAndTeamId = {player->Id, season.PlayoffsChampionTeamId};
    }
}

void BaseballSeasonHistory::SetBattersStats(BaseballSeason& season) {
    const auto eligible = BaseballStatsEngine::GetListEligibleBatters(season), all = season.AllListBatters();
    MostHomeruns = int(Crown(season, all, [](auto& batter) { return batter.SeasonFigures.Homeruns; }, HomerunsChampionAndTeamId, HomerunsChampionName));
    MostSteals = int(Crown(season, all, [](auto& batter) { return batter.SeasonFigures.Steals; }, StealsChampionAndTeamId, StealsChampionName));
    BestOps = Crown(season, eligible, std::mem_fn(&BaseballBatter::SeasonOps), OpsChampionAndTeamId, OpsChampionName);
    BestAvg = Crown(season, eligible, std::mem_fn(&BaseballBatter::SeasonAverage), AvgChampionAndTeamId, AvgChampionName);
    Elect(season, season.MvpBatterId, BatterMvpAndTeamId, BatterMvpName);

    double sum = 0;
    int count = 0;
    for (auto& batter : all)
        if (batter->SeasonGames > 0) sum += batter->SeasonOps(), ++count;
    AverageOps = NumberExtensions::Ratio(sum, count);

    const double average = BaseballStatsEngine::GetAverageRunsPerOut(season);
    const auto note = [&](HistoryType type, const auto& value) { Note(ListHistoryRecords, season, eligible, type, value); };
    note(BatterWar, [&](auto& batter) { return batter.GetSeasonWar(average); });
    note(BatterDoubles, [](auto& batter) { return batter.SeasonFigures.DoubleHits; });
    note(BatterTriples, [](auto& batter) { return batter.SeasonFigures.TripleHits; });
    note(CareerHr, [](auto& batter) { return batter.AllFigures().Homeruns; });
    note(CareerHits, [](auto& batter) { return batter.AllFigures().Hits; });
    note(CareerSteals, [](auto& batter) { return batter.AllFigures().Steals; });
    note(CareerOps, std::mem_fn(&BaseballBatter::CareerOps));
}

void BaseballSeasonHistory::SetPitchersStats(BaseballSeason& season) {
    auto eligible = BaseballStatsEngine::GetListEligiblePitchers(season), starters = eligible, relievers = season.AllListPitchers();
    const auto all = relievers;
    std::erase_if(starters, [](auto& pitcher) { return !pitcher->IsStarter; });
    std::erase_if(relievers, [](auto& pitcher) { return pitcher->IsStarter; });
    BestEra = Crown(season, starters, std::mem_fn(&BaseballPitcher::SeasonEra), EraChampionAndTeamId, EraChampionName, true);
    MostStrikeouts = int(Crown(season, all, [](auto& pitcher) { return pitcher.SeasonFigures.Strikeouts; }, StrikeoutsChampionAndTeamId, StrikeoutsChampionName));
    BestWhip = Crown(season, starters, std::mem_fn(&BaseballPitcher::SeasonWhip), WhipChampionAndTeamId, WhipChampionName, true);
    BestBb9 = Crown(season, starters, [](auto& pitcher) { return pitcher.SeasonFigures.Bb9(); }, Bb9ChampionAndTeamId, Bb9ChampionName, true);
    Elect(season, season.MvpPitcherId, PitcherMvpAndTeamId, PitcherMvpName);

    double sum = 0;
    for (auto& pitcher : all) sum += pitcher->SeasonEra();
    AverageEra = NumberExtensions::Ratio(sum, double(all.size()));

    const double average = BaseballStatsEngine::GetAverageRuns9Average(season);
    const auto note = [&](HistoryType type, const auto& players, const auto& value) { Note(ListHistoryRecords, season, players, type, value); };
    note(PitcherWar, eligible, [&](auto& pitcher) { return pitcher.GetSeasonWar(average); });
    note(PitcherGameScore, all, [](auto& pitcher) { return pitcher.ListSeasonGameScores.empty() ? 0 : std::ranges::max(pitcher.ListSeasonGameScores); });
    note(HistoryType::Wins, all, [](auto& pitcher) { return pitcher.SeasonFigures.Wins; });
    note(CareerK, eligible, [](auto& pitcher) { return pitcher.AllFigures().Strikeouts; });
    note(CareerWins, eligible, [](auto& pitcher) { return pitcher.AllFigures().Wins; });
    note(CareerSaves, relievers, [](auto& pitcher) { return pitcher.AllFigures().Saves; });
    note(CareerEra, starters, std::mem_fn(&BaseballPitcher::Era));
}

const HistoryRecord* BaseballSeasonHistory::GetRecordByType(HistoryType type) const {
    const auto record = std::ranges::find(ListHistoryRecords, type, &HistoryRecord::Type);
    return record == ListHistoryRecords.end() ? nullptr : &*record;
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
