import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

StaffPage {
    staff: screen

    DraftScoutDetailsScreen { id: screen }

    RowLayout {
        spacing: Theme.s2

        AppButton {
            objectName: "SwitchButton"
            visible: screen.canSwitch
            Layout.fillWidth: true
            Layout.preferredWidth: 1
            kind: AppButton.Quiet
            text: Texts.Get("draft_scout_switch")
            onClicked: screen.OnSwitchWithClick()
        }

        AppButton {
            objectName: "FireButton"
            Layout.fillWidth: true
            Layout.preferredWidth: 1
            kind: AppButton.Quiet
            text: Texts.Get("draft_scout_fire")
            onClicked: screen.OnFireClick()
        }
    }

    StringPickerView { picker: screen.picker }
    ConfirmPopupView { confirm: screen.fireConfirm }
}
