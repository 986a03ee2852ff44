pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

ScreenPage {
    screen: screen
    title: Texts.Get("boxscore")
    scrolls: false

    BoxscoreScreen { id: screen }

    TabStrip { labels: screen.teams; current: screen.selectedTabIndex; onClicked: index => screen.SelectTeam(index === 0) }

    ListCard {
        listName: "Players"
        model: screen.players
        delegate: BoxscoreCell { onClicked: screen.SelectPlayer(row.playerId) }
    }
}
