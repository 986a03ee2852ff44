import QtQuick.Layouts
import kit

// Settings that belong together: rows in a card, below their name.
ColumnLayout {
    default property alias rows: column.data
    property alias title: title.text

    Layout.fillWidth: true
    spacing: Theme.s4

    SectionTitle { id: title }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            id: column

            anchors.fill: parent
            spacing: 0
        }
    }
}
