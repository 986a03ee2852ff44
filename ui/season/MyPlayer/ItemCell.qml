import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.MyPlayer

// A pair of boots: how they look, what they add, what they cost.
Card {
    id: cell

    required property itemRow row
    property string note
    property string action
    property bool isWorn: false
    signal clicked

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s3

        RowLayout {
            spacing: Theme.s3

            Rectangle {
                Layout.alignment: Qt.AlignTop
                implicitWidth: 84
                implicitHeight: 84
                radius: Theme.radiusControl
                color: Theme.sunken

                Image {
                    anchors.centerIn: parent
                    source: cell.row.picture
                    sourceSize { width: 72; height: 72 }
                }
            }

            ColumnLayout {
                spacing: 2

                Tag { visible: text !== ""; text: cell.note; fill: Theme.volt }
                AppText { Layout.fillWidth: true; text: cell.row.name; font: Theme.heading; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; text: cell.row.rarity; font: Theme.caption; color: Theme.inkSoft }
                AppText { Layout.fillWidth: true; text: cell.row.effects; font: Theme.labelStrong; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; text: cell.row.description; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }
        }

        AppButton {
            objectName: "ItemButton"
            Layout.fillWidth: true
            visible: text !== ""
            enabled: !cell.isWorn
            kind: AppButton.Quiet
            text: cell.action
            onClicked: cell.clicked()
        }
    }
}
