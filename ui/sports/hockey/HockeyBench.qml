pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Game
import Quindrel.hockey

// Who isn't dressed: a row that scrolls.
ListView {
    id: bench

    required property HockeyLines lines

    objectName: "Bench"
    Layout.fillWidth: true
    implicitHeight: Theme.scaled(92)
    orientation: ListView.Horizontal
    clip: true
    leftMargin: Theme.s2
    rightMargin: Theme.s2
    model: lines.others
    delegate: PlaceToken { shirt: bench.lines.shirt; onClicked: bench.lines.OnPlayerClick(row.id) }
}
