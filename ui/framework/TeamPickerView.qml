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

        AppText {
            objectName: "PaleHint"
            visible: text !== ""
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            Layout.bottomMargin: Theme.s2
            text: view.picker.hint
            font: Theme.label
            color: Theme.inkSoft
            wrapMode: Text.Wrap
        }

        Repeater {
            model: view.picker.teams

            ListCell {
                id: cell

                required property teamPickerRow row

                text: row.city
                detail: row.money
                leading: Crest { source: cell.row.crest; opacity: cell.row.isPale ? 0.4 : 1 }
                trailing: Tag { visible: view.picker.hint !== "" && !cell.row.isPale; text: Texts.Get("team_picker_rebuilding") }
                onClicked: view.picker.OnTeamClick(row.id)
            }
        }
    }
}
