import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

// The names of the table's columns.
RowLayout {
    id: head

    spacing: 0

    component Name: AppText { font: Theme.micro; color: Theme.inkSoft; horizontalAlignment: Text.AlignRight }

    Name { Layout.fillWidth: true; Layout.leftMargin: Theme.s4; text: Texts.Get("standings_club"); horizontalAlignment: Text.AlignLeft }
    Repeater {
        model: Texts.GetAll("standings_columns")

        Name {
            required property int index
            required property string modelData

            Layout.preferredWidth: Theme.scaled(index === 3 ? 40 : 28)
            Layout.rightMargin: index === 3 ? Theme.s4 : 0
            text: modelData
        }
    }
}
