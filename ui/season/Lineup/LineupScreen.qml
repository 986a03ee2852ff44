pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    screen: screen
    title: screen.title
    crest: screen.isPlayerTeam || screen.isFreeAgents ? "" : screen.club.crest
    scrolls: false
    actions: [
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

    Chip {
        objectName: "FilterButton"
        visible: screen.isFreeAgents
        opensMenu: true
        text: screen.positionFilter
        onClicked: screen.OnFilterFreeAgentsClick()
    }

    LeadingList {
        screen: screen
        listName: "Players"
        model: screen.players
        subject: screen.positionFilter
        head: SkillsHead { title: Texts.Get("player_name") }
        delegate: LineupCell {
            opens: screen.isInPickerMode ? "" : "Lineup/PlayerDetails"
            informs: true
            onClicked: screen.OpenRow(row.id)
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
    EditTeamSheetView { sheet: screen.editTeamSheet }
}
