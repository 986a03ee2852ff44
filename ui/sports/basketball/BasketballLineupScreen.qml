pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.Lineup
import Quindrel.basketball

ScreenPage {
    id: page

    readonly property bool isWide: Theme.hasTwoColumns(width)

    screen: screen
    title: screen.title
    crest: screen.isPlayerTeam ? "" : screen.club.crest
    actions: [
        IconButton { objectName: "ListButton"; iconName: "list"; text: Texts.Get("lineup_list"); onClicked: screen.OnSquadClick() }
    ]

    BasketballLineupScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    Chip {
        objectName: "StrategyButton"
        visible: screen.isEditable
        opensMenu: true
        text: screen.tactics
        onClicked: screen.OnOpenStrategyPickerClick()

        TutorialCursor { objectName: "strategies"; tutorial: screen.tutorial }
    }

    Court {
        id: court

        Layout.fillWidth: true
        upright: true
        isHalf: true
        raised: true
        keyColor: screen.club.color

        Repeater {
            model: screen.five

            PlaceToken {
                x: court.px(row.along, row.across) - width / 2
                y: court.py(row.along, row.across) - height / 2
                shirt: screen.club.color
                onClicked: screen.OnPlayerClick(row.id)
            }
        }
    }

    component Head: SwapHead {
        title: screen.benchTitle
        hasSelected: screen.selectedPlayerId !== ""
        onDetailsClicked: screen.OnPlayerDetailsClick()
    }

    Card {
        visible: !page.isWide
        horizontalPadding: 0
        verticalPadding: Theme.s3

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s1

            Head {}

            Bench {
                implicitHeight: Theme.scaled(100)
                model: screen.bench
                delegate: PlaceToken { shirt: screen.club.color; onClicked: screen.OnPlayerClick(row.id) }
            }
        }
    }

    // Beside the court there is room for all that they can do.
    Card {
        visible: page.isWide
        horizontalPadding: 0
        verticalPadding: Theme.s3

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Head {}
            SkillsHead { title: Texts.Get("player_name") }

            Repeater {
                model: page.isWide ? screen.benchInFull : null

                LineupCell { onClicked: screen.OnPlayerClick(row.id) }
            }
        }
    }

    Card {
        visible: screen.isPlayerTeam

        RowLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { objectName: "Advice"; Layout.fillWidth: true; text: screen.advice; font: Theme.label; wrapMode: Text.Wrap }

            AppButton {
                objectName: "SortButton"
                visible: screen.isEditable
                kind: AppButton.Quiet
                text: Texts.Get("lineup_sort")
                onClicked: screen.OnSortClick()
            }
        }
    }

    StrategyPickerView { picker: screen.strategyPicker }
}
