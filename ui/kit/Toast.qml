import QtQuick
import QtQuick.Layouts

// Says that something has happened.
Rectangle {
    id: toast

    property string text
    property string iconName: "check_circle"

    implicitWidth: 380
    implicitHeight: Math.max(52, row.implicitHeight + 2 * Theme.s3)
    radius: Theme.radiusControl
    color: Theme.ink
    Accessible.role: Accessible.AlertMessage
    Accessible.name: text

    RowLayout {
        id: row

        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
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
    }
}
