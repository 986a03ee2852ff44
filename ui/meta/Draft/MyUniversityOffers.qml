pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Draft

// Policies or buildings: on offer, or as they turned out.
Card {
    id: card

    required property MyUniversityDesk desk
    property alias model: rows.model
    readonly property alias count: rows.count
    signal picked(string id)

    horizontalPadding: 0
    verticalPadding: Theme.s2

    ColumnLayout {
        anchors.fill: parent
        spacing: 2

        Repeater {
            id: rows

            MyUniversityCell {
                isOnOffer: card.desk.task === MyUniversityDesk.Budget
                onClicked: card.picked(row.id)
            }
        }
    }
}
