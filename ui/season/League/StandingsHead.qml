pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel

// The names of the table's columns.
Item {
    id: head

    property var columns: []

    implicitHeight: club.implicitHeight

    component Name: AppText { font: Theme.micro; color: Theme.inkSoft; horizontalAlignment: Text.AlignRight }

    Name { id: club; x: Theme.s4; text: Texts.Get("standings_club") }

    Row {
        anchors { right: parent.right; rightMargin: Theme.s4 }

        Name { visible: head.width > Theme.scaled(460); width: Theme.scaled(56) + Theme.s2; text: Texts.Get("hub_form"); horizontalAlignment: Text.AlignLeft }

        Repeater {
            model: head.columns

            Name {
                required property int index
                required property string modelData

                readonly property bool isLast: index === head.columns.length - 1

                visible: isLast || head.width > Theme.scaled(340)
                width: Theme.scaled(isLast ? 52 : 26)
                text: modelData
            }
        }
    }
}
