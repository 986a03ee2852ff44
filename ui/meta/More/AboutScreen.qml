import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.More

ScreenPage {
    screen: screen
    title: Texts.Get("more_about")

    AboutScreen { id: screen }

    AppText {
        objectName: "VersionLabel"
        Layout.fillWidth: true
        text: screen.version
        color: Theme.inkSoft

        TapHandler { onLongPressed: screen.OnHiddenExportExceptionsClick() }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell { objectName: "WhatsNewButton"; text: Texts.Get("whats_new"); chevron: true; leading: IconDisc { name: "new_releases" } onClicked: screen.OnWhatsNewClick() }
            ListCell { objectName: "PrivacyButton"; text: Texts.Get("about_privacy"); chevron: true; leading: IconDisc { name: "lock" } onClicked: screen.OnPrivacyPolicyClick() }
            ListCell { objectName: "TermsButton"; text: Texts.Get("about_terms"); chevron: true; leading: IconDisc { name: "gavel" } onClicked: screen.OnTermsClick() }
            ListCell { objectName: "LicencesButton"; text: Texts.Get("about_licences"); chevron: true; leading: IconDisc { name: "favorite" } onClicked: screen.OnLicensesClick() }
        }
    }
}
