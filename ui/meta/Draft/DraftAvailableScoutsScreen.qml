pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

ScreenPage {
    screen: screen
    title: Texts.Get("draft_scouts_recruit_title")

    DraftAvailableScoutsScreen { id: screen }

    Card {
        RowLayout {
            anchors.fill: parent

            Stat { name: Texts.Get("draft_scouts_job"); value: screen.job }
            Stat { name: Texts.Get("training_points"); value: screen.trainingPoints }
        }
    }

    Repeater {
        model: screen.scouts

        Card {
            id: scout

            required property int index
            required property draftScoutRow row

            objectName: "Candidate" + index

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s2

                RowLayout {
                    spacing: Theme.s3

                    Portrait { source: scout.row.portrait; size: 44 }

                    AppText { Layout.fillWidth: true; text: scout.row.name; font: Theme.heading; wrapMode: Text.Wrap }
                    AppButton { objectName: "RecruitButton"; kind: AppButton.Quiet; text: scout.row.price; onClicked: screen.OnScoutSelected(scout.row.id) }
                }

                AppText { Layout.fillWidth: true; text: scout.row.subtitle; font: Theme.label; color: Theme.inkSoft }
                AppText { Layout.fillWidth: true; text: scout.row.bio; font: Theme.label; lineHeight: 1.2; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; text: scout.row.skills; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }
        }
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
