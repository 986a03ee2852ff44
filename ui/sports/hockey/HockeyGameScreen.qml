pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.hockey

ScreenPage {
    id: page

    screen: screen
    hasBand: true
    clubColor: Theme.ink
    actions: IconButton {
        objectName: "BoxscoreButton"
        iconName: "bar_chart"
        text: Texts.Get("boxscore")
        tone: page.tone
        opens: "Game/Boxscore"
        onClicked: screen.OnBoxscoreClick()
    }
    foot: ActionBar {
        IconButton { objectName: "LinesButton"; iconName: "tune"; text: Texts.Get("rink_exchange"); fill: Theme.sunken; onClicked: screen.OnLinesClick() }

        AppButton {
            objectName: "PauseButton"
            Layout.fillWidth: true
            iconName: screen.isOver ? "" : screen.isPaused ? "play_arrow" : "pause"
            text: Texts.Get(screen.isOver ? "match_to_result" : screen.isPaused ? "match_resume" : "match_pause")
            onClicked: screen.OnPauseOrResumeClick()
        }

        IconButton { objectName: "SkipButton"; iconName: "skip_next"; text: Texts.Get("match_skip"); fill: Theme.sunken; onClicked: screen.OnSkipGameClick() }
    }

    HockeyGameScreen { id: screen }

    MatchFixture { home: screen.home; away: screen.away; tone: page.tone; score: screen.score; period: screen.period; clock: screen.clock; scoreWidth: 124 }

    RinkView { Layout.fillWidth: true; Layout.maximumWidth: 760; Layout.alignment: Qt.AlignHCenter; raised: true; game: screen }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { objectName: "Action"; Layout.fillWidth: true; text: screen.action; font: Theme.heading; horizontalAlignment: Text.AlignHCenter }

            RowLayout {
                spacing: Theme.s2

                component OnIce: AppText { Layout.fillWidth: true; Layout.preferredWidth: 1; font: Theme.label; color: Theme.inkSoft }

                OnIce { objectName: "HomeLine"; text: screen.homeLine }
                AppText { objectName: "Shots"; text: screen.shots; font: Theme.labelStrong }
                OnIce { text: screen.awayLine; horizontalAlignment: Text.AlignRight }
            }

            PenaltyBox { model: screen.penalties }

            Meter { Layout.fillWidth: true; value: screen.progress }
        }
    }

    TabStrip { labels: Texts.GetAll("match_tabs"); current: screen.gameTab; onClicked: index => screen.OnChangeGameTab(index) }

    Card {
        visible: screen.gameTab === 0

        MatchEventsView { anchors.fill: parent; model: screen.events }
    }

    Card {
        visible: screen.gameTab === 1

        StatsSummaryView { anchors.fill: parent; model: screen.stats; homeColor: screen.home.color; awayColor: screen.away.color }
    }

    SheetView {
        popup: screen.linesSheet
        title: Texts.Get("rink_exchange")

        ColumnLayout {
            spacing: Theme.s3

            HockeyLinesView { Layout.fillWidth: true; Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4; lines: screen.lines }
            AppText { Layout.leftMargin: Theme.s4; text: screen.lines.othersTitle; font: Theme.labelStrong }
            HockeyBench { lines: screen.lines }
        }
    }

    StringPickerView { picker: screen.lines.picker }

    PopupView {
        popup: screen.breakPopup
        title: Texts.Get("rink_break")
        message: screen.advice
        rejectText: ""
        acceptText: Texts.Get("rink_break_resume")
        onAccepted: screen.OnPauseOrResumeClick()
    }
}
