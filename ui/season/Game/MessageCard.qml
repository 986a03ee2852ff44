import QtQuick
import QtQuick.Layouts
import kit

// The commentator's words, for a few seconds. While he speaks only what is urgent interrupts him.
Rectangle {
    id: card

    property string message
    property string crest // of whom it is about
    property bool isUrgent: false

    radius: Theme.radiusControl
    color: Theme.ink
    opacity: 0
    visible: opacity > 0
    Accessible.role: Accessible.AlertMessage
    Accessible.name: words.text

    onMessageChanged: if (message !== "") opening.restart()

    Timer { // by then it is known whose words they are, and how urgent
        id: opening

        interval: 1
        onTriggered: {
            if (speaking.running && !card.isUrgent) return;
            logo.source = card.crest;
            words.text = card.message;
            speaking.restart();
        }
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

        Crest { id: logo; size: 26 }
        AppText { id: words; Layout.fillWidth: true; font: Theme.label; color: Theme.inverse; wrapMode: Text.Wrap; maximumLineCount: 2 }
    }
}
