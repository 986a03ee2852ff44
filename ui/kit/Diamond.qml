pragma ComponentBehavior: Bound

import QtQuick

// A baseball field from above, 124 metres wide and 106 deep. Children are placed with px() and py(), which take shares of the depth
// (0 behind home plate, 1 the fence) and of the width, or in metres from home plate. Bases with a runner are lit.
Ground {
    id: diamond

    property var occupied: [false, false, false]
    readonly property real metre: width / 124

    function px(along: real, across: real): real {
        return across * width;
    }

    function py(along: real, across: real): real {
        return (1 - along) * height;
    }

    function mx(metres: real): real {
        return width / 2 + metres * metre;
    }

    function my(metres: real): real {
        return height - (8 + metres) * metre;
    }

    // The way round: 0 at the plate, 1 to 3 at the bases, 4 home again
    function onBases(at: real): point {
        const corners = [[0, 0], [19.4, 19.4], [0, 38.8], [-19.4, 19.4], [0, 0]];
        const from = Math.min(3, Math.floor(at)), rest = at - from;
        const between = i => corners[from][i] + rest * (corners[from + 1][i] - corners[from][i]);
        return Qt.point(mx(between(0)), my(between(1)));
    }

    implicitWidth: 380
    implicitHeight: Math.round(width * 106 / 124)
    radius: Theme.radiusCard
    color: Theme.diamond

    Image {
        anchors.fill: parent
        source: diamond.height > 0 ? "image://art/gfx/diamonds/diamond?round=" + (100 * Theme.radiusCard / Math.min(diamond.width, diamond.height)).toFixed(1) : ""
        sourceSize { width: diamond.width; height: diamond.height }
    }

    Repeater {
        model: 3

        Rectangle {
            required property int index
            readonly property bool isLit: diamond.occupied[index]
            readonly property point at: diamond.onBases(index + 1)

            x: at.x - width / 2
            y: at.y - height / 2
            width: Math.round(diamond.metre * (isLit ? 8.5 : 2.6))
            height: width
            rotation: 45
            color: isLit ? Theme.volt : Theme.chalk

            Behavior on width {
                NumberAnimation { duration: Theme.quick }
            }
        }
    }
}
