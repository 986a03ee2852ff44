pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market
import Quindrel.soccer

ScreenPage {
    screen: screen
    title: Texts.Get("trade_title")
    hasBand: true
    foot: ActionBar {
        AppButton {
            objectName: "ValidateTradeButton"
            Layout.fillWidth: true
            visible: !screen.isMakingDeal
            enabled: screen.isAcceptable
            kind: AppButton.Next
            text: screen.validateLabel
            onClicked: screen.OnValidateClick()
        }

        UndoButton {
            objectName: "UndoButton"
            Layout.fillWidth: true
            visible: screen.isMakingDeal
            text: Texts.Get("trade_undo")
            duration: screen.undoDuration
            onClicked: screen.OnUndoClick()
        }
    }

    SoccerTradesScreen { id: screen }

    component Budget: AppText {
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        Layout.alignment: Qt.AlignTop
        font: Theme.caption
        color: Theme.inkSoft
        horizontalAlignment: Text.AlignHCenter
        lineHeight: 1.2
        wrapMode: Text.Wrap
    }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s2

            Fixture {
                Layout.fillWidth: true
                home: screen.coachClub
                away: screen.secondClub
                onAwayClicked: screen.OpenTeamPicker()

                Icon { Layout.alignment: Qt.AlignHCenter; name: "swap_horiz"; color: Theme.inkFaint }
            }

            RowLayout {
                Layout.topMargin: Theme.s1
                spacing: Theme.s8

                Budget { text: screen.coachBudget }
                Budget { text: screen.secondBudget }
            }

            AppButton {
                objectName: "SelectTeamButton"
                Layout.fillWidth: true
                kind: AppButton.Quiet
                text: Texts.Get("trade_other_club")
                onClicked: screen.OpenTeamPicker()
            }
        }
    }

    Card {
        visible: !screen.hasSelection
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "CoachTeamAddPlayerButton"
                text: Texts.Get("trade_sell_player")
                detail: Texts.Get("trade_sell_player_hint")
                leading: IconDisc { name: "person_remove" }
                chevron: true
                opens: "Lineup/Lineup"
                onClicked: screen.OnAddCoachTeamPlayerClick()
            }

            ListCell {
                objectName: "SecondTeamAddPlayerButton"
                text: Texts.Get("trade_buy_player")
                detail: Texts.Get("trade_buy_player_hint")
                leading: IconDisc { name: "person_add"; tone: screen.secondClub.color }
                chevron: true
                opens: "Lineup/Lineup"
                onClicked: screen.OnAddSecondTeamPlayerClick()
            }
        }
    }

    Card {
        objectName: "DealCard"
        visible: screen.hasSelection
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.coachTeamPlayers
                delegate: TradePlayerCell { onClicked: screen.OnPlayerClick(row.id); onRemoved: screen.OnRemovePlayer(row.id) }
            }

            Repeater {
                model: screen.secondTeamPlayers
                delegate: TradePlayerCell { onClicked: screen.OnPlayerClick(row.id); onRemoved: screen.OnRemovePlayer(row.id) }
            }

            RowLayout {
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                Layout.topMargin: Theme.s2
                Layout.bottomMargin: Theme.s2
                visible: screen.price !== ""
                spacing: Theme.s3

                ColumnLayout {
                    spacing: 2

                    AppText { Layout.fillWidth: true; text: Texts.Get(screen.isSale ? "trade_they_pay" : "trade_you_pay"); font: Theme.label; color: Theme.inkSoft }
                    CountingText {
                        objectName: "Price"
                        Layout.fillWidth: true
                        value: screen.price
                        font: Theme.headline
                        fontSizeMode: Text.HorizontalFit
                    }
                }

                AppButton {
                    objectName: "EditMoneyButton"
                    visible: screen.isSale
                    kind: AppButton.Quiet
                    text: Texts.Get("trade_soccer_edit_money_title")
                    onClicked: screen.OnEditTransferMoneyReceivedClick()
                }
            }
        }
    }

    Card {
        objectName: "FeedbackCard"
        visible: screen.hasSelection

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s3

                Icon {
                    name: screen.isAcceptable ? "thumb_up" : "thumb_down"
                    color: screen.isAcceptable ? Theme.good : Theme.bad
                }

                ColumnLayout {
                    spacing: 2

                    AppText { Layout.fillWidth: true; visible: text !== ""; text: screen.feedbackTitle; font: Theme.heading }
                    AppText { objectName: "Feedback"; Layout.fillWidth: true; text: screen.feedback; lineHeight: 1.2; wrapMode: Text.Wrap }
                }
            }

            RowLayout {
                visible: screen.interest >= 0
                spacing: Theme.s3

                AppText { text: Texts.Get("trade_team_interest"); font: Theme.label; color: Theme.inkSoft }
                Meter { Layout.fillWidth: true; value: screen.interest }
                AppText { objectName: "Interest"; text: screen.interest + "%"; font: Theme.labelStrong }
            }

            AppButton {
                objectName: "MakeItWorkButton"
                Layout.fillWidth: true
                visible: screen.canMakeItWork
                kind: AppButton.Quiet
                text: Texts.Get("trade_make_it_work")
                onClicked: screen.OnMakeItWorkClick()
            }

            AppButton {
                objectName: "ForceTradeButton"
                Layout.fillWidth: true
                visible: screen.canForce && !screen.isAcceptable
                kind: AppButton.Quiet
                text: Texts.Get("trade_force")
                onClicked: screen.OnForceTradeClick()
            }
        }
    }

    EditBudgetDialogView { dialog: screen.budgetDialog }
    TeamPickerView { picker: screen.teamPicker }
}
