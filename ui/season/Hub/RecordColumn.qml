import QtQuick
import QtQuick.Layouts
import kit

// A club's place, wins, draws and losses, and how its last matches went.
ColumnLayout {
    id: column

    property string record
    property string form

    Layout.fillWidth: true
    Layout.preferredWidth: 1
    spacing: 6

    AppText {
        Layout.fillWidth: true
        text: column.record
        font: Theme.label
        color: Theme.inkSoft
        horizontalAlignment: Text.AlignHCenter
    }

    FormDots { Layout.alignment: Qt.AlignHCenter; results: column.form }
}
