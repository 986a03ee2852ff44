pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.More

ScreenPage {
    screen: screen
    title: screen.title

    ArticleScreen { id: screen }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Repeater {
                model: screen.paragraphs

                AppText {
                    required property string modelData
                    readonly property bool isHeading: modelData.startsWith("# ")

                    Layout.fillWidth: true
                    text: isHeading ? modelData.slice(2) : modelData
                    font: isHeading ? Theme.heading : Theme.body
                    lineHeight: 1.3
                    wrapMode: Text.Wrap
                }
            }

            Rectangle {
                Layout.fillWidth: true
                visible: screen.example !== ""
                implicitHeight: example.implicitHeight + 2 * Theme.s3
                radius: Theme.radiusControl
                color: Theme.sunken

                AppText {
                    id: example

                    anchors { fill: parent; margins: Theme.s3 }
                    text: screen.example
                    font.family: "monospace"
                    font.pixelSize: Theme.caption.pixelSize
                    wrapMode: Text.WrapAnywhere
                }
            }

            AppButton {
                objectName: "CopyButton"
                visible: screen.example !== ""
                kind: AppButton.Quiet
                iconName: "content_copy"
                text: Texts.Get("help_copy")
                onClicked: screen.OnCopyClick()
            }
        }
    }
}
