import kit
import Quindrel
import Quindrel.Market

RankingsPage {
    screen: screen
    title: Texts.Get("stadium_rankings")

    StadiumRankingsScreen { id: screen }
}
