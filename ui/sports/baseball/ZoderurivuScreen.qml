pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.baseball

// It is dark down there. Each game that is won puts a lamp on again.
ScreenPage {
    screen: screen
    title: Texts.Get("zoderurivu")
    hasBand: true
    clubColor: Theme.ink

    ZoderurivuScreen { id: screen }

    component Part: ColumnLayout {
        required property int of

        visible: screen.page === of
        opacity: visible ? 1 : 0
        spacing: Theme.s4

        Behavior on opacity {
            NumberAnimation { duration: Theme.slow }
        }
    }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            // The old diamond at night, and the ball that he has kept
            Rectangle {
                id: field

                Layout.fillWidth: true
                implicitHeight: 208
                radius: Theme.radiusControl
                color: Theme.ink
                clip: true

                Row {
                    anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: Theme.s3 }
                    spacing: Theme.s2

                    Repeater {
                        model: screen.games

                        Rectangle {
                            id: lamp

                            required property int index
                            readonly property bool isLit: index < screen.wins
                            readonly property bool isOut: !isLit && index < screen.wins + screen.losses

                            width: 20
                            height: 20
                            radius: 10
                            color: isLit ? Theme.volt : "transparent"
                            border { width: isLit ? 0 : 1; color: Theme.inkSoft }

                            Icon {
                                visible: lamp.isLit || lamp.isOut
                                anchors.centerIn: parent
                                size: 14
                                name: lamp.isLit ? "check" : "close"
                                color: lamp.isLit ? Theme.ink : Theme.inverseSoft
                            }
                        }
                    }
                }

                Rectangle {
                    id: infield

                    anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: parent.verticalCenter; verticalCenterOffset: Theme.s4 }
                    width: 96
                    height: 96
                    rotation: 45
                    color: "transparent"
                    border { width: 2; color: Theme.inkSoft }
                    antialiasing: true

                    Repeater {
                        model: 4

                        Rectangle {
                            required property int index

                            x: (index % 2) * infield.width - width / 2
                            y: Math.floor(index / 2) * infield.height - height / 2
                            width: 10
                            height: 10
                            color: Theme.inverseSoft
                            antialiasing: true
                        }
                    }
                }

                Rectangle {
                    anchors.centerIn: infield
                    width: 30
                    height: 30
                    radius: 15
                    color: Theme.inkSoft

                    Rectangle {
                        visible: !screen.isWon
                        anchors.centerIn: parent
                        width: 12
                        height: 12
                        radius: 6
                        color: Theme.volt
                    }
                }
            }

            Part {
                of: ZoderurivuScreen.FirstDialog

                AppText { objectName: "FirstDialogText"; Layout.fillWidth: true; text: screen.firstDialog; lineHeight: 1.3; wrapMode: Text.Wrap }
                AppButton { objectName: "ContinueButton"; Layout.fillWidth: true; kind: AppButton.Next; text: Texts.Get("zoderurivu_continue"); onClicked: screen.OnContinueFirstDialogClick() }
            }

            Part {
                of: ZoderurivuScreen.Offer

                AppText { Layout.fillWidth: true; text: Texts.Get("zoderurivu_offer_title"); font: Theme.title; wrapMode: Text.Wrap }
                AppText { Layout.fillWidth: true; text: Texts.Get("zoderurivu_offer"); lineHeight: 1.3; wrapMode: Text.Wrap }
                AppButton { objectName: "AcceptButton"; Layout.fillWidth: true; kind: AppButton.Next; text: Texts.Get("zoderurivu_accept"); onClicked: screen.OnAcceptToPlayZoderurivu() }
                AppButton { objectName: "RefuseButton"; Layout.fillWidth: true; kind: AppButton.Quiet; text: Texts.Get("zoderurivu_refuse"); onClicked: screen.OnRefuseToPlayZoderurivu() }
            }

            Part {
                of: ZoderurivuScreen.Record

                ColumnLayout {
                    spacing: 0

                    AppText { Layout.fillWidth: true; text: Texts.Get("zoderurivu_record"); font: Theme.label; color: Theme.inkSoft }
                    AppText { objectName: "ZoderurivuRecord"; Layout.fillWidth: true; text: screen.record; font: Theme.headline }
                }

                AppText { objectName: "AmbiantText"; Layout.fillWidth: true; text: screen.ambience; lineHeight: 1.3; wrapMode: Text.Wrap }
                AppButton { objectName: "RetryButton"; visible: screen.canRetry; Layout.fillWidth: true; kind: AppButton.Next; text: Texts.Get("zoderurivu_retry"); onClicked: screen.OnRetryZoderurivuClick() }
            }
        }
    }
}
