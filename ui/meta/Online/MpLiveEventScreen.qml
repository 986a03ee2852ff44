import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    id: page

    screen: screen
    title: screen.title
    hasBand: true
    clubColor: screen.color
    actions: IconButton {
        objectName: "HelpButton"
        iconName: "help_outline"
        text: Texts.Get("mp_help")
        tone: page.tone
        onClicked: screen.OnOpenHelpClick()
    }

    MpLiveEventScreen { id: screen }

    MpContestCard { contest: screen; pointsName: screen.pointsName }

    EntryCard {
        ListCell {
            objectName: "LeaderboardButton"
            text: Texts.Get("mp_live_ranking")
            detail: screen.reward
            chevron: true
            leading: IconDisc { name: "leaderboard" }
            onClicked: screen.OnLeaderboardClick()
        }
    }
}
