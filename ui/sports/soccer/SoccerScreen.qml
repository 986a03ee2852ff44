pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.soccer

ScreenPage {
    screen: screen
    title: Texts.Get("dev_test_pitch")

    SoccerScreen { id: screen }
    Shortcut { sequence: "Right"; onActivated: screen.PlayNextAction() }

    AppText { objectName: "DebugText"; Layout.fillWidth: true; text: screen.debugText; wrapMode: Text.Wrap }

    GridLayout {
        Layout.fillWidth: true
        columns: 5
        columnSpacing: 2
        rowSpacing: 2

        Repeater {
            model: screen.cells

            Rectangle {
                id: cell

                required property pitchCell row

                Layout.fillWidth: true
                Layout.preferredWidth: 1
                implicitHeight: 44
                color: row.hasBall ? Theme.volt : row.isHome ? Theme.card : Theme.sunken

                AppText {
                    anchors { fill: parent; margins: 2 }
                    text: cell.row.player
                    font: Theme.label
                    horizontalAlignment: Text.AlignHCenter
                    verticalAlignment: Text.AlignVCenter
                }
            }
        }
    }
}
