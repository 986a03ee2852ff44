import QtQuick
import kit
import Quindrel
import Quindrel.Market

// Who changes clubs.
ListCell {
    id: cell

    required property marketPlayerRow row
    signal removed

    text: row.name
    detail: row.detail
    opens: "Lineup/PlayerDetails"
    informs: true
    leading: Portrait { source: cell.row.portrait; shirt: cell.row.shirt }
    trailing: [
        RatingBadge { anchors.verticalCenter: parent?.verticalCenter; value: cell.row.rating },
        IconButton { objectName: "ClearButton"; iconName: "close"; text: Texts.Get("trade_remove"); onClicked: cell.removed() }
    ]
}
