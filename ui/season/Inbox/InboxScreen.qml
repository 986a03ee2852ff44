pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Inbox

ScreenPage {
    screen: screen
    title: Texts.Get("inbox")
    scrolls: false
    actions: IconButton {
        objectName: "DeleteAllButton"
        visible: letters.list.count > 0
        iconName: "delete_sweep"
        text: Texts.Get("inbox_delete_all")
        onClicked: screen.OnDeleteAllMessagesClick()
    }

    InboxScreen { id: screen }

    LeadingList {
        id: letters

        screen: screen
        listName: "Messages"
        model: screen.messages
        delegate: InboxCell { onClicked: screen.OpenRow(row.id) }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "mail_outline"
            title: Texts.Get("inbox_empty_title")
            message: Texts.Get("inbox_empty")
        }
    }

    ConfirmPopupView { confirm: screen.confirm }
}
