import QtQuick
import QtQuick.Layouts
import kit

// Both clubs and how it stands between them. Nothing of it moves while the figures change.
Fixture {
    id: fixture

    property string score
    property string period
    property string clock // none where none runs
    property int scoreWidth: 148

    function flash() {
        flashing.restart();
    }

    Layout.fillWidth: true
    Layout.minimumHeight: 68 + Theme.scaled(40) // two lines of name

    AppText {
        objectName: "Score"
        Layout.alignment: Qt.AlignHCenter
        Layout.preferredWidth: Theme.scaled(fixture.scoreWidth)
        text: fixture.score
        font: Theme.score
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: Theme.title.pixelSize
        color: fixture.tone
        horizontalAlignment: Text.AlignHCenter

        ColorAnimation on color { id: flashing; running: false; from: Theme.volt; to: fixture.tone; duration: 8 * Theme.slow; easing.type: Easing.InQuint }
    }

    Tag { Layout.alignment: Qt.AlignHCenter; text: fixture.period; font: Theme.labelStrong; fill: Theme.volt }

    AppText {
        objectName: "Clock"
        Layout.alignment: Qt.AlignHCenter
        Layout.preferredWidth: Theme.scaled(64) // its digits differ in width
        visible: text !== ""
        text: fixture.clock
        font: Theme.figure
        color: fixture.tone
        horizontalAlignment: Text.AlignHCenter
    }
}
