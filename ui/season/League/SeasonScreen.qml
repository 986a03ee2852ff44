pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.League

ScreenPage {
    id: page

    // Where there is room the results stand beside the table.
    readonly property bool isWide: Theme.hasTwoColumns(width)
    readonly property int tab: isWide && screen.selectedTabIndex === SeasonScreen.Scoreboard ? SeasonScreen.Standings : screen.selectedTabIndex
    readonly property bool hasRankings: tab === SeasonScreen.Stats && screen.statsTab.teamRankings.length > 0
    readonly property var tabs: (screen.hasPlayoffs ? [SeasonScreen.Playoffs] : []).concat(SeasonScreen.Standings, isWide ? [] : SeasonScreen.Scoreboard, SeasonScreen.Stats)

    screen: screen
    title: screen.title
    hasBack: false
    scrolls: false
    actions: [
        IconButton {
            objectName: "DevMenuButton"
            visible: screen.hasDevMenu
            iconName: "construction"
            text: Texts.Get("dev_menu")
            onClicked: screen.OpenDevMenu()
        },
        IconButton {
            objectName: "ScheduleButton"
            visible: screen.hasSchedule
            iconName: "event"
            text: Texts.Get("schedule")
            opens: "Schedule"
            onClicked: screen.OnScheduleClick()
        }
    ]
    foot: BottomBarView { bar: screen.bottomView; tutorial: screen.tutorial; current: BottomBarView.Season }

    SeasonScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    TabStrip {
        labels: page.tabs.map(tab => page.isWide && tab === SeasonScreen.Standings ? Texts.Get("season_table_and_results") : Texts.GetAll("season_tabs")[tab])
        current: page.tabs.indexOf(page.tab)
        onClicked: index => screen.OnTabClick(page.tabs[index])
    }

    ListCard {
        listName: "Standings"
        visible: page.tab === SeasonScreen.Standings
        model: screen.standings
        ownRow: screen.ownRow
        head: StandingsHead { Layout.fillWidth: true; columns: screen.standingsColumns }
        delegate: StandingsTeamCell { onClicked: screen.OnTeamClick(row.teamId) }
    }

    AppText {
        visible: page.tab === SeasonScreen.Playoffs
        text: screen.playoffsRound
        font: Theme.title
    }

    ListCard {
        listName: "Playoffs"
        visible: page.tab === SeasonScreen.Playoffs
        model: screen.playoffs
        delegate: ScoreboardCell {}
    }

    ListCard {
        listName: "Scoreboard"
        visible: page.tab === SeasonScreen.Scoreboard || (page.isWide && page.tab === SeasonScreen.Standings)
        model: screen.scoreboard
        delegate: ScoreboardCell { onClicked: screen.OnGameScoreClick(row.id) }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "scoreboard"
            title: Texts.Get("scoreboard_empty_title")
            message: Texts.Get("scoreboard_empty")
        }
    }

    Card {
        visible: page.hasRankings

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s2

                Repeater {
                    model: screen.statsTab.rankingNames

                    Stat {
                        required property int index
                        required property string modelData

                        name: modelData
                        value: screen.statsTab.teamRankings[index] ?? ""
                    }
                }
            }

            AppButton {
                objectName: "TeamRankingsButton"
                Layout.fillWidth: true
                kind: AppButton.Quiet
                text: Texts.Get("season_compare_clubs")
                opens: "Lineup/TeamRankings"
                onClicked: screen.statsTab.OnTeamRankingsClick()
            }
        }
    }

    ListCard {
        listName: "Leaders"
        Layout.fillHeight: false // the way to all others stands right below them
        visible: page.tab === SeasonScreen.Stats
        model: screen.statsTab.leaders
        delegate: ListCell {
            id: leader

            required property seasonStatsRow row

            width: ListView.view?.width ?? 0
            text: row.label
            detail: row.title
            opens: "Lineup/PlayerDetails"
            informs: true
            leading: Crest { source: leader.row.crest; size: 32 }
            trailing: AppText { text: leader.row.stats; font: Theme.figure }
            onClicked: screen.statsTab.OnPlayerClick(row.playerId)
        }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "leaderboard"
            title: Texts.Get("season_stats_empty_title")
            message: Texts.Get("season_stats_empty")
        }
    }

    AppButton {
        objectName: "PlayersRankingsButton"
        Layout.fillWidth: true
        visible: page.hasRankings
        text: Texts.Get("season_all_players")
        opens: "Lineup/Rankings"
        onClicked: screen.statsTab.OnPlayersRankingsClick()
    }

    DevMenuView { menu: screen.devMenu }
}
