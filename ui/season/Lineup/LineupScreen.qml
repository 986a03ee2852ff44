pragma ComponentBehavior: Bound

import QtQml.Models
import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    id: page

    readonly property bool isWide: Theme.hasTwoColumns(width)

    screen: screen
    title: screen.title
    crest: screen.isPlayerTeam || screen.isFreeAgents ? "" : screen.club.crest
    scrolls: screen.isPitch && height < Theme.scaled(700)
    actions: [
        IconButton {
            objectName: "ListButton"
            visible: screen.isPitch
            iconName: "list"
            text: Texts.Get("lineup_list")
            onClicked: screen.OnDisplayRosterClick()
        },
        IconButton {
            objectName: "FieldButton"
            visible: !screen.isPitch && !screen.isFreeAgents && screen.hasPitch
            iconName: "dashboard"
            text: Texts.Get("lineup_pitch")
            onClicked: screen.OnDisplayPitchClick()
        },
        IconButton {
            objectName: "SearchButton"
            visible: screen.isFreeAgents
            iconName: "search"
            text: Texts.Get("search_title")
            onClicked: screen.OnSearchClick()
        },
        IconButton {
            objectName: "MenuButton"
            visible: !screen.isFreeAgents && !screen.isInPickerMode
            iconName: "more_vert"
            text: Texts.Get("lineup_more")
            onClicked: screen.OnMenuClick()
        }
    ]

    LineupScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    ChipRow {
        visible: screen.isEditable && screen.isPitch
        model: ObjectModel {
            Chip { objectName: "FormationButton"; opensMenu: true; text: screen.formation; onClicked: screen.OnChangeFormationClick() }
            Chip {
                objectName: "StrategyButton"
                opensMenu: true
                text: screen.tactics
                onClicked: screen.OnOpenStrategyPickerClick()

                TutorialCursor { objectName: "strategies"; tutorial: screen.tutorial }
            }
            Chip { objectName: "MentalityButton"; opensMenu: true; text: screen.mentality; onClicked: screen.OnMentalityClick() }
            Chip { objectName: "CaptainButton"; opensMenu: true; text: screen.captain; onClicked: screen.OnPickCaptainClick() }
        }
    }

    Chip {
        objectName: "FilterButton"
        visible: screen.isFreeAgents
        opensMenu: true
        text: screen.positionFilter
        onClicked: screen.OnFilterFreeAgentsClick()
    }

    Pitch {
        id: pitch

        visible: screen.isPitch
        Layout.fillWidth: true
        Layout.fillHeight: true
        Layout.minimumHeight: page.scrolls ? Theme.scaled(500) : 0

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
        onDetailsClicked: screen.SelectPlayer(screen.selectedPlayerId)
        onSortClicked: screen.OnSortClick()
    }

    Card {
        id: bench

        visible: screen.isPitch && !page.isWide
        horizontalPadding: 0
        verticalPadding: Theme.s3

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s1

            Head {}

            ListView {
                objectName: "Bench"
                visible: count > 0
                Layout.fillWidth: true
                implicitHeight: Theme.scaled(110)
                orientation: ListView.Horizontal
                clip: bench.z === 0 // not while somebody is dragged out of it
                leftMargin: Theme.s2
                rightMargin: Theme.s2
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
        visible: screen.isPitch && page.isWide
        model: screen.othersInFull
        head: [
            Head {},
            SkillsHead { title: Texts.Get("player_name") }
        ]
        delegate: LineupCell { onClicked: screen.OnSwap(row.id) }
    }

    ListCard {
        visible: !screen.isPitch
        listName: "Players"
        model: screen.roster
        head: SkillsHead { title: Texts.Get("player_name") }
        delegate: LineupCell {
            opens: screen.isInPickerMode ? "" : "Lineup/PlayerDetails"
            informs: true
            onClicked: screen.SelectPlayer(row.id)
        }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "groups"
            title: Texts.Get("lineup_empty_title")
            message: Texts.Get("lineup_empty")
        }
    }

    SheetView {
        popup: screen.menu
        title: screen.title

        ColumnLayout {
            spacing: 0

            ListCell {
                visible: screen.isPlayerTeam && !screen.isInArcadeMode
                opens: "Lineup/Lineup"
                text: Texts.Get("free_agents")
                onClicked: screen.OnFreeAgentsClick()
            }

            ListCell {
                visible: screen.isPlayerTeam && !screen.isInMyPlayerMode && screen.hasMinorTeam
                opens: "Clubhouse/MinorTeam"
                text: Texts.Get("lineup_minor_team")
                onClicked: screen.OnMinorTeamClick()
            }

            ListCell {
                visible: screen.isPlayerTeam && !screen.isInMyPlayerMode && !screen.isInArcadeMode && screen.hasMinorTeam
                opens: "Clubhouse/Training"
                text: Texts.Get("lineup_training")
                onClicked: screen.OnTrainingClick()
            }

            ListCell { visible: screen.isEditable; text: Texts.Get("lineup_help_title"); onClicked: screen.OnHelpClick() }
            ListCell { visible: screen.isPlayerTeam; text: Texts.Get("share_lineup"); onClicked: screen.OnShareLineupClick() }
            ListCell { visible: !screen.isPlayerTeam; opens: "Clubhouse/Awards"; text: Texts.Get("lineup_awards"); onClicked: screen.OnAwardsClick() }
            ListCell { objectName: "RivalButton"; visible: text !== ""; text: screen.rivalry; onClicked: screen.MakeTeamRival() }
            ListCell { visible: !screen.isPlayerTeam; text: Texts.Get("team_edit_title"); onClicked: screen.OnEditTeamClick() }
        }
    }

    StringPickerView { picker: screen.picker }
    StrategyPickerView { picker: screen.strategyPicker }
    EditTeamSheetView { sheet: screen.editTeamSheet }
}
