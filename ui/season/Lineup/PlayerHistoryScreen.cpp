/*
 * Tells a player's last seasons and draws his ratings over the years. Each season in which he has
 * a line becomes a row, and each point of the chart knows the row of its year, if there is one.
 */
#include "PlayerHistoryScreen.h"
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "Sport.h"
#include "Season.h"
#include "SportsTeam.h"
#include "SportTables.h"
#include "SportsSeasonHistory.h"

void PlayerHistoryScreen::UpdateUi() {
    constexpr int SHOWN_SEASONS = 3;
    const int count = DataContainer::Instance().GetPlayer()->SeasonsCount;
    std::vector<PlayerHistorySeasonRow> rows;
    std::map<int, int> lines;               // of the seasons that are told
    // Newest first: with 5 seasons it takes 4, 3 and 2, with 2 seasons 1 and 0.
    for (int index = count - 1; index >= std::max(0, count - SHOWN_SEASONS); --index) {
        const auto record = DataContainer::Instance().GetSeasonStatsHistory(index);
        const auto* line = record ? record->Find(selectedPlayer->Id) : nullptr;
        if (!line) continue;
        // Skipped seasons make row and index differ: if only 4 and 2 are told, they map to rows 0
        // and 1.
        lines[index] = int(rows.size());
        const auto team = season->GetTeamById(line->TeamId);
        rows.push_back({GetString("history_player_year", record->Year, QString::number(season->GetCalendarYear(record->Year))), team ? team->teamCompleteName() : GetString("player_without_club"),
                        GetString("history_player_games", line->SeasonGames), GetFigures(Sport::Current().Tables().Figures(*line), true, false)});
    }
    seasons.Set(std::move(rows));

    ratings.clear();
    const auto& past = selectedPlayer->PastRatings;
    // The last rating belongs to the latest season: 3 ratings after 5 seasons stand for 2, 3 and
    // 4. A point without a row gets -1.
    for (int i = 0, year = count - int(past.size()); i < int(past.size()) && !detailsArgs.IsHof; ++i, ++year)
        ratings << ChartPoint{QString::number(season->GetCalendarYear(year)), past[i], lines.contains(year) ? lines[year] : -1};
    emit Changed();
}
