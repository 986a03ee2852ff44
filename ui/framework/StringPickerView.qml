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
                readonly property string tone: view.picker.colors[index] ?? ""

                text: modelData
                detail: view.picker.hints[index] ?? ""
                leading: [
                    Crest { visible: cell.crest !== ""; source: cell.crest },
                    Rectangle {
                        visible: cell.tone !== ""
                        width: 28
                        height: 28
                        radius: 14
                        color: visible ? cell.tone : "transparent"
                        border.color: Theme.line
                    }
                ]
                highlighted: index === view.picker.current
                onClicked: view.picker.OnItemSelected(index)
            }
        }
    }
}
