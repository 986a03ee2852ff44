pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Scouting

ScreenPage {
    screen: screen
    title: Texts.Get("clubhouse_scouting")
    actions: IconButton { objectName: "HelpButton"; iconName: "help_outline"; text: Texts.Get("mp_help"); onClicked: screen.OnHelpClick() }

    ScoutingScreen { id: screen }

    Repeater {
        model: screen.scouts

        Card {
            id: card

            required property int index
            required property scoutingRow row

            horizontalPadding: 0
            verticalPadding: Theme.s2

            ScoutingCell {
                objectName: "Scout" + card.index
                anchors.fill: parent
                row: card.row
                onClicked: screen.OnScoutCardClick(card.index)
            }
        }
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: Texts.Get("scouting_min_level"); font: Theme.heading; wrapMode: Text.Wrap }
            TabStrip {
                objectName: "MinLevel"
                labels: Texts.GetAll("scouting_min_levels")
                current: screen.minLevel
                onClicked: index => screen.OnSelectMinSkillLevel(index)
            }
            AppText {
                objectName: "MaxLevelLock"
                Layout.fillWidth: true
                visible: screen.isMaxLevelLocked
                text: Texts.Get("international_hint_selection_level_level_needed")
                font: Theme.label
                color: Theme.inkSoft
                wrapMode: Text.Wrap
            }
        }
    }

    ScoutingTakeDecisionView { dialog: screen.takeDecisionDialog }
}
