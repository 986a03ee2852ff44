pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

SheetView {
    id: view

    required property StadiumNameSheet sheet

    popup: sheet
    title: sheet.title

    Item {
        implicitHeight: fields.implicitHeight + 2 * Theme.s4

        ColumnLayout {
            id: fields

            anchors { fill: parent; margins: Theme.s4 }
            spacing: Theme.s4

            Field {
                objectName: "StadiumName"
                name: view.sheet.hint
                placeholder: view.sheet.placeholder
                text: view.sheet.name
                problem: view.sheet.problem
                onEdited: view.sheet.name = text
            }

            AppButton {
                objectName: "ValidateNameButton"
                Layout.fillWidth: true
                text: Texts.Get("stadium_name_save")
                onClicked: view.sheet.OnValidateClick()
            }
        }
    }
}
