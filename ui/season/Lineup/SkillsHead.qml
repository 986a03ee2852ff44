pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

// Names the four skills above a list of LineupCells, where there is room for them.
RowLayout {
    id: head

    property string title

    visible: title !== "" && parent.width >= Theme.scaled(340)
    Layout.fillWidth: true
    Layout.leftMargin: Theme.s4
    Layout.rightMargin: Theme.s4
    Layout.bottomMargin: Theme.s1
    spacing: Theme.s1

    AppText { Layout.fillWidth: true; text: head.title; font: Theme.micro; color: Theme.inkSoft }

    Repeater {
        model: Texts.GetAll("lineup_players_stats_options")

        AppText {
            required property string modelData

            Layout.preferredWidth: Theme.scaled(20)
            text: modelData
            font: Theme.micro
            color: Theme.inkSoft
            horizontalAlignment: Text.AlignRight
        }
    }
}
