import QtQuick
import QtQuick.Templates as T
import kit
import Quindrel
import Quindrel.Draft

// A prospect: his university's colours, what is known of him, and whether he is marked.
ListCell {
    id: cell

    required property draftPlayerRow row
    property bool canBeMarked: true // before the day
    signal favoriteClicked
    signal universityClicked

    width: ListView.view?.width ?? 0
    text: row.name
    detail: row.detail
    highlighted: row.isFavorite
    isOneOfMany: true
    leading: T.AbstractButton {
        objectName: "UniversityButton"
        text: cell.row.university
        focusPolicy: Qt.NoFocus
        implicitWidth: 40
        implicitHeight: 40
        contentItem: Portrait { source: cell.row.portrait; shirt: cell.row.color; size: 40 }
        onClicked: cell.universityClicked()
    }
    trailing: [
        Icon {
            visible: cell.row.title !== ""
            anchors.verticalCenter: parent?.verticalCenter
            size: 18
            name: "workspace_premium"
            color: Theme.inkSoft
        },
        RatingBadge { anchors.verticalCenter: parent?.verticalCenter; isScouted: true; value: cell.row.isRevealed ? cell.row.rating : -1 },
        IconButton {
            objectName: "FavoriteButton"
            visible: cell.canBeMarked
            iconName: cell.row.isFavorite ? "star" : "star_border"
            text: Texts.Get(cell.row.isFavorite ? "draft_unmark" : "draft_mark")
            onClicked: cell.favoriteClicked()
        }
    ]
}
