pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    screen: screen
    title: Texts.Get("training_ground")
    crest: screen.club.crest
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background

    TrainingScreen { id: screen }

    Card {
        raised: true

        RowLayout {
            anchors.fill: parent
            spacing: Theme.s4

            Stat { objectName: "FansPoints"; name: Texts.Get("training_fans_owned"); value: screen.fans }
            Stat { objectName: "MoneyPoints"; name: Texts.Get("training_money_owned"); value: screen.money }
            Stat { objectName: "TrainingPoints"; name: Texts.Get("training_points"); value: Texts.Group(screen.trainingPoints) }
        }
    }

    Repeater {
        model: screen.generators

        Card {
            id: generator

            required property int index
            required property generatorRow row

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s3

                RowLayout {
                    spacing: Theme.s3

                    IconDisc { name: generator.row.icon }

                    ColumnLayout {
                        spacing: 2

                        AppText { Layout.fillWidth: true; text: generator.row.name; font: Theme.heading }
                        AppText { Layout.fillWidth: true; text: generator.row.level; font: Theme.label; color: Theme.inkSoft }
                    }
                }

                AppText { Layout.fillWidth: true; text: generator.row.hint; font: Theme.label; wrapMode: Text.Wrap }

                AppButton {
                    objectName: "BuildButton" + generator.index
                    visible: generator.row.price !== ""
                    Layout.fillWidth: true
                    kind: AppButton.Quiet
                    text: generator.row.price
                    onClicked: screen.OnBuildClick(generator.index)
                }
            }
        }
    }
}
