pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.baseball

// Cases beside each other, as many as there is room for.
GridLayout {
    id: shelf

    property var items: []
    property string names
    readonly property real place: (width - (columns - 1) * columnSpacing) / columns
    signal picked(string id)

    columns: Math.max(2, Math.floor(width / Theme.scaled(170)))
    columnSpacing: Theme.s3
    rowSpacing: Theme.s3

    Repeater {
        model: shelf.items

        EquipmentCase {
            required property int index
            required property equipmentRow modelData

            objectName: shelf.names + index
            Layout.preferredWidth: shelf.place
            Layout.fillHeight: true
            item: modelData
            onClicked: shelf.picked(item.id)
        }
    }
}
