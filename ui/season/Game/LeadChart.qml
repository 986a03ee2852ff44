pragma ComponentBehavior: Bound

import QtQuick
import kit

// Who was ahead, and by how much: the home side above the line, the visitors below. It fills as the match goes on.
Item {
    id: chart

    property var leads: [] // half minute by half minute
    property color homeColor
    property color awayColor
    readonly property int quarter: 18
    readonly property int steps: Math.max(4 * quarter, leads.length)
    readonly property real highest: leads.reduce((highest, lead) => Math.max(highest, Math.abs(lead)), 10)

    implicitHeight: 56

    Repeater {
        model: 3

        Rectangle {
            required property int index

            x: Math.round((index + 1) * chart.quarter / chart.steps * chart.width)
            width: 1
            height: chart.height
            color: Theme.line
        }
    }

    Rectangle { y: Math.round(chart.height / 2); width: parent.width; height: 1; color: Theme.line }

    Repeater {
        model: chart.leads.length

        Rectangle {
            required property int index
            readonly property int lead: chart.leads[index] ?? 0
            readonly property real reach: Math.round(Math.abs(lead) / chart.highest * chart.height / 2)

            x: Math.round(index / chart.steps * chart.width)
            y: Math.round(chart.height / 2) - (lead > 0 ? reach : 0)
            width: Math.round((index + 1) / chart.steps * chart.width) - x
            height: Math.max(2, reach)
            color: lead === 0 ? Theme.inkFaint : Theme.textOf(lead > 0 ? chart.homeColor : chart.awayColor)
        }
    }
}
