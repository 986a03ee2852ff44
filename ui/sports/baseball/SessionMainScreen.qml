pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.baseball

ScreenPage {
    screen: screen
    title: screen.name
    hasBand: true
    clubColor: screen.color
    picture: screen.background

    SessionMainScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                visible: screen.stage === SessionMainScreen.Playing

                AppText { objectName: "Progress"; Layout.fillWidth: true; text: screen.progress; font: Theme.title }

                // Many hearts become one with a number.
                Row {
                    id: hearts

                    readonly property bool areMany: screen.lives > 5

                    objectName: "Lives"
                    spacing: areMany ? Theme.s1 : 0
                    Accessible.role: Accessible.StaticText
                    Accessible.name: Texts.Get("session_lives") + " " + screen.lives

                    AppText { visible: hearts.areMany; anchors.verticalCenter: parent.verticalCenter; text: screen.lives; font: Theme.title }

                    Repeater {
                        model: hearts.areMany ? 1 : Math.max(screen.lives, screen.startingLives)

                        Icon {
                            required property int index

                            name: index < screen.lives ? "favorite" : "favorite_border"
                            color: index < screen.lives ? Theme.bad : Theme.inkFaint
                        }
                    }
                }
            }

            AppText {
                visible: screen.stage === SessionMainScreen.Playing
                Layout.fillWidth: true
                text: Texts.Get("session_pick_hint")
                font: Theme.label
                color: Theme.inkSoft
                wrapMode: Text.Wrap
            }

            ColumnLayout {
                id: end

                readonly property bool isWon: screen.stage === SessionMainScreen.Won

                visible: screen.stage !== SessionMainScreen.Playing
                spacing: Theme.s3

                Rectangle {
                    Layout.alignment: Qt.AlignHCenter
                    implicitWidth: 96
                    implicitHeight: 96
                    radius: 48
                    color: end.isWon ? Theme.ink : Theme.sunken

                    Icon { anchors.centerIn: parent; size: 52; name: end.isWon ? "emoji_events" : "directions_bus"; color: end.isWon ? Theme.volt : Theme.inkSoft }
                }

                component Line: AppText { Layout.fillWidth: true; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }

                Line { text: Texts.Get(end.isWon ? "session_map_won" : "session_map_lost"); font: Theme.headline }
                Line { text: end.isWon ? screen.reward : Texts.Get("session_map_lost_hint"); color: Theme.inkSoft }

                AppButton {
                    objectName: "EndButton"
                    Layout.fillWidth: true
                    kind: AppButton.Next
                    text: Texts.Get(end.isWon ? "session_map_won_done" : "session_map_lost_done")
                    onClicked: screen.OnEndClick()
                }
            }
        }
    }

    SessionMapView {
        Layout.fillWidth: true
        screen: screen
        onClicked: index => screen.OnNodeClick(index)
    }

    Confetti { falls: screen.stage === SessionMainScreen.Won; clubColor: screen.color }
    SessionLevelDetailsView { details: screen.details; onPlayed: screen.OnPlaySelectedNodeClick() }
}
