pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Market

Card {
    id: view

    property fansCard card

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s2

        AppText { objectName: "Fans"; Layout.fillWidth: true; text: view.card.fans; font: Theme.heading }

        Meter {
            Layout.fillWidth: true
            Layout.topMargin: Theme.s1
            implicitHeight: 10
            value: view.card.popularity
            to: view.card.mostFans
            fill: Theme.textOf(Theme.club)
        }

        Item {
            Layout.fillWidth: true
            implicitHeight: Theme.scaled(16)

            Repeater {
                model: view.card.levels

                AppText {
                    required property int modelData

                    x: Math.min(parent.width - width, parent.width * modelData / view.card.mostFans)
                    text: modelData
                    font: Theme.micro
                    color: modelData <= view.card.popularity ? Theme.ink : Theme.inkFaint
                }
            }
        }

        RowLayout {
            spacing: Theme.s2

            AppText { Layout.fillWidth: true; text: view.card.trend; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            Tag { text: view.card.currentBonus }
        }
    }
}
