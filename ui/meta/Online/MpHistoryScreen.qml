pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: Texts.Get("mp_history")
    scrolls: false

    MpHistoryScreen { id: screen }

    ListCard {
        listName: "History"
        model: screen.entries
        delegate: ListCell {
            id: cell

            required property wonTitleRow row

            width: ListView.view?.width ?? 0
            text: row.title
            detail: row.winner
            leading: Crest { source: cell.row.crest; size: 40 }
            trailing: AppText { anchors.verticalCenter: parent?.verticalCenter; text: cell.row.date; font: Theme.label; color: Theme.inkSoft }
            onClicked: screen.OnEntryClick(row.tag)
        }
        empty: EmptyState { Layout.fillWidth: true; iconName: "emoji_events"; title: screen.loadingText }
    }
}
