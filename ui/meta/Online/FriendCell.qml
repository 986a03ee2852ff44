import kit
import Quindrel.Online

// Somebody one has played.
ListCell {
    id: cell

    required property mpCoach row

    text: row.club
    detail: row.tag
    chevron: true
    leading: Crest { source: cell.row.crest; size: 36 }
}
