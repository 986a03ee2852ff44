import QtQuick
import kit
import Quindrel.CreateTeam

// A country or a city to found a club in.
ListCell {
    id: cell

    required property cityRow row

    width: ListView.view?.width ?? 0
    implicitHeight: 76
    text: row.label
    chevron: true
    leading: Item {
        implicitWidth: cell.row.crest === "" ? 104 : 122
        implicitHeight: 60

        Image {
            width: 104
            height: 60
            source: cell.row.background === "" ? "" : cell.row.background + "&round=20"
            sourceSize { width: 104; height: 60 }
            asynchronous: true
        }

        // Hangs over the edge, so that the city stays in sight
        Crest {
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            visible: cell.row.crest !== ""
            source: cell.row.crest
            size: 44
        }
    }
}
