pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel.Game
import Quindrel.football

// The field around the ball: both elevens, the line they need, the ball on its way and what came of it.
Ground {
    id: view

    required property FootballField game
    property matchMoment moment
    property string score
    property real room: 460 // it is no higher, and shows more yards instead
    readonly property int play: game.playsPlayed
    readonly property var way: game.way
    readonly property real yard: window.height / 53.3
    readonly property real shown: window.width / yard // sixty yards on a phone
    readonly property real small: Math.max(15, Math.min(30, 3.1 * yard)) // a man who only blocks
    property int end: 0 // when the ball has arrived
    property real now: 0 // milliseconds since the snap

    // Known once the ball is there
    property string down
    property string spot
    property string helmet
    property bool isBallOfHome: true
    property int downNumber: 1
    property real lineToGain: 0

    function tell() {
        down = game.down;
        spot = game.spot;
        helmet = game.helmet;
        isBallOfHome = game.isBallOfHome;
        downNumber = game.downNumber;
        lineToGain = game.lineToGain;
    }

    // The ball when it was on its way for so long; what flies is lifted.
    function ballAt(time: real): point {
        if (way.length === 0)
            return Qt.point(field.px(0.5, 0.5), field.py(0.5, 0.5));
        let next = 0;
        while (next < way.length - 1 && way[next].time < time)
            ++next;
        const to = way[next], from = way[Math.max(0, next - 1)];
        const done = to.time === from.time ? 1 : Math.min(1, (time - from.time) / (to.time - from.time));
        const between = (one, other) => one + done * (other - one);
        return Qt.point(field.px(field.at(between(from.at.x, to.at.x)), 0.5), field.py(0.5, between(from.at.y, to.at.y)) - Math.sin(Math.PI * done) * to.height * yard);
    }

    function shirtOf(isHome: bool): color {
        return Theme.surfaceOf(isHome ? game.home.color : game.away.color);
    }

    implicitWidth: 380
    implicitHeight: Math.min(Math.max(240, room), (width - 20) * 53.3 / 60 + 20)
    radius: Theme.radiusCard
    color: Theme.gridiron
    Component.onCompleted: tell()
    onPlayChanged: {
        end = way.length === 0 ? 0 : way[way.length - 1].time;
        moving.restart();
    }

    SequentialAnimation {
        id: moving

        NumberAnimation { target: view; property: "now"; from: 0; to: view.end; duration: Theme.hasLessMotion ? 0 : view.end }
        ScriptAction {
            script: {
                view.tell();
                mark.show();
            }
        }
    }

    Item {
        id: window

        anchors.fill: parent
        anchors.margins: 10
        clip: true

        Gridiron {
            id: field

            readonly property real edge: Math.max(-10, Math.min(110 - view.shown, view.game.middle - view.shown / 2)) // yards at the left edge

            x: -10 - (10 + edge) * view.yard
            y: -10
            width: 120 * view.yard + 20
            height: window.height + 20
            radius: 0
            leftColor: view.game.home.color
            rightColor: view.game.away.color
            leftName: view.game.home.name
            rightName: view.game.away.name

            Behavior on x {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
            }

            component Chalk: Rectangle {
                property real yards

                x: field.px(field.at(yards), 0) - width / 2
                y: field.py(0, 0)
                height: window.height
            }

            Chalk { yards: view.game.line; width: 2; color: Theme.ink; opacity: 0.35 }

            // The line to gain
            Chalk {
                objectName: "LineToGain"
                yards: view.lineToGain
                visible: yards > 0 && yards < 100
                width: 5
                color: Theme.volt
                border.width: 1
                border.color: Theme.ink
            }

            Repeater {
                model: view.game.players

                Rectangle {
                    id: player

                    required property fieldPlayerRow row
                    readonly property bool isStar: row.isStar && view.now >= view.end // until then nobody knows

                    property real yards: row.yards
                    property real across: row.across

                    x: field.px(field.at(yards), 0) - width / 2
                    y: field.py(0, across) - height / 2
                    z: isStar ? 2 : row.isActing ? 1 : 0
                    width: Math.round(view.small * (isStar ? 1.6 : row.isActing ? 1.3 : 1))
                    height: width
                    radius: width / 2
                    color: view.shirtOf(row.isHome)
                    border.width: isStar ? 3 : 1.5
                    border.color: isStar ? Theme.ink : Theme.card

                    Behavior on yards {
                        NumberAnimation { duration: Theme.calm; easing.type: Easing.OutQuad }
                    }
                    Behavior on across {
                        NumberAnimation { duration: Theme.calm; easing.type: Easing.OutQuad }
                    }

                    AppText {
                        anchors.centerIn: parent
                        visible: player.width >= 20
                        text: player.row.number
                        font: player.isStar ? Theme.labelStrong : Theme.micro
                        color: Theme.readableOn(player.color)
                    }
                }
            }

            // An oval ball, with its seam
            Rectangle {
                id: ball

                readonly property point at: view.ballAt(view.now)

                x: at.x - width / 2
                y: at.y - height / 2
                z: 4
                width: 17
                height: 11
                radius: 5.5
                rotation: -18
                color: "#8A4B2A"
                border.width: 1.5
                border.color: Theme.ink

                Rectangle { anchors.centerIn: parent; width: 7; height: 1.5; color: Theme.chalk }
            }
        }
    }

    // Whose play it was, and what; it stays until the next one has begun.
    Rectangle {
        id: mark

        property int of: 0
        property point at // as shares of the view

        function show() {
            if (view.game.mark === "")
                return;
            of = view.play;
            const place = view.ballAt(view.end);
            at = Qt.point((place.x + field.x + 10) / view.width, (place.y + field.y + 10) / view.height);
            color = view.shirtOf(view.game.isMarkOfHome);
            what.text = view.game.mark;
            who.text = view.game.markName;
        }

        x: Math.round(Math.max(Theme.s2, Math.min(view.width - Theme.s2 - width, at.x * view.width - width / 2)))
        y: Math.round(at.y * view.height + (at.y * view.height - height - view.small < Theme.s2 ? view.small : -height - view.small))
        z: 5
        visible: view.moment.title === "" && of > 0 && (of === view.play || (of === view.play - 1 && view.now < 180))
        width: words.width + 2 * Theme.s2
        height: words.height + Theme.s1
        radius: Theme.radiusMark

        Row {
            id: words

            anchors.centerIn: parent
            spacing: Theme.s1

            AppText { id: what; font: Theme.figure; color: Theme.readableOn(mark.color) }
            AppText { id: who; anchors.verticalCenter: parent.verticalCenter; font: Theme.micro; color: Theme.readableOn(mark.color) }
        }
    }

    MomentCard { anchors.centerIn: parent; width: parent.width - 2 * Theme.s4; z: 6; moment: view.moment; points: view.score }
}
