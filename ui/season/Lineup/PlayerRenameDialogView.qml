pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

SheetView {
    id: view

    required property PlayerRenameDialog dialog

    popup: dialog
    title: dialog.title

    ColumnLayout {
        spacing: Theme.s4

        Field {
            objectName: "PlayerName"
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            name: Texts.Get("player_rename_name")
            text: view.dialog.name
            problem: view.dialog.nameProblem
            onEdited: view.dialog.name = text
        }

        Field {
            objectName: "Jersey"
            visible: view.dialog.isFromCoachTeam
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            name: Texts.Get("player_rename_jersey")
            text: view.dialog.jersey
            input.validator: IntValidator { bottom: 1; top: 99 }
            onEdited: view.dialog.jersey = text
        }

        Field {
            objectName: "Nickname"
            visible: view.dialog.isFromCoachTeam && view.dialog.canHaveNickname
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            name: Texts.Get("player_rename_nickname")
            text: view.dialog.nickname
            onEdited: view.dialog.nickname = text
        }

        AppText {
            visible: view.dialog.isFromCoachTeam && !view.dialog.canHaveNickname
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            text: Texts.Get("player_rename_nickname_hint")
            font: Theme.label
            color: Theme.inkSoft
            wrapMode: Text.Wrap
        }

        Field {
            objectName: "AvatarUrl"
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            name: Texts.Get("player_rename_avatar")
            placeholder: "https://…/face.png"
            text: view.dialog.avatarUrl
            problem: view.dialog.avatarProblem
            onEdited: view.dialog.avatarUrl = text
        }

        AppButton {
            objectName: "ValidateRenameButton"
            Layout.fillWidth: true
            Layout.margins: Theme.s4
            Layout.topMargin: 0
            text: Texts.Get("player_rename_save")
            onClicked: view.dialog.OnValidateClick()
        }
    }
}
