import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: screen.title
    hasBand: true

    MpTournamentScreen { id: screen }

    MpContestCard { contest: screen }

    EntryCard {
        ListCell {
            objectName: "FranchiseButton"
            text: screen.franchiseName
            detail: screen.franchiseHint
            chevron: true
            leading: [
                Crest { visible: screen.franchiseCrest !== ""; source: screen.franchiseCrest; size: 40 },
                IconDisc { visible: screen.franchiseCrest === ""; name: "flag" }
            ]
            onClicked: screen.OnFranchiseClick()
        }

        ListCell {
            objectName: "LeaderboardButton"
            text: Texts.Get("tournament_ranking")
            detail: Texts.Get("tournament_ranking_hint")
            chevron: true
            leading: IconDisc { name: "leaderboard" }
            onClicked: screen.OnLeaderboardClick()
        }
    }
}
