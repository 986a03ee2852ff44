pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel.Game
import Quindrel.soccer

// Everybody where he stands, and the ball on its way.
Pitch {
    id: pitch

    required property SoccerGameScreen game
    readonly property int action: game.actionsPlayed
    readonly property real zoom: Math.max(1, Math.min(1.6, width / 520)) // of the men
    property real flight: 1 // how far the ball has come since the last action

    upright: false
    onActionChanged: flying.restart()

    NumberAnimation {
        id: flying

        target: pitch
        property: "flight"
        from: 0
        to: 1
        duration: Theme.calm
        easing.type: Easing.OutQuad
    }

    Repeater {
        model: 12

        // The way of a pass or a shot
        Rectangle {
            required property int index
            readonly property real way: (index + 1) / 13

            visible: pitch.game.isBallPlayed && way < pitch.flight
            x: ball.atX(way) - 2
            y: ball.atY(way) - 2
            width: 4
            height: 4
            radius: 2
            color: Theme.ink
        }
    }

    Repeater {
        model: pitch.game.pitch

        Rectangle {
            id: player

            required property pitchCellRow row
            readonly property color shirt: Theme.surfaceOf(row.isHome ? pitch.game.home.color : pitch.game.away.color)
            readonly property bool isNumbered: row.hasBall || row.hasPlayedBall

            property real along: row.along
            property real across: row.across

            x: pitch.px(along, across) - width / 2
            y: pitch.py(along, across) - height / 2
            z: row.hasBall ? 2 : row.hasPlayedBall ? 1 : 0
            width: Math.round(pitch.zoom * (row.hasBall ? 30 : row.hasPlayedBall ? 24 : 16))
            height: width
            radius: row.isSentOff ? 4 : width / 2 // where he stood there is a card
            color: row.isSentOff ? Theme.bad : shirt
            border.width: row.hasBall ? 3 : 2
            border.color: row.isStar ? Theme.volt : row.hasBall || Theme.contrast(shirt, Theme.grass) < 1.5 ? Theme.ink : Theme.card

            Behavior on along {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutQuad }
            }
            Behavior on across {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutQuad }
            }

            AppText {
                anchors.centerIn: parent
                visible: player.isNumbered
                text: player.row.number
                font: player.row.hasBall ? Theme.labelStrong : Theme.micro
                color: Theme.readableOn(player.color)
            }

            AppText {
                x: Math.max(Theme.s1 - player.x, Math.min(pitch.width - Theme.s1 - player.x - width, (player.width - width) / 2))
                anchors.top: parent.bottom
                visible: player.row.hasBall
                text: player.row.name
                font: Theme.micro
            }
        }
    }

    Rectangle {
        id: ball

        // Beside whoever has it, and in the middle of the goal
        readonly property bool isInGoal: pitch.game.scorer !== ""

        function atX(way: real): real {
            return pitch.px(pitch.game.ballFrom.x + way * (pitch.game.ball.x - pitch.game.ballFrom.x), 0);
        }

        function atY(way: real): real {
            return pitch.py(0, pitch.game.ballFrom.y + way * (pitch.game.ball.y - pitch.game.ballFrom.y));
        }

        x: atX(pitch.flight) + (isInGoal ? -6 : 8)
        y: atY(pitch.flight) - (isInGoal ? 6 : 16)
        z: 3
        width: 12
        height: 12
        radius: 6
        color: Theme.card
        border.width: 3
        border.color: Theme.ink
    }

    MomentCard { anchors.centerIn: parent; z: 4; moment: pitch.game.moment; points: pitch.game.score }
}
