pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel.football

// The whole field from goal line to goal line, and on it each play of the drive.
Item {
    id: chart

    required property FootballField game
    readonly property color club: Theme.surfaceOf(game.isDriveOfHome ? game.home.color : game.away.color)

    implicitHeight: 26

    Rectangle {
        anchors.fill: parent
        radius: Theme.radiusMark
        color: Theme.gridiron
    }

    Repeater {
        model: 9

        Rectangle {
            required property int index

            x: Math.round((index + 1) * chart.width / 10)
            width: index === 4 ? 2 : 1
            height: chart.height
            color: Theme.chalk
        }
    }

    Repeater {
        model: chart.game.drivePlays

        Rectangle {
            required property int index
            required property drivePlayRow row
            readonly property bool isLoss: (row.to < row.from) === chart.game.isDriveOfHome && row.to !== row.from

            x: Math.min(row.from, row.to) / 100 * chart.width
            y: isLoss ? chart.height - height : 6
            width: Math.max(3, Math.abs(row.to - row.from) / 100 * chart.width - 1)
            height: isLoss ? 6 : chart.height - 12
            radius: 2
            color: isLoss ? Theme.bad : index % 2 === 0 ? chart.club : Theme.mix(chart.club, Theme.card, 0.35)
        }
    }
}
