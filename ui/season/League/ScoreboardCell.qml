import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.League

// A match: home, score, away.
T.ItemDelegate {
    id: cell

    required property scoreRow row
    readonly property bool isHigh: row.scoreLength > 7 // as in basketball: 103 – 98
    readonly property bool hasCrests: width > Theme.scaled(isHigh ? 340 : 300)

    width: ListView.view?.width ?? 0
    implicitHeight: Math.max(60, line.implicitHeight + Theme.s3)
    text: row.homeName + " " + row.score + " " + row.awayName

    background: RowBackground { control: cell; isMarked: cell.row.isPlayerGame; canBePressed: cell.row.isPlayed }

    RowLayout {
        id: line

        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: Theme.s2

        ClubName {
            Layout.fillWidth: true
            Layout.preferredWidth: 1
            text: cell.row.homeName
            font: cell.row.isPlayerGame ? Theme.labelStrong : Theme.label
            horizontalAlignment: Text.AlignRight
        }

        Crest { visible: cell.hasCrests; source: cell.row.homeCrest; size: 28 }

        AppText {
            Layout.preferredWidth: Theme.scaled(cell.isHigh ? 92 : cell.row.scoreLength > 6 ? 70 : 52)
            text: cell.row.score
            font: Theme.figure
            horizontalAlignment: Text.AlignHCenter
        }

        Crest { visible: cell.hasCrests; source: cell.row.awayCrest; size: 28 }

        ClubName {
            Layout.fillWidth: true
            Layout.preferredWidth: 1
            text: cell.row.awayName
            font: cell.row.isPlayerGame ? Theme.labelStrong : Theme.label
        }
    }
}
