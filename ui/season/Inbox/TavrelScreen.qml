import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Inbox

ScreenPage {
    screen: screen

    TavrelScreen { id: screen }

    Card {
        objectName: "Article"

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Image {
                Layout.fillWidth: true
                Layout.preferredHeight: width * 0.4
                source: screen.background === "" ? "" : screen.background + "&round=10"
                sourceSize { width: width; height: height }
            }

            AppText { Layout.fillWidth: true; text: screen.title; font: Theme.headline; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; text: screen.author; font: Theme.label; color: Theme.inkSoft }

            LetterText {
                objectName: "LetterText"
                Layout.fillWidth: true
                body: screen.content
                onLinkActivated: link => screen.OnPlayerClick(link)
            }
        }
    }
}
