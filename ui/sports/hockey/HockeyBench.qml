pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Game
import Quindrel.hockey

// Who isn't dressed: a row that scrolls.
Bench {
    id: bench

    required property HockeyLines lines

    implicitHeight: Theme.scaled(100)
    model: lines.others
    delegate: PlaceToken { shirt: bench.lines.shirt; onClicked: bench.lines.OnPlayerClick(row.id) }
}
