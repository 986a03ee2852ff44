pragma ComponentBehavior: Bound

import QtQuick
import kit

// Stars light up behind a legend's name, and stay as a shimmer.
Item {
    id: sky

    property color color

    Repeater {
        model: sky.visible ? 18 : 0

        Icon {
            id: star

            required property int index
            readonly property real chance: Math.abs(Math.sin(index * 12.9898) * 43758.5453) % 1

            x: (index + 0.5) / 18 * sky.width - size / 2
            y: chance * (sky.height - size)
            size: 10 + 14 * (chance * 7 % 1)
            name: "star"
            color: sky.color
            opacity: 0

            SequentialAnimation {
                running: true

                PauseAnimation { duration: star.chance * 6 * Theme.calm }
                NumberAnimation { target: star; property: "opacity"; to: 0.8; duration: Theme.calm }
                NumberAnimation { target: star; property: "opacity"; to: 0.2; duration: 2 * Theme.slow }
            }
        }
    }
}
