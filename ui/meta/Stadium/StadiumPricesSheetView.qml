pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

SheetView {
    id: view

    required property StadiumPricesSheet sheet

    component PriceRow: ColumnLayout {
        id: price

        property string name
        property alias current: levels.current
        signal picked(int level)

        spacing: Theme.s2

        AppText { text: price.name; font: Theme.labelStrong }
        TabStrip { id: levels; labels: Texts.GetAll("stadium_prices"); onClicked: index => price.picked(index) }
    }

    popup: sheet
    title: Texts.Get("stadium_prices_title")

    Item {
        implicitHeight: rows.implicitHeight + 2 * Theme.s4

        ColumnLayout {
            id: rows

            anchors { fill: parent; margins: Theme.s4 }
            spacing: Theme.s4

            AppText { Layout.fillWidth: true; text: Texts.Get("stadium_prices_hint"); font: Theme.label; color: Theme.inkSoft; lineHeight: 1.2; wrapMode: Text.Wrap }
            PriceRow { objectName: "TicketsPrice"; name: Texts.Get("stadium_prices_tickets"); current: view.sheet.tickets; onPicked: level => view.sheet.tickets = level }
            PriceRow { objectName: "FoodPrice"; name: Texts.Get("stadium_prices_food"); current: view.sheet.food; onPicked: level => view.sheet.food = level }
            PriceRow { objectName: "ShoppingPrice"; name: Texts.Get("stadium_prices_shopping"); current: view.sheet.shopping; onPicked: level => view.sheet.shopping = level }

            AppButton {
                objectName: "ValidatePricesButton"
                Layout.fillWidth: true
                text: Texts.Get("stadium_prices_save")
                onClicked: view.sheet.OnValidateClick()
            }
        }
    }
}
