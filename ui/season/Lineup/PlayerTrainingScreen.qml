pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("player_training_title")
    hasBand: true
    clubColor: screen.card.shirt

    PlayerTrainingScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    PlayerHead { card: screen.card; tone: page.tone }

    Card {
        raised: true

        Stat { anchors.fill: parent; name: Texts.Get("training_points"); value: Texts.Group(screen.trainingPoints) }
    }

    Repeater {
        model: screen.skills

        Card {
            id: skill

            required property int index
            required property skillRow row

            visible: row.price > 0 || row.level > 0 // not what nobody can be taught

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s3

                StatProgressView { visible: skill.row.rating > 0; name: skill.row.name; rating: skill.row.rating; potential: skill.row.potential }
                AppText { visible: skill.row.rating === 0; Layout.fillWidth: true; text: skill.row.name }
                AppText { visible: text !== ""; Layout.fillWidth: true; text: skill.row.course; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

                RowLayout {
                    Stars { visible: skill.row.course === ""; Layout.fillWidth: true; level: skill.row.level }

                    AppText {
                        visible: skill.row.course !== ""
                        Layout.fillWidth: true
                        text: skill.row.canBeTrained ? "" : Texts.Get("training_course_done")
                        font: Theme.label
                        color: Theme.good
                    }

                    AppButton {
                        objectName: "TrainButton" + skill.index
                        visible: skill.row.canBeTrained
                        enabled: skill.row.isAffordable
                        kind: AppButton.Quiet
                        text: skill.row.priceText
                        onClicked: screen.OnTrainingPlayerClick(skill.index)
                    }
                }
            }
        }
    }

    StringPickerView { picker: screen.picker }
    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
