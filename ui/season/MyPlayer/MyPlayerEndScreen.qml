pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    id: page

    screen: screen
    title: screen.name
    hasBand: true
    clubColor: screen.club.color
    foot: ActionBar {
        AppButton {
            objectName: "CoachButton"
            Layout.fillWidth: true
            Layout.preferredWidth: 1
            kind: AppButton.Quiet
            text: Texts.Get("my_player_end_coach")
            onClicked: screen.OnStartCareerManagerClick()
        }

        AppButton {
            objectName: "ChildButton"
            Layout.fillWidth: true
            Layout.preferredWidth: 1
            kind: AppButton.Next
            text: Texts.Get("my_player_end_child")
            onClicked: screen.OnPlayWithChildClick()
        }
    }

    MyPlayerEndScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s2

            Portrait { Layout.alignment: Qt.AlignHCenter; size: 96; source: screen.portrait; shirt: screen.club.color }
            AppText { Layout.fillWidth: true; text: Texts.Get("my_player_end_hint"); color: Theme.inkSoft; wrapMode: Text.Wrap; horizontalAlignment: Text.AlignHCenter }
            CountingText { objectName: "Score"; Layout.fillWidth: true; value: screen.score; font: Theme.score; horizontalAlignment: Text.AlignHCenter }
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.figureNames

                ListCell {
                    id: cell

                    required property int index
                    required property string modelData

                    enabled: false
                    text: modelData
                    textFont: Theme.body
                    trailing: [
                        AppText { visible: text !== ""; text: screen.figures[cell.index] ?? ""; font: Theme.figure },
                        Icon { visible: screen.figures[cell.index] === ""; name: "star" }
                    ]
                }
            }

            ListCell {
                objectName: "DetailsButton"
                text: Texts.Get("my_player_details")
                chevron: true
                onClicked: screen.OnSeePlayerDetailsClick()
            }
        }
    }

    AppText { Layout.fillWidth: true; text: Texts.Get("my_player_end_choice"); font: Theme.label; color: Theme.inkSoft; lineHeight: 1.25; wrapMode: Text.Wrap }

    Confetti { falls: true; clubColor: screen.club.color }
    LoadingVeil { icon: screen.ball; shown: screen.isStartingSeason; text: Texts.Get("end_season_starting") }
}
