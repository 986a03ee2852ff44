pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

SheetView {
    id: view

    required property GenericStringPickerPopup picker

    popup: picker
    title: picker.title

    ColumnLayout {
        spacing: 0

        Repeater {
            model: view.picker.items

            ListCell {
                id: cell

                required property int index
                required property string modelData
                readonly property string crest: view.picker.crests[index] ?? ""

                text: modelData
                detail: view.picker.hints[index] ?? ""
                leading: Crest { visible: cell.crest !== ""; source: cell.crest }
                highlighted: index === view.picker.current
                onClicked: view.picker.OnItemSelected(index)
            }
        }
    }
}
