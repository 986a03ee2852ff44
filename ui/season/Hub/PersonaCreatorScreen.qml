import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel
import Quindrel.Hub

ScreenPage {
    id: page

    readonly property int length: message.text.trim().length
    readonly property bool isTooLong: length > screen.maxCharacters

    screen: screen
    title: Texts.Get("persona_creator_title")
    foot: ActionBar {
        AppButton {
            objectName: "PostButton"
            Layout.fillWidth: true
            enabled: screen.isPosted || page.length >= screen.minCharacters && !page.isTooLong
            text: Texts.Get(screen.isPosted ? "close" : "persona_creator_post")
            onClicked: screen.isPosted ? screen.Finish() : screen.OnValidateClick(message.text, choice1.text, choice2.text)
        }
    }

    PersonaCreatorScreen { id: screen }

    ColumnLayout {
        visible: !screen.isPosted
        spacing: Theme.s4

        TabStrip {
            objectName: "Accounts"
            labels: Texts.GetAll("persona_creator_accounts")
            current: screen.account
            onClicked: index => screen.OnAccountClick(index)
        }

        AppText { Layout.fillWidth: true; visible: text !== ""; text: screen.hint; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

        T.TextArea {
            id: message

            objectName: "MessageField"
            Layout.fillWidth: true
            implicitHeight: Math.max(Theme.scaled(132), contentHeight + 2 * padding)
            padding: Theme.s4
            font: Theme.body
            color: Theme.ink
            selectionColor: Theme.volt
            selectedTextColor: Theme.ink
            selectByMouse: true
            wrapMode: TextEdit.Wrap
            textFormat: TextEdit.PlainText
            Accessible.name: Texts.Get("persona_creator_hint")
            KeyNavigation.priority: KeyNavigation.BeforeItem
            KeyNavigation.tab: choice1.visible ? choice1.input : null

            background: Rectangle {
                radius: Theme.radiusControl
                color: Theme.card
                border.width: message.activeFocus || page.isTooLong ? 2 : 1
                border.color: page.isTooLong ? Theme.bad : message.activeFocus ? Theme.ink : Theme.line
            }

            AppText {
                visible: message.text === "" && message.preeditText === ""
                x: message.padding
                y: message.padding
                text: Texts.Get("persona_creator_hint")
                color: Theme.inkFaint
            }
        }

        AppText {
            objectName: "CharactersCount"
            Layout.alignment: Qt.AlignRight
            Layout.topMargin: -Theme.s2
            text: page.length + "/" + screen.maxCharacters
            font: Theme.label
            color: page.isTooLong ? Theme.bad : Theme.inkSoft
        }

        Field { id: choice1; objectName: "Choice1"; visible: screen.account === PersonaCreatorScreen.Poll; name: Texts.Get("persona_creator_choice1") }
        Field { id: choice2; objectName: "Choice2"; visible: screen.account === PersonaCreatorScreen.Poll; name: Texts.Get("persona_creator_choice2") }
    }

    Card {
        objectName: "Posted"
        visible: screen.isPosted

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            RowLayout {
                Layout.alignment: Qt.AlignHCenter
                spacing: Theme.s2

                Icon { size: 34; name: screen.post.likes >= 55 ? "favorite" : "favorite_border"; color: screen.post.likes >= 55 ? Theme.bad : Theme.ink }
                CountingText { objectName: "Likes"; value: screen.isPosted ? screen.post.likes + "k" : "0k"; font: Theme.headline }
            }

            PersonaCell { row: screen.post }
        }
    }

    Confetti { falls: screen.isPosted && screen.post.likes > 84; clubColor: Theme.club }
    ConfirmPopupView { confirm: screen.unlockDialog; danger: false }
}
