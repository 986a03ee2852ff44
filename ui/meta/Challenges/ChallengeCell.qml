import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Challenges

// A task: what to do, how far it is, and its reward to collect.
Item {
    id: cell

    required property challengeRow row
    signal collected

    width: ListView.view?.width ?? 0
    implicitHeight: content.implicitHeight + 2 * Theme.s3

    RowLayout {
        id: content

        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: Theme.s3

        IconDisc { name: cell.row.icon }

        ColumnLayout {
            spacing: 2

            AppText { Layout.fillWidth: true; text: cell.row.title; font: Theme.heading; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; text: cell.row.description; font: Theme.label; color: Theme.inkSoft; lineHeight: 1.15; wrapMode: Text.Wrap }

            RowLayout {
                Layout.topMargin: Theme.s1
                visible: cell.row.progress !== ""
                spacing: Theme.s2

                Meter { Layout.fillWidth: true; value: cell.row.percentage }
                AppText { text: cell.row.progress; font: Theme.labelStrong }
            }
        }

        AppButton {
            objectName: "CollectButton"
            visible: cell.row.isWaiting
            text: Texts.Get("challenge_collect")
            onClicked: cell.collected()
        }

        ColumnLayout {
            visible: !cell.row.isWaiting
            spacing: 0

            AppText { Layout.alignment: Qt.AlignRight; text: "+" + Texts.Group(cell.row.reward); font: Theme.figure }
            AppText { Layout.alignment: Qt.AlignRight; text: Texts.Get("challenge_points"); font: Theme.caption; color: Theme.inkSoft }
        }
    }
}
