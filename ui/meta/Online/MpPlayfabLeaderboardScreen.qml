pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: screen.title
    scrolls: false

    MpPlayfabLeaderboardScreen { id: screen }

    ListCard {
        listName: "Ranking"
        model: screen.ranking
        delegate: MpLeaderboardCell { onClicked: screen.OnUserClick(index) }
        empty: EmptyState { Layout.fillWidth: true; iconName: "leaderboard"; title: screen.loadingText || Texts.Get("mp_leaderboard_empty") }
        ownRow: screen.userRow
    }

    MpProfileView { profile: screen.profilePopup }
}
