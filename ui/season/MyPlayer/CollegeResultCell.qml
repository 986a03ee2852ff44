pragma ComponentBehavior: Bound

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

        component Name: ClubName {
            width: (content.width - 2 * 28 - score.width - 4 * Theme.s2) / 2
            anchors.verticalCenter: parent.verticalCenter
            font: cell.row.isOurs ? Theme.labelStrong : Theme.label
        }

        // Positioned, not laid out: names of up to three lines make it as high as they need.
        Column {
            id: content

            anchors.centerIn: parent
            width: parent.width - 2 * Theme.s4
            spacing: Theme.s1

            Row {
                spacing: Theme.s2

                Name { text: cell.row.home.name; horizontalAlignment: Text.AlignRight }
                Crest { anchors.verticalCenter: parent.verticalCenter; source: cell.row.home.crest; size: 28 }
                AppText { id: score; anchors.verticalCenter: parent.verticalCenter; width: Theme.scaled(56); text: cell.row.score; font: Theme.figure; horizontalAlignment: Text.AlignHCenter }
                Crest { anchors.verticalCenter: parent.verticalCenter; source: cell.row.visitor.crest; size: 28 }
                Name { text: cell.row.visitor.name }
            }

            AppText { width: parent.width; visible: text !== ""; text: cell.row.line; font: Theme.caption; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
        }
    }
}
