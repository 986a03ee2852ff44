import kit
import Quindrel
import Quindrel.Market

RankingsPage {
    screen: screen
    title: Texts.Get("rankings_players")

    RankingsScreen { id: screen }
}
