pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

ScreenPage {
    id: page

    readonly property bool isThinking: screen.loadingText !== ""
    readonly property bool isAboutMoney: screen.currentStep === ContractNegotiationScreen.Money

    screen: screen
    title: Texts.Get("contract_negotiation_title")
    crest: screen.club.crest
    hasBand: true
    clubColor: screen.club.color
    scrolls: false
    foot: ActionBar {
        visible: screen.isMyTurn || screen.canGoOn

        // Takes what the buttons don't
        TapHandler { onTapped: screen.OnChatClick() }

        ColumnLayout {
            enabled: !page.isThinking
            spacing: Theme.s3

            ContractTermsView {
                visible: screen.isMyTurn
                terms: screen.terms
                hasYears: !page.isAboutMoney
                hasMoney: page.isAboutMoney
                moneySteps: [-5, -1, -0.5, 0.5, 1]
            }

            AppButton {
                objectName: "SubmitButton"
                Layout.fillWidth: true
                visible: screen.isMyTurn
                enabled: screen.canPropose && (!page.isAboutMoney || screen.terms.problem === "")
                kind: AppButton.Next
                text: Texts.Get("contract_propose")
                onClicked: page.isAboutMoney ? screen.OnSubmitMoneyClick() : screen.OnSubmitContractDurationClick()
            }

            AppButton {
                objectName: "NextStepButton"
                Layout.fillWidth: true
                visible: screen.canGoOn
                kind: AppButton.Next
                text: Texts.GetAll("contract_next_steps")[screen.currentStep] ?? ""
                onClicked: screen.OnNextStepClick()
            }
        }
    }

    ContractNegotiationScreen { id: screen }

    Card {
        raised: true

        RowLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Portrait { source: screen.portrait; size: 56 }

            ColumnLayout {
                spacing: 2

                AppText { objectName: "PlayerName"; Layout.fillWidth: true; text: screen.playerName; font: Theme.title }
                AppText { Layout.fillWidth: true; text: screen.playerSubtitle; font: Theme.label; color: Theme.inkSoft }
            }

            Morale { value: screen.morale; implicitWidth: 36; implicitHeight: 36 }
        }
    }

    Item {
        objectName: "Talk"
        Layout.fillWidth: true
        Layout.fillHeight: true

        ListView {
            id: chat

            anchors.fill: parent
            clip: true
            spacing: Theme.s3
            model: screen.talk
            delegate: TalkCell { width: ListView.view?.width ?? 0 }
            onContentHeightChanged: positionViewAtEnd()
            onHeightChanged: positionViewAtEnd()

            Scrolling { view: chat }
        }

        // Above the list, which would keep the taps to itself
        Item {
            anchors.fill: parent

            TapHandler { onTapped: screen.OnChatClick() }
        }
    }

    AppText {
        objectName: "Loading"
        Layout.fillWidth: true
        text: screen.loadingText
        font: Theme.label
        color: Theme.inkSoft
        wrapMode: Text.Wrap

        TapHandler { margin: Theme.s6; onTapped: screen.OnChatClick() }
    }
}
