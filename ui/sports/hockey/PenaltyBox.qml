pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.hockey

// Who sits there and for how long, home at the left, away at the right. It keeps its place when it is empty.
RowLayout {
    id: box

    property alias model: sitting.model

    objectName: "PenaltyBox"
    Layout.fillWidth: true
    Layout.minimumHeight: Theme.scaled(26)
    spacing: Theme.s2

    Icon { name: "timer"; size: 18; color: sitting.count === 0 ? Theme.inkFaint : Theme.bad }

    AppText { Layout.fillWidth: true; visible: sitting.count === 0; text: Texts.Get("rink_box_empty"); font: Theme.label; color: Theme.inkSoft }

    Repeater {
        id: sitting

        Tag {
            required property penaltyRow row

            text: row.name + " " + row.time
            fill: Theme.sunken
        }
    }

    Item { Layout.fillWidth: true }
}
