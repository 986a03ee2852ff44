pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.WorldCup

ScreenPage {
    id: page

    screen: screen
    title: screen.name
    actions: IconButton {
        objectName: "HelpButton"
        iconName: "help_outline"
        text: Texts.Get("mp_help")
        onClicked: screen.OnHelpClick()
    }
    foot: ActionBar {
        AppButton {
            objectName: "SkipButton"
            visible: screen.page === WorldCupScreen.TeamOffers || screen.page === WorldCupScreen.Games
            Layout.fillWidth: screen.page === WorldCupScreen.TeamOffers
            kind: AppButton.Quiet
            text: Texts.Get(screen.page === WorldCupScreen.Games ? "world_cup_skip" : "world_cup_watch")
            onClicked: screen.OnSkipClick()
        }

        AppButton {
            objectName: "NextButton"
            Layout.fillWidth: true
            visible: screen.page !== WorldCupScreen.TeamOffers
            kind: AppButton.Next
            text: Texts.GetAll("world_cup_next")[screen.page]
            onClicked: {
                switch (screen.page) {
                case WorldCupScreen.Invitation: return screen.OnReadyToStartClick();
                case WorldCupScreen.Squad: return screen.OnLineupSetClick();
                case WorldCupScreen.Games: return screen.OnPlayNextGameClick();
                case WorldCupScreen.Champion: return screen.Finish();
                }
            }
        }
    }

    WorldCupScreen { id: screen }

    StepTrail {
        Layout.fillWidth: true
        icons: ["public", "how_to_reg", "groups", screen.ball, "emoji_events"]
        current: screen.page
    }

    AppText {
        objectName: "Hint"
        Layout.fillWidth: true
        text: screen.hint
        color: Theme.inkSoft
        lineHeight: 1.2
        wrapMode: Text.Wrap
    }

    Card {
        visible: screen.page === WorldCupScreen.TeamOffers
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.offers

                WorldCupTeamCell { onClicked: screen.OnSelectTeamClick(row.id) }
            }
        }
    }

    Card {
        visible: screen.page === WorldCupScreen.Squad
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "SeeSquadButton"
                text: screen.selection.name
                detail: screen.squad
                chevron: true
                leading: Crest { source: screen.selection.crest }
                onClicked: screen.OnSeeLineupClick()
            }
            ListCell {
                objectName: "AddPlayerButton"
                text: Texts.Get("world_cup_pick_lineup_add")
                leading: IconDisc { name: "person_add" }
                onClicked: screen.OnAddPlayerClick()
            }
            ListCell {
                objectName: "RemovePlayerButton"
                text: Texts.Get("world_cup_pick_lineup_remove")
                leading: IconDisc { name: "person_remove" }
                onClicked: screen.OnRemovePlayerClick()
            }
        }
    }

    Card {
        visible: screen.page === WorldCupScreen.Games
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s2

            Fixture {
                Layout.fillWidth: true
                home: screen.home
                away: screen.visitor

                AppText { Layout.alignment: Qt.AlignHCenter; text: "–"; font: Theme.headline; color: Theme.inkFaint }
            }

            RowLayout {
                visible: screen.homeRecord !== ""
                spacing: Theme.s2

                component Record: AppText {
                    Layout.fillWidth: true
                    Layout.preferredWidth: 1
                    font: Theme.label
                    color: Theme.inkSoft
                    horizontalAlignment: Text.AlignHCenter
                }

                Record { objectName: "HomeRecord"; text: screen.homeRecord }
                Record { objectName: "VisitorRecord"; text: screen.visitorRecord }
            }
        }
    }

    // Those above the line go on.
    Card {
        visible: selections.count > 0 && (screen.page === WorldCupScreen.Invitation || screen.page === WorldCupScreen.Games)
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                id: selections

                model: screen.selections

                ListCell {
                    id: team

                    required property worldCupTeamRow row

                    enabled: false
                    text: row.name
                    leading: Crest { source: team.row.crest; size: 32 }
                    trailing: AppText { text: team.row.detail; font: Theme.figure }

                    Separator { anchors { left: parent.left; right: parent.right; bottom: parent.bottom } visible: screen.page === WorldCupScreen.Games && team.row.id === 3 }
                }
            }
        }
    }

    Card {
        visible: screen.page === WorldCupScreen.Champion
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Crest { Layout.alignment: Qt.AlignHCenter; source: screen.champion.crest; size: 96 }
            AppText {
                objectName: "ChampionName"
                Layout.fillWidth: true
                text: screen.champion.name
                font: Theme.headline
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
        }
    }

    Confetti { falls: screen.page === WorldCupScreen.Champion && screen.hasWon; clubColor: screen.champion.color }
    TeamPickerView { picker: screen.teamPicker }
    StringPickerView { picker: screen.playerPicker }
}
