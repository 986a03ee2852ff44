pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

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

        IconButton {
            objectName: "TimeoutButton"
            enabled: screen.remainingTimeouts > 0 && !screen.isOver
            iconName: "timer"
            text: Texts.Get("game_timeout")
            fill: Theme.sunken
            badge: screen.remainingTimeouts
            onClicked: screen.OnTimeoutClick()
        }

        AppButton {
            objectName: "PauseButton"
            Layout.fillWidth: true
            iconName: screen.isOver ? "" : screen.isPaused ? "play_arrow" : "pause"
            text: Texts.Get(screen.isOver ? "match_to_result" : screen.isPaused ? "match_resume" : "match_pause")
            onClicked: screen.OnPauseOrResumeClick()
        }

        IconButton { objectName: "SkipButton"; iconName: "skip_next"; text: Texts.Get("match_skip"); fill: Theme.sunken; onClicked: screen.OnSkipGameClick() }
    }

    BasketballGameScreen { id: screen }

    Fixture {
        Layout.fillWidth: true
        Layout.minimumHeight: 68 + Theme.scaled(40) // two lines of name: the court never moves
        home: screen.home
        away: screen.away
        tone: page.tone

        AppText {
            objectName: "Score"
            Layout.alignment: Qt.AlignHCenter
            Layout.preferredWidth: Theme.scaled(148) // names keep their place when it changes
            text: screen.score
            font: Theme.score
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: Theme.title.pixelSize
            color: page.tone
            horizontalAlignment: Text.AlignHCenter
        }

        Tag { Layout.alignment: Qt.AlignHCenter; text: screen.period; font: Theme.labelStrong; fill: Theme.volt }

        AppText {
            objectName: "Clock"
            Layout.alignment: Qt.AlignHCenter
            Layout.preferredWidth: Theme.scaled(64) // its digits differ in width
            text: screen.clock
            font: Theme.figure
            color: page.tone
            horizontalAlignment: Text.AlignHCenter
        }
    }

    BasketballCourtView { Layout.fillWidth: true; raised: true; court: screen.court; moment: screen.moment; score: screen.score }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Item {
                Layout.fillWidth: true
                implicitHeight: Theme.scaled(40)

                AppText {
                    objectName: "Action"
                    anchors.fill: parent
                    text: screen.action
                    font: Theme.heading
                    fontSizeMode: Text.HorizontalFit
                    minimumPixelSize: Theme.label.pixelSize
                    horizontalAlignment: Text.AlignHCenter
                }

                MessageCard { anchors.fill: parent; message: screen.message; crest: screen.messageCrest }
            }

            RowLayout {
                spacing: Theme.s2

                Repeater {
                    model: screen.onFloor

                    ColumnLayout {
                        id: man

                        required property onFloorRow row

                        Layout.fillWidth: true
                        Layout.preferredWidth: 1
                        spacing: Theme.s1

                        AppText { Layout.fillWidth: true; text: man.row.name; font: Theme.caption; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 11; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter }
                        Meter { Layout.fillWidth: true; value: man.row.energy; fill: Theme.energyFill(value) }
                    }
                }
            }

            AppText { Layout.fillWidth: true; Layout.topMargin: Theme.s1; text: screen.lead; font: Theme.labelStrong }
            LeadChart { Layout.fillWidth: true; leads: screen.leads; homeColor: screen.home.color; awayColor: screen.away.color }
        }
    }

    TabStrip { labels: Texts.GetAll("match_tabs"); current: screen.gameTab; onClicked: index => screen.OnChangeGameTab(index) }

    Card {
        visible: screen.gameTab === 0

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; visible: events.count === 0; text: Texts.Get("match_quiet"); font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

            Repeater {
                id: events

                model: screen.events

                RowLayout {
                    id: event

                    required property matchEventRow row

                    spacing: Theme.s3

                    AppText { Layout.alignment: Qt.AlignTop; Layout.preferredWidth: Theme.scaled(32); text: event.row.minute; font: Theme.label; color: Theme.inkSoft }
                    Icon { Layout.alignment: Qt.AlignTop; size: 20; name: event.row.icon }
                    AppText { Layout.fillWidth: true; text: event.row.text; font: Theme.label; wrapMode: Text.Wrap }
                }
            }
        }
    }

    Card {
        visible: screen.gameTab === 1

        StatsSummaryView { anchors.fill: parent; model: screen.stats; homeColor: screen.home.color; awayColor: screen.away.color }
    }

    TimeoutSheetView { timeout: screen.timeoutSheet; onTacticsClicked: screen.OnChangeStrategiesClick() }
    StringPickerView { picker: screen.timeoutSheet.replaceDropdown }
    StrategyPickerView { picker: screen.strategyPicker }

    PopupView {
        popup: screen.breakPopup
        title: Texts.Get("half_time")
        message: screen.advice
        rejectText: ""
        acceptText: Texts.Get("half_time_resume")
        onAccepted: screen.OnPauseOrResumeClick()
    }
}
