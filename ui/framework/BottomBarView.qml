import QtQuick
import kit
import Quindrel

// The bottom bar of a main place: BottomBarView { bar: screen.bottomView; current: BottomBarView.Season }
BottomBar {
    id: view

    enum Place { NextGame, Season, Clubhouse, Multiplayer, More }

    required property BottomView bar
    property TutorialView tutorial: null

    readonly property bool isWhole: !bar.isInArcadeMode
    readonly property string marker: tutorial?.marker ?? ""

    function place(name: string, text: string, icon: string, opens: string, isOpen: bool): var {
        return { name: name, text: text, icon: icon, opens: opens, isOpen: isOpen, isMarked: marker === name };
    }

    entries: [
        place("next_game", Texts.Get("tab_next_game"), "home", "NextGame", true),
        place("season", Texts.Get("tab_season"), "emoji_events", "Season", isWhole),
        place("clubhouse", Texts.Get("tab_clubhouse"), "groups", "Clubhouse/Clubhouse", isWhole && bar.hasClubhouse),
        place("multiplayer", Texts.Get("tab_multiplayer"), "public", "MP/MpDashboard", isWhole),
        place("more", Texts.Get("tab_more"), "menu", "More/More", true)
    ]
    onClicked: index => [bar.OnNextGameClick, bar.OnSeasonClick, bar.OnClubhouseClick, bar.OnMpClick, bar.OnMoreClick][index]()
}
