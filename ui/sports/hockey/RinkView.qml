pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel.Game
import Quindrel.hockey

// Everybody on the ice, and the puck on its way. Who comes over the boards skates to his place.
Rink {
    id: rink

    required property HockeyGameScreen game
    readonly property int action: game.actionsPlayed
    readonly property real zoom: Math.max(1, Math.min(1.6, width / 520)) // of the men
    property real flight: 1 // how far the puck has come since the last action

    onActionChanged: flying.restart()

    NumberAnimation {
        id: flying

        target: rink
        property: "flight"
        from: 0
        to: 1
        duration: rink.game.isStolen ? Theme.quick : Theme.calm
    }

    Repeater {
        model: rink.game.skaters

        Rectangle {
            id: player

            required property rinkCellRow row
            readonly property string who: row.id
            readonly property color shirt: Theme.surfaceOf(row.isHome ? rink.game.home.color : rink.game.away.color)

            property real along: row.along
            property real across: row.across
            property real toBench: 0 // 1 on the boards, from where he comes

            visible: who !== ""
            onWhoChanged: arriving.restart()

            NumberAnimation { id: arriving; target: player; property: "toBench"; from: 1; to: 0; duration: 2 * Theme.calm; easing.type: Easing.OutQuad }

            x: rink.px(along + toBench * (0.5 - along), 0) - width / 2
            y: rink.py(0, across * (1 - toBench)) - height / 2
            z: row.hasPuck || row.isStar ? 2 : row.hadPuck ? 1 : 0
            width: Math.round(rink.zoom * (row.hasPuck ? 28 : row.hadPuck ? 24 : 16))
            height: width
            radius: width / 2
            color: shirt
            border.width: row.hasPuck ? 3 : 2
            border.color: row.isStar ? Theme.volt : row.hasPuck || Theme.contrast(shirt, Theme.ice) < 1.5 ? Theme.ink : Theme.card

            Behavior on along {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutQuad }
            }
            Behavior on across {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutQuad }
            }

            AppText {
                anchors.centerIn: parent
                visible: player.row.hasPuck || player.row.hadPuck
                text: player.row.number
                font: player.row.hasPuck ? Theme.labelStrong : Theme.micro
                color: Theme.readableOn(player.color)
            }

            Rectangle { // so that his name can be read over other men
                x: Math.max(Theme.s1 - player.x, Math.min(rink.width - Theme.s1 - player.x - width, (player.width - width) / 2))
                anchors { top: parent.bottom; topMargin: 1 }
                visible: player.row.hasPuck || player.row.isStar
                width: name.width + 8
                height: name.height + 2
                radius: 5
                color: Theme.card

                AppText { id: name; anchors.centerIn: parent; text: player.row.name; font: Theme.micro }
            }
        }
    }

    Rectangle {
        id: puck

        // It is passed to who had it, and goes on from him.
        function between(before: real, from: real, to: real): real {
            return rink.flight < 0.4 ? before + rink.flight / 0.4 * (from - before) : from + (rink.flight - 0.4) / 0.6 * (to - from);
        }

        x: rink.px(between(rink.game.puckBefore.x, rink.game.puckFrom.x, rink.game.puck.x), 0) + 6
        y: rink.py(0, between(rink.game.puckBefore.y, rink.game.puckFrom.y, rink.game.puck.y)) + 4
        z: 3
        width: 11
        height: 7
        radius: 3
        color: Theme.ink
    }

    MomentCard { anchors.centerIn: parent; z: 4; moment: rink.game.moment; points: rink.game.score }
}
