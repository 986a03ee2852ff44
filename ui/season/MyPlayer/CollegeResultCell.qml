import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.MyPlayer

// A game of the students, below the name of its round if it's the first one.
ColumnLayout {
    id: cell

    required property collegeResultRow row
    property color tone
    signal clicked

    Layout.fillWidth: true
    spacing: 0

    AppText { Layout.leftMargin: Theme.s4; Layout.topMargin: Theme.s3; Layout.bottomMargin: Theme.s1; visible: text !== ""; text: cell.row.round; font: Theme.labelStrong; color: Theme.inkSoft }

    T.ItemDelegate {
        id: game

        Layout.fillWidth: true
        implicitHeight: content.implicitHeight + Theme.s4
        objectName: "Result" + cell.row.id
        text: cell.row.home.name + " " + cell.row.score + " " + cell.row.visitor.name
        background: RowBackground { control: game; isMarked: cell.row.isOurs; tone: cell.tone }
        onClicked: cell.clicked()

        ColumnLayout {
            id: content

            anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; leftMargin: Theme.s4; rightMargin: Theme.s4 }
            spacing: Theme.s1

            RowLayout {
                spacing: Theme.s2

                ClubName { Layout.fillWidth: true; Layout.preferredWidth: 1; text: cell.row.home.name; font: cell.row.isOurs ? Theme.labelStrong : Theme.label; horizontalAlignment: Text.AlignRight }
                Crest { source: cell.row.home.crest; size: 28 }
                AppText { Layout.preferredWidth: Theme.scaled(56); text: cell.row.score; font: Theme.figure; horizontalAlignment: Text.AlignHCenter }
                Crest { source: cell.row.visitor.crest; size: 28 }
                ClubName { Layout.fillWidth: true; Layout.preferredWidth: 1; text: cell.row.visitor.name; font: cell.row.isOurs ? Theme.labelStrong : Theme.label }
            }

            AppText { Layout.fillWidth: true; visible: text !== ""; text: cell.row.line; font: Theme.caption; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
        }
    }
}
