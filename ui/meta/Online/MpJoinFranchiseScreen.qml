import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: Texts.Get("mp_franchises")
    hasBand: true
    clubColor: screen.color

    MpJoinFranchiseScreen { id: screen }

    Card {
        raised: true
        padding: Theme.s6

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            RowLayout {
                visible: screen.hasStarted
                spacing: Theme.s2

                IconButton { objectName: "PreviousButton"; iconName: "chevron_left"; text: Texts.Get("mp_franchise_previous"); onClicked: screen.OnPreviousFranchiseClick() }
                Item {
                    Layout.fillWidth: true
                    implicitHeight: 128

                    Crest { anchors.centerIn: parent; source: screen.logo; size: 128 }
                }
                IconButton { objectName: "NextButton"; iconName: "chevron_right"; text: Texts.Get("mp_franchise_next"); onClicked: screen.OnNextFranchiseClick() }
            }

            AppText { objectName: "FranchiseName"; Layout.fillWidth: true; text: screen.pageTitle; font: Theme.title; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; text: screen.pageText; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }

            AppButton {
                objectName: "StartButton"
                Layout.fillWidth: true
                kind: AppButton.Next
                busy: screen.loadingText !== ""
                text: busy ? screen.loadingText : screen.validateText
                onClicked: screen.OnStartSelectionClick()
            }
        }
    }
}
