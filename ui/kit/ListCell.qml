import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T

// Something at the left, two lines of text, something at the right.
T.ItemDelegate {
    id: cell

    property alias textFont: title.font
    property string detail
    property color detailColor: Theme.inkSoft
    property alias leading: leadingSlot.data
    property alias trailing: trailingSlot.data
    property bool chevron: false
    // The screen it leads to; informing rows stay while there is none.
    property alias opens: door.to
    property alias informs: door.isInforming

    Layout.fillWidth: true
    implicitWidth: row.implicitWidth + 2 * Theme.s4
    implicitHeight: Math.max(detail === "" ? Theme.touch : 60, row.implicitHeight + 2 * Theme.s2)
    hoverEnabled: !door.isShut
    focusPolicy: door.isShut ? Qt.NoFocus : Qt.StrongFocus

    Door {
        id: door

        entry: cell
    }

    MouseArea {
        enabled: door.isShut
        anchors.fill: parent
    }

    RowLayout {
        id: row

        anchors { fill: parent; leftMargin: Theme.s4; rightMargin: Theme.s4 }
        spacing: Theme.s3

        Row {
            id: leadingSlot

            visible: children.length > 0
        }

        ColumnLayout {
            Layout.fillWidth: true
            spacing: 2

            AppText {
                id: title

                Layout.fillWidth: true
                text: cell.text
                font: Theme.heading
            }

            AppText {
                Layout.fillWidth: true
                visible: text !== ""
                text: cell.detail
                font: Theme.label
                color: cell.detailColor
            }
        }

        Row {
            id: trailingSlot

            visible: children.length > 0
            spacing: Theme.s2
        }

        Icon {
            visible: cell.chevron && !door.isShut
            size: 20
            name: "chevron_right"
            color: Theme.inkFaint
        }
    }

    // Within the card's round corners, also where a list is cut off.
    background: Item {
        Rectangle {
            anchors { fill: parent; leftMargin: Theme.s2 - 2; rightMargin: Theme.s2 - 2 }
            radius: Theme.radiusControl
            color: cell.highlighted ? Theme.washOf(Theme.club) : "transparent"

            StateLayer {
                control: cell
                gap: 0
                radius: parent.radius
            }
        }
    }
}
