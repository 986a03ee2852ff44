pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup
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

    HockeyLinesView { Layout.fillWidth: true; lines: screen.lines; isSpread: Theme.hasTwoColumns(page.width) }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s3

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s1

            SwapHead {
                title: screen.lines.othersTitle
                hasSelected: screen.lines.selectedPlayerId !== ""
                onDetailsClicked: screen.OnPlayerDetailsClick()
            }

            HockeyBench { lines: screen.lines }
        }
    }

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

    StringPickerView { picker: screen.lines.picker }
}
