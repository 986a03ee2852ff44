pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: Texts.Get("leaderboards")
    scrolls: false

    LeaderboardsScreen { id: screen }

    Card {
        visible: screen.state === LeaderboardsScreen.Agreement
        padding: Theme.s6

        EmptyState {
            anchors.fill: parent
            iconName: "emoji_events"
            title: Texts.Get("leaderboards_agreement_title")
            message: Texts.Get("leaderboards_agreement")
            action: Texts.Get("leaderboards_agree")
            onActionClicked: screen.OnAcceptClick()
        }
    }

    MpRewardCard { rewards: screen.rewards }

    TabStrip {
        objectName: "Tabs"
        visible: screen.state !== LeaderboardsScreen.Agreement
        labels: Texts.GetAll("leaderboards_tabs")
        current: screen.selectedTabIndex
        onClicked: index => screen.UpdateTabIndex(index)
    }

    ListCard {
        listName: "Ranking"
        visible: screen.state !== LeaderboardsScreen.Agreement
        model: screen.ranking
        delegate: LeaderboardCell { onClicked: if (row.hasReward) screen.OnLeaderboardClick() }
        empty: EmptyState {
            readonly property bool hasFailed: screen.state === LeaderboardsScreen.Failed

            Layout.fillWidth: true
            iconName: "leaderboard"
            title: Texts.Get(hasFailed ? "leaderboards_error" : "mp_leaderboard_loading")
            action: hasFailed ? Texts.Get("leaderboards_retry") : ""
            onActionClicked: screen.UpdateTabIndex(screen.selectedTabIndex)
        }
    }
}
