pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

// The goals of a season in the tiers, each with the skill points it is worth.
ColumnLayout {
    id: view

    property var goals: []

    spacing: 0

    Repeater {
        model: view.goals

        ListCell {
            id: cell

            required property epicGoalRow modelData

            objectName: "Goal"
            enabled: false
            text: modelData.name
            detail: modelData.description
            leading: Icon { name: cell.modelData.isMet ? "check_circle" : "radio_button_unchecked"; color: cell.modelData.isMet ? Theme.good : Theme.inkFaint }
            trailing: AppText { text: cell.modelData.reward; font: Theme.figure; color: cell.modelData.isMet ? Theme.good : Theme.inkSoft }
        }
    }
}
