pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

SheetView {
    id: view

    required property EditCoachesSheet sheet

    popup: sheet
    title: Texts.Get("staff_title")

    Item {
        implicitHeight: fields.implicitHeight + 2 * Theme.s4

        ColumnLayout {
            id: fields

            anchors { fill: parent; margins: Theme.s4 }
            spacing: Theme.s4

            Field { objectName: "CoachName"; name: Texts.Get("staff_coach"); text: view.sheet.coachName; onEdited: view.sheet.coachName = text }

            Field {
                objectName: "MinorTeamCoachName"
                visible: view.sheet.hasMinorTeam
                name: Texts.Get("staff_minor_coach")
                text: view.sheet.minorTeamCoachName
                onEdited: view.sheet.minorTeamCoachName = text
            }

            Field {
                objectName: "StadiumDirectorName"
                visible: view.sheet.hasStadium
                name: view.sheet.stadiumDirectorPlaceholder
                text: view.sheet.stadiumDirectorName
                onEdited: view.sheet.stadiumDirectorName = text
            }

            AppButton {
                objectName: "ValidateStaffButton"
                Layout.fillWidth: true
                enabled: view.sheet.canValidate
                text: Texts.Get("team_edit_save")
                onClicked: view.sheet.OnValidateClick()
            }
        }
    }
}
