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
    foot: ColumnLayout {
        AppButton {
            objectName: "ConfirmStrategiesButton"
            Layout.fillWidth: true
            Layout.margins: Theme.s4
            Layout.bottomMargin: 0
            text: Texts.Get("strategies_confirm")
            onClicked: view.picker.OnConfirmClick()
        }
    }

    ColumnLayout {
        spacing: Theme.s4

        Repeater {
            model: view.picker.strategies

            // Short choices stand side by side, others unfold.
            Column {
                id: strategy

                required property int index
                required property strategyRow row
                readonly property bool isLong: Array.from(row.choices).join("").length > 40
                property bool isOpen: false

                Layout.fillWidth: true
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                spacing: Theme.s1

                RowLayout {
                    width: parent.width
                    spacing: Theme.s2

                    AppText { Layout.fillWidth: true; text: strategy.row.title; font: Theme.heading }

                    Chip {
                        objectName: "Choose" + strategy.index
                        visible: strategy.isLong
                        opensMenu: true
                        text: strategy.row.choices[strategy.row.selection] ?? ""
                        onClicked: strategy.isOpen = !strategy.isOpen
                    }
                }

                AppText { width: parent.width; text: strategy.row.description; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

                TabStrip {
                    objectName: "Strategy" + strategy.index
                    visible: !strategy.isLong
                    width: parent.width
                    labels: strategy.row.choices
                    current: strategy.row.selection
                    onClicked: choice => view.picker.OnChoiceClick(strategy.index, choice)
                }

                Repeater {
                    model: strategy.isOpen ? strategy.row.choices : []

                    ListCell {
                        required property int index
                        required property string modelData

                        width: strategy.width
                        text: modelData
                        highlighted: index === strategy.row.selection
                        onClicked: {
                            strategy.isOpen = false;
                            view.picker.OnChoiceClick(strategy.index, index);
                        }
                    }
                }
            }
        }
    }
}
