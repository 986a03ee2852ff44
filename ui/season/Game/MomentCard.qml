import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Game

// What the match stands still for, in the colour of whose moment it is, with the score.
Rectangle {
    id: card

    required property matchMoment moment
    required property string points // of both sides
    readonly property bool isShown: moment.title !== ""
    property color tone: Theme.inverse

    width: Math.min(parent.width - 2 * Theme.s4, Theme.scaled(420))
    implicitHeight: row.implicitHeight + 2 * Theme.s4
    radius: Theme.radiusCard
    opacity: 0
    visible: opacity > 0
    Accessible.role: Accessible.AlertMessage
    Accessible.name: title.text + " " + name.text

    onPointsChanged: if (isShown) score.text = points

    // What it says stays while it fades.
    onMomentChanged: {
        if (moment.title === "")
            return;
        color = Theme.surfaceOf(moment.color);
        tone = Theme.readableOn(color);
        title.text = moment.title;
        name.text = moment.name;
        portrait.source = moment.portrait;
        portrait.shirt = moment.color;
        score.text = points;
    }

    // It waits until the ball has arrived, and goes at once.
    onIsShownChanged: {
        (isShown ? closing : opening).stop();
        (isShown ? opening : closing).restart();
    }

    SequentialAnimation {
        id: opening

        PauseAnimation { duration: Theme.calm }
        NumberAnimation { target: card; property: "opacity"; to: 1; duration: Theme.quick }
    }

    NumberAnimation { id: closing; target: card; property: "opacity"; to: 0; duration: Theme.quick }

    RowLayout {
        id: row

        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; margins: Theme.s4 }
        spacing: Theme.s3

        Portrait { id: portrait; visible: source !== ""; size: 64 }

        ColumnLayout {
            spacing: 0

            AppText { id: title; Layout.fillWidth: true; font: name.text === "" ? Theme.title : Theme.labelStrong; color: card.tone }
            AppText { id: name; Layout.fillWidth: true; visible: text !== ""; font: Theme.title; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 14; color: card.tone }
        }

        AppText { id: score; font: Theme.headline; color: card.tone }
    }
}
