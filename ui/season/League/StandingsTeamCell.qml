import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.League

// A club in the table.
T.ItemDelegate {
    id: cell

    required property standingRow row
    readonly property bool hasRecord: width > Theme.scaled(340) // else names would be cut short

    width: ListView.view?.width ?? 0
    implicitHeight: Math.max(Theme.touch, name.implicitHeight + Theme.s3)
    text: row.rank + ". " + row.name

    component Figure: AppText { Layout.preferredWidth: Theme.scaled(28); font: Theme.label; color: Theme.inkSoft; horizontalAlignment: Text.AlignRight }

    background: RowBackground { control: cell; isMarked: cell.row.isPlayerTeam }

    RowLayout {
        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: 0

        AppText { Layout.preferredWidth: Theme.scaled(26); text: cell.row.rank; font: Theme.label; color: Theme.inkSoft }
        Crest { Layout.rightMargin: Theme.s2; source: cell.row.crest; size: 26 }
        AppText {
            id: name

            Layout.fillWidth: true
            text: cell.row.name
            font: cell.row.isPlayerTeam ? Theme.heading : Theme.body
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: 13
        }
        Figure { visible: cell.hasRecord; text: cell.row.wins }
        Figure { visible: cell.hasRecord; text: cell.row.draws }
        Figure { visible: cell.hasRecord; text: cell.row.losses }
        AppText { Layout.preferredWidth: Theme.scaled(40); text: cell.row.points; font: Theme.figure; horizontalAlignment: Text.AlignRight }
    }
}
