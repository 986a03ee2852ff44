import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("contract_offer_title")
    crest: screen.club.crest
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    foot: ActionBar {
        AppButton {
            objectName: "ValidateButton"
            Layout.fillWidth: true
            kind: AppButton.Next
            enabled: screen.terms.problem === ""
            text: Texts.Get("contract_send")
            onClicked: screen.OnValidateClick()
        }
    }

    ContractOfferScreen { id: screen }

    Card {
        raised: true

        RowLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Portrait { source: screen.portrait; size: 72 }

            ColumnLayout {
                spacing: 2

                AppText { objectName: "PlayerName"; Layout.fillWidth: true; text: screen.playerName; font: Theme.title; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; text: screen.playerPositionTitle; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }

            RatingBadge { value: screen.rating; size: RatingBadge.Large }
        }
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            ContractTermsView { terms: screen.terms }
            Separator { Layout.fillWidth: true }
            AppText { objectName: "Summary"; Layout.fillWidth: true; text: screen.terms.summary; color: Theme.inkSoft; lineHeight: 1.25; wrapMode: Text.Wrap }
        }
    }
}
