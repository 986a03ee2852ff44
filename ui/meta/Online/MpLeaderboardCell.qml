import QtQuick
import kit
import Quindrel
import Quindrel.Online

// A coach's place in a ranking.
ListCell {
    id: cell

    required property int index
    required property mpCoach row

    width: ListView.view?.width ?? 0
    text: row.club
    detail: row.standing
    highlighted: row.isUser
    leading: [
        AppText { anchors.verticalCenter: parent?.verticalCenter; width: Theme.scaled(28); text: Texts.Group(cell.row.rank); font: Theme.label; color: Theme.inkSoft },
        Crest { source: cell.row.crest; size: 36 }
    ]
    trailing: [
        Icon { anchors.verticalCenter: parent?.verticalCenter; visible: cell.row.rank <= 10; size: 18; name: "emoji_events"; color: Theme.inkSoft },
        AppText { anchors.verticalCenter: parent?.verticalCenter; text: Texts.Group(cell.row.score); font: Theme.figure }
    ]
}
