pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

Item {
    id: view

    required property EditMinorTeamSheet sheet

    visible: false // what opens covers the page by itself

    SheetView {
        popup: view.sheet
        title: Texts.Get("minor_team_edit")

        ColumnLayout {
            spacing: 0

            ColumnLayout {
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                spacing: Theme.s4

                Field {
                    objectName: "MinorCityName"
                    name: Texts.Get("create_team_city_name")
                    text: view.sheet.cityName
                    onEdited: view.sheet.cityName = text
                }

                Field {
                    objectName: "MinorTeamName"
                    name: Texts.Get("create_team_team_name")
                    text: view.sheet.teamName
                    problem: view.sheet.nameProblem
                    onEdited: view.sheet.teamName = text
                }
            }

            ListCell {
                text: Texts.Get("create_team_logo")
                leading: Crest { source: view.sheet.crest }
                chevron: true
                onClicked: view.sheet.OnSelectLogoClick()
            }

            AppButton {
                objectName: "ValidateMinorTeamButton"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                text: Texts.Get("player_rename_save")
                onClicked: view.sheet.OnValidateClick()
            }
        }
    }

    TeamLogoPickerView { picker: view.sheet.logoPicker }
}
