import QtQuick
import kit
import Quindrel
import Quindrel.Online

// A season or a match in the ranking of the month. The first five win something.
ListCell {
    id: cell

    required property leaderboardRow row

    width: ListView.view?.width ?? 0
    text: row.club
    highlighted: row.isUser
    leading: [
        AppText { anchors.verticalCenter: parent?.verticalCenter; width: Theme.scaled(28); text: Texts.Group(cell.row.place); font: Theme.label; color: Theme.inkSoft },
        Crest { source: cell.row.crest; size: 32 }
    ]
    trailing: [
        Icon { anchors.verticalCenter: parent?.verticalCenter; visible: cell.row.hasReward; size: 18; name: "emoji_events"; color: Theme.inkSoft },
        AppText { anchors.verticalCenter: parent?.verticalCenter; text: Texts.Group(cell.row.value); font: Theme.figure }
    ]
}
