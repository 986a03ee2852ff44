pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MainMenu

ScreenPage {
    id: page

    property bool hasTicked: false
    readonly property bool isWide: Theme.hasTwoColumns(width)

    screen: screen
    hasBack: false

    MainMenuScreen { id: screen }

    PageLayer {
        Rectangle {
            anchors.fill: parent
            color: Theme.ink
        }

        // Above the name, or beside it in a wide window
        Item {
            id: view

            x: page.isWide ? column.x + column.width + Theme.s8 : 0
            width: parent.width - x
            height: page.isWide ? parent.height : Math.min(parent.height * 0.56, column.y - Theme.s2)
            clip: true

            Image {
                anchors.centerIn: parent
                width: Math.max(parent.width, parent.height * 16 / 9)
                height: width * 9 / 16
                source: screen.stadium
                sourceSize { width: 1280; height: 720 } // fixed: a size that follows the page draws it again and again while that opens
            }
        }

        AppButton {
            objectName: "SoundButton"
            anchors { right: parent.right; top: parent.top; margins: Theme.s3 }
            kind: AppButton.Quiet
            sound: Sounds.Menu
            iconName: screen.hasSound ? "volume_off" : "volume_up"
            text: Texts.Get(screen.hasSound ? "sound_off" : "sound_on")
            onClicked: screen.OnSoundClick()
        }

        ColumnLayout {
            id: column

            x: page.isWide ? 2 * Theme.s8 : (parent.width - width) / 2
            y: page.isWide ? (parent.height - height) / 2 : parent.height - height - Theme.s8
            width: page.isWide ? Theme.scaled(400) : Theme.column(parent.width)
            spacing: Theme.s3

            AppText {
                Layout.fillWidth: true
                text: "Quindrel"
                font: Theme.display(56, Font.Black, -2)
                color: Theme.inverse
            }

            AppText {
                Layout.fillWidth: true
                Layout.bottomMargin: Theme.s6
                text: Texts.Get("main_menu_line")
                color: Theme.inverseSoft
                wrapMode: Text.Wrap
            }

            Card {
                visible: screen.canContinue
                horizontalPadding: 0
                verticalPadding: Theme.s2

                ListCell {
                    anchors.fill: parent
                    text: screen.lastTeam
                    detail: screen.lastDay
                    leading: Crest { source: screen.lastCrest; size: 44 }
                    onClicked: screen.OnContinueClick()
                }
            }

            AppButton {
                objectName: "ContinueButton"
                Layout.fillWidth: true
                visible: screen.canContinue
                kind: AppButton.Next
                sound: Sounds.MainMenu
                iconName: "play_arrow"
                text: Texts.Get("continue_game")
                onClicked: screen.OnContinueClick()
            }

            RowLayout {
                spacing: Theme.s2

                AppButton {
                    objectName: "NewGameButton"
                    Layout.fillWidth: true
                    Layout.preferredWidth: 1
                    kind: screen.canContinue ? AppButton.Quiet : AppButton.Next
                    sound: Sounds.MainMenu
                    text: Texts.Get("new_game")
                    onClicked: screen.OnNewGameClick()
                }

                AppButton {
                    objectName: "LoadGamesButton"
                    Layout.fillWidth: true
                    Layout.preferredWidth: 1
                    visible: screen.canContinue
                    kind: AppButton.Quiet
                    sound: Sounds.MainMenu
                    text: Texts.Get("load_games")
                    onClicked: screen.OnLoadGameClick()
                }
            }
        }
    }

    PopupView {
        popup: screen.privacyPopup
        title: Texts.Get("privacy_title")
        acceptText: Texts.Get("privacy_start")
        onAccepted: screen.OnValidateTermsClick(page.hasTicked)

        ColumnLayout {
            spacing: Theme.s4

            AppText {
                Layout.fillWidth: true
                text: Texts.Get("privacy_text")
                lineHeight: 1.25
                wrapMode: Text.Wrap
            }

            RowLayout {
                Layout.leftMargin: -Theme.s4
                spacing: 0

                AppButton { objectName: "TermsButton"; kind: AppButton.Plain; text: Texts.Get("about_terms"); onClicked: screen.OnTermsClick() }
                AppButton { objectName: "PrivacyButton"; kind: AppButton.Plain; text: Texts.Get("about_privacy"); onClicked: screen.OnPrivacyPolicyClick() }
            }

            Toggle {
                objectName: "TermsToggle"
                Layout.leftMargin: -Theme.s4
                Layout.rightMargin: -Theme.s4
                text: Texts.Get("privacy_accept")
                checked: page.hasTicked
                onToggled: page.hasTicked = checked
            }

            AppText { visible: text !== ""; text: page.hasTicked ? "" : screen.termsProblem; font: Theme.label; color: Theme.bad }
        }
    }
}
