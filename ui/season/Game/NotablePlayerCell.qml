import kit
import Quindrel.Game

// Somebody who made a difference.
ListCell {
    id: cell

    property notablePlayer player

    visible: player.name !== ""
    text: player.name
    detail: player.stats
    hoverEnabled: false
    leading: Portrait { source: cell.player.portrait; shirt: cell.player.shirt }
}
