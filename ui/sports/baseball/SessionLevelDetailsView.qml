pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.baseball

SheetView {
    id: view

    required property SessionLevelDetailsDialog details
    signal played

    popup: details

    ColumnLayout {
        spacing: Theme.s4

        RowLayout {
            Layout.topMargin: Theme.s4
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            spacing: Theme.s4

            Crest { source: view.details.club.crest; size: 72 }

            ColumnLayout {
                spacing: Theme.s2

                AppText { Layout.fillWidth: true; text: view.details.club.name; font: Theme.title; wrapMode: Text.Wrap }

                GridLayout {
                    columns: 2
                    columnSpacing: Theme.s3
                    rowSpacing: 2

                    AppText { text: Texts.Get("session_batting"); font: Theme.label; color: Theme.inkSoft }
                    Stars { objectName: "BattingStars"; level: view.details.battingStars }
                    AppText { text: Texts.Get("session_pitching"); font: Theme.label; color: Theme.inkSoft }
                    Stars { objectName: "PitchingStars"; level: view.details.pitchingStars }
                }
            }
        }

        Repeater {
            model: view.details.modifiers

            Notice {
                required property string modelData

                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                iconName: "auto_awesome"
                text: modelData
            }
        }

        AppButton {
            objectName: "PlayLevelButton"
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            kind: AppButton.Next
            iconName: "play_arrow"
            text: Texts.Get("session_play")
            onClicked: view.played()
        }
    }
}
