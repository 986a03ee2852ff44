pragma ComponentBehavior: Bound

import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.CreateTeam

SheetView {
    id: view

    required property ConfigureGameSheet sheet

    popup: sheet
    title: Texts.Get("create_team_options")

    ColumnLayout {
        spacing: 0

        ListCell {
            objectName: "DifficultyCell"
            text: Texts.Get("create_team_difficulty")
            detail: view.sheet.difficultyLabel
            chevron: true
            onClicked: view.sheet.OnSelectDifficultyClick()
        }

        ListCell {
            objectName: "GameModeCell"
            text: Texts.Get("create_team_mode")
            detail: view.sheet.gameModeLabel
            chevron: true
            onClicked: view.sheet.OnSelectGameModeClick()
        }

        Toggle { text: Texts.Get("create_team_women"); checked: view.sheet.isWomenLeague; onToggled: view.sheet.isWomenLeague = checked }
        Toggle { text: Texts.Get("create_team_random"); detail: Texts.Get("create_team_random_hint"); checked: view.sheet.isUsingRandomRosters; onToggled: view.sheet.isUsingRandomRosters = checked }
        Toggle { text: Texts.Get("create_team_injuries"); checked: view.sheet.areInjuriesEnabled; onToggled: view.sheet.areInjuriesEnabled = checked }
        Toggle { text: Texts.Get("create_team_hard_injuries"); enabled: view.sheet.areInjuriesEnabled; checked: view.sheet.areHardInjuriesEnabled; onToggled: view.sheet.areHardInjuriesEnabled = checked }
        Toggle { text: Texts.Get("create_team_portraits"); checked: view.sheet.arePortraitsEnabled; onToggled: view.sheet.arePortraitsEnabled = checked }
        Toggle { text: Texts.Get("create_team_god"); detail: Texts.Get("create_team_god_hint"); checked: view.sheet.isGodMode; onToggled: view.sheet.isGodMode = checked }
    }
}
