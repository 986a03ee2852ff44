pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    screen: screen
    title: screen.name
    hasBand: true
    foot: ActionBar {
        visible: screen.hasNeighbours

        AppButton { objectName: "PreviousButton"; Layout.fillWidth: true; kind: AppButton.Quiet; iconName: "arrow_back"; text: Texts.Get("souvenirs_previous"); onClicked: screen.OnPreviousSouvenirClick() }
        AppButton { objectName: "NextButton"; Layout.fillWidth: true; kind: AppButton.Quiet; iconName: "arrow_forward"; text: Texts.Get("souvenirs_next"); onClicked: screen.OnNextSouvenirClick() }
    }

    StadiumSouvenirDetailsScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Rectangle {
                Layout.alignment: Qt.AlignHCenter
                Layout.topMargin: Theme.s4
                implicitWidth: 112
                implicitHeight: 112
                radius: 56
                color: Theme.washOf(screen.tone)

                Icon { anchors.centerIn: parent; size: 64; name: screen.icon; color: Theme.textOf(screen.tone) }
            }

            AppText { Layout.fillWidth: true; text: screen.honour; font: Theme.heading; color: Theme.textOf(screen.tone); horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
            AppText { objectName: "Description"; Layout.fillWidth: true; text: screen.text; font: Theme.body; lineHeight: 1.3; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; text: screen.place; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
        }
    }
}
