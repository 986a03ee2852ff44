pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

// What both rankings show: a row of figures to choose from, and the best by it.
ScreenPage {
    id: page

    readonly property AbstractRankingsScreen rankings: screen as AbstractRankingsScreen

    scrolls: false

    ChipRow {
        objectName: "Tabs"
        model: page.rankings.tabs
        currentIndex: page.rankings.selectedTabIndex
        delegate: Chip {
            required property int index
            required property string modelData

            text: modelData
            checkable: false
            checked: index === page.rankings.selectedTabIndex
            onClicked: page.rankings.UpdateTabIndex(index)
        }
    }

    LeadingList {
        screen: page.screen
        listName: "Ranking"
        model: page.rankings.ranking
        subject: page.rankings.selectedTabIndex
        delegate: RankingCell { onClicked: page.rankings.OpenRow(row.id) }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "leaderboard"
            title: Texts.Get("rankings_empty_title")
            message: Texts.Get("rankings_empty")
        }
    }
}
