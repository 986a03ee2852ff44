import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: screen.name
    hasBand: true
    clubColor: screen.color

    MpFranchiseScreen { id: screen }

    Card {
        raised: true
        padding: Theme.s6

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            Crest { Layout.alignment: Qt.AlignHCenter; source: screen.logo; size: 128 }
            AppText { Layout.fillWidth: true; text: screen.motto; font: Theme.title; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
            AppText {
                Layout.fillWidth: true
                visible: text !== ""
                text: screen.contestWins
                color: Theme.inkSoft
                horizontalAlignment: Text.AlignHCenter
            }

            AppButton {
                objectName: "LeaveButton"
                Layout.fillWidth: true
                visible: screen.isOwn
                kind: AppButton.Quiet
                busy: screen.loadingText !== ""
                text: busy ? screen.loadingText : Texts.Get("mp_franchise_leave")
                onClicked: screen.OnLeaveFranchiseClick()
            }
        }
    }

    ConfirmPopupView { confirm: screen.leaveDialog }
}
