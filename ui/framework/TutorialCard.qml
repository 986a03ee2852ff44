import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

// What a new coach is told, at the head of a page.
Rectangle {
    id: card

    required property TutorialView tutorial

    Layout.fillWidth: true
    visible: tutorial.isShown
    implicitHeight: row.implicitHeight + 2 * Theme.s4
    radius: Theme.radiusCard
    color: Theme.ink

    RowLayout {
        id: row

        anchors { fill: parent; margins: Theme.s4 }
        spacing: Theme.s3

        Icon {
            Layout.alignment: Qt.AlignTop
            name: card.tutorial.icon
            color: Theme.volt
        }

        AppText {
            Layout.fillWidth: true
            text: card.tutorial.text
            color: Theme.inverse
            lineHeight: 1.25
            wrapMode: Text.Wrap
        }
    }
}
