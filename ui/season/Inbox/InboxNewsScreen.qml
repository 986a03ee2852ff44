pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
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

        Card {
            id: card

            required property int index
            required property messageRow row
            readonly property bool isBig: index % 7 === 0

            objectName: "NewsCard"

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s2

                Image {
                    visible: card.isBig
                    Layout.fillWidth: true
                    Layout.preferredHeight: width * 0.4
                    fillMode: Image.PreserveAspectCrop
                    source: card.isBig ? screen.background : ""
                    sourceSize.width: width
                }

                AppText { Layout.fillWidth: true; text: card.row.subject; font: card.isBig ? Theme.title : Theme.heading; wrapMode: Text.Wrap }
                LetterText { Layout.fillWidth: true; text: card.row.body }
                AppText { Layout.fillWidth: true; text: card.row.sender; font: Theme.label; color: Theme.inkSoft }
            }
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
