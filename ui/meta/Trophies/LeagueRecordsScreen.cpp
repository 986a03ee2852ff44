#include "LeagueRecordsScreen.h"
#include "DataContainer.h"
#include "SoccerSeason.h"
#include "SoccerSeasonHistory.h"

// The first to set a record keeps it until somebody does better.
void LeagueRecordsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    std::vector<LeagueRecordRow> rows;
    const auto nameOf = [&](const QString& teamId) {
        const auto team = season->GetTeamById(teamId);
        return team ? team->ToString() : QString();
    };
    const auto consider = [&](const char* key, int value, bool isBetter(int, int), const QString& holder, const QString& detail) {
        const QString label = GetString(key);
        const auto record = std::ranges::find(rows, label, &LeagueRecordRow::label);
        if (record == rows.end()) rows.push_back({label, holder, detail, value});
        else if (isBetter(value, record->value)) *record = {label, holder, detail, value};
    };
    const auto more = [](int a, int b) { return a > b; };
    const auto fewer = [](int a, int b) { return a < b; };

    for (auto& past : DataContainer::Instance().GetSeasonHistory()) {
        const auto year = std::dynamic_pointer_cast<SoccerSeasonHistory>(past);
        if (!year) continue;
        const QString when = GetString("history_player_year", year->Year);
        const auto ofPlayer = [&](const char* key, int value, const QString& name, const SoccerSeasonHistory::PlayerAndTeam& playerAndTeam) {
            if (value > 0) consider(key, value, more, name, GetString("records_of_player", nameOf(playerAndTeam.second), when));
        };
        ofPlayer("records_most_goals", year->MostGoals, year->GoalsChampionName, year->GoalsChampionAndTeamId);
        ofPlayer("records_most_assists", year->MostAssists, year->AssistsChampionName, year->AssistsChampionAndTeamId);
        for (auto& team : year->ListTeamStats) {
            const QString name = nameOf(team.TeamId);
            consider("records_most_points", team.GetSeasonPoints(), more, name, when);
            consider("records_most_team_goals", team.GoalsScored, more, name, when);
            consider("records_fewest_conceded", team.GoalsTaken, fewer, name, when);
        }
    }
    records.Set(std::move(rows));
}
