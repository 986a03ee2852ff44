import QtQuick
import QtQuick.Layouts
import kit

// A page of the gallery: one card for each family of components.
Rectangle {
    id: sheet

    default property alias content: column.data

    implicitHeight: column.implicitHeight + 2 * Theme.s4
    color: Theme.paper

    component Group: Card {
        id: group

        property string name
        default property alias parts: box.data

        ColumnLayout {
            id: box

            anchors.fill: parent
            spacing: Theme.s3

            AppText {
                text: group.name
                font: Theme.caption
                color: Theme.inkSoft
            }
        }
    }

    ColumnLayout {
        id: column

        x: (parent.width - width) / 2
        y: Theme.s4
        width: Theme.column(parent.width)
        spacing: Theme.s4
    }
}
