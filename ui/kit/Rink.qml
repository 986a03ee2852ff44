pragma ComponentBehavior: Bound

import QtQuick

// A rink of 60 by 26 metres, lying or standing. Children are placed with px() and py(), which take shares of the length
// (0 own goal, 1 the other) and of the width.
Ground {
    id: rink

    property bool upright: false
    readonly property real metre: (upright ? field.height : field.width) / 60

    function px(along: real, across: real): real {
        return field.x + (upright ? across * field.width : along * field.width);
    }

    function py(along: real, across: real): real {
        return field.y + (upright ? (1 - along) * field.height : across * field.height);
    }

    component Line: Rectangle {
        property real at // metres from the own end
        property real thickness: 2
        property real inset: 0 // metres, where the boards are round

        x: rink.upright ? inset * rink.metre : at * rink.metre - width / 2
        y: rink.upright ? field.height - at * rink.metre - height / 2 : inset * rink.metre
        width: rink.upright ? field.width - 2 * inset * rink.metre : thickness
        height: rink.upright ? thickness : field.height - 2 * inset * rink.metre
    }

    component Spot: Rectangle {
        property real at
        property real off: 0.5 // share of the width
        property real size // metres across

        x: rink.px(at / 60, off) - field.x - width / 2
        y: rink.py(at / 60, off) - field.y - height / 2
        width: size * rink.metre
        height: width
        radius: width / 2
        color: "transparent"
        border.width: 2
        border.color: Theme.iceRed
    }

    implicitWidth: upright ? 300 : 380
    implicitHeight: upright ? (width - 20) * 60 / 26 + 20 : (width - 20) * 26 / 60 + 20
    radius: Theme.radiusCard
    color: Theme.card

    Rectangle {
        id: field

        anchors.fill: parent
        anchors.margins: 10
        radius: 8.5 * rink.metre
        color: Theme.ice

        Repeater {
            model: 5

            Rectangle {
                required property int index

                x: rink.upright ? 0 : (index * 2 + 1.5) * field.width / 12
                y: rink.upright ? (index * 2 + 1.5) * field.height / 12 : 0
                width: rink.upright ? field.width : field.width / 12
                height: rink.upright ? field.height / 12 : field.height
                color: Theme.iceStripe
            }
        }

        Line { at: 4; inset: 1.3; color: Theme.iceRed }
        Line { at: 56; inset: 1.3; color: Theme.iceRed }
        Line { at: 21.5; thickness: 4; color: Theme.iceBlue }
        Line { at: 38.5; thickness: 4; color: Theme.iceBlue }
        Line { at: 30; thickness: 4; color: Theme.iceRed }

        Spot { at: 30; size: 9; border.color: Theme.iceBlue }

        Repeater {
            model: [10, 50]

            Item {
                id: end

                required property real modelData

                Spot { at: end.modelData; off: 0.23; size: 9 }
                Spot { at: end.modelData; off: 0.77; size: 9 }
            }
        }

        // The creases, and the goals behind them
        Repeater {
            model: [[4.9, 3.4], [55.1, 56.6]]

            Item {
                id: goal

                required property var modelData

                Spot { at: goal.modelData[0]; size: 3.6; border.width: 0; color: Theme.iceCrease }
                Spot { at: goal.modelData[1]; size: 1.9; radius: 2; color: Theme.card }
            }
        }

        Rectangle {
            anchors.fill: parent
            radius: field.radius
            color: "transparent"
            border.width: 2
            border.color: Theme.iceBoards
        }
    }
}
