pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts

// Choices that belong to what is on the screen. Drag it down or press outside to leave.
Modal {
    id: sheet

    property string title
    default property Component body

    Item {
        Item {
            id: panel

            readonly property real tallest: parent.height * 2 / 3 + Theme.s8

            x: (parent.width - width) / 2
            y: parent.height - height * sheet.openness + Math.max(0, drag.activeTranslation.y)
            width: Math.min(parent.width, 480)
            height: Math.min(column.implicitHeight + Theme.s3 + Theme.s4, tallest)
            clip: true

            Rectangle {
                width: parent.width
                height: parent.height + radius
                radius: Theme.radiusSheet
                color: Theme.card
            }

            MouseArea {
                anchors.fill: parent
                hoverEnabled: true
            }

            DragHandler {
                id: drag

                target: null
                xAxis.enabled: false
                onActiveChanged: if (!active && activeTranslation.y > 80) sheet.dismissed()
            }

            ColumnLayout {
                id: column

                anchors { fill: parent; margins: Theme.s2; topMargin: Theme.s3; bottomMargin: Theme.s4 }
                spacing: 0

                Rectangle {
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
                    Layout.fillWidth: true
                    Layout.fillHeight: true
                    implicitHeight: body.implicitHeight
                    contentHeight: body.implicitHeight
                    boundsBehavior: Flickable.StopAtBounds
                    interactive: contentHeight > height
                    clip: interactive

                    Lazy {
                        id: body

                        width: parent.width
                        height: implicitHeight
                        content: sheet.body
                    }
                }
            }
        }
    }
}
