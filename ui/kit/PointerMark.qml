import QtQuick

// "Here": a dot on the corner of what is to be pressed.
Rectangle {
    anchors { right: parent?.right; top: parent?.top; margins: -5 }
    width: 18
    height: 18
    radius: 9
    color: Theme.volt
    border.width: 4
    border.color: Theme.ink
}
