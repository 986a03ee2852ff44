pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

SheetView {
    id: view

    required property SubstitutePicker picker

    popup: picker
    title: picker.title

    ColumnLayout {
        spacing: 0

        AppText {
            objectName: "Said"
            visible: text !== ""
            Layout.fillWidth: true
            Layout.margins: Theme.s4
            Layout.topMargin: 0
            text: view.picker.said
            color: Theme.inkSoft
            wrapMode: Text.Wrap
        }

        Repeater {
            model: view.picker.players

            ListCell {
                id: cell

                required property int index
                required property substituteRow modelData

                text: modelData.name
                detail: modelData.detail
                leading: Column {
                    spacing: 3

                    Portrait { size: 40; source: cell.modelData.portrait; shirt: cell.modelData.shirt }
                    Meter { width: 40; height: 4; value: cell.modelData.energy; fill: Theme.energyFill(value) }
                }
                trailing: RatingBadge { value: cell.modelData.rating }
                onClicked: view.picker.OnPlayerClick(index)
            }
        }
    }
}
