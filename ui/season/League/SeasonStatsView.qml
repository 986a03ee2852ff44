pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.League

ColumnLayout {
    id: view

    required property SeasonStatsTab tab

    Layout.fillHeight: true
    spacing: Theme.s4

    Card {
        visible: view.tab.teamRankings.length > 0

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s2

                Repeater {
                    model: view.tab.rankingNames

                    Stat {
                        required property int index
                        required property string modelData

                        name: modelData
                        value: view.tab.teamRankings[index] ?? ""
                    }
                }
            }

            AppButton {
                objectName: "TeamRankingsButton"
                Layout.fillWidth: true
                kind: AppButton.Quiet
                text: Texts.Get("season_compare_clubs")
                opens: "Lineup/TeamRankings"
                onClicked: view.tab.OnTeamRankingsClick()
            }
        }
    }

    ListCard {
        listName: "Leaders"
        model: view.tab.leaders
        delegate: ListCell {
            id: cell

            required property seasonStatsRow row

            width: ListView.view?.width ?? 0
            text: row.label
            detail: row.title
            opens: "Lineup/PlayerDetails"
            informs: true
            leading: Crest { source: cell.row.crest; size: 32 }
            trailing: AppText { text: cell.row.stats; font: Theme.figure }
            onClicked: view.tab.OnPlayerClick(row.playerId)
        }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "leaderboard"
            title: Texts.Get("season_stats_empty_title")
            message: Texts.Get("season_stats_empty")
        }
    }

    AppButton {
        objectName: "PlayersRankingsButton"
        Layout.fillWidth: true
        visible: view.tab.teamRankings.length > 0
        text: Texts.Get("season_all_players")
        opens: "Lineup/Rankings"
        onClicked: view.tab.OnPlayersRankingsClick()
    }
}
