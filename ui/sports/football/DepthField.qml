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
    readonly property real slot: Math.min(Theme.scaled(110), lines.width / 5) // five stand side by side on any phone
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
            hasNumbers: false
            radius: 0
        }
    }

    ColumnLayout {
        id: lines

        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; margins: Theme.s1 }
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

                        Layout.alignment: Qt.AlignHCenter | Qt.AlignTop
                        Layout.fillWidth: line.Layout.fillWidth
                        Layout.preferredWidth: view.slot
                        visible: modelData.player.id !== ""

                        PlayerToken {
                            objectName: place.modelData.player.id
                            anchors.horizontalCenter: parent.horizontalCenter
                            width: view.slot
                            text: place.modelData.player.name
                            number: place.modelData.player.number
                            rating: place.modelData.player.rating
                            energy: place.modelData.player.energy
                            note: place.modelData.player.position
                            shirt: view.shirt
                            isInjured: place.modelData.player.isInjured
                            checked: place.modelData.player.isSelected
                            onClicked: view.playerClicked(place.modelData.player.id)
                        }

                        AppText {
                            anchors.horizontalCenter: parent.horizontalCenter
                            width: view.slot
                            visible: text !== ""
                            text: place.modelData.reserve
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
