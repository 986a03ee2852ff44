import QtQuick
import QtQuick.Layouts

// Says that something has happened; offers at most one way back.
Rectangle {
    id: toast

    property string text
    property string iconName: "check_circle"
    property string action
    signal actionClicked

    implicitWidth: 380
    implicitHeight: Math.max(52, row.implicitHeight + 2 * Theme.s3)
    radius: Theme.radiusControl
    color: Theme.ink
    Accessible.role: Accessible.AlertMessage
    Accessible.name: text

    RowLayout {
        id: row

        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: toast.action === "" ? Theme.s4 : Theme.s1 }
        spacing: Theme.s3

        Icon {
            size: 20
            name: toast.iconName
            color: Theme.volt
        }

        AppText {
            Layout.fillWidth: true
            text: toast.text
            font: Theme.label
            color: Theme.inverse
            wrapMode: Text.Wrap
        }

        AppButton {
            visible: toast.action !== ""
            kind: AppButton.Plain
            tone: Theme.volt
            text: toast.action
            font: Theme.labelStrong
            onClicked: toast.actionClicked()
        }
    }
}
