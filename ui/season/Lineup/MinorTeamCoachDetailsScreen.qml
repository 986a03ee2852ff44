pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    id: page

    screen: screen
    title: screen.coach.name
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    actions: IconButton {
        objectName: "EditCoachButton"
        iconName: "edit"
        text: Texts.Get("minor_team_coach_edit")
        tone: page.tone
        onClicked: screen.OnEditClick()
    }

    MinorTeamCoachDetailsScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: screen.job; font: Theme.heading; wrapMode: Text.Wrap }

            RowLayout {
                Stat { name: Texts.Get("minor_team_coach_record"); value: screen.record }
                Stat { name: Texts.Get("minor_team_coach_level"); value: screen.level; Stars { level: screen.level } }
            }
        }
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: screen.coach.age; font: Theme.labelStrong }
            AppText { Layout.fillWidth: true; text: screen.coach.bio; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; text: screen.coach.skills; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

            Meter { visible: screen.nextLevel !== ""; Layout.fillWidth: true; to: 1; value: screen.progress }
            AppText { visible: text !== ""; Layout.fillWidth: true; text: screen.nextLevel; font: Theme.label; wrapMode: Text.Wrap }

            AppButton {
                objectName: "TrainCoachButton"
                visible: screen.canLevelUp
                Layout.fillWidth: true
                text: Texts.Get("minor_team_coach_level_up")
                onClicked: screen.OnTrainingClick()
            }
        }
    }

    Flow {
        visible: screen.titles.length > 0
        Layout.fillWidth: true
        spacing: Theme.s2

        Repeater {
            model: screen.titles

            Tag {
                required property string modelData

                iconName: "emoji_events"
                text: modelData
                fill: Theme.card
            }
        }
    }

    SheetView {
        popup: screen.editDialog
        title: screen.coach.name

        ColumnLayout {
            spacing: Theme.s4

            Field {
                objectName: "CoachName"
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                name: Texts.Get("player_rename_name")
                text: screen.editedName
                problem: screen.nameProblem
                onEdited: screen.editedName = text
            }

            Field {
                objectName: "CoachBio"
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                name: Texts.Get("minor_team_coach_bio")
                text: screen.editedBio
                onEdited: screen.editedBio = text
            }

            AppButton {
                objectName: "ValidateCoachButton"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: 0
                text: Texts.Get("player_rename_save")
                onClicked: screen.OnValidateEditClick()
            }
        }
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
