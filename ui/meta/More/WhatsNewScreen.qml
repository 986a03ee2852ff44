pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.More

ScreenPage {
    screen: screen
    title: Texts.Get("whats_new")

    WhatsNewScreen { id: screen }

    Repeater {
        model: screen.news

        Card {
            id: item

            required property newsRow row

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s2

                AppText { Layout.fillWidth: true; text: item.row.title; font: Theme.heading; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; text: item.row.text; lineHeight: 1.3; wrapMode: Text.Wrap }
            }
        }
    }
}
