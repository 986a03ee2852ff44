pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

// A part of the squad, one below the other: a batting order, a bench, a rotation.
Card {
    id: squad

    property string title
    property string hint
    property color shirt
    property alias model: list.model
    property alias actions: actionSlot.data
    signal playerClicked(string id)

    horizontalPadding: 0
    verticalPadding: Theme.s2

    ColumnLayout {
        anchors.fill: parent
        spacing: 0

        RowLayout {
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s2
            Layout.minimumHeight: Theme.touch

            AppText { Layout.fillWidth: true; text: squad.title; font: Theme.labelStrong }
            Row { id: actionSlot }
            AppText { Layout.rightMargin: Theme.s2; text: Texts.Get("lineup_rated_overall"); font: Theme.micro; color: Theme.inkSoft }
        }

        AppText {
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            Layout.bottomMargin: Theme.s2
            visible: text !== ""
            text: squad.hint
            font: Theme.label
            color: Theme.inkSoft
            wrapMode: Text.Wrap
        }

        Repeater {
            id: list

            ListCell {
                id: cell

                required property lineToken row

                objectName: row.id
                text: row.name
                detail: row.position
                detailColor: row.isOutOfPlace || row.isInjured ? Theme.bad : Theme.inkSoft
                highlighted: row.isSelected
                leading: [
                    AppText { visible: text !== ""; anchors.verticalCenter: parent?.verticalCenter; width: Theme.scaled(22); text: cell.row.number; font: Theme.figure },
                    Icon { visible: cell.row.isInjured; anchors.verticalCenter: parent?.verticalCenter; size: 20; name: "healing"; color: Theme.bad }
                ]
                trailing: [
                    Meter { anchors.verticalCenter: parent?.verticalCenter; width: 36; height: 4; value: cell.row.energy; fill: Theme.energyFill(value) },
                    RatingBadge { anchors.verticalCenter: parent?.verticalCenter; value: cell.row.rating }
                ]
                onClicked: squad.playerClicked(row.id)
            }
        }
    }
}
