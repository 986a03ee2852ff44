pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Trophies

ScreenPage {
    screen: screen
    title: Texts.Get("history_title")
    scrolls: false

    HistoryScreen { id: screen }

    Card {
        visible: screen.places.length > 1

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: Texts.Get("history_places"); font: Theme.heading; wrapMode: Text.Wrap }
            LineChart {
                objectName: "Places"
                Layout.fillWidth: true
                points: screen.places
                minY: 1
                maxY: screen.lastPlace
                isLowestBest: true
                onLineWanted: line => seasons.list.positionViewAtIndex(line, ListView.Beginning)
            }
        }
    }

    ListCard {
        id: seasons

        listName: "Seasons"
        model: screen.seasons
        delegate: HistoryCell {}
        empty: EmptyState { Layout.fillWidth: true; iconName: "history"; title: Texts.Get("history_player_none"); message: Texts.Get("history_player_none_hint") }
    }
}
