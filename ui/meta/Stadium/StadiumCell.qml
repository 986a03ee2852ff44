import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.Stadium

// A thing to buy, and what it brings. One that is too dear shows its price in red.
T.ItemDelegate {
    id: cell

    required property stadiumRow row

    width: ListView.view?.width ?? 0
    implicitHeight: content.implicitHeight + 2 * Theme.s3
    text: row.name

    RowLayout {
        id: content

        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: Theme.s3

        IconDisc { Layout.alignment: Qt.AlignTop; name: cell.row.icon }

        ColumnLayout {
            spacing: 2

            RowLayout {
                spacing: Theme.s2

                AppText { Layout.fillWidth: true; text: cell.row.name; font: Theme.heading; wrapMode: Text.Wrap }
                AppText { Layout.alignment: Qt.AlignTop; text: cell.row.price; font: Theme.figure; color: cell.row.canPay ? Theme.ink : Theme.bad }
            }

            AppText { Layout.fillWidth: true; text: cell.row.description; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; visible: text !== ""; text: cell.row.gain; font: Theme.label; wrapMode: Text.Wrap }
        }
    }

    background: RowBackground { control: cell }
}
