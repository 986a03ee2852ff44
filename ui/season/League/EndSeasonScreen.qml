pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.League

ScreenPage {
    id: page

    screen: screen
    title: screen.club.name
    crest: screen.club.crest
    hasBack: false
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    foot: BottomBarView { bar: screen.bottomView; current: BottomBarView.NextGame }

    EndSeasonScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: Texts.Get("end_season_title"); font: Theme.labelStrong; horizontalAlignment: Text.AlignHCenter }

            AppText {
                objectName: "RankingTitle"
                Layout.fillWidth: true
                text: screen.rankingTitle
                font: Theme.score
                horizontalAlignment: Text.AlignHCenter
            }

            Row {
                Layout.alignment: Qt.AlignHCenter
                spacing: Theme.s2

                Repeater {
                    model: 3

                    Rectangle {
                        id: star

                        required property int index

                        width: 44
                        height: 44
                        radius: 22
                        color: index < screen.stars ? Theme.ink : Theme.sunken

                        Icon { anchors.centerIn: parent; name: "star"; color: star.index < screen.stars ? Theme.volt : Theme.inkFaint }
                    }
                }
            }

            AppText { Layout.fillWidth: true; text: screen.rankingText; lineHeight: 1.25; wrapMode: Text.Wrap; horizontalAlignment: Text.AlignHCenter }
            AppText { Layout.fillWidth: true; text: screen.seasonScore; font: Theme.heading; horizontalAlignment: Text.AlignHCenter }
            Notice { text: screen.careerText; iconName: "work" }

            AppButton {
                objectName: "NextSeasonButton"
                Layout.fillWidth: true
                visible: screen.canStartSeason
                kind: AppButton.Next
                text: Texts.Get("end_season_next")
                onClicked: screen.OnStartNewSeasonClick()
            }

            AppButton {
                objectName: "ChangeTeamButton"
                Layout.fillWidth: true
                visible: screen.canChangeTeam
                kind: AppButton.Quiet
                text: Texts.Get("career_mode_change_anyway")
                onClicked: screen.OnPickNewTeamForSeason()
            }
        }
    }

    StringPickerView { picker: screen.teamPicker }
    LoadingVeil { shown: screen.isStartingSeason; text: Texts.Get("end_season_starting") }
}
