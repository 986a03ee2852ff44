pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel
import Quindrel.More

ScreenPage {
    screen: screen
    title: screen.title
    scrolls: false

    HelpScreen { id: screen }

    ListCard {
        listName: "Articles"
        model: screen.articles
        delegate: ListCell {
            required property helpRow row

            width: ListView.view.width
            text: row.title
            chevron: true
            onClicked: screen.OnArticleClick(row.position)
        }
    }
}
