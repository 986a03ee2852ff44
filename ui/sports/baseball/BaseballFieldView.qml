pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel
import Quindrel.Game
import Quindrel.baseball

// A match on its diamond: the ball leaves the mound, somebody runs for it, and the runners run.
Diamond {
    id: view

    required property BaseballField field
    required property matchMoment moment
    required property string score
    required property color homeColor
    required property color awayColor
    readonly property color batting: Theme.surfaceOf(field.isHomeAtBat ? homeColor : awayColor)
    readonly property color pitching: Theme.surfaceOf(field.isHomeAtBat ? awayColor : homeColor)
    readonly property int play: field.plays
    readonly property real small: Math.round(Math.max(13, 5.4 * metre))
    property real now: 1 // of the play, 0 to 1
    readonly property real pitched: Math.min(1, now / 0.25)
    readonly property real hit: Math.max(0, Math.min(1, (now - 0.25) / 0.45))
    readonly property real run: Math.max(0, (now - 0.25) / 0.75)

    // A thrown ball comes from the mound, a hit one flies in an arc.
    function ballAt(): point {
        if (pitched < 1)
            return Qt.point(mx(0), my(18.4 * (1 - pitched)));
        return Qt.point(mx(hit * field.ball.x), my(hit * field.ball.y) - Math.sin(Math.PI * hit) * field.height * metre);
    }

    occupied: Array.from([1, 2, 3], base => run === 1 && Array.from(field.runners).some(runner => !runner.isOut && runner.to === base))
    onPlayChanged: {
        now = 0;
        moving.restart();
    }

    NumberAnimation { id: moving; target: view; property: "now"; from: 0; to: 1; duration: Theme.hasLessMotion ? 0 : view.field.length }

    Repeater {
        model: view.field.fielders

        Rectangle {
            required property int index
            required property point modelData
            readonly property real chase: index === view.field.fielder ? view.hit : 0

            x: view.mx(modelData.x + chase * (view.field.ball.x - modelData.x)) - width / 2
            y: view.my(modelData.y + chase * (view.field.ball.y - modelData.y)) - height / 2
            width: view.small
            height: width
            radius: width / 2
            color: view.pitching
            border.width: 2
            border.color: Theme.card
        }
    }

    Repeater {
        model: view.field.runners

        Rectangle {
            id: runner

            required property runnerRow modelData
            readonly property point at: view.onBases(modelData.from + view.run * (modelData.to - modelData.from))

            x: at.x - width / 2
            y: at.y - height / 2
            z: 1
            width: Math.round(view.small * 1.35)
            height: width
            radius: width / 2
            color: view.batting
            border.width: 2
            border.color: Theme.ink
            opacity: modelData.isOut || modelData.to === 4 ? Math.min(1, 5 * (1 - view.run)) : 1

            AppText {
                anchors.centerIn: parent
                visible: runner.width >= 20
                text: runner.modelData.number
                font: Theme.micro
                color: Theme.readableOn(runner.color)
            }
        }
    }

    Rectangle {
        readonly property point at: view.ballAt()

        x: at.x - width / 2
        y: at.y - height / 2
        z: 2
        visible: view.play > 0 && view.now > 0
        width: 10
        height: 10
        radius: 5
        color: Theme.chalk
        border.width: 2
        border.color: Theme.ink
    }

    // What came of it
    Rectangle {
        readonly property real middle: view.mx(view.field.ball.x)
        readonly property real above: view.my(view.field.ball.y) - height - view.small

        x: Math.max(Theme.s1, Math.min(view.width - Theme.s1 - width, middle - width / 2))
        y: Math.max(Theme.s1, above)
        z: 3
        visible: view.hit === 1 && view.field.mark !== "" && view.moment.title === ""
        width: what.width + 2 * Theme.s2
        height: what.height + Theme.s1
        radius: Theme.radiusMark
        color: Theme.ink

        AppText { id: what; anchors.centerIn: parent; text: view.field.mark; font: Theme.labelStrong; color: Theme.inverse }
    }

    Row {
        id: outs

        x: Theme.s4
        y: Theme.s4
        spacing: Theme.s1
        Accessible.role: Accessible.StaticText
        Accessible.name: view.field.outsText

        AppText { anchors.verticalCenter: parent.verticalCenter; text: Texts.Get("diamond_outs_label"); font: Theme.labelStrong }

        Repeater {
            model: 3

            Rectangle {
                required property int index

                anchors.verticalCenter: parent?.verticalCenter
                width: 12
                height: 12
                radius: 6
                color: index < view.field.outs ? Theme.ink : "transparent"
                border.width: 2
                border.color: Theme.ink
            }
        }
    }

    MomentCard { anchors.centerIn: parent; width: parent.width - 2 * Theme.s4; z: 4; moment: view.moment; points: view.score }
}
