import QtQuick
import kit
import Quindrel

// A phone's shape to start with, from a small phone's to a whole desktop.
Window {
    title: "Quindrel"
    width: 412
    height: 892
    minimumWidth: 360
    minimumHeight: 640
    color: Theme.paper

    ScreenManager {
        id: screens

        anchors.fill: parent
        fadeDuration: Theme.calm
        listWidth: Theme.list(width)
        onClubColorChanged: Theme.club = clubColor
    }

    Binding { target: Theme; property: "textScale"; value: ReadingSettings.textScale }
    Binding { target: Theme; property: "hasLessMotion"; value: ReadingSettings.hasLessMotion }

    ToastView {}

    Shortcut {
        sequences: ["Escape", "Back"]
        autoRepeat: false
        onActivated: screens.OnBackKey()
    }
}
