pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("trade_title")
    hasBand: true
    foot: ActionBar {
        AppButton {
            objectName: "ValidateTradeButton"
            Layout.fillWidth: true
            enabled: screen.isAcceptable
            kind: AppButton.Next
            text: Texts.Get("trade_agree")
            onClicked: screen.OnValidateClick()
        }
    }

    TradesScreen { id: screen }

    // What one club gives
    component Gift: Card {
        id: gift

        required property bool isOwn
        readonly property swapSide side: isOwn ? screen.own : screen.other

        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            RowLayout {
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s2
                Layout.minimumHeight: Theme.touch
                spacing: Theme.s3

                Crest { source: gift.side.club.crest; size: 30 }

                ColumnLayout {
                    spacing: 0

                    AppText { Layout.fillWidth: true; text: gift.side.title; font: Theme.heading }
                    AppText { Layout.fillWidth: true; text: gift.side.money; font: Theme.label; color: Theme.inkSoft }
                }

                IconButton {
                    objectName: "SelectTeamButton"
                    visible: !gift.isOwn
                    iconName: "swap_horiz"
                    text: Texts.Get("trade_other_club")
                    onClicked: screen.OpenTeamPicker()
                }
            }

            Repeater {
                model: gift.side.players

                TradePlayerCell {
                    required property marketPlayerRow modelData

                    row: modelData
                    onClicked: screen.OnPlayerClick(row.id)
                    onRemoved: screen.OnRemovePlayer(row.id)
                }
            }

            ListCell {
                objectName: gift.isOwn ? "CoachTeamAddPlayerButton" : "SecondTeamAddPlayerButton"
                visible: gift.side.canAdd
                text: Texts.Get("swap_add_player")
                leading: IconDisc { name: "person_add"; tone: gift.side.club.color }
                chevron: true
                opens: "Lineup/Lineup"
                onClicked: screen.OnAddPlayerClick(gift.isOwn)
            }

            Flow {
                Layout.fillWidth: true
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                visible: picks.count > 0
                spacing: Theme.s2

                Repeater {
                    id: picks

                    model: gift.side.picks

                    Chip {
                        required property int index
                        required property string modelData

                        objectName: (gift.isOwn ? "OwnPick" : "OtherPick") + index
                        checkable: false
                        checked: gift.side.areGiven[index] ?? false           // another club may have fewer
                        text: modelData
                        onClicked: screen.OnPickClick(gift.isOwn, index)
                    }
                }
            }
        }
    }

    Gift { isOwn: true }
    Gift { isOwn: false }

    Card {
        objectName: "FeedbackCard"

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s3

                Icon {
                    visible: screen.isSwap
                    name: screen.isAcceptable ? "thumb_up" : "thumb_down"
                    color: screen.isAcceptable ? Theme.good : Theme.bad
                }

                AppText { objectName: "Feedback"; Layout.fillWidth: true; text: screen.feedback; lineHeight: 1.2; wrapMode: Text.Wrap }
            }

            Meter { objectName: "Interest"; Layout.fillWidth: true; visible: screen.interest > 0; value: screen.interest }

            AppButton {
                objectName: "MakeItWorkButton"
                Layout.fillWidth: true
                visible: screen.canMakeItWork
                kind: AppButton.Quiet
                text: Texts.Get("trade_make_it_work")
                onClicked: screen.OnMakeItWorkClick()
            }

            AppButton {
                objectName: "AskAroundButton"
                Layout.fillWidth: true
                visible: screen.canAskAround
                kind: AppButton.Quiet
                text: Texts.Get("swap_ask_around")
                onClicked: screen.OnAskAroundClick()
            }

            Repeater {
                model: screen.found

                ListCell {
                    id: cell

                    required property marketPlayerRow row

                    objectName: "Found"
                    text: row.name
                    detail: row.detail
                    leading: Portrait { source: cell.row.portrait; shirt: cell.row.shirt }
                    trailing: RatingBadge { value: cell.row.rating }
                    onClicked: screen.OnFoundClick(row.id)
                }
            }
        }
    }

    TeamPickerView { picker: screen.teamPicker }
}
