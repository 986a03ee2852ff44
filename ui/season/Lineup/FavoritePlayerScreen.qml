pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("favorite_player_title")
    hasBand: true
    clubColor: screen.card.shirt
    actions: IconButton { objectName: "HelpButton"; iconName: "help_outline"; text: Texts.Get("more_help"); tone: page.tone; opens: "More/Help"; onClicked: screen.OnHelpClick() }

    FavoritePlayerScreen { id: screen }

    PlayerHead { card: screen.card; tone: page.tone }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                AppText { Layout.fillWidth: true; text: screen.goal; font: Theme.heading }
                AppText { objectName: "GoalProgress"; text: screen.progress; font: Theme.figure }
            }

            AppText { Layout.fillWidth: true; visible: text !== ""; text: screen.description; color: Theme.inkSoft; lineHeight: 1.2; wrapMode: Text.Wrap }
            Meter { Layout.fillWidth: true; visible: screen.progress !== ""; value: screen.percentage }

            AppButton {
                objectName: "LevelUpButton"
                Layout.fillWidth: true
                visible: screen.levelUpText !== ""
                kind: AppButton.Next
                text: screen.levelUpText
                onClicked: screen.OnLevelUpClick()
            }

            AppButton {
                objectName: "ResetGoalButton"
                Layout.fillWidth: true
                visible: screen.progress !== ""
                kind: AppButton.Quiet
                text: Texts.Get("favorite_player_reset_goal")
                onClicked: screen.OnResetGoalClick()
            }
        }
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { text: Texts.Get("favorite_player_road"); font: Theme.heading }

            // What each level brings
            Repeater {
                model: Texts.GetAll("favorite_player_awards")

                RowLayout {
                    id: step

                    required property int index
                    required property string modelData
                    readonly property bool isReached: index < screen.level

                    spacing: Theme.s3

                    Rectangle {
                        implicitWidth: 32
                        implicitHeight: 32
                        radius: 16
                        color: step.isReached ? Theme.ink : Theme.sunken

                        Icon { anchors.centerIn: parent; size: 18; name: step.isReached ? "star" : "star_border"; color: step.isReached ? Theme.volt : Theme.inkSoft }
                    }

                    ColumnLayout {
                        spacing: 0

                        AppText { text: Texts.Get("favorite_player_level") + " " + (step.index + 2); font: Theme.caption; color: Theme.inkSoft }
                        AppText { Layout.fillWidth: true; text: step.modelData; wrapMode: Text.Wrap }
                    }
                }
            }
        }
    }

    Confetti { falls: screen.success.isShown; clubColor: screen.card.shirt }

    PopupView {
        popup: screen.success
        title: screen.successTitle
        message: screen.successText
        rejectText: ""
        acceptText: Texts.Get("close")
        onAccepted: screen.success.Hide()
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
