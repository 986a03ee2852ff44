import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T

// A setting that is on or off, with its name and what it means.
T.Switch {
    id: toggle

    property string detail

    Layout.fillWidth: true
    implicitWidth: row.implicitWidth + 2 * Theme.s4
    implicitHeight: Math.max(detail === "" ? Theme.touch : 60, row.implicitHeight + 2 * Theme.s2)

    RowLayout {
        id: row

        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: Theme.s3

        ColumnLayout {
            Layout.fillWidth: true
            spacing: 2

            AppText {
                Layout.fillWidth: true
                text: toggle.text
                font: Theme.heading
                color: toggle.enabled ? Theme.ink : Theme.inkFaint
                wrapMode: Text.Wrap
            }

            AppText {
                Layout.fillWidth: true
                visible: text !== ""
                text: toggle.detail
                font: Theme.label
                color: Theme.inkSoft
                wrapMode: Text.Wrap
            }
        }

        Rectangle {
            implicitWidth: 46
            implicitHeight: 28
            radius: 14
            color: toggle.checked ? Theme.ink : Theme.sunken

            Rectangle {
                x: toggle.checked ? parent.width - width - 3 : 3
                y: 3
                width: 22
                height: 22
                radius: 11
                color: toggle.checked ? Theme.volt : Theme.card

                Behavior on x {
                    NumberAnimation { duration: Theme.quick; easing.type: Easing.OutCubic }
                }
            }
        }
    }

    background: Item {
        StateLayer {
            anchors.leftMargin: 6
            anchors.rightMargin: 6
            control: toggle
            radius: Theme.radiusControl
        }
    }
}
