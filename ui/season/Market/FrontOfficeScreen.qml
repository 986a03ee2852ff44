pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

ScreenPage {
    id: page

    screen: screen
    title: screen.club.name
    crest: screen.club.crest
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    actions: IconButton {
        objectName: "PayrollHelpButton"
        iconName: "help_outline"
        text: Texts.Get("money_help")
        tone: page.tone
        opens: "More/Help"
        onClicked: screen.OnPayrollHelpClick()
    }

    FrontOfficeScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s2

                AppText { Layout.fillWidth: true; text: Texts.Get("money_total"); font: Theme.heading; wrapMode: Text.Wrap }
                CountingText { objectName: "TotalBudget"; value: screen.totalBudget; font: Theme.title }
            }

            Meter { Layout.fillWidth: true; implicitHeight: 10; value: screen.usedShare; to: 1; fill: screen.usedShare > 1 ? Theme.bad : Theme.ink }
            AppText { Layout.fillWidth: true; text: screen.usedBudget; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

            RowLayout {
                Layout.topMargin: Theme.s1
                spacing: Theme.s3

                Stat { objectName: "FreeAgentsBudget"; name: Texts.Get("money_free_agents"); value: screen.freeAgentsBudget }
                Stat { objectName: "ExtensionsBudget"; name: Texts.Get("money_extensions"); value: screen.extensionsBudget }
                Stat { objectName: "TransferBudget"; visible: screen.transferBudget !== ""; name: Texts.Get("money_transfers"); value: screen.transferBudget }
            }

            AppButton {
                objectName: "EditBudgetButton"
                visible: screen.transferBudget !== ""
                Layout.fillWidth: true
                kind: AppButton.Quiet
                text: Texts.Get("money_transfers_title")
                onClicked: screen.OnEditBudgetClick()
            }
        }
    }

    FansCardView { card: screen.fansCard }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "EditTeamButton"
                text: Texts.Get("team_edit_title")
                detail: Texts.Get("team_edit_hint")
                leading: IconDisc { name: "shield" }
                chevron: true
                onClicked: screen.OnEditTeamClick()
            }

            ListCell {
                objectName: "CoachingStyleButton"
                text: screen.coachName
                detail: screen.coachingStyle
                leading: IconDisc { name: "person" }
                chevron: true
                onClicked: screen.OnEditCoachingStyleClick()
            }

            ListCell {
                objectName: "EditCoachesButton"
                text: Texts.Get("staff_title")
                detail: Texts.Get("staff_hint")
                leading: IconDisc { name: "badge" }
                chevron: true
                onClicked: screen.OnEditCoachesClick()
            }

            ListCell {
                objectName: "StrategiesButton"
                text: Texts.Get("strategies_title")
                detail: Texts.Get("strategies_hint")
                leading: IconDisc { name: "tune" }
                chevron: true
                onClicked: screen.OnOpenStrategyPickerClick()
            }

            ListCell {
                objectName: "PlaysButton"
                visible: screen.hasPlays
                text: screen.hasPlays ? Texts.Get("plays_title") : ""
                detail: screen.hasPlays ? Texts.Get("plays_door_hint") : ""
                leading: IconDisc { name: "school" }
                chevron: true
                onClicked: screen.OnPlaysClick()
            }

            ListCell {
                objectName: "WatchListButton"
                text: Texts.Get("watch_list")
                detail: Texts.Get("watch_list_hint")
                leading: IconDisc { name: "visibility" }
                chevron: true
                onClicked: screen.OnDisplayWatchListClick()
            }
        }
    }

    EditBudgetDialogView { dialog: screen.budgetDialog }
    EditTeamSheetView { sheet: screen.teamSheet }
    EditCoachesSheetView { sheet: screen.coachesSheet }
    StrategyPickerView { picker: screen.strategyPicker }
    StringPickerView { picker: screen.picker }
}
