pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Hub

Card {
    id: card

    required property PersonaView feed

    objectName: "FeedCard"

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s4

        RowLayout {
            Layout.topMargin: -Theme.s2
            Layout.rightMargin: -Theme.s2
            Layout.bottomMargin: -Theme.s3

            AppText { Layout.fillWidth: true; text: Texts.Get("feed_title"); font: Theme.heading }
            IconButton {
                objectName: "WritePostButton"
                iconName: "edit"
                text: Texts.Get("persona_creator_title")
                opens: "Season/PersonaCreator"
                onClicked: card.feed.OnWriteClick()
            }
        }

        Repeater {
            id: posts

            model: card.feed.posts

            PersonaCell {
                onPlayerClicked: id => card.feed.OnPlayerClick(id)
                onArticleClicked: card.feed.OnArticleClick(row.articleId)
            }
        }

        AppText {
            Layout.fillWidth: true
            visible: posts.count === 0
            text: Texts.Get("feed_empty")
            font: Theme.label
            color: Theme.inkSoft
            wrapMode: Text.Wrap
        }
    }
}
