import kit
import Quindrel
import Quindrel.Online

// Somebody one can play whenever one likes.
ListCell {
    id: cell

    required property mpCoach row
    signal menuClicked

    text: row.club
    detail: row.tag
    leading: [
        Crest { visible: cell.row.crest !== ""; source: cell.row.crest; size: 40 },
        IconDisc { visible: cell.row.crest === ""; name: "person" }
    ]
    trailing: IconButton { objectName: "MenuButton"; iconName: "more_vert"; text: Texts.Get("mp_friends_menu"); onClicked: cell.menuClicked() }
}
