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
        implicitWidth: 104
        implicitHeight: 60

        Image {
            anchors.fill: parent
            visible: cell.row.background !== ""
            source: cell.row.background
            sourceSize { width: 104; height: 60 }
            fillMode: Image.PreserveAspectCrop
            asynchronous: true
        }

        Crest {
            anchors.centerIn: parent
            visible: cell.row.crest !== ""
            source: cell.row.crest
            size: 44
        }
    }
}
