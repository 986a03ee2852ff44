pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.football

// A unit on its stretch of the field, from the line backwards. Below each man stands how good his reserve is.
Ground {
    id: view

    required property var rows // of lists of DepthPlace
    required property color shirt
    property bool isDefense: false
    signal playerClicked(playerId: string)

    implicitWidth: 380
    implicitHeight: Math.max(lines.implicitHeight + 20 + 2 * Theme.s3, rows.length > 1 ? width * 0.75 : 0)
    radius: Theme.radiusCard
    color: Theme.gridiron

    Item {
        anchors.fill: parent
        anchors.margins: 10
        clip: true

        Gridiron {
            x: -10
            y: -10 - (view.isDefense ? 32 : 28) * yard // between the twenties, however much of it is seen
            width: parent.width + 20
            height: parent.width * 120 / 53.3 + 20
            upright: true
            hasNumbers: false
            radius: 0
        }
    }

    ColumnLayout {
        id: lines

        anchors { fill: parent; leftMargin: Theme.s1; rightMargin: Theme.s1; topMargin: 10 + Theme.s3; bottomMargin: 10 + Theme.s3 }
        spacing: Theme.s2

        Repeater {
            model: view.rows

            RowLayout {
                id: line

                required property int index
                required property var modelData
                readonly property real slot: Math.min(Theme.scaled(110), lines.width / modelData.length) // five stand side by side on any phone

                objectName: "Line" + index
                Layout.alignment: Qt.AlignHCenter
                Layout.fillWidth: modelData.length < 5 && view.rows.length > 1
                spacing: 0

                Repeater {
                    model: line.modelData

                    Column {
                        id: place

                        required property depthPlace modelData

                        Layout.alignment: Qt.AlignHCenter | Qt.AlignTop
                        Layout.fillWidth: line.Layout.fillWidth
                        Layout.preferredWidth: line.slot
                        visible: modelData.player.id !== ""

                        PlayerToken {
                            objectName: place.modelData.player.id
                            anchors.horizontalCenter: parent.horizontalCenter
                            width: line.slot
                            text: place.modelData.player.name
                            number: place.modelData.player.number
                            rating: place.modelData.player.rating
                            energy: place.modelData.player.energy
                            shirt: view.shirt
                            isInjured: place.modelData.player.isInjured
                            checked: place.modelData.player.isSelected
                            onClicked: view.playerClicked(place.modelData.player.id)
                        }

                        // No line of the field runs through it.
                        Rectangle {
                            anchors.horizontalCenter: parent.horizontalCenter
                            width: words.contentWidth + Theme.s2
                            height: words.implicitHeight
                            radius: Theme.radiusMark
                            color: view.color

                            AppText {
                                id: words

                                anchors.centerIn: parent
                                width: line.slot
                                text: place.modelData.player.position + (place.modelData.reserve === "" ? "" : "\n" + place.modelData.reserve)
                                font: Theme.micro
                                color: Theme.inkSoft
                                horizontalAlignment: Text.AlignHCenter
                                wrapMode: Text.Wrap
                            }
                        }
                    }
                }
            }
        }
    }
}
