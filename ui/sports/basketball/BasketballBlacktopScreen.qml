pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.basketball

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("clubhouse_street")
    hasBand: true
    clubColor: Theme.dusk

    BasketballBlacktopScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Image {
                Layout.fillWidth: true
                Layout.preferredHeight: width / 2
                source: screen.picture === "" ? "" : screen.picture + "&round=10"
                sourceSize { width: 640; height: 320 }
            }

            AppText { Layout.fillWidth: true; text: Texts.Get("street_hint"); color: Theme.inkSoft; lineHeight: 1.2; wrapMode: Text.Wrap }
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.opponents

                BlacktopCell { onClicked: screen.OnTeamClick(row.id) }
            }
        }
    }
}
