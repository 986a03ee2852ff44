pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

SheetView {
    id: view

    required property TeamPickerPopup picker

    popup: picker
    title: Texts.Get("team_picker_title")

    ColumnLayout {
        spacing: 0

        Repeater {
            model: view.picker.teams

            ListCell {
                id: cell

                required property teamPickerRow row

                text: row.city
                detail: row.money
                leading: Crest { source: cell.row.crest; opacity: cell.row.isPale ? 0.4 : 1 }
                onClicked: view.picker.OnTeamClick(row.id)
            }
        }
    }
}
