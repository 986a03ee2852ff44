pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.hockey

ScreenPage {
    id: page

    screen: screen
    title: screen.title
    crest: screen.isPlayerTeam ? "" : screen.club.crest
    actions: [
        IconButton { objectName: "ListButton"; iconName: "list"; text: Texts.Get("lineup_list"); onClicked: screen.OnSquadClick() }
    ]

    HockeyLineupScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    Card {
        visible: screen.isPlayerTeam

        RowLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { objectName: "Verdict"; Layout.fillWidth: true; text: screen.verdict; font: Theme.label; wrapMode: Text.Wrap }

            AppButton {
                objectName: "SortLinesButton"
                visible: screen.lines.isEditable
                kind: AppButton.Quiet
                text: Texts.Get("hockey_sort_lines")
                onClicked: screen.OnSortLinesClick()
            }
        }
    }

    HockeyLinesView { Layout.fillWidth: true; lines: screen.lines }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s3

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s1

            RowLayout {
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s2
                Layout.minimumHeight: Theme.touch

                AppText { Layout.fillWidth: true; text: screen.lines.othersTitle; font: Theme.labelStrong }

                AppButton {
                    objectName: "DetailsButton"
                    visible: screen.lines.selectedPlayerId !== ""
                    opens: "Lineup/PlayerDetails"
                    kind: AppButton.Plain
                    text: Texts.Get("lineup_details")
                    onClicked: screen.OnPlayerDetailsClick()
                }
            }

            HockeyBench { lines: screen.lines }
        }
    }

    StringPickerView { picker: screen.lines.picker }
}
