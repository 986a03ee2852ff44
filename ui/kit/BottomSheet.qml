pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts

// Choices that belong to what is on the screen. On a phone they rise from the bottom edge, on a desktop they stand in the middle.
// Drag them down or press outside to leave.
Modal {
    id: sheet

    property string title
    default property Component body
    property Component foot // stays in sight while the rest scrolls

    Item {
        id: room

        readonly property bool isDesktop: Theme.hasTwoColumns(width)

        Item {
            id: panel

            readonly property real tallest: room.isDesktop ? parent.height - 2 * Theme.s8 : parent.height * 2 / 3 + Theme.s8

            x: (parent.width - width) / 2
            y: room.isDesktop ? (parent.height - height) / 2 : parent.height - height * sheet.openness + Math.max(0, drag.activeTranslation.y)
            width: Math.min(parent.width, 480)
            height: Math.min(column.implicitHeight + Theme.s3 + Theme.s4, tallest)
            clip: !room.isDesktop
            opacity: room.isDesktop ? sheet.openness : 1
            scale: room.isDesktop ? 0.96 + 0.04 * sheet.openness : 1
            Keys.forwardTo: [scrolling]

            Rectangle {
                width: parent.width
                height: parent.height + (room.isDesktop ? 0 : radius)
                radius: Theme.radiusSheet
                color: Theme.card

                Shadow {
                    visible: room.isDesktop
                    radius: Theme.radiusSheet
                    depth: 6
                }
            }

            MouseArea {
                anchors.fill: parent
                hoverEnabled: true
            }

            DragHandler {
                id: drag

                enabled: !room.isDesktop
                target: null
                xAxis.enabled: false
                onActiveChanged: if (!active && activeTranslation.y > 80) sheet.dismissed()
            }

            ColumnLayout {
                id: column

                anchors { fill: parent; margins: Theme.s2; topMargin: Theme.s3; bottomMargin: Theme.s4 }
                spacing: 0

                Rectangle {
                    visible: !room.isDesktop
                    Layout.alignment: Qt.AlignHCenter
                    implicitWidth: 36
                    implicitHeight: 4
                    radius: 2
                    color: Theme.line
                }

                AppText {
                    Layout.fillWidth: true
                    Layout.margins: Theme.s4
                    Layout.bottomMargin: Theme.s2
                    visible: text !== ""
                    text: sheet.title
                    font: Theme.title
                    wrapMode: Text.Wrap
                }

                Flickable {
                    id: choices

                    Layout.fillWidth: true
                    Layout.fillHeight: true
                    implicitHeight: body.implicitHeight
                    contentHeight: body.implicitHeight
                    boundsBehavior: Flickable.StopAtBounds
                    interactive: contentHeight > height
                    clip: interactive
                    Keys.onDownPressed: sheet.goOn(true)
                    Keys.onUpPressed: sheet.goOn(false)

                    Scrolling { id: scrolling; view: choices }

                    Lazy {
                        id: body

                        width: parent.width
                        height: implicitHeight
                        content: sheet.body
                    }
                }

                Lazy {
                    Layout.fillWidth: true
                    content: sheet.foot
                }
            }
        }
    }
}
