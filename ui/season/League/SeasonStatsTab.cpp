/*
 * Fills the statistics tab with the place of the user's club in the team rankings and the best
 * player of each player ranking. SetSeason has to come before a click on a player, who is looked
 * up in the season it keeps. The tab is no screen itself, so its clicks go through the one it was
 * built with.
 */
#include "SeasonStatsTab.h"
#include "AbstractScreen.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "Strings.h"
#include "TeamUiUtils.h"

SeasonStatsTab::SeasonStatsTab(AbstractScreen* screen) : QuindrelComponent(screen), seasonScreen(*screen) {}

// Nothing to tell before the first match, nor when the year is over.
void SeasonStatsTab::SetSeason(const std::shared_ptr<Season>& league, const SportsTeam& coachTeam) {
    season = league;
    teamRankings.clear();
    rankingNames.clear();
    std::vector<SeasonStatsRow> rows;
    if (season->CurrentDay > 0 && !season->IsOffseason) {
        const SportTables& tables = Sport::Current().Tables();
        for (auto& ranking : tables.TeamRankings()) {
            // A ranking without a short name is left out of both lists, so that names and places
            // still match by position.
            if (ranking.ShortName.isEmpty()) continue;
            const auto teams = SportTables::Rank(*season, ranking);
            const auto place = std::ranges::find(teams, coachTeam.Id, &SportsTeam::Id);
            rankingNames << ranking.ShortName;
            // The third club lies 2 from the start, and + 1 makes that 3.
            teamRankings << Strings::getOrdinalFor(int(place - teams.begin()) + 1);
        }
        for (auto& ranking : tables.Rankings()) {
            // Without a title the ranking is not worked out at all; the empty list makes the next
            // line skip it, just as when nobody is ranked.
            const auto players = ranking.LeaderTitle.isEmpty() ? Season::PlayerList() : SportTables::Rank(*season, ranking);
            if (players.empty()) continue;
            const SportsPlayer& best = *players[0];
            rows.push_back({best.Id, TeamUiUtils::GetTeamLogo(*season->GetPlayerTeamById(best.Id)), ranking.LeaderTitle, best.Name,
                            SportTables::ToText(ranking.Value(best), ranking.Shown)});
        }
    }
    // Stands outside the condition, so that an empty list also clears the leaders of an earlier
    // call.
    leaders.Set(std::move(rows));
    emit Changed();
}

void SeasonStatsTab::OnPlayersRankingsClick() { seasonScreen.NavigateToScreen("Lineup/Rankings", RankingsArgs{.IsBatters = false}); }
void SeasonStatsTab::OnTeamRankingsClick() { seasonScreen.NavigateToScreen("Lineup/TeamRankings"); }

void SeasonStatsTab::OnPlayerClick(const QString& playerId) {
    seasonScreen.SeePlayerDetails(season->GetPlayerTeamById(playerId).get(), season->GetPlayerById(playerId).get(), false);
}
