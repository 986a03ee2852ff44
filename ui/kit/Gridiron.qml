pragma ComponentBehavior: Bound

import QtQuick

// An American football field of 100 yards and two end zones of ten, lying or standing. Children are placed with px() and py(),
// which take shares of the whole length (0 the left end) and of the width; at() turns yards from the left goal line into such a share.
Ground {
    id: gridiron

    property bool upright: false
    property bool hasNumbers: true
    property color leftColor: Theme.club // of the clubs that defend the ends
    property color rightColor: Theme.club
    property string leftName
    property string rightName
    readonly property real yard: (upright ? field.height : field.width) / 120

    function at(yards: real): real {
        return (10 + yards) / 120;
    }

    function px(along: real, across: real): real {
        return field.x + (upright ? across * field.width : along * field.width);
    }

    function py(along: real, across: real): real {
        return field.y + (upright ? (1 - along) * field.height : across * field.height);
    }

    // A stretch of the field, from one yard to another
    component Stretch: Rectangle {
        property real from
        property real to

        x: gridiron.upright ? 0 : Math.round((10 + from) * gridiron.yard)
        y: gridiron.upright ? Math.round((110 - to) * gridiron.yard) : 0
        width: gridiron.upright ? field.width : Math.round((10 + to) * gridiron.yard) - x
        height: gridiron.upright ? Math.round((110 - from) * gridiron.yard) - y : field.height
    }

    component YardLine: Rectangle {
        property real yards
        property real thickness: 1

        x: gridiron.upright ? 0 : Math.round((10 + yards) * gridiron.yard - thickness / 2)
        y: gridiron.upright ? Math.round((110 - yards) * gridiron.yard - thickness / 2) : 0
        width: gridiron.upright ? field.width : thickness
        height: gridiron.upright ? thickness : field.height
        color: Theme.chalk
    }

    implicitWidth: upright ? 300 : 380
    implicitHeight: upright ? (width - 20) * 120 / 53.3 + 20 : (width - 20) * 53.3 / 120 + 20
    radius: Theme.radiusCard
    color: Theme.gridiron

    Item {
        id: field

        anchors.fill: parent
        anchors.margins: 10

        Repeater {
            model: 5

            Stretch {
                required property int index

                from: index * 20
                to: index * 20 + 10
                color: Theme.gridironStripe
            }
        }

        // The end zones, and whose they are
        Repeater {
            model: [[-10, 0, gridiron.leftName, -90], [100, 110, gridiron.rightName, 90]]

            Stretch {
                id: end

                required property var modelData
                required property int index

                from: modelData[0]
                to: modelData[1]
                color: Theme.mix(Theme.gridiron, index === 0 ? gridiron.leftColor : gridiron.rightColor, 0.42)

                Text {
                    anchors.centerIn: parent
                    width: (gridiron.upright ? field.width : field.height) - 8
                    horizontalAlignment: Text.AlignHCenter
                    rotation: gridiron.upright ? 0 : end.modelData[3]
                    text: end.modelData[2].toUpperCase()
                    textFormat: Text.PlainText
                    color: Theme.chalk
                    font.family: Theme.heading.family
                    font.pixelSize: Math.max(8, 6.4 * gridiron.yard)
                    font.weight: Font.ExtraBold
                    font.letterSpacing: gridiron.yard
                    fontSizeMode: Text.HorizontalFit
                    minimumPixelSize: 6
                }
            }
        }

        Repeater {
            model: 21

            YardLine {
                required property int index

                yards: index * 5
                thickness: index === 0 || index === 20 ? 3 : 1
                opacity: index % 2 === 0 ? 1 : 0.6
            }
        }

        // Every ten yards its number, at both sides
        Repeater {
            model: gridiron.hasNumbers ? 18 : 0

            Text {
                required property int index
                readonly property int ten: index % 9 + 1
                readonly property bool isFar: index < 9

                x: gridiron.px(gridiron.at(ten * 10), isFar ? 0.14 : 0.86) - field.x - width / 2
                y: gridiron.py(gridiron.at(ten * 10), isFar ? 0.14 : 0.86) - field.y - height / 2
                rotation: gridiron.upright ? (isFar ? 90 : -90) : isFar ? 180 : 0
                text: ten <= 5 ? ten * 10 : 100 - ten * 10
                color: Theme.chalk
                font.family: Theme.heading.family
                font.pixelSize: Math.max(7, 4.2 * gridiron.yard)
                font.weight: Font.Bold
            }
        }

        Rectangle {
            anchors.fill: parent
            color: "transparent"
            border.width: 2
            border.color: Theme.chalk
        }

        // The posts
        Repeater {
            model: [0, 1]

            Rectangle {
                required property real modelData

                x: gridiron.px(modelData, 0.5) - field.x - width / 2
                y: gridiron.py(modelData, 0.5) - field.y - height / 2
                width: gridiron.upright ? 6.2 * gridiron.yard : 4
                height: gridiron.upright ? 4 : 6.2 * gridiron.yard
                radius: 2
                color: Theme.posts
            }
        }
    }
}
