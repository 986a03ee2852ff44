pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Trophies

ScreenPage {
    screen: screen
    title: Texts.Get("records_title")

    LeagueRecordsScreen { id: screen }

    Repeater {
        id: records

        model: screen.records

        Card {
            id: record

            required property leagueRecordRow row

            RowLayout {
                anchors.fill: parent
                spacing: Theme.s4

                ColumnLayout {
                    spacing: 2

                    AppText { Layout.fillWidth: true; text: record.row.label; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
                    AppText { Layout.fillWidth: true; text: record.row.holder; font: Theme.heading; wrapMode: Text.Wrap }
                    AppText { Layout.fillWidth: true; text: record.row.detail; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
                }

                AppText { text: record.row.value; font: Theme.headline }
            }
        }
    }

    Card {
        visible: records.count === 0

        EmptyState { anchors.fill: parent; iconName: "trending_up"; title: Texts.Get("records_empty_title"); message: Texts.Get("records_empty") }
    }
}
