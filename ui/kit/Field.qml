import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T

// A text to type, with its name above and, where something is wrong with it, the reason below.
ColumnLayout {
    id: field

    property string name
    property string problem
    property alias text: input.text
    property alias placeholder: input.placeholderText
    property alias input: input
    signal edited

    Layout.fillWidth: true
    spacing: 6

    AppText {
        visible: text !== ""
        text: field.name
        font: Theme.labelStrong
    }

    T.TextField {
        id: input

        objectName: field.objectName === "" ? "" : field.objectName + "Input"
        Layout.fillWidth: true
        implicitHeight: Math.max(52, contentHeight + 2 * Theme.s3)
        leftPadding: Theme.s4
        rightPadding: Theme.s4
        verticalAlignment: TextInput.AlignVCenter
        font: Theme.heading
        color: enabled ? Theme.ink : Theme.inkFaint
        selectionColor: Theme.volt
        selectedTextColor: Theme.ink
        selectByMouse: true
        Accessible.name: field.name
        onTextEdited: field.edited()

        background: Rectangle {
            radius: Theme.radiusControl
            color: input.enabled ? Theme.card : Theme.sunken
            border.width: input.activeFocus || field.problem !== "" ? 2 : 1
            border.color: field.problem !== "" ? Theme.bad : input.activeFocus ? Theme.ink : Theme.line
        }

        AppText {
            visible: input.text === "" && input.preeditText === ""
            anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
            text: input.placeholderText
            font: input.font
            color: Theme.inkFaint
        }
    }

    AppText {
        Layout.fillWidth: true
        visible: text !== ""
        text: field.problem
        font: Theme.label
        color: Theme.bad
        wrapMode: Text.Wrap
    }
}
