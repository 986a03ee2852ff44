pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel.Game

// Everybody where he stands, and the ball on its way.
Pitch {
    id: pitch

    required property GameScreen game

    upright: false

    Repeater {
        model: pitch.game.pitch

        Rectangle {
            id: player

            required property pitchCellRow row
            readonly property color shirt: Theme.surfaceOf(row.isHome ? pitch.game.home.color : pitch.game.away.color)

            property real along: row.along
            property real across: row.across

            x: pitch.px(along, across) - width / 2
            y: pitch.py(along, across) - height / 2
            z: row.hasBall ? 1 : 0
            width: row.hasBall ? 30 : 18
            height: width
            radius: row.isSentOff ? 4 : width / 2 // where he stood there is a card
            color: row.isSentOff ? Theme.bad : shirt
            border.width: row.hasBall || row.isStar ? 3 : 2
            border.color: row.hasBall ? Theme.ink : row.isStar ? Theme.volt : Theme.card

            Behavior on along {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.InOutQuad }
            }
            Behavior on across {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.InOutQuad }
            }
            Behavior on width {
                NumberAnimation { duration: Theme.quick }
            }

            AppText {
                anchors.centerIn: parent
                visible: player.row.hasBall
                text: player.row.number
                font: Theme.labelStrong
                color: Theme.readableOn(player.color)
            }

            AppText {
                anchors { horizontalCenter: parent.horizontalCenter; top: parent.bottom }
                visible: player.row.hasBall
                text: player.row.name
                font: Theme.micro
            }
        }
    }

    Rectangle {
        property real along: pitch.game.ballAlong
        property real across: pitch.game.ballAcross

        x: pitch.px(along, across) + 8
        y: pitch.py(along, across) - 16
        z: 2
        width: 12
        height: 12
        radius: 6
        color: Theme.card
        border.width: 3
        border.color: Theme.ink

        Behavior on along {
            NumberAnimation { duration: Theme.calm; easing.type: Easing.InOutQuad }
        }
        Behavior on across {
            NumberAnimation { duration: Theme.calm; easing.type: Easing.InOutQuad }
        }
    }
}
