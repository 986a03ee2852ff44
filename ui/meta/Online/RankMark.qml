pragma ComponentBehavior: Bound

import QtQuick
import kit

// Stripes for matches played, as on a sleeve: one to four, then the same under a star.
Rectangle {
    id: mark

    property int level: 1
    property int size: 40
    readonly property int rank: Math.max(0, Math.min(level, 8) - 1)
    readonly property real unit: size / 40

    implicitWidth: size
    implicitHeight: size
    radius: size * 0.3
    color: Theme.ink

    Column {
        anchors.centerIn: parent
        spacing: 2.5 * mark.unit

        Icon {
            visible: mark.rank > 3
            anchors.horizontalCenter: parent.horizontalCenter
            size: 12 * mark.unit
            name: "star"
            color: Theme.volt
        }

        Repeater {
            model: mark.rank % 4 + 1

            Rectangle {
                width: 20 * mark.unit
                height: 3 * mark.unit
                radius: height / 2
                color: Theme.volt
            }
        }
    }
}
