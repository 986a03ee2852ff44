pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.More

SheetView {
    id: view

    required property ImportNamesDialog dialog
    signal helpClicked

    popup: dialog
    title: Texts.Get("settings_names")

    ColumnLayout {
        spacing: Theme.s4

        AppText {
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            text: Texts.Get("settings_names_explanation")
            lineHeight: 1.25
            wrapMode: Text.Wrap
        }

        Field {
            objectName: "NamesUrl"
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            name: Texts.Get("settings_names_url")
            placeholder: "https://…/names.json"
            text: view.dialog.url
            problem: view.dialog.problem
            onEdited: view.dialog.url = text
        }

        AppButton {
            objectName: "ImportNamesButton"
            Layout.fillWidth: true
            Layout.margins: Theme.s4
            Layout.topMargin: 0
            Layout.bottomMargin: 0
            text: Texts.Get("settings_names_import")
            busy: view.dialog.isLoading
            onClicked: view.dialog.OnValidateClick()
        }

        AppButton {
            objectName: "NamesHelpButton"
            Layout.alignment: Qt.AlignHCenter
            kind: AppButton.Plain
            text: Texts.Get("settings_names_help")
            onClicked: view.helpClicked()
        }
    }
}
