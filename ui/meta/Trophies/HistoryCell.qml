pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Trophies

// A season's champion, and in small what else is worth remembering.
Item {
    id: cell

    required property historyRow row

    width: ListView.view?.width ?? 0
    implicitHeight: content.implicitHeight + 2 * Theme.s3

    RowLayout {
        id: content

        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: Theme.s3

        Crest { Layout.alignment: Qt.AlignTop; source: cell.row.champion.crest; size: 44 }

        ColumnLayout {
            spacing: 2

            AppText { Layout.fillWidth: true; text: cell.row.champion.name; font: Theme.heading; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; text: cell.row.year; font: Theme.labelStrong }
            AppText { Layout.fillWidth: true; text: cell.row.record; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

            Repeater {
                model: cell.row.winners

                AppText {
                    required property string modelData

                    Layout.fillWidth: true
                    text: modelData
                    font: Theme.label
                    color: Theme.inkSoft
                    wrapMode: Text.Wrap
                }
            }
        }
    }
}
