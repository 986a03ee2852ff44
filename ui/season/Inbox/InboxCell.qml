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
    leading: SenderMark { row: cell.row }
    trailing: Rectangle {
        visible: !cell.row.isRead
        width: 8
        height: 8
        radius: 4
        color: Theme.bad
    }
}
