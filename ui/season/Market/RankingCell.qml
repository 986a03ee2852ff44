import QtQuick
import kit
import Quindrel.Market

// A place in a ranking.
ListCell {
    id: cell

    required property rankingRow row
    readonly property bool isPlayer: row.detail !== ""

    width: ListView.view?.width ?? 0
    text: row.name
    detail: row.detail
    highlighted: row.isPlayerTeam
    isOneOfMany: isPlayer && row.isPlayerTeam
    opens: isPlayer ? "Lineup/PlayerDetails" : "Lineup/Lineup"
    informs: true
    leading: [
        AppText { anchors.verticalCenter: parent?.verticalCenter; width: Theme.scaled(22); text: cell.row.rank; font: Theme.label; color: Theme.inkSoft },
        Portrait { visible: cell.isPlayer; source: cell.isPlayer ? cell.row.picture : ""; shirt: cell.row.shirt; size: 40 },
        Crest { visible: !cell.isPlayer; source: cell.isPlayer ? "" : cell.row.picture; size: 30 }
    ]
    trailing: AppText { text: cell.row.stats; font: Theme.figure }
}
