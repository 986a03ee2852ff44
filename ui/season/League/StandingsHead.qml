pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel

// The names of the table's columns.
Item {
    id: head

    implicitHeight: club.implicitHeight

    component Name: AppText { font: Theme.micro; color: Theme.inkSoft; horizontalAlignment: Text.AlignRight }

    Name { id: club; x: Theme.s4; text: Texts.Get("standings_club") }

    Row {
        anchors { right: parent.right; rightMargin: Theme.s4 }

        Repeater {
            model: Texts.GetAll("standings_columns")

            Name {
                required property int index
                required property string modelData

                visible: index === 3 || head.width > Theme.scaled(340)
                width: Theme.scaled(index === 3 ? 40 : 28)
                text: modelData
            }
        }
    }
}
