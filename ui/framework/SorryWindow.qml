import QtQuick
import kit
import Quindrel

// All that a second start of the game shows, or one that can't read the user's records.
Window {
    id: window

    property string unreadable

    title: "Quindrel"
    width: 412
    height: 300
    visible: true
    color: Theme.paper

    EmptyState {
        anchors.centerIn: parent
        width: Theme.column(parent.width)
        iconName: "sports_soccer"
        title: Texts.Get(window.unreadable ? "unreadable_title" : "already_open_title")
        message: window.unreadable ? Texts.Get("unreadable") + "\n" + window.unreadable : Texts.Get("already_open")
        action: Texts.Get("already_open_close")
        onActionClicked: window.close()
    }
}
