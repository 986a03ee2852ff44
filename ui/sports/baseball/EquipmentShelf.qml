pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.baseball

// Cases beside each other, as many as there is room for.
Card {
    id: shelf

    property string title
    property string note // at the right of the title
    property string empty // in place of the cases while there are none
    property var items: []
    property string names
    property string action // for all of them
    signal picked(string id)
    signal acted

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s3

        RowLayout {
            AppText { Layout.fillWidth: true; text: shelf.title; font: Theme.title }
            Tag { visible: text !== ""; text: shelf.note; font: Theme.labelStrong }
        }

        GridLayout {
            id: grid

            readonly property real place: Math.floor((shelf.availableWidth - (columns - 1) * columnSpacing) / columns)

            visible: shelf.items.length > 0
            columns: Math.max(2, Math.floor(shelf.availableWidth / Theme.scaled(150)))
            columnSpacing: Theme.s3
            rowSpacing: Theme.s4

            Repeater {
                model: shelf.items

                EquipmentCase {
                    required property int index
                    required property equipmentRow modelData

                    objectName: shelf.names + index
                    Layout.fillWidth: false
                    Layout.minimumWidth: grid.place
                    Layout.preferredWidth: grid.place
                    Layout.maximumWidth: grid.place
                    Layout.fillHeight: true
                    item: modelData
                    onClicked: shelf.picked(item.id)
                }
            }

            // Fewer than there is room for stay together at the left.
            Item { Layout.fillWidth: true; visible: shelf.items.length < grid.columns }
        }

        AppText { Layout.fillWidth: true; visible: shelf.items.length === 0; text: shelf.empty; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
        AppButton { objectName: "ShelfButton"; Layout.fillWidth: true; visible: text !== ""; kind: AppButton.Plain; text: shelf.action; onClicked: shelf.acted() }
    }
}
