pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    id: page

    readonly property bool isNaming: screen.step === MyFranchisePlayerCreateScreen.Name
    readonly property bool isOver: screen.step === MyFranchisePlayerCreateScreen.Summary

    screen: screen
    title: Texts.Get("my_player_create_title")
    hasBack: !isOver
    foot: ActionBar {
        visible: page.isNaming || page.isOver
        height: visible ? implicitHeight : 0

        AppButton {
            objectName: "NextButton"
            Layout.fillWidth: true
            kind: AppButton.Next
            text: Texts.Get(page.isOver ? "my_player_summary_start" : "my_player_create_next")
            onClicked: page.isOver ? screen.OnStartClick() : screen.OnValidateNameClick()
        }
    }

    MyFranchisePlayerCreateScreen { id: screen }

    StepTrail {
        Layout.fillWidth: true
        visible: !page.isOver
        icons: screen.hasRandomTeam ? [screen.ball, "edit", "school", "star", "favorite"] : [screen.ball, "edit"]
        current: screen.step
    }

    Crest { Layout.alignment: Qt.AlignHCenter; Layout.topMargin: Theme.s8; visible: page.isOver; source: screen.club.crest; size: 120 }

    AppText { objectName: "Question"; Layout.fillWidth: true; text: screen.question; font: Theme.title; wrapMode: Text.Wrap; horizontalAlignment: page.isOver ? Text.AlignHCenter : Text.AlignLeft }
    AppText { Layout.fillWidth: true; visible: text !== ""; text: screen.hint; color: Theme.inkSoft; lineHeight: 1.25; wrapMode: Text.Wrap }

    AppText {
        Layout.fillWidth: true
        visible: page.isOver
        text: Texts.Get("my_player_summary_hint")
        color: Theme.inkSoft
        lineHeight: 1.25
        wrapMode: Text.Wrap
        horizontalAlignment: Text.AlignHCenter
    }

    Card {
        visible: !page.isNaming && !page.isOver
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.choices

                ListCell {
                    id: choice

                    required property int index
                    required property choiceRow row

                    objectName: "Choice" + index
                    text: row.text
                    detail: row.detail
                    chevron: true
                    leading: IconDisc { name: choice.row.icon; tone: choice.row.color === "" ? screen.club.color : choice.row.color }
                    onClicked: screen.OnChoiceClick(index)
                }
            }
        }
    }

    Card {
        visible: page.isNaming

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            Field {
                objectName: "PlayerName"
                name: Texts.Get("my_player_create_name_field")
                text: screen.name
                problem: screen.nameProblem
                onEdited: {
                    screen.name = text;
                    screen.nameProblem = "";
                }
            }

            Field {
                objectName: "PlayerNickname"
                name: Texts.Get("my_player_create_nickname")
                text: screen.nickname
                onEdited: screen.nickname = text
            }
        }
    }

    Card {
        visible: page.isNaming
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Toggle {
                objectName: "RandomTeamToggle"
                text: Texts.Get("my_player_create_random")
                detail: Texts.Get("my_player_create_random_hint")
                checked: screen.hasRandomTeam
                onToggled: screen.hasRandomTeam = checked
            }

            Toggle {
                objectName: "ChallengeModeToggle"
                text: Texts.Get("my_player_create_challenge")
                detail: Texts.Get("my_player_create_challenge_hint")
                checked: screen.isChallengeMode
                onToggled: screen.isChallengeMode = checked
            }

            Toggle {
                objectName: "StadiumToggle"
                text: Texts.Get("my_player_create_stadium")
                detail: Texts.Get("my_player_create_stadium_hint")
                checked: screen.leavesStadium
                onToggled: screen.leavesStadium = checked
            }
        }
    }
}
