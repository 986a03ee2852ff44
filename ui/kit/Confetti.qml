pragma ComponentBehavior: Bound

import QtQuick

// Paper that falls over the page once. Everything below can be pressed meanwhile.
PageLayer {
    id: confetti

    property bool falls: false
    property color clubColor: Theme.club

    enabled: false

    Repeater {
        model: confetti.falls && confetti.height > 0 && !Theme.hasLessMotion ? 70 : 0

        Rectangle {
            id: shred

            required property int index
            readonly property real chance: Math.abs(Math.sin(index * 12.9898) * 43758.5453) % 1

            x: chance * confetti.width
            width: 7
            height: 12
            radius: 2
            color: [Theme.surfaceOf(confetti.clubColor), Theme.volt, Theme.ink][index % 3]
            visible: fall.running

            SequentialAnimation {
                id: fall

                running: true

                PropertyAction { target: shred; property: "y"; value: -shred.height }
                PauseAnimation { duration: shred.index * 20 }
                ParallelAnimation {
                    NumberAnimation { target: shred; property: "y"; to: confetti.height; duration: 2600 + 1800 * (shred.chance * 7 % 1) }
                    NumberAnimation { target: shred; property: "rotation"; to: 360 + 720 * shred.chance; duration: 4400 }
                }
            }
        }
    }
}
