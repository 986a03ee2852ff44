pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

ScreenPage {
    screen: screen
    title: Texts.Get("draft_scouts_title")
    actions: IconButton { objectName: "HelpButton"; iconName: "help_outline"; text: Texts.Get("mp_help"); onClicked: screen.OnHelpClick() }

    DraftScoutsScreen { id: screen }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Stat { name: Texts.Get("training_points"); value: Texts.Group(screen.trainingPoints) }
            AppText { Layout.fillWidth: true; text: Texts.Get("draft_scouts_hint"); font: Theme.label; color: Theme.inkSoft; lineHeight: 1.2; wrapMode: Text.Wrap }
        }
    }

    Repeater {
        model: screen.scouts

        DraftScoutCell {
            objectName: "Scout" + index
            onClicked: screen.OnScoutClick(index)
        }
    }
}
