#include "PlayerHistoryScreen.h"
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerSeasonHistory.h"

void PlayerHistoryScreen::UpdateUi() {
    constexpr int SHOWN_SEASONS = 3;
    const int count = DataContainer::Instance().GetPlayer()->SeasonsCount;
    std::vector<PlayerHistorySeasonRow> rows;
    for (int index = count - 1; index >= std::max(0, count - SHOWN_SEASONS); --index) {
        const auto record = SoccerDataContainer::Instance().GetSeasonStatsHistory(index);
        if (!record) continue;
        const auto line = record->MapPlayerIdAndHistory.find(selectedPlayer->Id);
        if (line == record->MapPlayerIdAndHistory.end()) continue;
        const auto team = season->GetTeamById(line->second.TeamId);
        rows.push_back({GetString("history_player_year", record->Year), team ? team->teamCompleteName() : GetString("player_without_club"),
                        GetString("history_player_games", line->second.SeasonGames), GetFigures(line->second)});
    }
    seasons.Set(std::move(rows));
}
