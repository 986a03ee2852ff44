pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.Game

// A player's match in a line, or the names of its columns.
T.ItemDelegate {
    id: cell

    required property boxscoreRow row
    readonly property int last: row.stats.length - 1
    readonly property int blank: Array.from(row.stats).filter(figure => figure.trim() === "").length // a keeper has one figure less
    readonly property int columns: Math.max(2, Math.min(last + 1, Math.floor((width - 2 * Theme.s4 - Theme.scaled(133)) / Theme.scaled(44)))) // names come first

    width: ListView.view?.width ?? 0
    implicitHeight: Math.max(row.isHeader ? 36 : Theme.touch, name.implicitHeight + Theme.s2)
    enabled: !row.isHeader
    text: row.name

    background: Item {
        StateLayer { visible: !cell.row.isHeader; control: cell }
    }

    RowLayout {
        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: 0

        AppText {
            id: name

            Layout.fillWidth: true
            text: cell.row.name
            font: cell.row.isHeader ? Theme.micro : Theme.body
            color: cell.row.isHeader ? Theme.inkSoft : Theme.ink
        }

        Repeater {
            model: cell.row.stats

            AppText {
                required property int index
                required property string modelData

                Layout.preferredWidth: Theme.scaled(index === cell.last ? 52 : cell.blank === 0 ? 44 : modelData.trim() === "" ? 30 : index === cell.last - 1 ? 58 : 44) // "Survived" is long
                visible: cell.blank > 0 ? index > cell.last - cell.columns : index === cell.last || index <= Math.max(0, cell.columns - 2)
                text: modelData
                font: cell.row.isHeader ? Theme.micro : index === cell.last ? Theme.heading : Theme.label
                color: cell.row.isHeader || index < cell.last ? Theme.inkSoft : Theme.ink
                horizontalAlignment: Text.AlignRight
            }
        }
    }
}
