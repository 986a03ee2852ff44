import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Inbox

ScreenPage {
    screen: screen
    title: screen.letter.subject
    foot: ActionBar {
        AppButton {
            objectName: "DeleteButton"
            Layout.fillWidth: screen.action === ""
            kind: AppButton.Quiet
            text: Texts.Get("inbox_delete")
            onClicked: screen.OnDeleteMessageClick()
        }

        AppButton {
            objectName: "ActionButton"
            visible: screen.action !== ""
            Layout.fillWidth: true
            opens: screen.actionScreen
            text: screen.action
            onClicked: screen.OnInboxActionClick()
        }
    }

    LetterScreen { id: screen }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "Author"
                leading: SenderMark { row: screen.letter }
                enabled: screen.senderTeam !== ""
                text: screen.letter.sender
                detail: screen.senderTeam
                chevron: enabled
                onClicked: screen.OnAuthorClick()
            }

            LetterText {
                objectName: "LetterText"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: Theme.s2
                body: screen.letter.body
                onLinkActivated: link => screen.OnPlayerClick(link)
            }
        }
    }
}
