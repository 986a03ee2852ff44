import QtQuick
import kit
import Quindrel

// All that a second start of the game shows.
Window {
    id: window

    title: "Quindrel"
    width: 412
    height: 300
    visible: true
    color: Theme.paper

    EmptyState {
        anchors.centerIn: parent
        width: Theme.column(parent.width)
        iconName: "sports_soccer"
        title: Texts.Get("already_open_title")
        message: Texts.Get("already_open")
        action: Texts.Get("already_open_close")
        onActionClicked: window.close()
    }
}
