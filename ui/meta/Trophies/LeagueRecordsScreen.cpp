/*
 * Walks through the past seasons in their stored order and keeps one row per kind of feat,
 * replacing it when a later season does better. The rows are gathered in a local vector and handed
 * to the model at the end. Coming back from another screen doesn't count them again.
 */
#include "LeagueRecordsScreen.h"
#include "DataContainer.h"
#include "Season.h"
#include "SportsTeam.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsSeasonHistory.h"

// The first to set a record keeps it until somebody does better.
void LeagueRecordsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    std::vector<LeagueRecordRow> rows;
    const auto nameOf = [&](const QString& teamId) {
        const auto team = season->GetTeamById(teamId);
        // A club that can't be found leaves an empty name, and the record still stands.
        return team ? team->ToString() : QString();
    };
    for (auto& year : DataContainer::Instance().GetSeasonHistory()) {
        const QString when = GetString("history_player_year", year->Year, QString::number(season->GetCalendarYear(year->Year)));
        for (auto& feat : Sport::Current().Tables().Feats(*year)) {
            const QString club = nameOf(feat.TeamId);
            const QString value = SportTables::ToText(feat.Value, feat.Shown);
            // A feat without a name is the club's own, so the club is the holder; otherwise the
            // club moves into the detail beside the year.
            const LeagueRecordRow row = feat.Name.isEmpty() ? LeagueRecordRow{feat.Label, club, when, value, feat.Value}
                                                            : LeagueRecordRow{feat.Label, feat.Name, GetString("records_of_player", club, when), value, feat.Value};
            // The label is the key, so two feats with the same label compete for one row.
            const auto record = std::ranges::find(rows, feat.Label, &LeagueRecordRow::label);
            // The comparison is strict: after a 30, another 30 changes nothing and a 31 takes the
            // row. For a lowest-is-best feat a 29 would.
            if (record == rows.end()) rows.push_back(row);
            else if (feat.IsLowestBest ? feat.Value < record->number : feat.Value > record->number) *record = row;
        }
    }
    records.Set(std::move(rows));
}
