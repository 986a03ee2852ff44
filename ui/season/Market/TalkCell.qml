import QtQuick
import kit
import Quindrel.Market

// What somebody says: the coach at the right, whoever he talks to at the left.
Item {
    id: cell

    required property talkRow row

    implicitHeight: bubble.height

    Rectangle {
        id: bubble

        readonly property real widest: cell.width * 0.85 - 2 * Theme.s4

        x: cell.row.isFromCoach ? cell.width - width : 0
        width: Math.ceil(Math.min(widest, Math.max(message.implicitWidth, author.implicitWidth))) + 2 * Theme.s4 // or its edge is cut off
        height: column.height + 2 * Theme.s3
        radius: Theme.radiusCard - Theme.s1
        color: cell.row.isFromCoach ? Theme.ink : Theme.card

        Column {
            id: column

            x: Theme.s4
            y: Theme.s3
            width: parent.width - 2 * Theme.s4
            spacing: 2

            AppText { id: author; width: parent.width; text: cell.row.author; font: Theme.micro; color: cell.row.isFromCoach ? Theme.inverseSoft : Theme.inkSoft }
            AppText { id: message; width: parent.width; text: cell.row.text; color: cell.row.isFromCoach ? Theme.inverse : Theme.ink; lineHeight: 1.25; wrapMode: Text.Wrap }
        }
    }
}
