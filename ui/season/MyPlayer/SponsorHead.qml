import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.MyPlayer

// A sponsor's sign, name and what he does.
RowLayout {
    id: head

    required property sponsorRow row

    spacing: Theme.s3

    Rectangle {
        implicitWidth: 56
        implicitHeight: 56
        radius: Theme.radiusControl
        color: head.row.isUnlocked ? head.row.color : Theme.sunken

        Icon {
            anchors.centerIn: parent
            size: 30
            name: head.row.isUnlocked ? head.row.icon : "lock"
            color: head.row.isUnlocked ? Theme.readableOn(head.row.color) : Theme.inkFaint
        }
    }

    ColumnLayout {
        spacing: 2

        AppText { Layout.fillWidth: true; text: head.row.name; font: Theme.heading; wrapMode: Text.Wrap }
        AppText { Layout.fillWidth: true; text: head.row.description; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
    }
}
