pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

Item {
    id: view

    required property EditTeamSheet sheet

    visible: false // what opens covers the page by itself

    SheetView {
        popup: view.sheet
        title: Texts.Get("team_edit_title")

        ColumnLayout {
            spacing: 0

            ColumnLayout {
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                spacing: Theme.s4

                Field {
                    objectName: "CityName"
                    name: Texts.Get("create_team_city_name")
                    text: view.sheet.cityName
                    onEdited: view.sheet.cityName = text
                }

                Field {
                    objectName: "TeamName"
                    name: Texts.Get("create_team_team_name")
                    text: view.sheet.teamName
                    problem: view.sheet.nameProblem
                    onEdited: view.sheet.teamName = text
                }

                Field {
                    objectName: "CustomLogo"
                    name: Texts.Get("team_edit_custom_logo")
                    placeholder: "https://…/crest.png"
                    text: view.sheet.customLogo
                    problem: view.sheet.logoProblem
                    onEdited: view.sheet.customLogo = text
                }
            }

            ListCell {
                objectName: "SelectLogoButton"
                text: Texts.Get("create_team_logo")
                leading: Crest { source: view.sheet.crest }
                chevron: true
                onClicked: view.sheet.OnSelectLogoClick()
            }

            ListCell {
                objectName: "SelectColorButton"
                text: Texts.Get("create_team_color")
                detail: view.sheet.colorName
                leading: IconDisc { name: "palette"; tone: view.sheet.color }
                chevron: true
                onClicked: view.sheet.OnSelectColorClick()
            }

            ListCell {
                objectName: "DeleteCustomLogoButton"
                visible: view.sheet.hasCustomLogo
                text: Texts.Get("team_edit_delete_logo")
                leading: IconDisc { name: "delete"; tone: Theme.bad }
                onClicked: view.sheet.OnDeleteCustomLogoClick()
            }

            AppButton {
                objectName: "ValidateTeamButton"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                text: Texts.Get("team_edit_save")
                busy: view.sheet.isLoading
                onClicked: view.sheet.OnValidateClick()
            }
        }
    }

    StringPickerView { picker: view.sheet.colorPicker }
    TeamLogoPickerView { picker: view.sheet.logoPicker }
    ConfirmPopupView { confirm: view.sheet.logoPicker.unlockPopup; danger: false }
}
