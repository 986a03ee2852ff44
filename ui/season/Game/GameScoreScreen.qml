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
    clubColor: screen.color
    picture: screen.background
    actions: IconButton {
        objectName: "ShareButton"
        iconName: "share"
        text: Texts.Get("share")
        tone: page.tone
        onClicked: screen.OnShareGameScoreClick()
    }
    foot: ActionBar {
        AppButton {
            objectName: "BoxscoreButton"
            visible: screen.hasBoxscore
            kind: AppButton.Quiet
            text: Texts.Get("boxscore")
            opens: "Game/Boxscore"
            onClicked: screen.OpenBoxscore()
        }

        AppButton {
            objectName: "ContinueButton"
            Layout.fillWidth: true
            kind: AppButton.Next
            text: Texts.Get("continue")
            onClicked: screen.Finish()
        }
    }

    GameScoreScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            id: result

            anchors.fill: parent
            spacing: Theme.s3

            Fixture {
                Layout.fillWidth: true
                home: screen.home
                away: screen.away

                AppText {
                    objectName: "Score"
                    Layout.alignment: Qt.AlignHCenter
                    Layout.maximumWidth: result.width / 2 // three figures a side leave room for the names
                    text: screen.score
                    font: Theme.score
                    fontSizeMode: Text.HorizontalFit
                    minimumPixelSize: Theme.title.pixelSize
                }
            }

            AppText {
                objectName: "Overtime"
                Layout.fillWidth: true
                visible: text !== ""
                text: screen.overtime
                font: Theme.label
                color: Theme.inkSoft
                horizontalAlignment: Text.AlignHCenter
            }

            RowLayout {
                visible: screen.homeScorers !== "" || screen.awayScorers !== ""
                spacing: Theme.s8

                component Scorers: AppText {
                    Layout.fillWidth: true
                    Layout.preferredWidth: 1
                    Layout.alignment: Qt.AlignTop
                    font: Theme.label
                    color: Theme.inkSoft
                    horizontalAlignment: Text.AlignHCenter
                    wrapMode: Text.Wrap
                }

                Scorers { objectName: "HomeScorers"; text: screen.homeScorers }
                Scorers { objectName: "AwayScorers"; text: screen.awayScorers }
            }

            PeriodScoreView { objectName: "Periods"; visible: count > 0; model: screen.periods }

            AppText { objectName: "Summary"; Layout.fillWidth: true; text: screen.summary; font: Theme.title; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; visible: text !== ""; text: screen.table; font: Theme.label; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
        }
    }

    Card {
        visible: screen.report !== ""

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s1

            AppText { Layout.fillWidth: true; text: screen.report; font: Theme.heading; wrapMode: Text.Wrap }
            AppButton { objectName: "ReportButton"; Layout.leftMargin: -Theme.s4; kind: AppButton.Plain; text: Texts.Get("match_report"); opens: "Inbox/Tavrel"; onClicked: screen.OnReportClick() }
        }
    }

    Card {
        visible: screen.notablePlayers.length > 0
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.notablePlayers

                NotablePlayerCell {
                    required property notablePlayer modelData

                    player: modelData
                }
            }
        }
    }

    Card {
        StatsSummaryView {
            anchors.fill: parent
            model: screen.stats
            homeColor: screen.home.color
            awayColor: screen.away.color
        }
    }
}
