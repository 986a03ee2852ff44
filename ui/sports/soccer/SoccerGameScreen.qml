pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.soccer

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
        IconButton { objectName: "StrategiesButton"; iconName: "tune"; text: Texts.Get("strategies_title"); fill: Theme.sunken; onClicked: screen.OnChangeStrategiesClick() }
        IconButton { objectName: "SubButton"; iconName: "swap_vert"; text: Texts.Get("game_replace"); fill: Theme.sunken; badge: screen.remainingSubs; onClicked: screen.OnSubClick() }

        AppButton {
            objectName: "PauseButton"
            Layout.fillWidth: true
            iconName: screen.isOver ? "" : screen.isPaused ? "play_arrow" : "pause"
            text: Texts.Get(screen.isOver ? "match_to_result" : screen.isPaused ? "match_resume" : "match_pause")
            onClicked: screen.OnPauseOrResumeClick()
        }

        IconButton { objectName: "SkipButton"; iconName: "skip_next"; text: Texts.Get("match_skip"); fill: Theme.sunken; onClicked: screen.OnSkipGameClick() }
    }

    SoccerGameScreen { id: screen }

    Fixture {
        Layout.fillWidth: true
        Layout.minimumHeight: 68 + Theme.scaled(40) // two lines of name: the pitch never moves
        home: screen.home
        away: screen.away
        tone: page.tone

        AppText {
            id: score

            objectName: "Score"
            Layout.alignment: Qt.AlignHCenter
            Layout.preferredWidth: Math.max(implicitWidth, Theme.scaled(124)) // names keep their place when it changes
            text: screen.score
            font: Theme.score
            color: page.tone
            horizontalAlignment: Text.AlignHCenter
            onTextChanged: if (screen.scorer !== "") flash.restart()

            ColorAnimation on color { id: flash; running: false; from: Theme.volt; to: page.tone; duration: 8 * Theme.slow; easing.type: Easing.InQuint }
        }

        Tag { Layout.alignment: Qt.AlignHCenter; text: screen.period; font: Theme.labelStrong; fill: Theme.volt }
    }

    MatchPitch { Layout.fillWidth: true; raised: true; game: screen }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Item {
                Layout.fillWidth: true
                implicitHeight: Theme.scaled(40)

                StepTrail { width: parent.width; anchors.verticalCenter: parent.verticalCenter; icons: ["shield", "sync_alt", "directions_run", "sports_soccer"]; current: Math.max(0, screen.ballLine - 1) }
                MessageCard {
                    anchors.fill: parent
                    message: screen.message
                    crest: screen.isHomeAction ? screen.home.crest : screen.away.crest
                    isUrgent: screen.scorer !== ""
                }
            }

            RowLayout {
                spacing: Theme.s2

                Crest { source: screen.isHomeAction ? screen.home.crest : screen.away.crest; size: 26 }
                AppText { objectName: "Action"; Layout.fillWidth: true; text: screen.action; font: Theme.heading }
            }

            Meter { Layout.fillWidth: true; value: screen.progress }
        }
    }

    TabStrip { labels: Texts.GetAll("match_tabs"); current: screen.gameTab; onClicked: index => screen.OnChangeGameTab(index) }

    Card {
        visible: screen.gameTab === 0

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { text: Texts.Get("match_pressure"); font: Theme.label; color: Theme.inkSoft }
            PressureChart { values: screen.pressure; homeColor: screen.home.color; awayColor: screen.away.color }

            MatchEventsView { model: screen.events }
        }
    }

    Card {
        visible: screen.gameTab === 1

        StatsSummaryView { anchors.fill: parent; model: screen.stats; homeColor: screen.home.color; awayColor: screen.away.color }
    }

    StrategyPickerView { picker: screen.strategyPicker }
    SubstitutePickerView { picker: screen.subPicker }
    HalfTimePopupView { halfTime: screen.halfTimeView; onResumed: screen.OnPauseOrResumeClick() }
}
