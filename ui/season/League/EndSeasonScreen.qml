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
                font: screen.wasInFinal ? Theme.score : Theme.headline
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }

            // One for the third place, three for the first
            Row {
                Layout.alignment: Qt.AlignHCenter
                visible: screen.stars > 0
                spacing: Theme.s2

                Repeater {
                    model: screen.stars

                    Rectangle {
                        objectName: "Star"
                        width: 56
                        height: 56
                        radius: 28
                        color: Theme.ink

                        Icon { anchors.centerIn: parent; size: 32; name: "star"; color: Theme.volt }
                    }
                }
            }

            Image {
                objectName: "NoResultPicture"
                Layout.fillWidth: true
                Layout.preferredHeight: width / 2
                visible: screen.stars === 0
                source: visible ? screen.ground + "&round=10" : ""
                sourceSize { width: 640; height: 320 }
            }

            AppText { Layout.fillWidth: true; text: screen.rankingText; lineHeight: 1.25; wrapMode: Text.Wrap; horizontalAlignment: Text.AlignHCenter }
            AppText { objectName: "CupText"; Layout.fillWidth: true; visible: text !== ""; text: screen.cupText; lineHeight: 1.25; wrapMode: Text.Wrap; horizontalAlignment: Text.AlignHCenter }
            AppText { Layout.fillWidth: true; text: screen.seasonScore; font: Theme.heading; horizontalAlignment: Text.AlignHCenter }
            AppText { Layout.fillWidth: true; Layout.topMargin: -Theme.s2; text: screen.scoreText; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap; horizontalAlignment: Text.AlignHCenter }
            Notice { text: screen.careerText; iconName: "work" }

            AppButton {
                objectName: "NextSeasonButton"
                Layout.fillWidth: true
                visible: screen.canStartSeason
                kind: AppButton.Next
                text: screen.nextLabel
                onClicked: screen.OnStartNewSeasonClick()
            }

            AppButton {
                objectName: "MainMenuButton"
                Layout.fillWidth: true
                visible: !screen.canStartSeason
                kind: AppButton.Next
                text: Texts.Get("more_main_menu")
                onClicked: screen.OnMainMenuClick()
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

    Card {
        visible: screen.tier !== ""
        horizontalPadding: 0

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s2

            RowLayout {
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                spacing: Theme.s3

                Rectangle { implicitWidth: 14; implicitHeight: 14; radius: 7; color: screen.tierColor; border { width: 1; color: Theme.ink } }
                AppText { objectName: "Tier"; Layout.fillWidth: true; text: screen.tier; font: Theme.title }
            }

            AppText {
                Layout.fillWidth: true
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                text: screen.tierText
                lineHeight: 1.25
                wrapMode: Text.Wrap
            }

            EpicGoalsView { goals: screen.goals }
        }
    }

    ScenarioCard { scenario: screen.scenario }

    Confetti { falls: screen.stars > 0; clubColor: screen.club.color }

    StringPickerView { picker: screen.teamPicker }
    ConfirmPopupView { confirm: screen.confirm }
    ScenarioDetailsView { scenario: screen.scenario }
    LoadingVeil { icon: screen.ball; shown: screen.isStartingSeason; text: Texts.Get("end_season_starting") }
}
