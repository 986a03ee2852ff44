pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    screen: screen
    title: screen.card.name

    PlayerHistoryScreen { id: screen }

    Card {
        visible: screen.ratings.length > 1

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { text: Texts.Get("history_player_ratings"); font: Theme.heading }
            LineChart {
                objectName: "Ratings"
                Layout.fillWidth: true
                points: screen.ratings
                minY: 30
                maxY: 100
                onLineWanted: line => seasons.itemAt(line).forceActiveFocus()
            }
        }
    }

    Repeater {
        id: seasons

        model: screen.seasons

        Card {
            id: season

            required property playerHistorySeasonRow row

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s3

                RowLayout {
                    AppText { Layout.fillWidth: true; text: season.row.year; font: Theme.title }
                    AppText { text: season.row.games; font: Theme.label; color: Theme.inkSoft }
                }

                AppText { Layout.fillWidth: true; text: season.row.team; font: Theme.label; color: Theme.inkSoft }
                FiguresView { model: season.row.figures }
            }
        }
    }

    Card {
        visible: seasons.count === 0

        EmptyState {
            anchors.fill: parent
            iconName: "history"
            title: Texts.Get("history_player_none")
            message: Texts.Get("history_player_none_hint")
        }
    }
}
