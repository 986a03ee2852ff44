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
                required property int index
                required property string modelData

                text: modelData
                detail: view.picker.hints[index] ?? ""
                highlighted: index === view.picker.current
                onClicked: view.picker.OnItemSelected(index)
            }
        }
    }
}
