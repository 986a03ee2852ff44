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

    function place(name: string, icon: string, opens: string, isOpen: bool): var {
        return { name: name, text: Texts.Get("tab_" + name), icon: icon, opens: opens, isOpen: isOpen, isMarked: marker === name };
    }

    entries: [
        place("next_game", "home", "NextGame", true),
        place("season", "emoji_events", "Season", isWhole),
        place("clubhouse", "groups", "Clubhouse/Clubhouse", isWhole),
        place("multiplayer", "public", "MP/MpDashboard", isWhole),
        place("more", "menu", "More/More", true)
    ]
    onClicked: index => [bar.OnNextGameClick, bar.OnSeasonClick, bar.OnClubhouseClick, bar.OnMpClick, bar.OnMoreClick][index]()
}
