import QtQuick
import kit
import Quindrel
import Quindrel.Scouting

// A continent, and who looks for talent there.
ListCell {
    id: cell

    required property scoutingRow row

    implicitHeight: 92
    text: row.name
    detail: row.status
    chevron: !row.isWaiting
    leading: Item {
        implicitWidth: 126
        implicitHeight: 60

        Image {
            width: 104
            height: 60
            source: cell.row.picture + "&round=20"
            sourceSize { width: 104; height: 60 }
            asynchronous: true
        }

        // Stands in front of where he travels
        Portrait { anchors { right: parent.right; bottom: parent.bottom; bottomMargin: -6 } source: cell.row.portrait }
    }
    trailing: [
        Tag { objectName: "WaitingMark"; visible: cell.row.isWaiting; text: Texts.Get("scouting_decide"); fill: Theme.volt; font: Theme.labelStrong },
        Icon { objectName: "LevelUpMark"; visible: cell.row.canLevelUp; name: "school" }
    ]
}
