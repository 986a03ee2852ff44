pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel.baseball

// One of the two who matter now. He leads to his page.
T.AbstractButton {
    id: duelist

    required property duelistView man
    property bool isRight: false // his face stands at the outer edge

    Layout.fillWidth: true
    Layout.preferredWidth: 1
    implicitHeight: row.implicitHeight
    text: man.name

    background: Item {
        StateLayer { anchors.margins: -Theme.s2; control: duelist; radius: Theme.radiusControl }
    }

    RowLayout {
        id: row

        anchors.fill: parent
        layoutDirection: duelist.isRight ? Qt.RightToLeft : Qt.LeftToRight
        spacing: Theme.s2

        ColumnLayout {
            Layout.alignment: Qt.AlignTop
            spacing: Theme.s1

            Portrait { size: 56; source: duelist.man.portrait; shirt: duelist.man.shirt }
            Meter { Layout.preferredWidth: 56; implicitHeight: 4; value: duelist.man.energy; fill: Theme.energyFill(value) }
        }

        ColumnLayout {
            Layout.alignment: Qt.AlignTop
            spacing: 0

            component Line: AppText {
                Layout.fillWidth: true
                horizontalAlignment: duelist.isRight ? Text.AlignRight : Text.AlignLeft
            }

            Line { text: duelist.man.name; font: Theme.heading; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 12 }
            Line { text: duelist.man.detail; font: Theme.caption; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 10; color: Theme.inkSoft }
            Line { text: duelist.man.today; font: Theme.caption; wrapMode: Text.Wrap; fontSizeMode: Text.Fit; minimumPixelSize: 10; Layout.preferredHeight: Theme.scaled(32); verticalAlignment: Text.AlignTop }
        }
    }
}
