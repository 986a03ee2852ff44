pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    screen: screen
    title: screen.title
    scrolls: false

    StadiumShopsScreen { id: screen }

    StadiumTill { money: screen.money }

    ListCard {
        listName: "Shops"
        model: screen.shops
        delegate: StadiumCell { onClicked: screen.OnShopClick(row.id) }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "storefront"
            title: Texts.Get("stadium_shops_no_more")
            message: Texts.Get("stadium_shops_no_more_hint")
        }
    }
}
