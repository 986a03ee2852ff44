/*
 * Turns a season into records that outlive it. SetSeasonStats fills a year's summary with the
 * final team stats, the award winners and the top scorer and assister, while
 * SoccerSeasonStatsHistory makes one SoccerPlayerHistory for each player found in the clubs.
 * Numbers and names are copied, so the records don't change when the players move on. Both read
 * the live season, so they have to run before its winners and counters are cleared.
 */
#include "SoccerSeasonHistory.h"
#include "DataContainer.h"
#include "NumberExtensions.h"
#include "Saved.h"
#include "SoccerMinorTeam.h"
#include "SoccerStatsEngine.h"

SAVED(SoccerSeasonHistory, CoachTies, ListTeamStats, MvpAndTeamId, MvpName, RotyAndTeamId, RotyName, GoalYearAndTeamId, GoalYearName,
      GoalsChampionAndTeamId, GoalsChampionName, MostGoals, AssistsChampionAndTeamId, AssistsChampionName, MostAssists)
SAVED(SoccerPlayerHistory, SeasonGoals, SeasonShots, SeasonShotsOnTarget, SeasonXg, SeasonAssists, SeasonPassesAttempts, SeasonPassesMade,
      SeasonFouls, SeasonYellowCards, SeasonRedCards, SeasonStops, SeasonInterceptions, GoalieSeasonWins, GoalieSeasonDraws,
      GoalieSeasonLoses, GoalieSeasonCleanSheets)
SAVED(SoccerSeasonStatsHistory, MapPlayerIdAndHistory)

using NumberExtensions::Ratio;

SoccerSeasonHistory::SoccerSeasonHistory(int year, const QString& championId, bool didCoachMadePlayoffs, const QString& coachTeamId,
                                         int coachWins, int coachLoses, int coachTies)
    : SportsSeasonHistory(year, championId, didCoachMadePlayoffs, coachTeamId, coachWins, coachLoses), CoachTies(coachTies) {}

void SoccerSeasonHistory::SetSeasonStats(SoccerSeason& season) {
    // A copy of the stats, so later changes in the season don't reach the record.
    ListTeamStats = season.ListTeamsStats;
    if (const auto team = season.GetTeamById(season.CoachYearTeamId)) SetCoachOfYear(*team);

    // Who won it, and for whom; nothing when nobody did or he has left the league.
    const auto record = [&](const QString& playerId, PlayerAndTeam& playerAndTeam, QString& name) {
        // The club is the one he plays for at the time of the call. The name is kept as text, so
        // it can be shown without finding the player again.
        const auto team = season.GetPlayerTeamById(playerId);
        if (!team) return;
        playerAndTeam = {playerId, team->Id};
        name = team->GetPlayerById(playerId)->Name;
    };
    record(season.MvpPlayerId, MvpAndTeamId, MvpName);
    record(season.RotyPlayerId, RotyAndTeamId, RotyName);
    record(season.GoalYearPlayerId, GoalYearAndTeamId, GoalYearName);
    // The winner of the cup award goes into fields inherited from the base record.
    record(season.CupMvpPlayerId, CupMvpAndTeamId, CupMvpName);
    if (const auto scorer = SoccerStatsEngine::GetBestGoalsPlayer(season)) {
        record(scorer->Id, GoalsChampionAndTeamId, GoalsChampionName);
        // Set apart from the names: the figure is kept even when record finds no club for the
        // scorer.
        MostGoals = scorer->SeasonGoals;
    }
    if (const auto assister = SoccerStatsEngine::GetBestAssistsPlayer(season)) {
        record(assister->Id, AssistsChampionAndTeamId, AssistsChampionName);
        MostAssists = assister->SeasonAssists;
    }
}

// The base takes the player and the club's id; here the soccer counters are copied one by one. A
// new counter needs a field, a place in this list and one in SAVED.
SoccerPlayerHistory::SoccerPlayerHistory(const SoccerPlayer& player, const QString& teamId)
    : AbstractPlayerHistory(player, teamId), SeasonGoals(player.SeasonGoals), SeasonShots(player.SeasonShots),
      SeasonShotsOnTarget(player.SeasonShotsOnTarget), SeasonXg(player.SeasonXg), SeasonAssists(player.SeasonAssists),
      SeasonPassesAttempts(player.SeasonPassesAttempts), SeasonPassesMade(player.SeasonPassesMade), SeasonFouls(player.SeasonFouls),
      SeasonYellowCards(player.SeasonYellowCards), SeasonRedCards(player.SeasonRedCards), SeasonStops(player.SeasonStops),
      SeasonInterceptions(player.SeasonInterceptions), GoalieSeasonWins(player.GoalieSeasonWins), GoalieSeasonDraws(player.GoalieSeasonDraws),
      GoalieSeasonLoses(player.GoalieSeasonLoses), GoalieSeasonCleanSheets(player.GoalieSeasonCleanSheets) {}

double SoccerPlayerHistory::GetSeasonPassingCompletion() const { return Ratio(SeasonPassesMade, SeasonPassesAttempts); }
double SoccerPlayerHistory::GetSeasonShootingPercentage() const { return Ratio(SeasonGoals, SeasonShots); }
double SoccerPlayerHistory::GetSeasonInterceptionsPerGame() const { return Ratio(SeasonInterceptions, SeasonGames); }
// The shots faced are worked out from stops and goals: 30 stops with 10 goals is 30 out of 40.
double SoccerPlayerHistory::GetSeasonSavePercentage() const { return Ratio(SeasonStops, GetGoalieSeasonShotsOnTarget()); }
// Divided by the games played, not by the wins, draws and losses kept for goalkeepers.
double SoccerPlayerHistory::GetSeasonCleanSheetPercentage() const { return Ratio(GoalieSeasonCleanSheets, SeasonGames); }

// Each player once, under the first club he is met at; the user's minor team counts as his club.
SoccerSeasonStatsHistory::SoccerSeasonStatsHistory(const SoccerSeason& season, int year, const QString& playerTeamId) {
    // Year belongs to the base, so it can't stand in this constructor's initializer list.
    Year = year;
    const auto add = [&](const auto& players, const QString& teamId) {
        // insert leaves an existing entry as it is, so the order of the calls decides which club a
        // player is filed under.
        for (auto& player : players) MapPlayerIdAndHistory.insert({player->Id, {*player, teamId}});
    };
    // Null when there is no soccer minor team; the loop then takes the clubs' own squads alone.
    const auto minorTeam = std::dynamic_pointer_cast<SoccerMinorTeam>(DataContainer::Instance().GetMinorTeam());
    for (auto& team : season.ListTeams) {
        add(team->ListPlayers, team->Id);
        // Added straight after the club's main squad, so somebody listed in both keeps the line
        // made from the main squad.
        if (team->Id == playerTeamId && minorTeam) add(minorTeam->ListPlayers, team->Id);
    }
}
