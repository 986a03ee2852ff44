pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    screen: screen
    title: Texts.Get("my_player_badges")

    MyPlayerBadgesScreen { id: screen }

    AppText { Layout.fillWidth: true; text: screen.unlocked; color: Theme.inkSoft }

    Repeater {
        model: screen.categories

        Card {
            id: category

            required property badgeCategoryRow modelData

            horizontalPadding: 0

            ColumnLayout {
                anchors.fill: parent
                spacing: 0

                AppText { Layout.fillWidth: true; Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4; text: category.modelData.name; font: Theme.title }

                AppText {
                    Layout.fillWidth: true
                    Layout.leftMargin: Theme.s4
                    Layout.rightMargin: Theme.s4
                    Layout.bottomMargin: Theme.s2
                    text: category.modelData.progress
                    font: Theme.label
                    color: Theme.inkSoft
                    wrapMode: Text.Wrap
                }

                Repeater {
                    model: category.modelData.badges

                    ListCell {
                        id: badge

                        required property badgeRow modelData

                        enabled: false
                        text: modelData.name
                        detail: modelData.description
                        leading: BadgeIcon { row: badge.modelData }
                    }
                }
            }
        }
    }
}
