pragma ComponentBehavior: Bound

import QtQuick

// A club's last results, the newest last: "WWLDW". On cards as letters; in tables a win stands above the line and a loss below it.
Row {
    id: form

    property string results
    property bool compact: false

    spacing: compact ? 3 : Theme.s1
    Accessible.role: Accessible.StaticText
    Accessible.name: Array.from(results).join(" ")

    Repeater {
        model: form.results.length

        Item {
            id: match

            required property int index
            readonly property string result: form.results[index] ?? ""

            implicitWidth: form.compact ? 6 : Math.min(22, Theme.scaled(20)) // two clubs' stand side by side on a phone, however large the text
            implicitHeight: form.compact ? 16 : implicitWidth

            Rectangle {
                visible: form.compact
                y: match.result === "W" ? 0 : match.result === "L" ? parent.height - height : (parent.height - height) / 2
                width: parent.width
                height: match.result === "D" ? 2 : 7
                radius: match.result === "D" ? 1 : 2
                color: match.result === "W" ? Theme.good : match.result === "L" ? Theme.bad : Theme.inkFaint
            }

            Rectangle {
                anchors.fill: parent
                visible: !form.compact
                radius: 5
                color: match.result === "W" ? Theme.gradeGreen : match.result === "L" ? Theme.gradeRed : Theme.sunken

                AppText { anchors.centerIn: parent; text: match.result; font: Theme.micro }
            }
        }
    }
}
