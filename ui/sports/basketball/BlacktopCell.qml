import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.basketball

// An opponent: its sign on its colour, and what is said of it.
T.ItemDelegate {
    id: cell

    required property blacktopRow row
    readonly property color sign: Theme.surfaceOf(row.color)

    Layout.fillWidth: true
    objectName: "Opponent" + row.id
    text: row.name
    enabled: row.canPlay
    implicitHeight: line.implicitHeight + 2 * Theme.s3

    RowLayout {
        id: line

        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: Theme.s3

        Rectangle {
            implicitWidth: 56
            implicitHeight: 56
            radius: Theme.radiusControl
            color: !cell.enabled ? Theme.sunken : cell.row.crest === "" ? cell.sign : Theme.washOf(cell.row.color)

            Crest { anchors.centerIn: parent; source: cell.row.crest; size: 40 }
            Icon {
                anchors.centerIn: parent
                visible: cell.row.crest === ""
                size: 28
                name: cell.row.sign
                color: cell.enabled ? Theme.readableOn(cell.sign) : Theme.inkFaint
            }
        }

        ColumnLayout {
            spacing: 2

            AppText { Layout.fillWidth: true; text: cell.row.name; font: Theme.heading; color: cell.enabled ? Theme.ink : Theme.inkFaint; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; text: cell.row.description; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
        }

        Icon { visible: cell.enabled; size: 20; name: "chevron_right"; color: Theme.inkFaint }
    }

    background: RowBackground { control: cell }
}
