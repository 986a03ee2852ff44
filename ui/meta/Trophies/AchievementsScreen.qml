pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Trophies

ScreenPage {
    screen: screen
    title: Texts.Get("achievements_title")

    AchievementsScreen { id: screen }

    Card {
        RowLayout {
            anchors.fill: parent
            spacing: Theme.s4

            IconDisc { name: "military_tech" }

            ColumnLayout {
                spacing: 0

                AppText { Layout.fillWidth: true; text: screen.levelName; font: Theme.title }
                AppText { Layout.fillWidth: true; text: screen.level; font: Theme.label; color: Theme.inkSoft }
            }
        }
    }

    Notice { text: screen.hint }

    Repeater {
        model: screen.cards

        Card {
            id: card

            required property achievementsCard row

            horizontalPadding: 0

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s1

                AppText { Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4; Layout.fillWidth: true; text: card.row.title; font: Theme.heading }
                AppText { Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4; Layout.fillWidth: true; text: card.row.subtitle; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

                Repeater {
                    model: card.row.achievements

                    ListCell {
                        id: cell

                        required property achievementRow modelData

                        enabled: modelData.isUnlocked
                        text: modelData.name
                        detail: modelData.description
                        leading: Rectangle {
                            implicitWidth: 40
                            implicitHeight: 40
                            radius: 20
                            color: cell.modelData.isUnlocked ? Theme.ink : Theme.sunken

                            Icon { anchors.centerIn: parent; size: 22; name: cell.modelData.icon; color: cell.modelData.isUnlocked ? Theme.volt : Theme.inkFaint }
                        }
                        onClicked: screen.OnShareClick(modelData.name)
                    }
                }
            }
        }
    }
}
