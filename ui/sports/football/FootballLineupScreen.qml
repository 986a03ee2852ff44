pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.football

ScreenPage {
    id: page

    screen: screen
    title: screen.title
    subtitle: screen.isPlayerTeam && !screen.isEditable ? Texts.Get("lineup_game_in_progress") : ""
    crest: screen.isPlayerTeam ? "" : screen.club.crest
    actions: [
        IconButton { objectName: "ListButton"; iconName: "list"; text: Texts.Get("lineup_list"); onClicked: screen.OnSquadClick() }
    ]

    FootballLineupScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    Chip {
        objectName: "StrategyButton"
        visible: screen.isEditable
        opensMenu: true
        text: screen.tactics
        onClicked: screen.OnOpenStrategyPickerClick()

        TutorialCursor { objectName: "strategies"; tutorial: screen.tutorial }
    }

    TabStrip { objectName: "Units"; labels: screen.units; current: screen.unit; onClicked: index => screen.OnUnitClick(index) }

    Card {
        padding: 0

        DepthField {
            anchors.fill: parent
            rows: screen.rows
            isDefense: screen.unit === 1
            shirt: screen.club.color
            onPlayerClicked: playerId => screen.OnPlayerClick(playerId)
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s3

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s1

            RowLayout {
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s2
                Layout.minimumHeight: Theme.touch

                AppText { Layout.fillWidth: true; text: screen.benchTitle; font: Theme.labelStrong }

                AppButton {
                    objectName: "DetailsButton"
                    visible: screen.selectedPlayerId !== ""
                    opens: "Lineup/PlayerDetails"
                    kind: AppButton.Plain
                    text: Texts.Get("lineup_details")
                    onClicked: screen.OnPlayerDetailsClick()
                }
            }

            // A row that scrolls; beside the field everybody is in sight.
            GridView {
                id: bench

                readonly property bool isBesideField: Theme.hasTwoColumns(page.width)

                objectName: "Bench"
                visible: count > 0
                Layout.fillWidth: true
                implicitHeight: isBesideField ? contentHeight : cellHeight
                cellWidth: Theme.scaled(78)
                cellHeight: Theme.scaled(100)
                flow: isBesideField ? GridView.FlowLeftToRight : GridView.FlowTopToBottom
                clip: true
                leftMargin: Theme.s2
                rightMargin: Theme.s2
                model: screen.bench
                delegate: PlaceToken { shirt: screen.club.color; onClicked: screen.OnPlayerClick(row.id) }

                Scrolling { view: bench }
            }
        }
    }

    Card {
        visible: screen.isPlayerTeam

        RowLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { objectName: "Advice"; Layout.fillWidth: true; visible: text !== ""; text: screen.advice; font: Theme.label; wrapMode: Text.Wrap }

            AppButton {
                objectName: "SortButton"
                visible: screen.isEditable
                Layout.fillWidth: screen.advice === ""
                kind: AppButton.Quiet
                text: Texts.Get("lineup_sort")
                onClicked: screen.OnSortClick()
            }
        }
    }

    StrategyPickerView { picker: screen.strategyPicker }
}
