import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel
import Quindrel.Scouting

// A continent, and who looks for talent there.
T.AbstractButton {
    id: cell

    required property scoutingRow row

    implicitHeight: content.implicitHeight + 2 * Theme.s4
    text: row.continent
    Accessible.description: row.status

    background: RowBackground { control: cell }

    RowLayout {
        id: content

        readonly property int pictureWidth: cell.width < 340 ? 76 : 104

        anchors { fill: parent; margins: Theme.s4 }
        spacing: Theme.s3

        Item {
            implicitWidth: content.pictureWidth + 16
            implicitHeight: 60

            Image {
                width: content.pictureWidth
                height: 60
                source: cell.row.picture + "&round=20"
                sourceSize { width: content.pictureWidth; height: 60 }
                asynchronous: true
            }

            // Stands in front of where he travels
            Portrait { anchors { right: parent.right; bottom: parent.bottom; bottomMargin: -6 } source: cell.row.portrait }
        }

        ColumnLayout {
            spacing: 2

            AppText { Layout.fillWidth: true; text: cell.row.continent; font: Theme.heading }
            AppText { Layout.fillWidth: true; text: cell.row.name; font: Theme.label }
            AppText { Layout.fillWidth: true; visible: !cell.row.isWaiting; text: cell.row.status; font: Theme.label; color: Theme.inkSoft }
            Tag { objectName: "WaitingMark"; visible: cell.row.isWaiting; text: cell.row.status; fill: Theme.volt }
        }

        Icon { objectName: "LevelUpMark"; visible: cell.row.canLevelUp; name: "school" }
        Icon { size: 20; name: "chevron_right"; color: Theme.inkFaint }
    }
}
