import QtQuick
import kit
import Quindrel.Inbox

// A letter: who writes, about what, and whether it was read.
ListCell {
    id: cell

    required property messageRow row

    width: ListView.view?.width ?? 0
    text: row.subject
    textFont: row.isRead ? Theme.body : Theme.heading
    detail: row.sender
    leading: Rectangle {
        width: 40
        height: 40
        radius: 20
        color: cell.row.isRead ? Theme.sunken : Theme.washOf(Theme.club)

        AppText {
            anchors.centerIn: parent
            visible: cell.row.icon === ""
            text: cell.row.letter
            font: Theme.heading
        }

        Icon {
            anchors.centerIn: parent
            visible: cell.row.icon !== ""
            size: 20
            name: cell.row.icon
        }
    }
    trailing: Rectangle {
        visible: !cell.row.isRead
        width: 8
        height: 8
        radius: 4
        color: Theme.bad
    }
}
