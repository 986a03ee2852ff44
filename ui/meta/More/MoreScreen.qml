pragma ComponentBehavior: Bound

import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.More

ScreenPage {
    screen: screen
    title: Texts.Get("tab_more")
    hasBack: false
    foot: BottomBarView { bar: screen.bottomView; current: BottomBarView.More }

    MoreScreen { id: screen }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell { objectName: "MainMenuButton"; text: Texts.Get("more_main_menu"); detail: Texts.Get("more_main_menu_hint"); chevron: true; leading: IconDisc { name: "home" } onClicked: screen.OnMainMenuClick() }
            ListCell { objectName: "HelpButton"; text: Texts.Get("more_help"); opens: "More/Help"; chevron: true; leading: IconDisc { name: "help_outline" } onClicked: screen.OnHelpClick() }
            ListCell { objectName: "BeginnerGuideButton"; text: Texts.Get("more_beginner_guide"); opens: "More/Help"; chevron: true; leading: IconDisc { name: "school" } onClicked: screen.OnBeginnerGuideClick() }
            ListCell { objectName: "AboutButton"; text: Texts.Get("more_about"); opens: "More/About"; chevron: true; leading: IconDisc { name: "info" } onClicked: screen.OnAboutClick() }
        }
    }

    SectionTitle { text: Texts.Get("more_settings") }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Toggle { objectName: "SoundToggle"; text: Texts.Get("settings_sound"); checked: screen.hasSound; onToggled: screen.OnToggleSoundClick() }
            Toggle { objectName: "SlowGameToggle"; text: Texts.Get("settings_slow_games"); detail: Texts.Get("settings_slow_games_hint"); checked: screen.hasSlowGames; onToggled: screen.OnToggleSlowGamesClick() }
            Toggle { objectName: "InjuriesToggle"; visible: !screen.bottomView.isInArcadeMode; text: Texts.Get("create_team_injuries"); checked: screen.hasInjuries; onToggled: screen.OnToggleInjuriesClick() }
        }
    }

    ReadingSettingsCard {}
}
