import QtQuick
import QtQuick.Layouts

// Chips in a row that scrolls sideways, to the edges of the page.
ListView {
    id: chips

    readonly property Item focused: Window.activeFocusItem

    Layout.fillWidth: true
    Layout.leftMargin: -Theme.s4
    Layout.rightMargin: -Theme.s4
    Layout.bottomMargin: -Theme.s2
    implicitHeight: Theme.scaled(Theme.touch)
    orientation: ListView.Horizontal
    spacing: Theme.s2
    leftMargin: Theme.s4
    rightMargin: Theme.s4
    clip: true // in a wide window the column ends before the page does
    highlightMoveDuration: Theme.calm
    cacheBuffer: 2000 // all of them can be reached by keys
    onWidthChanged: positionViewAtIndex(currentIndex, ListView.Center)
    onContentWidthChanged: if (!moving) positionViewAtIndex(currentIndex, ListView.Center)
    onFocusedChanged: if (focused?.parent === contentItem) positionViewAtIndex(indexAt(focused.x + 1, 1), ListView.Contain)

    Scrolling { view: chips }
}
