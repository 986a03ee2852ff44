pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.League

// A club in the table, or a table's name.
T.ItemDelegate {
    id: cell

    required property standingRow row
    readonly property bool isHeading: row.teamId === ""
    readonly property bool hasRecord: width > Theme.scaled(340) // else names would be cut short

    width: ListView.view?.width ?? 0
    implicitHeight: Math.max(Theme.touch, name.implicitHeight + Theme.s3)
    enabled: !isHeading
    text: row.rank > 0 ? row.rank + ". " + row.name : row.name

    background: RowBackground { control: cell; isMarked: cell.row.isPlayerTeam }

    AppText {
        anchors { left: parent.left; leftMargin: Theme.s4; verticalCenter: parent.verticalCenter }
        visible: cell.isHeading
        text: cell.row.name
        font: Theme.title
    }

    Separator {
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        visible: cell.row.isLastQualified
    }

    RowLayout {
        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        visible: !cell.isHeading
        spacing: 0

        AppText { Layout.preferredWidth: Theme.scaled(22); text: cell.row.rank || "–"; font: Theme.label; color: Theme.inkSoft }
        Crest { Layout.rightMargin: Theme.s2; source: cell.row.crest; size: 26 }
        AppText {
            id: name

            Layout.fillWidth: true
            text: cell.row.name
            font: cell.row.isPlayerTeam ? Theme.heading : Theme.body
            wrapMode: Text.Wrap
            maximumLineCount: 2
        }

        Form { Layout.preferredWidth: Theme.scaled(56); Layout.rightMargin: Theme.s2; visible: cell.width > Theme.scaled(460); results: cell.row.form; compact: true }

        Repeater {
            model: cell.row.figures

            AppText {
                required property int index
                required property string modelData
                readonly property bool isLast: index === cell.row.figures.length - 1

                Layout.preferredWidth: Theme.scaled(isLast ? 52 : 26)
                visible: isLast || cell.hasRecord
                text: modelData
                font: isLast ? Theme.figure : Theme.label
                color: isLast ? Theme.ink : Theme.inkSoft
                horizontalAlignment: Text.AlignRight
            }
        }
    }
}
