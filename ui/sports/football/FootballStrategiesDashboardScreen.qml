import QtQuick
import Quindrel
import Quindrel.football

ScreenPage {
    screen: screen
    title: Texts.Get("plays_title")

    FootballStrategiesDashboardScreen { id: screen }

    PlayList { objectName: "Offense"; model: screen.offense; title: Texts.Get("plays_offense"); hint: Texts.Get("plays_offense_hint") }
    PlayList { objectName: "Defense"; model: screen.defense; title: Texts.Get("plays_defense"); hint: Texts.Get("plays_defense_hint") }
}
