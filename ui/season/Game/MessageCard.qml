import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Game

// The commentator's words, for a few seconds. While he speaks only a goal interrupts him.
Rectangle {
    id: card

    required property GameScreen game
    readonly property string message: game.message

    radius: Theme.radiusControl
    color: Theme.ink
    opacity: 0
    visible: opacity > 0
    Accessible.role: Accessible.AlertMessage
    Accessible.name: words.text

    onMessageChanged: {
        if (message === "" || (speaking.running && game.scorer === ""))
            return;
        crest.source = game.isHomeAction ? game.home.crest : game.away.crest;
        words.text = message;
        speaking.restart();
    }

    SequentialAnimation {
        id: speaking

        NumberAnimation { target: card; property: "opacity"; to: 1; duration: Theme.calm }
        PauseAnimation { duration: 3500 - Theme.calm }
        NumberAnimation { target: card; property: "opacity"; to: 0; duration: Theme.calm }
    }

    RowLayout {
        anchors { fill: parent; leftMargin: Theme.s3; rightMargin: Theme.s3 }
        spacing: Theme.s2

        Crest { id: crest; size: 26 }
        AppText { id: words; Layout.fillWidth: true; font: Theme.label; color: Theme.inverse; wrapMode: Text.Wrap; maximumLineCount: 2 }
    }
}
