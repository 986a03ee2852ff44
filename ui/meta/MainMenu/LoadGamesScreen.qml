pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MainMenu

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("load_games")
    scrolls: false

    LoadGamesScreen { id: screen }

    Chip {
        objectName: "SortByDateButton"
        text: Texts.Get("load_games_by_date")
        checked: screen.isSortingByDate
        checkable: false
        onClicked: screen.OnSortByDateClick()
    }

    ListCard {
        listName: "Games"
        model: screen.games
        delegate: ListCell {
            id: cell

            required property gameSaveRow row

            width: ListView.view.width
            text: row.team
            detail: row.detail
            leading: Crest { source: cell.row.crest; size: 44 }
            trailing: [
                Icon { anchors.verticalCenter: parent?.verticalCenter; name: cell.row.ball; color: Theme.inkSoft },
                IconButton {
                    objectName: "DeleteButton"
                    iconName: "delete"
                    text: Texts.Get("delete")
                    tone: Theme.inkSoft
                    onClicked: screen.OnDeleteSaveClick(cell.row.id)
                }
            ]
            onClicked: screen.OnSaveClick(row.id)
        }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "sports_soccer"
            title: Texts.Get("load_games_empty_title")
            message: Texts.Get("load_games_empty")
        }
    }

    ConfirmPopupView { confirm: screen.deleteSaveDialog }
}
