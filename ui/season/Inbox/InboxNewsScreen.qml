pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel
import Quindrel.Inbox

ScreenPage {
    screen: screen
    title: Texts.Get("news")

    InboxNewsScreen { id: screen }

    Repeater {
        id: news

        model: screen.news

        InboxNewsCell {
            onClicked: screen.OnMessageClick(row.id)
            onPlayerClicked: id => screen.OnPlayerClick(id)
        }
    }

    Card {
        visible: news.count === 0

        EmptyState {
            anchors.fill: parent
            iconName: "feed"
            title: Texts.Get("news_empty_title")
            message: Texts.Get("news_empty")
        }
    }
}
