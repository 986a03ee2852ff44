import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.Draft

// A policy or a building: what it is, what may come of it, and its price; later, what has come of it.
T.ItemDelegate {
    id: cell

    required property myUniversityRow row
    property bool isOnOffer: false

    Layout.fillWidth: true
    implicitHeight: content.implicitHeight + 2 * Theme.s3
    objectName: row.id
    text: row.name
    enabled: isOnOffer && row.canChoose
    hoverEnabled: true

    RowLayout {
        id: content

        anchors { left: parent.left; right: parent.right; leftMargin: Theme.s4; rightMargin: Theme.s4; verticalCenter: parent.verticalCenter }
        spacing: Theme.s3

        IconDisc {
            Layout.alignment: Qt.AlignTop
            name: cell.row.icon

            Rectangle {
                visible: cell.isOnOffer && cell.row.isChosen
                anchors.fill: parent
                radius: parent.radius
                color: Theme.ink

                Icon { anchors.centerIn: parent; size: 22; name: "check"; color: Theme.volt }
            }
        }

        ColumnLayout {
            spacing: Theme.s1

            RowLayout {
                spacing: Theme.s2

                AppText {
                    Layout.fillWidth: true
                    text: cell.row.name
                    font: Theme.heading
                    color: cell.isOnOffer && !cell.row.canChoose ? Theme.inkSoft : Theme.ink
                    wrapMode: Text.Wrap
                }

                AppText { visible: text !== ""; text: cell.row.price; font: Theme.labelStrong; color: cell.row.canChoose ? Theme.ink : Theme.bad }
            }

            AppText { Layout.fillWidth: true; visible: text !== ""; text: cell.row.detail; font: Theme.label; color: Theme.inkSoft; lineHeight: 1.2; wrapMode: Text.Wrap }

            AppText {
                Layout.fillWidth: true
                visible: text !== ""
                text: cell.row.effect
                font: Theme.labelStrong
                color: cell.isOnOffer ? Theme.ink : cell.row.isChosen ? Theme.good : Theme.inkSoft
                wrapMode: Text.Wrap
            }
        }
    }

    background: RowBackground { control: cell; isMarked: cell.isOnOffer && cell.row.isChosen }
}
