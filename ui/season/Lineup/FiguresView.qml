pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Lineup

// Figures below each other, with a column for each season.
ColumnLayout {
    id: table

    property alias model: rows.model
    property var columns: []
    readonly property real columnWidth: columns.reduce((widest, title) => Math.max(widest, Math.ceil(titles.advanceWidth(title)) + 2), Theme.scaled(74))

    spacing: Theme.s2

    FontMetrics { id: titles; font: Theme.micro }

    component Line: RowLayout {
        id: line

        property string name
        property var values: []
        property font figures: Theme.heading
        property color tone: Theme.ink

        Layout.fillWidth: true

        AppText { Layout.fillWidth: true; text: line.name; color: Theme.inkSoft; wrapMode: Text.Wrap }

        Repeater {
            model: line.values

            AppText {
                required property string modelData
                readonly property bool isAlone: line.values.length === 1

                Layout.fillWidth: isAlone
                Layout.minimumWidth: isAlone ? Math.min(implicitWidth, line.width / 2) : 0
                Layout.preferredWidth: isAlone ? -1 : table.columnWidth
                text: modelData
                font: line.figures
                color: line.tone
                horizontalAlignment: Text.AlignRight
            }
        }
    }

    Line {
        visible: table.columns.length > 0
        values: table.columns
        figures: Theme.micro
        tone: Theme.inkSoft
    }

    Repeater {
        id: rows

        Line {
            required property figureRow modelData

            name: modelData.name
            values: modelData.values
        }
    }
}
