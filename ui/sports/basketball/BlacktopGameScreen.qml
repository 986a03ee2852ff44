pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.basketball

ScreenPage {
    id: page

    screen: screen
    hasBand: true
    clubColor: Theme.dusk
    picture: screen.background
    foot: ActionBar {
        AppButton {
            objectName: "PauseButton"
            visible: !screen.hasEnded
            Layout.fillWidth: true
            iconName: screen.isOver ? "" : screen.isPaused ? "play_arrow" : "pause"
            text: Texts.Get(screen.isOver ? "match_to_result" : screen.isPaused ? "match_resume" : "match_pause")
            onClicked: screen.OnPauseOrResumeClick()
        }

        IconButton { objectName: "SkipButton"; visible: !screen.hasEnded; iconName: "skip_next"; text: Texts.Get("match_skip"); fill: Theme.sunken; onClicked: screen.OnSkipGameClick() }

        AppButton { objectName: "OthersButton"; visible: screen.hasEnded; kind: AppButton.Quiet; text: Texts.Get("street_others"); onClicked: screen.Finish() }

        AppButton {
            objectName: "OnceMoreButton"
            visible: screen.hasEnded
            Layout.fillWidth: true
            kind: AppButton.Next
            text: Texts.Get("street_once_more")
            onClicked: screen.OnOnceMoreClick()
        }
    }

    BlacktopGameScreen { id: screen }

    MatchFixture { home: screen.home; away: screen.away; tone: page.tone; score: screen.score; period: screen.period }

    BasketballCourtView {
        visible: !screen.hasEnded
        Layout.alignment: Qt.AlignHCenter
        implicitWidth: Math.min(560, page.height - 320) // all of it is seen, whatever the window
        upright: true
        raised: true
        isOutside: true
        court: screen.court
        moment: screen.moment
        score: screen.score
    }

    Card {
        visible: !screen.hasEnded

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { objectName: "Action"; Layout.fillWidth: true; text: screen.action; font: Theme.heading; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
            Meter { Layout.fillWidth: true; value: screen.progress }
        }
    }

    Card {
        visible: screen.hasEnded
        raised: true

        RowLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Portrait { size: 64; source: screen.bestPortrait; shirt: screen.bestColor }

            ColumnLayout {
                spacing: 2

                AppText { objectName: "Verdict"; Layout.fillWidth: true; text: screen.verdict; font: Theme.title; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; text: screen.best; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }
        }
    }

    Card {
        visible: screen.hasEnded

        GridLayout {
            anchors.fill: parent
            columns: width >= 440 ? 2 : 1
            columnSpacing: Theme.s6
            rowSpacing: Theme.s6

            component Scorers: ColumnLayout {
                id: side

                required property clubView club
                property alias model: rows.model

                Layout.alignment: Qt.AlignTop
                Layout.preferredWidth: 1
                spacing: Theme.s2

                AppText { Layout.fillWidth: true; text: side.club.name; font: Theme.heading; elide: Text.ElideRight }

                Repeater {
                    id: rows

                    RowLayout {
                        id: scorer

                        required property blacktopScorerRow row

                        spacing: Theme.s3

                        Portrait { size: 36; source: scorer.row.portrait; shirt: side.club.color }
                        AppText { Layout.fillWidth: true; text: scorer.row.name; elide: Text.ElideRight }
                        AppText { text: scorer.row.points; font: Theme.figure }
                    }
                }
            }

            Scorers { club: screen.home; model: screen.ownScorers }
            Scorers { club: screen.away; model: screen.otherScorers }
        }
    }
}
