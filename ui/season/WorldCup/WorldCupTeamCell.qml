import kit
import Quindrel.WorldCup

ListCell {
    id: cell

    required property worldCupTeamRow row

    objectName: "Offer" + row.continentId
    text: row.name
    detail: row.continent
    chevron: true
    leading: Crest { source: cell.row.crest }
}
