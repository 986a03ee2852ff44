pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel.Game
import Quindrel.basketball

// Both fives on the floor, each beside the man he guards; the ball, where it was shot from, and what came of it.
Court {
    id: view

    required property BasketballCourt court
    property matchMoment moment
    property string score
    readonly property int action: court.actionsPlayed
    readonly property var way: court.way
    readonly property var trail: { // moments at which the shot leaves its trace
        const to = way.findIndex(stop => stop.height > 0);
        return to < 1 ? [] : [3, 5, 7, 9, 11, 13].map(step => way[to - 1].time + step / 14 * (way[to].time - way[to - 1].time));
    }
    readonly property real small: Math.max(16, Math.min(28, metre * 1.3)) // a man who only watches
    property int end: 0 // when the ball has arrived
    property real now: 0 // milliseconds since the action began

    // The ball when it was on its way for so long; what flies is lifted.
    function ballAt(time: real): point {
        if (way.length === 0)
            return Qt.point(px(0.5, 0.5), py(0.5, 0.5));
        let next = 0;
        while (next < way.length - 1 && way[next].time < time)
            ++next;
        const to = way[next], from = way[Math.max(0, next - 1)];
        const passed = to.time === from.time ? 1 : Math.min(1, (time - from.time) / (to.time - from.time));
        const done = next === 1 ? passed * (2 - passed) : passed; // first it is carried, and keeps up with who runs
        const between = (one, other) => one + done * (other - one);
        const along = between(from.at.x, to.at.x), across = between(from.at.y, to.at.y), beside = between(from.isHeld, to.isHeld) * 0.7 * small;
        return Qt.point(px(along, across) + beside, py(along, across) + beside - Math.sin(Math.PI * done) * to.height * metre);
    }

    function shirtOf(isHome: bool): color {
        return Theme.surfaceOf(isHome ? court.home.color : court.away.color);
    }

    isHalf: court.isHalf
    keyColor: court.home.color
    onActionChanged: {
        end = court.way[court.way.length - 1].time; // of this action: `way` may still be the last one's
        moving.restart();
    }

    NumberAnimation { id: moving; target: view; property: "now"; from: 0; to: view.end; duration: Theme.hasLessMotion ? 0 : view.end }

    Repeater {
        model: view.court.players

        Rectangle {
            id: player

            required property courtPlayerRow row
            readonly property string who: row.id
            readonly property bool isStar: row.isStar && view.now >= view.end // until then nobody knows

            property real along: row.along
            property real across: row.across
            property real toBench: 0 // 1 beside the court, from where he comes

            onWhoChanged: arriving.restart()

            NumberAnimation { id: arriving; target: player; property: "toBench"; from: 1; to: 0; duration: 2 * Theme.calm; easing.type: Easing.OutQuad }

            x: view.px(along + toBench * (0.5 - along), across * (1 - toBench)) - width / 2
            y: view.py(along + toBench * (0.5 - along), across * (1 - toBench)) - height / 2
            z: isStar ? 2 : row.isActing ? 1 : 0
            width: Math.round(view.small * (isStar ? 1.6 : row.isActing ? 1.4 : 1))
            height: width
            radius: width / 2
            color: view.shirtOf(row.isHome)
            border.width: isStar ? 3 : 2
            border.color: isStar ? Theme.ink : Theme.card

            Behavior on along {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutQuad }
            }
            Behavior on across {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutQuad }
            }

            AppText {
                anchors.centerIn: parent
                visible: player.width >= 22
                text: player.row.number
                font: player.isStar ? Theme.labelStrong : Theme.micro
                color: Theme.readableOn(player.color)
            }
        }
    }

    // The shot, as long as one looks at it: full when it went in
    Repeater {
        model: view.trail

        Rectangle {
            required property real modelData
            readonly property point at: view.ballAt(modelData)

            x: at.x - width / 2
            y: at.y - height / 2
            z: 0.5
            visible: view.now >= modelData
            width: 5
            height: 5
            radius: 2.5
            color: view.court.isBasket ? Theme.courtRim : "transparent"
            border.width: 1
            border.color: Theme.courtRim
        }
    }

    Rectangle {
        readonly property point at: view.ballAt(view.now)

        x: at.x - width / 2
        y: at.y - height / 2
        z: 4
        width: 13
        height: 13
        radius: 6.5
        color: Theme.courtRim
        border.width: 2
        border.color: Theme.ink
    }

    // Whose play it is, and what: as long as it is told, or nobody could read it.
    Rectangle {
        id: mark

        readonly property real centre: view.px(view.court.markAt.x, view.court.markAt.y)
        readonly property real middle: view.py(view.court.markAt.x, view.court.markAt.y)
        readonly property real above: middle - height - view.small

        x: Math.max(Theme.s1, Math.min(view.width - Theme.s1 - width, centre - width / 2))
        y: above < Theme.s1 ? middle + view.small : above
        z: 5
        visible: view.court.mark !== "" && view.moment.title === ""
        width: words.width + 2 * Theme.s2
        height: words.height + Theme.s1
        radius: Theme.radiusMark
        color: view.shirtOf(view.court.isMarkOfHome)

        Row {
            id: words

            anchors.centerIn: parent
            spacing: Theme.s1

            AppText { text: view.court.mark; font: view.court.isBasket ? Theme.figure : Theme.labelStrong; color: Theme.readableOn(mark.color) }
            AppText { anchors.verticalCenter: parent.verticalCenter; text: view.court.markName; font: Theme.micro; color: Theme.readableOn(mark.color) }
        }
    }

    MomentCard { anchors.centerIn: parent; z: 6; moment: view.moment; points: view.score }
}
