pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Draft

// What each year has brought, and what it did to the university's name.
Card {
    property alias model: rows.model
    readonly property alias count: rows.count

    horizontalPadding: 0
    verticalPadding: Theme.s2

    ColumnLayout {
        anchors.fill: parent
        spacing: 0

        Repeater {
            id: rows

            RowLayout {
                id: year

                required property myUniversityRow row
                readonly property color tone: row.isChosen ? Theme.good : Theme.bad

                Layout.margins: Theme.s2
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                spacing: Theme.s3

                ColumnLayout {
                    spacing: 2

                    AppText { Layout.fillWidth: true; text: year.row.name; font: Theme.heading }
                    AppText { Layout.fillWidth: true; text: year.row.detail; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
                }

                Icon { visible: year.row.effect !== ""; size: 20; name: year.row.icon; color: year.tone }
                AppText { visible: text !== ""; text: year.row.effect; font: Theme.labelStrong; color: year.tone }
                AppText { text: year.row.value; font: Theme.figure }
            }
        }
    }
}
