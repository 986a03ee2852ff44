import kit

// Somebody who made a difference.
ListCell {
    id: cell

    property var player

    visible: player?.name !== undefined
    text: player?.name ?? ""
    detail: player?.stats ?? ""
    hoverEnabled: false
    leading: Portrait { source: cell.player?.portrait ?? ""; shirt: cell.player?.color ?? Theme.club }
}
