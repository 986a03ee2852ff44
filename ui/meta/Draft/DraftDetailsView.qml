pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

SheetView {
    id: view

    required property DraftScreen screen
    readonly property DraftDetailsDialog details: screen.details

    popup: details
    title: details.player.name

    ColumnLayout {
        spacing: Theme.s3

        RowLayout {
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            spacing: Theme.s3

            Portrait { source: view.details.player.portrait; shirt: view.details.player.color; size: 64 }

            ColumnLayout {
                spacing: Theme.s1

                AppText { Layout.fillWidth: true; text: view.details.player.summary; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
                Tag { visible: text !== ""; iconName: "workspace_premium"; text: view.details.player.title }
            }

            RatingBadge { objectName: "ProspectRating"; size: RatingBadge.Large; isScouted: true; value: view.details.player.isRevealed ? view.details.player.rating : -1 }
        }

        AppText {
            objectName: "ScoutingReport"
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            text: view.details.report
            lineHeight: 1.2
            wrapMode: Text.Wrap
        }

        AppText {
            visible: view.details.player.isRevealed
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            text: view.details.potential
            font: Theme.labelStrong
            wrapMode: Text.Wrap
        }

        ListCell {
            objectName: "UniversityCell"
            opens: "Clubhouse/University"
            chevron: true
            text: view.details.player.university
            leading: Crest { source: view.details.player.crest }
            onClicked: view.screen.OnUniversityClick(view.details.player.id)
        }

        component ActionButton: AppButton { Layout.fillWidth: true; Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4 }

        ActionButton {
            objectName: "RevealButton"
            visible: !view.details.player.isRevealed
            enabled: view.details.canReveal
            kind: AppButton.Quiet
            text: view.details.revealLabel
            onClicked: view.screen.OnRevealPlayerClick()
        }

        ActionButton {
            objectName: "DraftPlayerButton"
            enabled: view.details.canDraft
            kind: AppButton.Next
            text: Texts.Get(view.details.canDraft ? "draft_player" : "draft_wait")
            onClicked: view.screen.OnDraftPlayerClick()
        }
    }
}
