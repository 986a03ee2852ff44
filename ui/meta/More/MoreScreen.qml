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

            ListCell { objectName: "MainMenuButton"; text: Texts.Get("more_main_menu"); detail: screen.mainMenuHint; chevron: true; leading: IconDisc { name: "home" } onClicked: screen.OnMainMenuClick() }
            ListCell { objectName: "SettingsButton"; text: Texts.Get("more_settings"); detail: Texts.Get("more_settings_hint"); opens: "More/Settings"; chevron: true; leading: IconDisc { name: "settings" } onClicked: screen.OnSettingsClick() }
            ListCell { objectName: "HelpButton"; text: Texts.Get("more_help"); opens: "More/Help"; chevron: true; leading: IconDisc { name: "help_outline" } onClicked: screen.OnHelpClick() }
            ListCell { objectName: "BeginnerGuideButton"; text: Texts.Get("more_beginner_guide"); opens: "More/Help"; chevron: true; leading: IconDisc { name: "school" } onClicked: screen.OnBeginnerGuideClick() }
            ListCell { objectName: "NewsletterButton"; visible: screen.hasNewsletter; text: Texts.Get("more_newsletter"); chevron: true; leading: IconDisc { name: "mail_outline" } onClicked: screen.OnNewsletterClick() }
            ListCell { objectName: "AboutButton"; text: Texts.Get("more_about"); opens: "More/About"; chevron: true; leading: IconDisc { name: "info" } onClicked: screen.OnAboutClick() }
        }
    }
}
