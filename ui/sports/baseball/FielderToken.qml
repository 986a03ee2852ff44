import QtQuick
import QtQuick.Templates as T
import kit
import Quindrel.Game

// A man at his place in the field: the place, what his glove is worth there, and his name.
T.AbstractButton {
    id: token

    required property lineToken row
    property color shirt

    implicitWidth: Theme.scaled(76)
    implicitHeight: label.y + label.height + 4
    text: row.name
    checked: row.isSelected

    Rectangle {
        id: disc

        anchors.horizontalCenter: parent.horizontalCenter
        y: 2
        width: 36
        height: 36
        radius: 18
        color: Theme.surfaceOf(token.shirt)
        border.width: 3
        border.color: token.checked ? Theme.ink : Theme.card

        StateLayer { control: token; tone: Theme.readableOn(disc.color); radius: parent.radius }

        AppText { anchors.centerIn: parent; visible: !token.row.isInjured; text: token.row.number; font: Theme.labelStrong; color: Theme.readableOn(disc.color) }
        Icon { anchors.centerIn: parent; visible: token.row.isInjured; size: 20; name: "healing"; color: Theme.readableOn(disc.color) }
    }

    RatingBadge { visible: value > 0; x: disc.x + disc.width - 6; size: RatingBadge.Small; value: token.row.rating }

    Rectangle {
        id: label

        anchors { horizontalCenter: parent.horizontalCenter; top: disc.bottom; topMargin: 2 }
        width: Math.min(parent.width, name.implicitWidth + 12)
        height: name.implicitHeight + 4
        radius: 6
        color: token.checked ? Theme.ink : Theme.card

        AppText {
            id: name

            anchors.centerIn: parent
            width: Math.min(implicitWidth, token.width - 10)
            text: token.text
            font: Theme.micro
            color: token.checked ? Theme.inverse : token.row.isOutOfPlace ? Theme.bad : Theme.ink
        }
    }
}
