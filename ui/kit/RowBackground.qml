import QtQuick
import QtQuick.Templates as T

// Behind a row of a list, within the card's round corners also where the list is cut off: the club's wash for who is
// the player's own, and the hovered, pressed and focused look.
Item {
    id: background

    required property T.AbstractButton control
    property bool isMarked: false
    property color tone: Theme.club
    property bool isOneOfMany: false // marked rows that follow each other become one band
    property alias canBePressed: state.visible

    Rectangle {
        anchors { fill: parent; leftMargin: Theme.s2 - 2; rightMargin: Theme.s2 - 2 }
        radius: background.isOneOfMany ? 0 : Theme.radiusControl
        color: background.isMarked ? Theme.washOf(background.tone) : "transparent"

        StateLayer {
            id: state

            control: background.control
            gap: 0
            radius: parent.radius
        }
    }
}
