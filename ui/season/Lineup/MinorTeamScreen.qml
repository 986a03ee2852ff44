pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    id: page

    screen: screen
    title: screen.club.name
    crest: screen.club.crest
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    actions: IconButton {
        objectName: "EditMinorTeamButton"
        iconName: "edit"
        text: Texts.Get("minor_team_edit")
        tone: page.tone
        onClicked: screen.OnEditClick()
    }

    MinorTeamScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s4

                Stat { name: Texts.Get("minor_team_record"); value: screen.record; note: screen.percentage }
                Stat { name: Texts.Get("minor_team_division"); value: screen.rank }
                Stat { name: Texts.Get("training_points"); value: Texts.Group(screen.trainingPoints) }
            }

            AppText { Layout.fillWidth: true; text: screen.advice; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s1

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "TrainingButton"
                leading: IconDisc { name: "fitness_center" }
                text: Texts.Get("training_ground")
                detail: Texts.Get("training_ground_hint")
                chevron: true
                onClicked: screen.OnTrainingClick()
            }

            ListCell {
                objectName: "CoachButton"
                leading: IconDisc { name: "sports" }
                text: screen.coach
                detail: Texts.Get("minor_team_coach")
                chevron: true
                onClicked: screen.OnCoachClick()
            }

            ListCell {
                objectName: "CoachesButton"
                leading: IconDisc { name: "person_search" }
                text: Texts.Get("minor_team_coaches")
                chevron: true
                onClicked: screen.OnCoachesClick()
            }
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            SkillsHead { title: players.count > 0 ? Texts.Get("player_name") : "" }

            Repeater {
                id: players

                model: screen.players

                LineupCell { objectName: "MinorPlayer"; onClicked: screen.SelectPlayer(row.id) }
            }

            AppText {
                visible: players.count > 0
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: Theme.s2
                text: Texts.Get("minor_team_progress_hint")
                font: Theme.label
                color: Theme.inkSoft
                wrapMode: Text.Wrap
            }

            EmptyState {
                visible: players.count === 0
                Layout.margins: Theme.s6
                iconName: "child_care"
                title: Texts.Get("minor_team_empty_title")
                message: Texts.Get("minor_team_empty")
            }
        }
    }

    EditMinorTeamSheetView { sheet: screen.editSheet }
}
