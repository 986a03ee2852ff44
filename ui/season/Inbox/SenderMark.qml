import QtQuick
import kit
import Quindrel.Inbox

// Who writes, by the first letter, or what it is about.
Rectangle {
    id: mark

    required property messageRow row

    implicitWidth: 40
    implicitHeight: 40
    radius: 20
    color: row.isRead ? Theme.sunken : Theme.washOf(Theme.club)

    AppText {
        anchors.centerIn: parent
        visible: mark.row.icon === ""
        text: mark.row.letter
        font: Theme.heading
    }

    Icon {
        anchors.centerIn: parent
        visible: mark.row.icon !== ""
        size: 20
        name: mark.row.icon
    }
}
