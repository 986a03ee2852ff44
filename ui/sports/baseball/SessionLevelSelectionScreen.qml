pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.baseball

ScreenPage {
    screen: screen
    title: Texts.Get("session_title")
    hasBand: true
    clubColor: screen.color
    foot: ActionBar {
        AppButton {
            objectName: "EnterButton"
            Layout.fillWidth: true
            kind: AppButton.Next
            iconName: screen.lock === "" ? "" : "lock"
            enabled: screen.lock === ""
            text: screen.lock === "" ? screen.price : screen.lock
            onClicked: screen.OnEnterClick()
        }
    }

    SessionLevelSelectionScreen { id: screen }

    Card {
        raised: true
        padding: Theme.s3

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Image {
                Layout.fillWidth: true
                Layout.preferredHeight: 190
                source: screen.background === "" ? "" : screen.background + "&round=7"
                sourceSize { width: width; height: height }
                fillMode: Image.PreserveAspectCrop

                Tag {
                    visible: screen.isWon
                    anchors { right: parent.right; top: parent.top; margins: Theme.s3 }
                    iconName: "emoji_events"
                    text: Texts.Get("session_won")
                    fill: Theme.ink
                    tone: Theme.volt
                }
            }

            RowLayout {
                IconButton { objectName: "PreviousButton"; iconName: "chevron_left"; text: Texts.Get("session_previous"); onClicked: screen.OnPreviousClick() }

                ColumnLayout {
                    spacing: Theme.s2

                    AppText {
                        objectName: "MapName"
                        Layout.fillWidth: true
                        text: screen.name
                        font: Theme.title
                        horizontalAlignment: Text.AlignHCenter
                        wrapMode: Text.Wrap
                    }

                    Row {
                        Layout.alignment: Qt.AlignHCenter
                        spacing: Theme.s1

                        Repeater {
                            model: screen.count

                            Rectangle {
                                required property int index

                                width: 6
                                height: 6
                                radius: 3
                                color: index === screen.selected ? Theme.ink : Theme.line
                            }
                        }
                    }
                }

                IconButton { objectName: "NextMapButton"; iconName: "chevron_right"; text: Texts.Get("session_next"); onClicked: screen.OnNextClick() }
            }

            AppText {
                Layout.fillWidth: true
                Layout.margins: Theme.s1
                text: screen.description
                color: Theme.inkSoft
                lineHeight: 1.2
                wrapMode: Text.Wrap
            }

            RowLayout {
                Layout.margins: Theme.s1

                Stat { name: Texts.Get("session_stops"); value: screen.stops }
                Stat { name: Texts.Get("session_lives"); value: screen.lives }
                Stat { name: Texts.Get("session_reward"); value: screen.reward }
            }
        }
    }

    AppText {
        Layout.fillWidth: true
        text: Texts.Get("session_hint")
        font: Theme.label
        color: Theme.inkSoft
        lineHeight: 1.2
        wrapMode: Text.Wrap
    }
}
