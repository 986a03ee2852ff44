import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

// Years and money, one above the other.
ColumnLayout {
    id: view

    required property ContractTerms terms
    property bool hasYears: true
    property bool hasMoney: true
    property alias moneySteps: money.steps

    Layout.fillWidth: true
    spacing: Theme.s3

    AppText { visible: view.hasYears; text: Texts.Get("contract_for"); font: Theme.labelStrong }

    Stepper {
        objectName: "Years"
        visible: view.hasYears
        value: view.terms.years
        canLess: view.terms.hasLessYears
        canMore: view.terms.hasMoreYears
        onLess: view.terms.OnAddOrRemoveYearClick(-1)
        onMore: view.terms.OnAddOrRemoveYearClick(1)
    }

    AppButton {
        objectName: "LifetimeButton"
        Layout.fillWidth: true
        visible: view.hasYears && view.terms.canBeForLife
        kind: AppButton.Quiet
        text: Texts.Get("contract_lifetime")
        onClicked: view.terms.OnLifetimeContractClick()
    }

    RowLayout {
        visible: view.hasMoney
        spacing: Theme.s2

        AppText { Layout.fillWidth: true; text: Texts.Get("contract_salary"); font: Theme.labelStrong }
        AppText { objectName: "RemainingMoney"; text: view.terms.remainingMoney; font: Theme.label; color: Theme.inkSoft }
    }

    MoneyStepper {
        id: money

        visible: view.hasMoney
        value: view.terms.money
        onStepped: amount => view.terms.OnAddOrRemoveMoneyClick(amount)
    }

    Notice { text: view.hasMoney ? view.terms.problem : ""; iconName: "error_outline"; tone: Theme.bad }
}
