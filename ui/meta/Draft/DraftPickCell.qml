import QtQuick
import kit
import Quindrel.Draft

// Whose choice it is.
ListCell {
    id: cell

    required property draftPickRow row

    width: ListView.view?.width ?? 0
    text: row.club.name
    detail: row.traded
    highlighted: row.isCoachTeam
    leading: Crest { source: cell.row.club.crest; size: 32 }
    trailing: AppText { text: cell.row.place; font: Theme.figure }
}
