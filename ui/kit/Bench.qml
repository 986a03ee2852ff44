import QtQuick
import QtQuick.Layouts

// Those who don't play, in a row that runs sideways.
ListView {
    id: bench

    objectName: "Bench"
    Layout.fillWidth: true
    orientation: ListView.Horizontal
    clip: true
    leftMargin: Theme.s2
    rightMargin: Theme.s2

    Scrolling { view: bench }
}
