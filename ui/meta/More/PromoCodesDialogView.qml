pragma ComponentBehavior: Bound

import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.More

SheetView {
    id: view

    required property PromoCodesDialog dialog

    popup: dialog
    title: Texts.Get("settings_promo_codes")

    ColumnLayout {
        spacing: Theme.s4

        Field {
            objectName: "PromoCode"
            Layout.margins: Theme.s4
            Layout.bottomMargin: 0
            name: Texts.Get("settings_promo_codes_field")
            text: view.dialog.promoCode
            problem: view.dialog.problem
            onEdited: view.dialog.promoCode = text
        }

        AppButton {
            objectName: "PromoCodeButton"
            Layout.fillWidth: true
            Layout.margins: Theme.s4
            Layout.topMargin: 0
            text: Texts.Get("settings_promo_codes_redeem")
            onClicked: view.dialog.OnValidateClick()
        }
    }
}
