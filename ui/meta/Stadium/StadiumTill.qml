import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

// What can be spent.
RowLayout {
    id: till

    property string money

    Layout.fillWidth: true
    spacing: Theme.s2

    AppText { Layout.fillWidth: true; text: Texts.Get("stadium_money"); color: Theme.inkSoft }
    CountingText { objectName: "Till"; value: till.money; font: Theme.figure }
}
