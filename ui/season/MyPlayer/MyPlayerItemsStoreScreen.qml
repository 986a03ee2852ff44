pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    screen: screen
    title: Texts.Get("my_player_items_shop")

    MyPlayerItemsStoreScreen { id: screen }

    Card {
        Stat { anchors.fill: parent; name: Texts.Get("my_player_points"); value: screen.points }
    }

    Repeater {
        model: screen.items

        ColumnLayout {
            id: offer

            required property int index
            required property itemRow row

            spacing: Theme.s4

            SectionTitle {
                visible: offer.index < 2
                text: Texts.Get(offer.index === 0 ? "my_player_items_buy_daily_deal" : "my_player_items_buy_daily")
            }

            ItemCell {
                objectName: "Item" + offer.index
                row: offer.row
                action: offer.row.isOwned ? "" : offer.row.price
                onClicked: screen.OnItemClick(row.id)
            }
        }
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
