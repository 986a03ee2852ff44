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
    for (int index = count - 1; index >= std::max(0, count - SHOWN_SEASONS); --index) {
        const auto record = DataContainer::Instance().GetSeasonStatsHistory(index);
        const auto* line = record ? record->Find(selectedPlayer->Id) : nullptr;
        if (!line) continue;
        const auto team = season->GetTeamById(line->TeamId);
        rows.push_back({GetString("history_player_year", record->Year, QString::number(season->GetCalendarYear(record->Year))), team ? team->teamCompleteName() : GetString("player_without_club"),
                        GetString("history_player_games", line->SeasonGames), GetFigures(Sport::Current().Tables().Figures(*line), true, false)});
    }
    seasons.Set(std::move(rows));
}
