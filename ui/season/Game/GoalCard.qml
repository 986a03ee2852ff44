import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

// A goal is a moment: who, for whom, and the new score.
Rectangle {
    id: card

    required property GameScreen game
    readonly property string scorer: game.scorer

    implicitHeight: row.implicitHeight + 2 * Theme.s3
    radius: Theme.radiusControl
    color: Theme.ink
    opacity: 0
    visible: opacity > 0
    Accessible.role: Accessible.AlertMessage
    Accessible.name: label.text + " " + name.text

    onScorerChanged: {
        if (scorer === "")
            return;
        crest.source = game.isHomeAction ? game.home.crest : game.away.crest;
        name.text = scorer;
        moment.restart();
    }

    SequentialAnimation {
        id: moment

        PauseAnimation { duration: Theme.calm } // the ball is on its way
        NumberAnimation { target: card; property: "opacity"; to: 1; duration: Theme.quick }
        PauseAnimation { duration: 1400 }
        NumberAnimation { target: card; property: "opacity"; to: 0; duration: Theme.calm }
    }

    RowLayout {
        id: row

        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; margins: Theme.s4 }
        spacing: Theme.s3

        Crest { id: crest; size: 44 }

        ColumnLayout {
            spacing: 0

            AppText { id: label; text: Texts.Get("match_goal_card"); font: Theme.labelStrong; color: Theme.volt }
            AppText { id: name; Layout.fillWidth: true; font: Theme.title; color: Theme.inverse }
        }

        AppText { text: card.game.score; font: Theme.headline; color: Theme.inverse }
    }
}
