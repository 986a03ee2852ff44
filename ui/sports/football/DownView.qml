pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.football

// Which down it is, how far they have to go, and where they stand: what everybody in the stands looks at.
RowLayout {
    id: view

    required property FootballFieldView field

    spacing: Theme.s3

    Image {
        source: view.field.helmet
        sourceSize { width: 44; height: 44 }
        mirror: !view.field.isBallOfHome
    }

    Row {
        spacing: Theme.s1

        Repeater {
            model: 4

            Rectangle {
                id: attempt

                required property int index

                width: 10
                height: 22
                radius: 5
                color: attempt.index < view.field.downNumber ? Theme.volt : Theme.mix(Theme.ink, Theme.inverse, 0.22)
            }
        }
    }

    AppText { objectName: "Down"; Layout.fillWidth: true; text: view.field.down; font: Theme.headline; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 18; color: Theme.volt }
    AppText { objectName: "Spot"; text: view.field.spot; font: Theme.heading; color: Theme.inverse }
}
