pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    screen: screen
    title: Texts.Get("my_player_items_my")
    foot: ActionBar {
        AppButton {
            objectName: "ShopButton"
            Layout.fillWidth: true
            text: Texts.Get("my_player_items_shop")
            onClicked: screen.OnShopClick()
        }
    }

    MyPlayerMyShoesScreen { id: screen }

    AppText { Layout.fillWidth: true; text: screen.collected; color: Theme.inkSoft }

    Repeater {
        model: screen.items

        ItemCell {
            required property int index

            objectName: "Item" + index
            action: Texts.Get(row.isWorn ? "my_player_items_worn" : "my_player_items_wear")
            isWorn: row.isWorn
            onClicked: screen.OnItemClick(row.id)
        }
    }
}
