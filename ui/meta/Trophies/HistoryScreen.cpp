/*
 * Builds a list of past seasons and the points of a chart of the coach's final places. Both come
 * from one history, and each point carries the index of its row.
 */
#include "HistoryScreen.h"
#include "DataContainer.h"
#include "Season.h"
#include "SportsTeam.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsSeasonHistory.h"
#include "StringExtensions.h"
#include "TeamUiUtils.h"

void HistoryScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // The rows are still there, and places is only ever appended to, so a second run would double
    // its points.
    if (fromBack) return;
    std::vector<HistoryRow> rows;
    const SportTables& tables = Sport::Current().Tables();
    const auto history = DataContainer::Instance().GetSeasonHistory();
    for (auto& year : history) {
        const auto champion = season->GetTeamById(year->ChampionId);
        // Null stands for the present club, which the record then calls the own club instead of by
        // name.
        const auto formerClub = year->CoachTeamId == coachTeam->Id ? nullptr : season->GetTeamById(year->CoachTeamId);
        const QString record = GetString("history_record_of", formerClub ? formerClub->ToString() : GetString("history_own_club"), tables.CoachRecord(*year));
        HistoryRow row{GetString("history_player_year", year->Year, QString::number(season->GetCalendarYear(year->Year))), champion ? TeamUiUtils::GetClub(*champion) : ClubView(), record};
        for (auto& winner : tables.Winners(*year))
            if (const auto team = season->GetTeamById(winner.TeamId)) row.winners << StringExtensions::Format(winner.Text, winner.Name, team->City);
        rows.push_back(row);
    }
    // The list runs against the order of the history, while the chart keeps it.
    std::ranges::reverse(rows);
    for (int line = int(rows.size()); auto& year : history)
        if (--line; year->CoachPlace > 0) places << ChartPoint{QString::number(season->GetCalendarYear(year->Year)), year->CoachPlace, line};
    // The number of teams in the coach's own group, which is the lowest place possible there.
    lastPlace = int(std::ranges::count(season->GetListTeams(), coachTeam->StandingsGroup(), [](auto& team) { return team->StandingsGroup(); }));
    seasons.Set(std::move(rows));
    emit Changed();
}
