pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    screen: screen
    title: Texts.Get("stadium_events")
    scrolls: false

    StadiumEventsScreen { id: screen }

    StadiumTill { money: screen.money }

    ListCard {
        listName: "Events"
        model: screen.events
        delegate: StadiumCell { onClicked: screen.OnEventClick(row.id) }
    }

    StadiumNameSheetView { sheet: screen.nameSheet }
}
