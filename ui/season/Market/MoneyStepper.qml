pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

// An amount of money over the buttons that change it. Steps are in millions, or in what students count in.
ColumnLayout {
    id: stepper

    property string value
    property var steps: [-1, -0.1, 0.1, 1]
    signal stepped(real amount)

    Layout.fillWidth: true
    spacing: Theme.s2

    CountingText {
        objectName: "Money"
        Layout.fillWidth: true
        value: stepper.value
        font: Theme.headline
        horizontalAlignment: Text.AlignHCenter
    }

    RowLayout {
        spacing: Theme.s2

        Repeater {
            model: stepper.steps

            AppButton {
                required property real modelData
                readonly property real size: Math.abs(modelData)

                objectName: "Step" + modelData
                Layout.fillWidth: true
                Layout.preferredWidth: 1
                horizontalPadding: Theme.s1
                kind: AppButton.Quiet
                autoRepeat: true
                font: Theme.labelStrong
                text: (modelData < 0 ? "−" : "+") + (size < 1 ? Math.round(size * 1000) : size) + Texts.GetAll("money_units")[size < 1 ? 0 : 1]
                onClicked: stepper.stepped(modelData)
            }
        }
    }
}
