import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.More

ScreenPage {
    screen: screen
    title: Texts.Get("more_newsletter")

    RegisterNewsletterScreen { id: screen }

    AppText {
        Layout.fillWidth: true
        text: Texts.Get("newsletter_hint")
        color: Theme.inkSoft
        wrapMode: Text.Wrap
    }

    Field { id: email; objectName: "Email"; name: Texts.Get("newsletter_email"); problem: screen.problem }

    AppButton {
        objectName: "ValidateButton"
        Layout.fillWidth: true
        text: Texts.Get("newsletter_verb")
        enabled: !screen.isLoading
        onClicked: screen.OnValidateClick(email.text)
    }
}
