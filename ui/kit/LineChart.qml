pragma ComponentBehavior: Bound

import QtQuick

// One value a year. A year that has a line below leads to it when pressed.
Item {
    id: chart

    property var points: [] // { label, value, line }
    property real minY
    property real maxY
    property bool isLowestBest: false // places: the first is at the top
    signal lineWanted(int line)

    readonly property real dot: 10
    readonly property real step: points.length > 1 ? (width - 2 * Theme.s4) / (points.length - 1) : 0
    readonly property int named: Math.max(1, Math.ceil(Theme.scaled(36) / Math.max(1, step))) // each so many-th has room for its texts

    function at(index: int): point {
        const share = (points[index].value - minY) / Math.max(1, maxY - minY);
        const height = Math.min(1, Math.max(0, isLowestBest ? 1 - share : share));
        return Qt.point(Theme.s4 + index * step, plot.height * (1 - height));
    }

    implicitHeight: Theme.scaled(140)

    // Whichever is nearest: of thirty years none has room for a finger.
    TapHandler {
        onTapped: event => {
            const index = Math.round((event.position.x - Theme.s4) / Math.max(1, chart.step));
            const line = chart.points[Math.min(chart.points.length - 1, Math.max(0, index))]?.line ?? -1;
            if (line >= 0)
                chart.lineWanted(line);
        }
    }

    Item {
        id: plot

        anchors { left: parent.left; right: parent.right; top: parent.top; bottom: years.top; topMargin: Theme.s6; bottomMargin: Theme.s2 }

        Repeater {
            model: Math.max(0, chart.points.length - 1)

            Rectangle {
                required property int index
                readonly property point from: chart.at(index)
                readonly property point to: chart.at(index + 1)

                x: from.x
                y: from.y - height / 2
                width: Math.hypot(to.x - from.x, to.y - from.y)
                height: 2
                rotation: Math.atan2(to.y - from.y, to.x - from.x) * 180 / Math.PI
                transformOrigin: Item.Left
                antialiasing: true
                color: Theme.inkFaint
            }
        }
    }

    Item {
        id: years

        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: Theme.scaled(16)
    }

    Repeater {
        model: chart.points

        Item {
            id: year

            required property var modelData
            required property int index
            readonly property point place: chart.at(index)
            readonly property bool isNamed: (chart.points.length - 1 - index) % chart.named === 0

            objectName: "Point" + index
            x: place.x - width / 2
            width: chart.step
            height: chart.height

            Rectangle {
                x: (parent.width - width) / 2
                y: plot.y + year.place.y - height / 2
                width: chart.dot
                height: chart.dot
                radius: chart.dot / 2
                color: year.modelData.line < 0 ? Theme.inkFaint : Theme.ink
            }

            // No line runs through a figure.
            Rectangle { visible: value.visible; anchors { fill: value; topMargin: 2; bottomMargin: 2 } color: Theme.card }

            AppText {
                id: value

                visible: year.isNamed
                x: (parent.width - width) / 2
                y: plot.y + year.place.y - chart.dot / 2 - height - 2
                text: year.modelData.value
                font: Theme.labelStrong
            }

            AppText {
                visible: year.isNamed
                x: (parent.width - width) / 2
                y: years.y
                text: year.modelData.label
                font: Theme.micro
                color: Theme.inkSoft
            }
        }
    }
}
