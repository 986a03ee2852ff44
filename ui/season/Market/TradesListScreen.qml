pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

ScreenPage {
    screen: screen
    title: Texts.Get("trade_offers_title")
    foot: ActionBar {
        AppButton { objectName: "NewTradeButton"; Layout.fillWidth: true; kind: AppButton.Quiet; text: Texts.Get("trade_offers_new"); onClicked: screen.OnNewTradeClick() }
    }

    TradesListScreen { id: screen }

    Repeater {
        model: screen.offers

        Card {
            id: cell

            required property int index
            required property tradeOfferRow row

            objectName: "Offer" + index

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s3

                RowLayout {
                    spacing: Theme.s3

                    Crest { source: cell.row.crest; size: 44 }

                    ColumnLayout {
                        spacing: 2

                        AppText { Layout.fillWidth: true; text: cell.row.title; font: Theme.heading; wrapMode: Text.Wrap }
                        AppText { Layout.fillWidth: true; text: cell.row.details; color: Theme.inkSoft; lineHeight: 1.2; wrapMode: Text.Wrap }
                    }
                }

                RowLayout {
                    spacing: Theme.s2

                    AppButton {
                        objectName: "RefuseButton"
                        Layout.fillWidth: true
                        Layout.preferredWidth: 1
                        kind: AppButton.Quiet
                        text: Texts.Get("trade_refuse")
                        onClicked: screen.OnRefuseOfferClick(cell.row.id)
                    }

                    AppButton {
                        objectName: "SeeOfferButton"
                        Layout.fillWidth: true
                        Layout.preferredWidth: 1
                        text: Texts.Get("trade_see")
                        onClicked: screen.OnSeeTradeOfferClick(cell.row.id)
                    }
                }
            }
        }
    }
}
