import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Inbox

// A piece of news. A big one shows the club's city.
Card {
    id: card

    required property int index
    required property messageRow row
    readonly property bool isBig: index % 7 === 0
    signal clicked
    signal playerClicked(string id)

    objectName: "NewsCard"

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s2

        Image {
            Layout.fillWidth: true
            Layout.preferredHeight: width * 0.4
            visible: card.isBig
            source: visible ? card.row.picture + "&round=10" : ""
            sourceSize { width: width; height: height }

            // The newest one settles as the page opens.
            NumberAnimation on scale {
                running: card.index === 0
                from: 0.94
                to: 1
                duration: Theme.slow
                easing.type: Easing.OutCubic
            }
        }

        AppText {
            Layout.fillWidth: true
            text: card.row.subject
            font: card.isBig ? Theme.title : Theme.heading
            wrapMode: Text.Wrap
        }

        LetterText {
            objectName: "LetterText"
            Layout.fillWidth: true
            body: card.row.body
            onLinkActivated: link => card.playerClicked(link)
        }

        AppText {
            Layout.fillWidth: true
            text: card.row.sender
            font: Theme.label
            color: Theme.inkSoft
        }

        AppButton {
            objectName: "ReadArticleButton"
            Layout.fillWidth: true
            visible: card.row.hasArticle
            opens: "Inbox/Tavrel"
            kind: AppButton.Quiet
            text: Texts.Get("news_read_article")
            onClicked: card.clicked()
        }
    }
}
