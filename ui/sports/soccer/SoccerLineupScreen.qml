pragma ComponentBehavior: Bound

import QtQml.Models
import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup
import Quindrel.soccer

ScreenPage {
    id: page

    readonly property bool isWide: Theme.hasTwoColumns(width)

    screen: screen
    title: screen.title
    crest: screen.isPlayerTeam ? "" : screen.club.crest
    scrolls: false
    actions: [
        IconButton { objectName: "ListButton"; iconName: "list"; text: Texts.Get("lineup_list"); onClicked: screen.OnSquadClick() }
    ]

    SoccerLineupScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    ChipRow {
        visible: screen.isEditable
        model: ObjectModel {
            Chip { objectName: "FormationButton"; opensMenu: true; text: screen.formation; onClicked: screen.OnChangeFormationClick() }
            Chip {
                objectName: "StrategyButton"
                opensMenu: true
                text: screen.tactics
                onClicked: screen.OnOpenStrategyPickerClick()

                TutorialCursor { objectName: "strategies"; tutorial: screen.tutorial; anchors.topMargin: 0 } // the row cuts off what stands out
            }
            Chip { objectName: "MentalityButton"; opensMenu: true; text: screen.mentality; onClicked: screen.OnMentalityClick() }
            Chip { objectName: "CaptainButton"; opensMenu: true; text: screen.captain; onClicked: screen.OnPickCaptainClick() }
        }
    }

    Pitch {
        id: pitch

        Layout.fillWidth: true
        Layout.fillHeight: true
        Layout.minimumHeight: 315 + Theme.scaled(150) // no man stands on another: shirts keep their size, names grow with the text

        Repeater {
            model: screen.eleven

            SquadToken {
                lineup: screen
                zone: pitch
                x: pitch.px(row.along, row.across) - width / 2
                y: pitch.py(row.along, row.across) - height / 2
                onClicked: screen.OnPlayerClick(row.id)
            }
        }
    }

    component Head: SwapHead {
        title: screen.swapTitle
        hasSelected: screen.selectedPlayerId !== ""
        canSort: screen.canSwap
        onDetailsClicked: screen.OnPlayerDetailsClick()
        onSortClicked: screen.OnSortClick()
    }

    Card {
        id: bench

        visible: !page.isWide
        horizontalPadding: 0
        verticalPadding: Theme.s3

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s1

            Head {}

            Bench {
                visible: count > 0
                implicitHeight: Theme.scaled(110)
                clip: bench.z === 0 // not while somebody is dragged out of it
                model: screen.others
                delegate: SquadToken {
                    lineup: screen
                    zone: bench
                    isInList: true
                    onClicked: screen.OnSwap(row.id)
                }
            }
        }
    }

    // Beside the pitch there is room for all that they can do.
    ListCard {
        visible: page.isWide
        model: screen.othersInFull
        head: [
            Head {},
            SkillsHead { title: Texts.Get("player_name") }
        ]
        delegate: LineupCell { onClicked: screen.OnSwap(row.id) }
    }

    StringPickerView { picker: screen.picker }
    StrategyPickerView { picker: screen.strategyPicker }
}
