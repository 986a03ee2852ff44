import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Hub

Card {
    id: view

    required property OffseasonCard card

    objectName: "OffseasonCard"
    raised: true

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s3

        AppText { Layout.fillWidth: true; text: view.card.title; font: Theme.title }
        AppText { Layout.fillWidth: true; text: view.card.text; color: Theme.inkSoft; lineHeight: 1.25; wrapMode: Text.Wrap }

        Notice { objectName: "Leaving"; iconName: "event_busy"; text: view.card.leaving }

        RowLayout {
            spacing: Theme.s2

            AppButton {
                objectName: "RosterButton"
                Layout.fillWidth: true
                Layout.preferredWidth: 1
                kind: AppButton.Quiet
                text: view.card.roster
                opens: "Lineup/Lineup"
                onClicked: view.card.OnRosterClick()
            }

            AppButton {
                objectName: "FreeAgentsButton"
                Layout.fillWidth: true
                Layout.preferredWidth: 1
                visible: view.card.isMarketOpen
                kind: AppButton.Quiet
                text: Texts.Get("offseason_free_agents")
                opens: "Lineup/Lineup"
                onClicked: view.card.OnFreeAgentsClick()
            }
        }

        AppButton {
            objectName: "AdvanceTimeButton"
            Layout.fillWidth: true
            kind: view.card.isLastStep ? AppButton.Quiet : AppButton.Next
            iconName: "fast_forward"
            text: Texts.Get("offseason_advance")
            onClicked: view.card.OnAdvanceTimeClick()
        }

        AppButton {
            objectName: "StartSeasonButton"
            Layout.fillWidth: true
            visible: view.card.isMarketOpen
            kind: view.card.isLastStep ? AppButton.Next : AppButton.Plain
            text: Texts.Get("offseason_start_season")
            onClicked: view.card.OnStartSpringTrainingClick()
        }
    }
}
