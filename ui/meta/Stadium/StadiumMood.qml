import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

// What people say to the menu, from 0 to 3.
RowLayout {
    id: feeling

    property string name
    property int mood

    Layout.fillWidth: true
    Layout.preferredWidth: 1
    spacing: Theme.s3

    Morale { implicitWidth: 40; implicitHeight: 40; value: [20, 50, 75, 95][feeling.mood] }

    ColumnLayout {
        spacing: 2

        AppText { Layout.fillWidth: true; text: feeling.name; font: Theme.caption; color: Theme.inkSoft }
        AppText { Layout.fillWidth: true; text: Texts.GetAll("stadium_food_moods")[feeling.mood]; font: Theme.heading; wrapMode: Text.Wrap }
    }
}
