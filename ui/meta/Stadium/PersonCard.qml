import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Stadium

// Who somebody is, what he can do, and the one thing that can be done about it.
Card {
    id: person

    required property personRow row
    signal acted

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s2

        RowLayout {
            spacing: Theme.s3

            Portrait { source: person.row.portrait; size: 48 }

            ColumnLayout {
                spacing: 2

                AppText { Layout.fillWidth: true; text: person.row.name; font: Theme.heading; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; visible: text !== ""; text: person.row.subtitle; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }

            AppButton {
                objectName: "PersonButton"
                visible: person.row.action !== ""
                enabled: person.row.canAct
                kind: AppButton.Quiet
                text: person.row.action
                onClicked: person.acted()
            }
        }

        AppText { Layout.fillWidth: true; visible: text !== ""; text: person.row.bio; font: Theme.label; lineHeight: 1.2; wrapMode: Text.Wrap }
        AppText { Layout.fillWidth: true; visible: text !== ""; text: person.row.skills; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
    }
}
