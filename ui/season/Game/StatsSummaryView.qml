pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Game

// What both sides have done.
ColumnLayout {
    id: view

    property alias model: list.model
    property color homeColor
    property color awayColor

    spacing: Theme.s3

    Repeater {
        id: list

        ColumnLayout {
            id: row

            required property statsSummaryRow row

            Layout.fillWidth: true
            spacing: 6

            RowLayout {
                AppText { Layout.preferredWidth: Theme.scaled(44); text: row.row.home; font: Theme.figure }
                AppText { Layout.fillWidth: true; text: row.row.label; font: Theme.label; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter }
                AppText { Layout.preferredWidth: Theme.scaled(44); text: row.row.away; font: Theme.figure; horizontalAlignment: Text.AlignRight }
            }

            RowLayout {
                spacing: Theme.s1

                Meter { Layout.fillWidth: true; Layout.preferredWidth: 1; rotation: 180; value: Math.round(100 * row.row.homeShare); fill: Theme.textOf(view.homeColor) }
                Meter { Layout.fillWidth: true; Layout.preferredWidth: 1; value: Math.round(100 * row.row.awayShare); fill: Theme.textOf(view.awayColor) }
            }
        }
    }
}
