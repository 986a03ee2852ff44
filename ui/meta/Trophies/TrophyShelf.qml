pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Trophies

// Trophies side by side: what has been won shines, the rest waits.
GridLayout {
    id: shelf

    property alias model: trophies.model

    columns: width > Theme.scaled(320) ? 4 : 3
    columnSpacing: Theme.s2
    rowSpacing: Theme.s4

    Repeater {
        id: trophies

        ColumnLayout {
            id: trophy

            required property trophyRow row
            readonly property bool isWon: row.count > 0

            Layout.fillWidth: true
            Layout.preferredWidth: 1
            Layout.alignment: Qt.AlignTop
            spacing: Theme.s1

            Rectangle {
                Layout.alignment: Qt.AlignHCenter
                implicitWidth: 64
                implicitHeight: 64
                radius: 32
                color: trophy.isWon ? Theme.ink : Theme.sunken

                Icon { anchors.centerIn: parent; size: 32; name: trophy.row.icon; color: trophy.isWon ? Theme.volt : Theme.inkFaint }

                Tag {
                    anchors { horizontalCenter: parent.right; bottom: parent.bottom; horizontalCenterOffset: -6 }
                    visible: trophy.row.count > 1
                    text: "×" + trophy.row.count
                    fill: Theme.volt
                }
            }

            AppText {
                Layout.fillWidth: true
                text: trophy.row.name
                font: Theme.label
                color: trophy.isWon ? Theme.ink : Theme.inkSoft
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
        }
    }
}
