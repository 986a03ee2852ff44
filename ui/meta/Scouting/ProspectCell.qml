import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Scouting

// Somebody from abroad, with his scout's report.
Card {
    id: card

    required property prospectRow row
    property bool canBePicked: true
    signal picked

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s3

        RowLayout {
            spacing: Theme.s3

            Portrait { size: 52; source: card.row.portrait }

            ColumnLayout {
                spacing: 2

                AppText { Layout.fillWidth: true; text: card.row.name; font: Theme.heading }
                AppText { Layout.fillWidth: true; text: card.row.subtitle; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }

            RatingBadge { isScouted: true; value: card.row.rating }
        }

        AppText { Layout.fillWidth: true; text: card.row.report; lineHeight: 1.2; wrapMode: Text.Wrap }

        RowLayout {
            spacing: Theme.s3

            ColumnLayout {
                spacing: 2

                AppText { Layout.fillWidth: true; text: card.row.scout; font: Theme.label; color: Theme.inkSoft }
                AppText { Layout.fillWidth: true; text: card.row.accuracy; font: Theme.label; color: Theme.inkSoft }
            }

            AppButton {
                objectName: "PickButton" + card.row.id
                enabled: card.canBePicked
                kind: AppButton.Quiet
                text: Texts.Get("international_prospect_pick")
                onClicked: card.picked()
            }
        }
    }
}
