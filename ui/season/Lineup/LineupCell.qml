pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel
import Quindrel.Lineup

// A player in a squad's list: face with morale and energy, contract or level, and his four skills, or where there is no
// room for them his rating. Below his face stands his energy, or in the youth team how far he has come.
ListCell {
    id: cell

    required property lineupRow row
    readonly property bool isNarrow: width < Theme.scaled(340) || row.skills.length !== Texts.GetAll("lineup_players_stats_options").length

    width: ListView.view?.width ?? 0
    text: row.name
    textFont: row.isLeaving ? Theme.display(16, Font.ExtraBold, 0) : Theme.heading
    detail: row.detail
    detailColor: row.isInjured ? Theme.bad : Theme.inkSoft
    highlighted: row.isPlaying
    isOneOfMany: row.isPlaying
    leading: Column {
        spacing: 3

        Portrait {
            source: cell.row.portrait
            shirt: cell.row.shirt
            size: 40

            Morale {
                anchors { right: parent.right; bottom: parent.bottom; margins: -4 }
                implicitWidth: 18
                implicitHeight: 18
                value: cell.row.morale
            }
        }

        Meter {
            visible: value >= 0
            width: 40
            height: 4
            value: cell.row.training < 0 ? cell.row.energy : cell.row.training
            fill: cell.row.training < 0 ? Theme.energyFill(value) : Theme.ink
        }
    }
    trailing: Row {
        spacing: Theme.s1 // what his contract says stands in one line beside them

        RatingBadge { visible: cell.isNarrow; value: cell.row.rating }

        Repeater {
            model: cell.isNarrow ? [] : cell.row.skills

            AppText {
                required property int index
                required property int modelData
                readonly property string name: index === 0 ? cell.row.ownSkill : ""

                width: name === "" ? Theme.scaled(20) : implicitWidth
                elide: Text.ElideNone // a hundred reaches into the gap
                text: name === "" ? modelData : name + " " + modelData
                font: Theme.label
                horizontalAlignment: Text.AlignRight
            }
        }
    }
}
