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

        Stat { anchors.fill: parent; name: Texts.Get("training_points"); value: screen.trainingPoints }
    }

    Repeater {
        model: screen.skills

        Card {
            id: skill

            required property int index
            required property skillRow row

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s3

                StatProgressView { name: skill.row.name; rating: skill.row.rating; potential: skill.row.potential }

                RowLayout {
                    Stars { Layout.fillWidth: true; level: skill.row.level }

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

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
