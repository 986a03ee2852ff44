pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    screen: screen
    title: Texts.Get("minor_team_coaches")

    MinorTeamCoachesScreen { id: screen }

    Card {
        Stat { anchors.fill: parent; name: Texts.Get("training_points"); value: screen.trainingPoints }
    }

    Repeater {
        model: screen.coaches

        Card {
            id: coach

            required property coachRow row

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s2

                RowLayout {
                    spacing: Theme.s3

                    ColumnLayout {
                        spacing: 2

                        AppText { Layout.fillWidth: true; text: coach.row.name; font: Theme.heading }
                        AppText { Layout.fillWidth: true; text: coach.row.age; font: Theme.label; color: Theme.inkSoft }
                    }

                    AppButton { objectName: "RecruitButton"; kind: AppButton.Quiet; text: coach.row.price; onClicked: screen.OnCoachClick(coach.row.id) }
                }

                AppText { Layout.fillWidth: true; text: coach.row.bio; font: Theme.label; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; text: coach.row.skills; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }
        }
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
