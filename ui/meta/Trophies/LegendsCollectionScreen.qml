pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Trophies

ScreenPage {
    screen: screen
    title: Texts.Get("legends_title")
    actions: Tag { objectName: "TotalCount"; text: screen.total; font: Theme.labelStrong; fill: Theme.card }

    LegendsCollectionScreen { id: screen }

    AppText { Layout.fillWidth: true; text: Texts.Get("legends_hint"); color: Theme.inkSoft; lineHeight: 1.2; wrapMode: Text.Wrap }

    Repeater {
        model: screen.cards

        Card {
            id: card

            required property legendsCard row

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s3

                RowLayout {
                    AppText { Layout.fillWidth: true; text: card.row.position; font: Theme.heading }
                    AppText { text: card.row.count; font: Theme.label; color: Theme.inkSoft }
                }

                Flow {
                    Layout.fillWidth: true
                    spacing: Theme.s1

                    Repeater {
                        model: card.row.legends

                        ColumnLayout {
                            id: legend

                            required property legendRow modelData

                            width: Theme.scaled(78) // four beside each other on a phone
                            spacing: 2

                            Portrait {
                                Layout.alignment: Qt.AlignHCenter
                                size: 56
                                source: legend.modelData.portrait
                                shirt: legend.modelData.isCollected ? Theme.club : "white"
                            }

                            AppText {
                                Layout.fillWidth: true
                                text: legend.modelData.name
                                font: Theme.caption
                                color: legend.modelData.isCollected ? Theme.ink : Theme.inkFaint
                                horizontalAlignment: Text.AlignHCenter
                            }
                        }
                    }
                }
            }
        }
    }
}
