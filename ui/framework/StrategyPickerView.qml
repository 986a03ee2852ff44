pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

SheetView {
    id: view

    required property StrategyPicker picker

    popup: picker
    title: Texts.Get("strategies_title")

    ColumnLayout {
        spacing: Theme.s4

        Repeater {
            model: view.picker.strategies

            Column {
                id: strategy

                required property int index
                required property strategyRow row

                Layout.fillWidth: true
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                spacing: Theme.s1

                AppText { width: parent.width; text: strategy.row.title; font: Theme.heading }
                AppText { width: parent.width; text: strategy.row.description; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

                TabStrip {
                    objectName: "Strategy" + strategy.index
                    width: parent.width
                    labels: strategy.row.choices
                    current: strategy.row.selection
                    onClicked: choice => view.picker.OnChoiceClick(strategy.index, choice)
                }
            }
        }

        AppButton {
            objectName: "ConfirmStrategiesButton"
            Layout.fillWidth: true
            Layout.margins: Theme.s4
            text: Texts.Get("strategies_confirm")
            onClicked: view.picker.OnConfirmClick()
        }
    }
}
