pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.baseball

// Everybody's figures in three columns. The name of a column leads to all others.
Card {
    id: roster

    property string title
    property var columns: []
    property alias model: list.model
    readonly property real columnWidth: width < Theme.scaled(360) ? 52 : Theme.scaled(62)
    signal columnClicked(int column)
    signal playerClicked(string id)

    horizontalPadding: 0
    verticalPadding: Theme.s2

    ColumnLayout {
        anchors.fill: parent
        spacing: 0

        RowLayout {
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            spacing: 0

            AppText { Layout.fillWidth: true; text: roster.title; font: Theme.labelStrong }

            Repeater {
                model: roster.columns

                T.AbstractButton {
                    id: column

                    required property int index
                    required property string modelData

                    objectName: roster.objectName + "Column" + index
                    implicitWidth: roster.columnWidth
                    implicitHeight: Theme.touch
                    text: modelData
                    onClicked: roster.columnClicked(index)

                    background: Item {
                        StateLayer { control: column; sound: Sounds.Menu; radius: Theme.radiusMark }
                    }

                    contentItem: Row {
                        layoutDirection: Qt.RightToLeft

                        Icon { anchors.verticalCenter: parent.verticalCenter; size: 14; name: "expand_more"; color: Theme.inkSoft }
                        AppText {
                            anchors.verticalCenter: parent.verticalCenter
                            width: Math.min(implicitWidth, column.width - 14)
                            text: column.text
                            font: Theme.micro
                            fontSizeMode: Text.HorizontalFit
                            minimumPixelSize: 9
                        }
                    }
                }
            }
        }

        Repeater {
            id: list

            ListCell {
                id: cell

                required property rosterRow row

                implicitHeight: Theme.touch
                text: row.name
                wrapMode: Text.NoWrap
                leading: AppText { anchors.verticalCenter: parent?.verticalCenter; width: Theme.scaled(24); text: cell.row.position; font: Theme.caption; color: Theme.inkSoft }
                trailing: Repeater {
                    model: cell.row.values

                    AppText {
                        required property string modelData

                        width: roster.columnWidth - Theme.s2
                        text: modelData
                        font: Theme.label
                        fontSizeMode: Text.HorizontalFit
                        minimumPixelSize: 10
                        horizontalAlignment: Text.AlignRight
                    }
                }
                onClicked: roster.playerClicked(row.id)
            }
        }
    }
}
