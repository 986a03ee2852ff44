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

    function place(name: string, text: string, icon: string, opens: string, isOpen: bool, badge: bool): var {
        return { name: name, text: text, icon: icon, opens: opens, isOpen: isOpen, isMarked: marker === name, badge: badge };
    }

    entries: [
        place("next_game", Texts.Get("tab_next_game"), "home", "NextGame", true, false),
        place("season", Texts.Get("tab_season"), "emoji_events", "Season", isWhole, false),
        place("clubhouse", Texts.Get("tab_clubhouse"), "groups", "Clubhouse/Clubhouse", isWhole && bar.hasClubhouse, false),
        place("multiplayer", Texts.Get("tab_multiplayer"), "public", "MP/MpDashboard", isWhole && bar.hasMultiplayer, bar.hasMpChip),
        place("more", Texts.Get("tab_more"), "menu", "More/More", true, false)
    ]
    onClicked: index => [bar.OnNextGameClick, bar.OnSeasonClick, bar.OnClubhouseClick, bar.OnMpClick, bar.OnMoreClick][index]()
}
