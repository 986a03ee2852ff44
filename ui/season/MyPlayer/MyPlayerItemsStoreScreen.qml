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

        ItemCell {
            required property int index

            objectName: "Item" + index
            note: index === 0 ? Texts.Get("my_player_items_buy_daily_deal") : ""
            action: row.isOwned ? "" : row.price
            onClicked: screen.OnItemClick(row.id)
        }
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
