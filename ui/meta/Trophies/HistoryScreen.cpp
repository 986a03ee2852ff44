#include "HistoryScreen.h"
#include "DataContainer.h"
#include "SoccerSeason.h"
#include "SoccerSeasonHistory.h"
#include "TeamUiUtils.h"

void HistoryScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    std::vector<HistoryRow> rows;
    for (auto& past : DataContainer::Instance().GetSeasonHistory()) {
        const auto year = std::dynamic_pointer_cast<SoccerSeasonHistory>(past);
        if (!year) continue;
        const auto champion = season->GetTeamById(year->ChampionId);
        HistoryRow row{GetString("history_player_year", year->Year), champion ? TeamUiUtils::GetClub(*champion) : ClubView(),
                       GetString("history_record", year->CoachWins, year->CoachTies, year->CoachLoses)};
        const auto add = [&](const char* title, const QString& name, const SoccerSeasonHistory::PlayerAndTeam& playerAndTeam) {
            const auto team = season->GetTeamById(playerAndTeam.second);
            if (team) row.winners << GetString(title, name, team->City);
        };
        add("history_stats_mvp", year->MvpName, year->MvpAndTeamId);
        add("history_stats_roy", year->RotyName, year->RotyAndTeamId);
        add("history_stats_goal", year->GoalYearName, year->GoalYearAndTeamId);
        rows.push_back(row);
    }
    std::ranges::reverse(rows);
    seasons.Set(std::move(rows));
}
