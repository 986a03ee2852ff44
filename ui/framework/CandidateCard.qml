import QtQuick
import QtQuick.Layouts
import kit

// Somebody who works for the club or would like to: who it is, what he can do, and the one thing that can be done about it.
Card {
    id: person

    property string portrait
    property string name
    property string subtitle
    property string bio
    property string skills
    property string action
    property bool canAct: true
    signal acted

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s2

        GridLayout {
            readonly property bool isNarrow: person.availableWidth < Theme.scaled(290)

            columns: isNarrow ? 2 : 3
            columnSpacing: Theme.s3
            rowSpacing: Theme.s2

            Portrait { source: person.portrait; size: 48 }

            ColumnLayout {
                spacing: 2

                AppText { Layout.fillWidth: true; text: person.name; font: Theme.heading; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; visible: text !== ""; text: person.subtitle; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }

            AppButton {
                objectName: "RecruitButton"
                Layout.columnSpan: parent.isNarrow ? 2 : 1
                Layout.fillWidth: parent.isNarrow
                visible: text !== ""
                enabled: person.canAct
                kind: AppButton.Quiet
                text: person.action
                onClicked: person.acted()
            }
        }

        AppText { Layout.fillWidth: true; visible: text !== ""; text: person.bio; font: Theme.label; lineHeight: 1.2; wrapMode: Text.Wrap }
        AppText { Layout.fillWidth: true; visible: text !== ""; text: person.skills; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
    }
}
