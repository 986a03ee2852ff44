import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T

// Something at the left, two lines of text, something at the right.
T.ItemDelegate {
    id: cell

    property alias textFont: title.font
    property alias wrapMode: title.wrapMode
    property string detail
    property color detailColor: Theme.inkSoft
    property alias leading: leadingSlot.data
    property alias trailing: trailingSlot.data
    property bool chevron: false
    property bool isOneOfMany: false // highlighted rows that follow each other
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

        // As wide as there is room, whatever its texts would like: they wrap.
        Item {
            Layout.fillWidth: true
            Layout.leftMargin: leadingSlot.visible && leadingSlot.implicitWidth === 0 ? -row.spacing : 0 // what is hidden leaves no gap
            implicitHeight: title.implicitHeight + (detail.text === "" ? 0 : 2 + detail.implicitHeight)

            AppText {
                id: title

                width: parent.width
                text: cell.text
                font: Theme.heading
                wrapMode: Text.Wrap
                maximumLineCount: 2
                elide: Text.ElideRight
            }

            AppText {
                id: detail

                y: title.height + 2
                width: parent.width
                visible: text !== ""
                text: cell.detail
                font: Theme.label
                color: cell.detailColor
                wrapMode: Text.Wrap
                maximumLineCount: 3
                elide: Text.ElideRight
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

    background: RowBackground { control: cell; isMarked: cell.highlighted; isOneOfMany: cell.isOneOfMany }
}
