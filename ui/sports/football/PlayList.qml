pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.football

// Plays, the one that works best first.
Card {
    id: list

    property alias model: plays.model
    property string title
    property string hint

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s3

        ColumnLayout {
            spacing: 2

            AppText { Layout.fillWidth: true; text: list.title; font: Theme.title }
            AppText { Layout.fillWidth: true; text: list.hint; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
        }

        EmptyState { Layout.fillWidth: true; visible: plays.count === 0; iconName: "school"; title: Texts.Get("plays_empty_title"); message: Texts.Get("plays_empty") }

        Repeater {
            id: plays

            ColumnLayout {
                id: play

                required property playRow row

                Layout.fillWidth: true
                spacing: Theme.s1

                RowLayout {
                    spacing: Theme.s2

                    AppText { Layout.fillWidth: true; text: play.row.name; font: Theme.heading }
                    AppText { text: play.row.count; font: Theme.caption; color: Theme.inkSoft }
                    AppText { Layout.preferredWidth: Theme.scaled(50); horizontalAlignment: Text.AlignRight; text: play.row.percent + "%"; font: Theme.figure }
                }

                AppText { Layout.fillWidth: true; text: play.row.description; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
                Meter { Layout.fillWidth: true; value: play.row.percent }
            }
        }
    }
}
