pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: Texts.Get("tower_title")
    hasBand: true
    clubColor: screen.opponent.color
    picture: screen.background

    MpTowerScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            RowLayout {
                visible: !screen.isAtTheTop
                spacing: Theme.s3

                Crest { source: screen.opponent.crest; size: 64 }

                ColumnLayout {
                    spacing: 2

                    AppText { objectName: "Level"; Layout.fillWidth: true; text: screen.levelLabel; font: Theme.label; color: Theme.inkSoft }
                    AppText { Layout.fillWidth: true; text: screen.opponent.name; font: Theme.title; wrapMode: Text.Wrap }
                }
            }

            EmptyState {
                Layout.fillWidth: true
                visible: screen.isAtTheTop
                iconName: "emoji_events"
                title: Texts.Get("tower_top")
                message: Texts.Get("tower_top_hint")
            }

            RowLayout {
                spacing: Theme.s3

                Stat { objectName: "Energy"; name: Texts.Get("tournament_energy"); value: screen.energyLabel }
                Stat { objectName: "Money"; name: Texts.Get("tower_money"); value: Texts.Group(screen.money) }
            }

            AppButton {
                objectName: "PlayButton"
                Layout.fillWidth: true
                visible: !screen.isAtTheTop
                kind: AppButton.Next
                iconName: "play_arrow"
                busy: screen.loadingText !== ""
                text: busy ? screen.loadingText : Texts.Get("tower_play")
                onClicked: screen.OnPlayClick()
            }

            AppText {
                Layout.fillWidth: true
                visible: !screen.isAtTheTop
                text: screen.help
                font: Theme.label
                color: Theme.inkSoft
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }

            AppText {
                Layout.fillWidth: true
                visible: text !== ""
                text: screen.endLabel
                font: Theme.label
                color: Theme.inkSoft
                horizontalAlignment: Text.AlignHCenter

                Timer { running: true; repeat: true; onTriggered: screen.Changed() }
            }
        }
    }

    EntryCard {
        ListCell {
            objectName: "SaveTeamButton"
            text: Texts.Get("mp_save_lineup")
            detail: screen.clubSentLabel
            leading: IconDisc { name: "cloud_upload" }
            onClicked: screen.OnSaveTeamClick()
        }

        ListCell {
            objectName: "MoneyButton"
            text: Texts.Get("tower_money")
            detail: Texts.Get("tower_money_detail")
            leading: IconDisc { name: "paid" }
            onClicked: screen.OnMoneyClick()
        }

        ListCell {
            objectName: "LeaderboardButton"
            text: Texts.Get("tower_ranking")
            detail: Texts.Get("tower_ranking_hint")
            chevron: true
            leading: IconDisc { name: "leaderboard" }
            onClicked: screen.OnLeaderboardClick()
        }
    }

    SheetView {
        popup: screen.bonusDialog
        title: Texts.Get("tower_trip_decisions")

        ColumnLayout {
            spacing: 0

            Repeater {
                model: Texts.GetAll("tower_trip_decisions_list")

                ListCell {
                    id: decision

                    required property int index
                    required property string modelData

                    objectName: "Decision" + index
                    text: modelData
                    detail: Texts.GetAll("tower_trip_decisions_hints")[index]
                    trailing: Tag { iconName: "paid"; text: screen.prices[decision.index] ?? ""; font: Theme.labelStrong }
                    onClicked: screen.OnDecisionClick(index)
                }
            }
        }
    }

    SheetView {
        popup: screen.travelDialog
        title: screen.travelDialog.title

        ColumnLayout {
            spacing: Theme.s4

            Crest { Layout.alignment: Qt.AlignHCenter; source: screen.travelDialog.crest; size: 88 }

            AppText {
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                text: screen.travelDialog.travelMessage
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
        }
    }

    MessagePopupView { notice: screen.notice }
}
