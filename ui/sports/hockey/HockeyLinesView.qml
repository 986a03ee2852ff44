pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.hockey

// The whole line-up on one rink: the goalkeeper in his crease, the pairs before him, the lines beyond the red one. Spread, it lies.
Rink {
    id: view

    required property HockeyLines lines
    property bool isSpread: false

    upright: !isSpread
    implicitHeight: units.implicitHeight + 2 * 10 + 2 * Theme.s4

    GridLayout {
        id: units

        readonly property real behindGoals: view.isSpread ? view.width * 0.08 : 0

        anchors { fill: parent; leftMargin: 10 + behindGoals; rightMargin: 10 + behindGoals; topMargin: 10 + Theme.s4; bottomMargin: 10 + Theme.s4 }
        flow: GridLayout.TopToBottom
        layoutDirection: Qt.RightToLeft // the lines attack to the right
        rows: view.isSpread ? 4 : 8
        columnSpacing: Theme.s8
        rowSpacing: Theme.s1

        Repeater {
            model: view.lines.units

            ColumnLayout {
                id: unit

                required property int index
                required property lineUnit row

                objectName: "Unit" + index
                Layout.alignment: Qt.AlignHCenter
                Layout.fillWidth: true
                spacing: 0

                RowLayout {
                    Layout.fillWidth: true
                    Layout.leftMargin: Theme.s6
                    Layout.rightMargin: Theme.s6
                    visible: unit.row.tactic !== ""
                    spacing: Theme.s2

                    AppText { text: unit.row.title; font: Theme.labelStrong }
                    AppText { Layout.fillWidth: true; text: unit.row.minutes; font: Theme.label; color: Theme.inkSoft }

                    Chip {
                        objectName: "TacticButton"
                        opensMenu: view.lines.isEditable
                        enabled: view.lines.isEditable
                        text: unit.row.tactic
                        onClicked: view.lines.OnTacticClick(unit.index)
                    }
                }

                RowLayout {
                    Layout.alignment: Qt.AlignHCenter
                    spacing: unit.row.players.length === 3 ? Theme.s4 : Theme.s8

                    Repeater {
                        model: unit.row.players

                        PlaceToken {
                            required property lineToken modelData

                            visible: modelData.id !== ""
                            row: modelData
                            shirt: view.lines.shirt
                            onClicked: view.lines.OnPlayerClick(row.id)
                        }
                    }
                }
            }
        }
    }
}
