pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

ScreenPage {
    screen: screen
    title: Texts.Get("boxscore")
    scrolls: false

    BoxscoreScreen { id: screen }

    TabStrip { labels: screen.tabs; current: screen.selectedTabIndex; onClicked: index => screen.SelectTab(index) }

    ListCard {
        visible: screen.selectedTabIndex < 2
        listName: "Players"
        model: screen.players
        delegate: BoxscoreCell { onClicked: screen.SelectPlayer(row.playerId) }
    }

    ListCard {
        visible: screen.selectedTabIndex === 2
        listName: "Chapters"
        model: screen.chapters
        delegate: ColumnLayout {
            id: chapter

            required property matchEventRow row

            width: ListView.view?.width ?? 0
            spacing: Theme.s1

            AppText { Layout.fillWidth: true; Layout.margins: Theme.s4; Layout.bottomMargin: 0; text: chapter.row.minute; font: Theme.labelStrong }
            AppText { Layout.fillWidth: true; Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4; Layout.bottomMargin: Theme.s2; text: chapter.row.text; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
        }
    }
}
