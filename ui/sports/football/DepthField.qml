pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.football

// A unit on its stretch of the field, from the line backwards. Below each man are the ratings of those who wait behind him.
Ground {
    id: view

    required property var rows // of lists of DepthPlace
    required property color shirt
    property bool isDefense: false
    readonly property real slot: Math.min(Theme.scaled(78), (width - 20) / 5)
    signal playerClicked(playerId: string)

    implicitWidth: 380
    implicitHeight: lines.implicitHeight + 20 + 2 * Theme.s3
    radius: Theme.radiusCard
    color: Theme.gridiron

    Item {
        anchors.fill: parent
        anchors.margins: 10
        clip: true

        Gridiron {
            x: -10
            y: view.isDefense ? -10 - 62 * yard : -10 - 58 * yard
            width: parent.width + 20
            height: parent.width * 120 / 53.3 + 20
            upright: true
            radius: 0
        }
    }

    ColumnLayout {
        id: lines

        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; margins: 10 }
        spacing: Theme.s2

        Repeater {
            model: view.rows

            RowLayout {
                id: line

                required property int index
                required property var modelData

                objectName: "Line" + index
                Layout.alignment: Qt.AlignHCenter
                Layout.fillWidth: modelData.length < 5 && view.rows.length > 1
                spacing: 0

                Repeater {
                    model: line.modelData

                    Column {
                        id: place

                        required property depthPlace modelData

                        Layout.alignment: Qt.AlignHCenter
                        Layout.fillWidth: line.Layout.fillWidth
                        Layout.preferredWidth: view.slot
                        visible: modelData.player.id !== ""
                        spacing: 2

                        // Five stand side by side on any phone.
                        Item {
                            anchors.horizontalCenter: parent.horizontalCenter
                            width: view.slot
                            height: token.height * token.scale

                            PlayerToken {
                                id: token

                                objectName: place.modelData.player.id
                                scale: view.slot / width
                                transformOrigin: Item.TopLeft
                                text: place.modelData.player.name
                                number: place.modelData.player.number
                                rating: place.modelData.player.rating
                                energy: place.modelData.player.energy
                                shirt: view.shirt
                                isInjured: place.modelData.player.isInjured
                                checked: place.modelData.player.isSelected
                                onClicked: view.playerClicked(place.modelData.player.id)
                            }
                        }

                        Row {
                            anchors.horizontalCenter: parent.horizontalCenter
                            spacing: 3

                            AppText { text: place.modelData.player.position; font: Theme.micro; color: Theme.inkSoft }

                            Repeater {
                                model: place.modelData.behind

                                AppText { required property int modelData; text: modelData; font: Theme.micro; color: Theme.ink }
                            }
                        }
                    }
                }
            }
        }
    }
}
