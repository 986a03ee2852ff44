pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

// What has been told of a match, the newest first.
ColumnLayout {
    id: view

    property alias model: events.model

    spacing: Theme.s3

    AppText { Layout.fillWidth: true; visible: events.count === 0; text: Texts.Get("match_quiet"); font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

    Repeater {
        id: events

        RowLayout {
            id: event

            required property matchEventRow row

            spacing: Theme.s3

            AppText { Layout.alignment: Qt.AlignTop; Layout.preferredWidth: Theme.scaled(32); text: event.row.minute; font: Theme.label; color: Theme.inkSoft }
            Icon { Layout.alignment: Qt.AlignTop; size: 20; name: event.row.icon }
            AppText { Layout.fillWidth: true; text: event.row.text; font: Theme.label; wrapMode: Text.Wrap }
        }
    }
}
