pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel

SheetView {
    id: view

    required property TeamLogoPicker picker

    popup: picker
    title: Texts.Get("logos_title")

    GridView {
        id: grid

        objectName: "Logos"
        implicitHeight: Math.ceil(count / columns) * cellHeight
        readonly property int columns: Math.max(3, Math.floor(width / 84))
        Layout.fillWidth: true
        cellWidth: width / columns
        cellHeight: 84
        interactive: false
        keyNavigationEnabled: true
        onCurrentItemChanged: if (activeFocus) currentItem?.forceActiveFocus(Qt.TabFocusReason)
        model: view.picker.logos
        delegate: T.AbstractButton {
            id: cell

            required property int index
            required property teamLogoRow row

            objectName: "Logo_" + row.logo
            onActiveFocusChanged: if (activeFocus) grid.currentIndex = index
            width: grid.cellWidth
            height: grid.cellHeight
            text: row.logo
            onClicked: view.picker.OnLogoClick(row.logo)

            background: Item {
                StateLayer { control: cell; radius: Theme.radiusControl }
            }

            contentItem: Item {
                Crest { anchors.centerIn: parent; source: cell.row.picture; size: 60; opacity: cell.row.isLocked ? 0.35 : 1 }

                IconDisc { visible: cell.row.isLocked; anchors { right: parent.right; bottom: parent.bottom; margins: Theme.s2 } name: "lock" }
            }
        }
    }
}
