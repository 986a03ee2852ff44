pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Game

// The scoreboard: both sides, period by period. Nine have room everywhere; of a long match the last ones are seen, as many as fit.
ColumnLayout {
    id: view

    property alias model: lines.model
    readonly property alias count: lines.count
    readonly property int columns: (width - 38) / Theme.scaled(22)

    spacing: Theme.s1

    Repeater {
        id: lines

        RowLayout {
            id: line

            required property int index
            required property periodScoreRow row
            readonly property bool isHead: index === 0
            readonly property int firstSeen: row.values.length - Math.max(9 + row.totals, view.columns)

            Layout.minimumHeight: isHead ? 0 : 26
            spacing: 0
            Accessible.role: Accessible.Row
            Accessible.name: row.name + " " + Array.from(row.values).join(" ")

            Item {
                Layout.preferredWidth: 30
                implicitHeight: line.isHead ? 0 : 22

                Crest { visible: !line.isHead; source: line.row.crest; size: 22 }
            }

            Repeater {
                model: line.row.values

                AppText {
                    required property int index
                    required property string modelData
                    readonly property bool isTotal: index >= line.row.values.length - line.row.totals
                    readonly property bool isFirstTotal: index === line.row.values.length - line.row.totals
                    readonly property bool isSeen: index >= line.firstSeen

                    Layout.fillWidth: true
                    Layout.preferredWidth: 100 // the last three stand a little apart
                    Layout.maximumWidth: isSeen ? Infinity : 0
                    Layout.minimumWidth: 0
                    Layout.leftMargin: isFirstTotal ? Theme.s2 : 0
                    text: isSeen ? modelData : ""
                    font: line.isHead ? Theme.micro : isFirstTotal ? Theme.figure : Theme.label
                    fontSizeMode: Text.HorizontalFit
                    minimumPixelSize: 10
                    color: line.isHead || !isTotal ? Theme.inkSoft : Theme.ink
                    horizontalAlignment: Text.AlignHCenter
                }
            }
        }
    }
}
