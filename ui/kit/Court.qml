pragma ComponentBehavior: Bound

import QtQuick

// A basketball court of 28 by 15 metres, lying or standing, or the half of it around the other basket. Children are placed with
// px() and py(), which take shares of the whole length (0 own basket, 1 the other) and of the width.
Ground {
    id: court

    property bool upright: false
    property bool isHalf: false
    property bool isOutside: false // on asphalt
    property color keyColor: Theme.club // of the club whose hall it is
    readonly property real hidden: isHalf ? 14 : 0 // metres
    readonly property size shown: upright ? Qt.size(15, 28 - hidden) : Qt.size(28 - hidden, 15)
    readonly property real metre: Math.min((width - 20) / shown.width, (height - 20) / shown.height)

    function px(along: real, across: real): real {
        return field.x + (upright ? across * 15 : along * 28 - hidden) * metre;
    }

    function py(along: real, across: real): real {
        return field.y + (upright ? (1 - along) * 28 : across * 15) * metre;
    }

    // In the middle of the width, its own middle `at` metres from the own end
    component Mark: Rectangle {
        property real at
        property real length
        property real breadth: length

        x: Math.round(court.px(at / 28, 0.5) - field.x - width / 2)
        y: Math.round(court.py(at / 28, 0.5) - field.y - height / 2)
        width: Math.max(2, Math.round((court.upright ? breadth : length) * court.metre))
        height: Math.max(2, Math.round((court.upright ? length : breadth) * court.metre))
        color: "transparent"
        border.width: 2
        border.color: Theme.chalk
    }

    component Circle: Mark { radius: width / 2 }

    implicitWidth: upright ? 300 : 380
    implicitHeight: (width - 20) * shown.height / shown.width + 20
    radius: Theme.radiusCard
    color: isOutside ? Theme.asphalt : Theme.court

    Item {
        id: field

        anchors.centerIn: parent
        width: court.shown.width * court.metre
        height: court.shown.height * court.metre
        clip: true

        // The planks run from basket to basket.
        Repeater {
            model: 5

            Rectangle {
                required property int index

                x: court.upright ? (index * 2 + 1) * field.width / 11 : 0
                y: court.upright ? 0 : (index * 2 + 1) * field.height / 11
                width: court.upright ? field.width / 11 : field.width
                height: court.upright ? field.height : field.height / 11
                color: court.isOutside ? Theme.asphaltStripe : Theme.courtStripe
            }
        }

        Repeater {
            model: [1, -1]

            Item {
                id: end

                required property int modelData

                function from(metres: real): real {
                    return modelData > 0 ? metres : 28 - metres;
                }

                Mark { at: end.from(-1.675); length: 20; breadth: 13.2; radius: 6.6 * court.metre } // for threes
                Circle { at: end.from(5.8); length: 3.6 }
                Mark { at: end.from(2.9); length: 5.8; breadth: 4.9; color: Theme.mix(court.color, court.keyColor, 0.22) }
                Mark { at: end.from(1.2); length: 0.2; breadth: 1.8; border.width: 0; color: Theme.ink } // the board
                Circle { at: end.from(1.7); length: 0.8; border.color: Theme.courtRim }
            }
        }

        Mark { at: 14; length: 0; breadth: 15 }
        Circle { at: 14; length: 3.6 }

        Rectangle {
            anchors.fill: parent
            color: "transparent"
            border.width: 2
            border.color: Theme.chalk
        }
    }
}
