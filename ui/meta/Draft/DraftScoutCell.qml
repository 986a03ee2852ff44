import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

// A scout and his job, or a job that waits for somebody.
Card {
    id: cell

    required property int index
    required property draftScoutRow row
    readonly property bool isEmpty: row.id === ""
    signal clicked

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s3

        RowLayout {
            spacing: Theme.s3

            Portrait { source: cell.row.portrait; size: 48 }

            ColumnLayout {
                spacing: 2

                AppText { Layout.fillWidth: true; text: cell.isEmpty ? Texts.Get("draft_scouts_nobody") : cell.row.name; font: Theme.heading }
                AppText { Layout.fillWidth: true; text: cell.row.job; font: Theme.label; color: Theme.inkSoft }
            }

            Tag { visible: cell.row.canLevelUp; iconName: "school"; text: Texts.Get("draft_scouts_can_learn"); fill: Theme.volt }
        }

        AppText { Layout.fillWidth: true; visible: !cell.isEmpty; text: cell.row.subtitle; font: Theme.label }
        AppText { Layout.fillWidth: true; visible: !cell.isEmpty; text: cell.row.skills; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

        AppButton {
            objectName: "ScoutButton"
            Layout.fillWidth: true
            kind: cell.isEmpty ? AppButton.Solid : AppButton.Quiet
            text: Texts.Get(cell.isEmpty ? "draft_scouts_recruit" : "draft_scouts_details")
            onClicked: cell.clicked()
        }
    }
}
