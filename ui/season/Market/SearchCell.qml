pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Market

// Somebody who was found, with his four skills.
ListCell {
    id: cell

    required property searchRow row
    property int sortedSkill: -1

    width: ListView.view?.width ?? 0
    text: row.name
    detail: row.detail
    opens: "Lineup/PlayerDetails"
    informs: true
    leading: Portrait { visible: cell.width > Theme.scaled(330); source: cell.row.portrait; shirt: cell.row.shirt; size: 40 }
    trailing: Repeater {
        model: cell.row.skills

        AppText {
            required property int index
            required property int modelData

            width: Theme.scaled(22)
            text: modelData
            font: index === cell.sortedSkill ? Theme.labelStrong : Theme.label
            color: index === cell.sortedSkill ? Theme.ink : Theme.inkSoft
            horizontalAlignment: Text.AlignRight
        }
    }
}
