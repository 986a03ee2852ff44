import QtQuick.Layouts
import kit

// Rows that lead somewhere.
Card {
    default property alias rows: column.data

    horizontalPadding: 0
    verticalPadding: Theme.s2

    ColumnLayout {
        id: column

        anchors.fill: parent
        spacing: 0
    }
}
