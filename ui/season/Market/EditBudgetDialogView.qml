pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

SheetView {
    id: view

    required property EditBudgetDialog dialog

    popup: dialog
    title: dialog.title

    ColumnLayout {
        spacing: Theme.s4

        AppText {
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            text: view.dialog.hint
            color: Theme.inkSoft
            lineHeight: 1.25
            wrapMode: Text.Wrap
        }

        MoneyStepper {
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            value: view.dialog.money
            onStepped: amount => view.dialog.OnAddOrRemoveMoneyClick(amount)
        }

        AppButton {
            objectName: "ValidateMoneyButton"
            Layout.fillWidth: true
            Layout.margins: Theme.s4
            Layout.topMargin: 0
            text: view.dialog.verb
            onClicked: view.dialog.OnValidateClick()
        }
    }
}
