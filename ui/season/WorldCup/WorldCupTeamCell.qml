import kit
import Quindrel.WorldCup

ListCell {
    id: cell

    required property worldCupTeamRow row

    objectName: "Offer" + row.id
    text: row.name
    detail: row.detail
    chevron: true
    leading: Crest { source: cell.row.crest }
}
