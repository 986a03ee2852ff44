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

    ListCard {
        id: letters

        listName: "Messages"
        model: screen.messages
        delegate: InboxCell { onClicked: screen.OnMessageClick(row.id) }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "mail_outline"
            title: Texts.Get("inbox_empty_title")
            message: Texts.Get("inbox_empty")
        }
    }

    SheetView {
        popup: screen.details
        title: screen.selected.subject

        ColumnLayout {
            spacing: 0

            ListCell {
                objectName: "Author"
                leading: SenderMark { row: screen.selected }
                enabled: screen.senderTeam !== ""
                text: screen.selected.sender
                detail: screen.senderTeam
                chevron: enabled
                onClicked: screen.OnAuthorClick()
            }

            LetterText {
                objectName: "LetterText"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: Theme.s2
                text: screen.selected.body
                onLinkActivated: link => screen.OnPlayerClick(link)
            }

            RowLayout {
                Layout.margins: Theme.s4
                Layout.topMargin: 0
                spacing: Theme.s2

                AppButton {
                    objectName: "ActionButton"
                    visible: screen.action !== ""
                    Layout.fillWidth: true
                    opens: screen.actionScreen
                    text: screen.action
                    onClicked: screen.OnInboxActionClick()
                }

                AppButton {
                    objectName: "DeleteButton"
                    Layout.fillWidth: screen.action === ""
                    kind: AppButton.Quiet
                    text: Texts.Get("inbox_delete")
                    onClicked: screen.OnDeleteMessageClick()
                }
            }
        }
    }

    ConfirmPopupView { confirm: screen.confirm }
}
