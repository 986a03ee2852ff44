import kit
import Quindrel.Game

// A player in his place, and a word about it.
PlayerToken {
    required property lineToken row

    objectName: row.id
    text: row.name
    number: row.number
    rating: row.rating
    energy: row.energy
    note: row.position
    isMisplaced: row.isOutOfPlace
    isInjured: row.isInjured
    checked: row.isSelected
}
