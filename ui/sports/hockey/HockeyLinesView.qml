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

        anchors {
            fill: parent
            topMargin: 10 + Theme.s4
            bottomMargin: 10 + Theme.s4
            leftMargin: 10 + (view.isSpread ? view.width * 0.12 : 0)        // where the goalkeeper stands
            rightMargin: 10 + (view.isSpread ? view.width * 0.08 : 0)
        }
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
                readonly property bool isGoal: row.tactic === ""

                objectName: "Unit" + index
                Layout.alignment: Qt.AlignHCenter
                Layout.fillWidth: true
                spacing: 0

                // Beside four lines the three pairs stand in the middle, and the goalkeeper in his goal.
                transform: Translate {
                    x: view.isSpread && unit.isGoal ? view.px(0.08, 0.5) - units.x - unit.x - unit.width / 2 : 0
                    y: !view.isSpread || unit.index < 4 ? 0
                     : unit.isGoal ? view.height / 2 - units.y - unit.y - unit.height / 2
                     : (unit.height + units.rowSpacing) / 2
                }

                Item {
                    id: head

                    implicitWidth: title.width + words.spacing + minutes.width + 12 + Theme.s1 + (view.lines.isEditable ? chip.width : tag.width)
                    implicitHeight: chip.implicitHeight
                    Layout.alignment: Qt.AlignHCenter
                    Layout.fillWidth: true
                    Layout.maximumWidth: Theme.scaled(300)
                    Layout.leftMargin: view.isSpread ? Theme.s4 : Theme.s8
                    Layout.rightMargin: view.isSpread ? Theme.s4 : Theme.s8
                    visible: !unit.isGoal

                    Rectangle { // so that the rink's lines don't run through the words
                        anchors.verticalCenter: parent.verticalCenter
                        width: words.width + 12
                        height: words.height + 5
                        radius: 6
                        color: Theme.card

                        Row {
                            id: words

                            anchors.centerIn: parent
                            spacing: 6

                            AppText { id: title; text: unit.row.title; font: Theme.labelStrong }

                            AppText {
                                id: minutes

                                visible: head.implicitWidth <= head.width
                                text: unit.row.minutes
                                font: Theme.label
                                color: Theme.inkSoft
                            }
                        }
                    }

                    Chip {
                        id: chip

                        objectName: "TacticButton"
                        anchors.right: parent.right
                        visible: view.lines.isEditable
                        opensMenu: true
                        text: unit.row.tactic
                        onClicked: view.lines.OnTacticClick(unit.index)
                    }

                    Tag {
                        id: tag

                        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                        visible: !view.lines.isEditable
                        fill: Theme.card
                        text: unit.row.tactic
                        font: Theme.labelStrong
                    }
                }

                Row {
                    Layout.alignment: Qt.AlignHCenter
                    spacing: unit.row.players.length < 3 ? Theme.s8 : Math.max(0, Math.min(Theme.s4, (units.width - 3 * Theme.scaled(78)) / 2))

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
