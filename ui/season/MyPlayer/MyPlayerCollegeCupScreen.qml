pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    id: page

    readonly property bool isOver: screen.page === MyPlayerCollegeCupScreen.Summary

    screen: screen
    title: isOver ? screen.club.name : Texts.Get("my_player_college_cup")
    hasBand: true
    hasBack: !isOver
    clubColor: isOver ? screen.club.color : screen.university.color
    foot: ActionBar {
        AppButton {
            objectName: "NextButton"
            Layout.fillWidth: true
            kind: AppButton.Next
            text: Texts.GetAll("my_player_college_cup_next")[screen.page]
            onClicked: {
                switch (screen.page) {
                case MyPlayerCollegeCupScreen.Start: return screen.OnReadyToStartClick();
                case MyPlayerCollegeCupScreen.CurrentGame: return screen.OnPlayNextGameClick();
                case MyPlayerCollegeCupScreen.Champion: return screen.OnFinishCupForGood();
                case MyPlayerCollegeCupScreen.Summary: return screen.OnGoToClubClick();
                }
            }
        }
    }

    MyPlayerCollegeCupScreen { id: screen }

    component Centred: AppText {
        Layout.fillWidth: true
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            PlayerOfClub {
                Layout.alignment: Qt.AlignHCenter
                visible: screen.page === MyPlayerCollegeCupScreen.Start || page.isOver
                portrait: screen.portrait
                shirt: page.clubColor
                crest: page.isOver ? screen.club.crest : screen.university.crest
            }

            Crest {
                Layout.alignment: Qt.AlignHCenter
                visible: screen.page === MyPlayerCollegeCupScreen.Champion
                source: screen.champion.crest
                size: 104
            }

            Centred { objectName: "Title"; text: screen.title; font: Theme.title }

            Fixture {
                Layout.fillWidth: true
                visible: screen.page === MyPlayerCollegeCupScreen.CurrentGame
                home: screen.home
                away: screen.visitor

                AppText { Layout.alignment: Qt.AlignHCenter; text: "–"; font: Theme.headline; color: Theme.inkFaint }
            }

            RowLayout {
                visible: screen.page === MyPlayerCollegeCupScreen.CurrentGame && screen.homeRecord !== ""
                spacing: Theme.s2

                Centred { objectName: "HomeRecord"; Layout.preferredWidth: 1; text: screen.homeRecord; font: Theme.label; color: Theme.inkSoft }
                Centred { objectName: "VisitorRecord"; Layout.preferredWidth: 1; text: screen.visitorRecord; font: Theme.label; color: Theme.inkSoft }
            }

            Centred { objectName: "Hint"; text: screen.hint; color: Theme.inkSoft; lineHeight: 1.25 }
        }
    }

    component ListTitle: AppText {
        Layout.fillWidth: true
        Layout.leftMargin: Theme.s4
        Layout.bottomMargin: Theme.s2
        font: Theme.title
    }

    // Who goes on stands above the line.
    Card {
        visible: !page.isOver && rows.count > 0
        horizontalPadding: 0
        bottomPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListTitle { text: Texts.Get("my_player_college_cup_table") }

            Repeater {
                id: rows

                model: screen.table

                ListCell {
                    id: cell

                    required property collegeRecordRow row

                    enabled: false
                    text: row.club.name
                    textFont: row.isOurs ? Theme.heading : Theme.body
                    leading: Crest { source: cell.row.club.crest; size: 28 }
                    background: RowBackground { control: cell; isMarked: cell.row.isOurs; tone: screen.university.color }
                    trailing: AppText { text: cell.row.record; font: Theme.figure }

                    Separator {
                        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
                        visible: cell.row.rank === 4
                    }
                }
            }
        }
    }

    Card {
        visible: !page.isOver && games.count > 0
        horizontalPadding: 0
        bottomPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListTitle { text: Texts.Get("my_player_college_cup_results") }

            Repeater {
                id: games

                model: screen.results

                CollegeResultCell { tone: screen.university.color; onClicked: screen.OnResultClick(row.id) }
            }
        }
    }

    Confetti { falls: screen.page === MyPlayerCollegeCupScreen.Champion && screen.hasWon; clubColor: screen.university.color }
}
