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

    ListCard {
        listName: "Seasons"
        model: screen.seasons
        delegate: HistoryCell {}
        empty: EmptyState { Layout.fillWidth: true; iconName: "history"; title: Texts.Get("history_player_none"); message: Texts.Get("history_player_none_hint") }
    }
}
