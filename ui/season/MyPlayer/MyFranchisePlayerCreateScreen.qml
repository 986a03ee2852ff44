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
    title: isOver ? screen.club.name : Texts.Get("my_player_create_title")
    hasBack: !isOver
    hasBand: isOver
    clubColor: screen.club.color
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
        visible: !page.isOver && icons.length > 1
        icons: (screen.firstStep === 0 ? [screen.ball] : []).concat("edit", screen.hasRandomTeam ? ["school", "star", "favorite"] : [])
        current: screen.step - screen.firstStep
    }

    AppText { objectName: "Question"; Layout.fillWidth: true; visible: !page.isOver; text: screen.question; font: Theme.title; wrapMode: Text.Wrap }
    AppText { Layout.fillWidth: true; visible: !page.isOver && text !== ""; text: screen.hint; color: Theme.inkSoft; lineHeight: 1.25; wrapMode: Text.Wrap }

    Card {
        visible: page.isOver
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            component Centred: AppText { Layout.fillWidth: true; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }

            PlayerOfClub { Layout.alignment: Qt.AlignHCenter; portrait: screen.portrait; shirt: screen.club.color; crest: screen.club.crest }
            Centred { text: screen.question; font: Theme.title }
            Centred { text: screen.hint; color: Theme.inkSoft; lineHeight: 1.25 }
        }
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
                    leading: [
                        IconDisc { visible: choice.row.crest === ""; name: choice.row.icon; tone: screen.club.color },
                        Crest { visible: choice.row.crest !== ""; source: choice.row.crest }
                    ]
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
