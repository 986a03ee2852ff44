import QtQuick
import QtQuick.Layouts

// What went wrong or needs to be known, right where it matters.
Rectangle {
    id: notice

    property string text
    property string iconName: "info"
    property color tone: Theme.ink

    Layout.fillWidth: true
    visible: text !== ""
    implicitHeight: row.implicitHeight + 2 * Theme.s3
    radius: Theme.radiusControl
    color: Theme.washOf(tone)

    RowLayout {
        id: row

        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: Theme.s3

        Icon {
            size: 20
            name: notice.iconName
            color: notice.tone
        }

        AppText {
            Layout.fillWidth: true
            text: notice.text
            font: Theme.label
            color: notice.tone
            lineHeight: 1.2
            wrapMode: Text.Wrap
        }
    }
}
