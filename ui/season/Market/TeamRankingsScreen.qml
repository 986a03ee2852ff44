import kit
import Quindrel
import Quindrel.Market

RankingsPage {
    screen: screen
    title: Texts.Get("rankings_teams")

    TeamRankingsScreen { id: screen }
}
