pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Clubhouse

ScreenPage {
    screen: screen
    title: screen.club.name
    crest: screen.club.crest
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background

    RivalryScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            RowLayout {
                spacing: Theme.s3

                Portrait { size: 72; source: screen.portrait; shirt: screen.club.color }
                AppText { objectName: "RivalCoach"; Layout.fillWidth: true; text: screen.coach; font: Theme.title; wrapMode: Text.Wrap }
            }

            RowLayout {
                spacing: Theme.s3

                Stat { objectName: "TeamRecordLabel"; name: Texts.Get("rivalry_record"); value: screen.record }
                Stat { name: Texts.Get("rivalry_level"); value: screen.level }
                Stat { objectName: "ReputationLabel"; name: Texts.Get("rivalry_reputation"); value: screen.reputation }
            }
        }
    }

    // What the secrets were about
    Card {
        visible: screen.sum !== ""

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s3

                Rectangle {
                    implicitWidth: 40
                    implicitHeight: 40
                    radius: 12
                    color: Theme.ink

                    Icon { anchors.centerIn: parent; size: 22; name: "lightbulb_outline"; color: Theme.volt }
                }

                AppText { Layout.fillWidth: true; text: Texts.Get("rivalry_sum_title"); font: Theme.title; wrapMode: Text.Wrap }
            }

            AppText { objectName: "Sum"; Layout.fillWidth: true; text: screen.sum; lineHeight: 1.3; wrapMode: Text.Wrap }
        }
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            ColumnLayout {
                spacing: 2

                AppText { Layout.fillWidth: true; text: Texts.Get("rivalry_secrets_title"); font: Theme.title; wrapMode: Text.Wrap }
                AppText { objectName: "UnlockedSecretsLabel"; Layout.fillWidth: true; text: screen.unlockedSecrets; font: Theme.label; color: Theme.inkSoft }
            }

            Repeater {
                model: screen.secrets

                RowLayout {
                    id: secret

                    required property int index
                    required property string modelData
                    readonly property bool isKnown: modelData !== ""

                    objectName: "Secret" + index
                    spacing: Theme.s3

                    Rectangle {
                        Layout.alignment: Qt.AlignTop
                        implicitWidth: 32
                        implicitHeight: 32
                        radius: 16
                        color: secret.isKnown ? Theme.ink : Theme.sunken

                        AppText { visible: secret.isKnown; anchors.centerIn: parent; text: secret.index + 1; font: Theme.labelStrong; color: Theme.inverse }
                        Icon { visible: !secret.isKnown; anchors.centerIn: parent; size: 16; name: "lock_outline"; color: Theme.inkSoft }
                    }

                    AppText {
                        Layout.fillWidth: true
                        Layout.minimumHeight: 32
                        text: secret.isKnown ? secret.modelData : Texts.GetAll("rivalry_secret_questions")[secret.index]
                        font: Theme.body
                        color: secret.isKnown ? Theme.ink : Theme.inkSoft
                        lineHeight: 1.25
                        wrapMode: Text.Wrap
                    }
                }
            }
        }
    }
}
