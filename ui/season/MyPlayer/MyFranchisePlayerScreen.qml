pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    id: page

    screen: screen
    hasBand: true
    clubColor: screen.club.color
    actions: IconButton {
        objectName: "HelpButton"
        iconName: "help_outline"
        text: Texts.Get("my_player_help")
        tone: page.tone
        opens: "More/Help"
        onClicked: screen.OnHelpClick()
    }

    MyFranchisePlayerScreen { id: screen }

    RowLayout {
        id: head

        Layout.bottomMargin: Theme.s1
        spacing: Theme.s4

        Portrait { size: head.parent?.width < Theme.scaled(330) ? 64 : 88; source: screen.portrait; shirt: screen.club.color }

        ColumnLayout {
            spacing: 0

            AppText { Layout.fillWidth: true; visible: text !== ""; text: screen.nickname; font: Theme.heading; color: page.tone }

            AppText {
                objectName: "PlayerName"
                Layout.fillWidth: true
                text: screen.name
                font: Theme.headline
                fontSizeMode: Text.HorizontalFit
                minimumPixelSize: Theme.title.pixelSize
                color: page.tone
            }

            AppText { Layout.fillWidth: true; text: screen.position; font: Theme.label; wrapMode: Text.Wrap; maximumLineCount: 2; color: page.tone }
            AppText { Layout.fillWidth: true; text: screen.careerScore; font: Theme.label; color: page.tone }
        }

        RatingBadge { size: RatingBadge.Large; value: screen.rating }
    }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                Stat { objectName: "Points"; name: Texts.Get("my_player_points"); value: screen.points }
                AppText { Layout.alignment: Qt.AlignBottom; text: Texts.Get("my_player_lesson"); font: Theme.caption; color: Theme.inkSoft }
            }

            Repeater {
                model: screen.skills

                RowLayout {
                    id: skill

                    required property int index
                    required property lessonRow row

                    spacing: Theme.s3

                    StatProgressView { name: skill.row.name + (skill.row.bonus === "" ? "" : " " + skill.row.bonus); rating: skill.row.rating }

                    AppButton {
                        objectName: "UpgradeButton" + skill.index
                        Layout.preferredWidth: Theme.scaled(84)
                        visible: skill.row.price !== ""
                        kind: skill.row.isAffordable ? AppButton.Solid : AppButton.Quiet
                        text: skill.row.price
                        font: Theme.labelStrong
                        Accessible.name: Texts.Get("my_player_upgrade") + " " + skill.row.name
                        onClicked: screen.OnUpgradeStatClick(skill.index)
                    }
                }
            }
        }
    }

    Notice { objectName: "Injury"; text: screen.injury; iconName: "healing" }
    Notice { text: screen.ageNotice; iconName: "directions_walk" }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: Texts.Get("my_player_season"); font: Theme.title }

            RowLayout {
                spacing: Theme.s2

                Repeater {
                    model: screen.figureNames

                    Stat {
                        required property int index
                        required property string modelData

                        name: modelData
                        value: screen.figures[index] ?? ""
                    }
                }
            }

            AppText { Layout.fillWidth: true; visible: text !== ""; text: screen.lastGame; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
        }
    }

    Card {
        horizontalPadding: 0

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            AppText { Layout.fillWidth: true; Layout.leftMargin: Theme.s4; text: Texts.Get("my_player_approvals"); font: Theme.title }

            Repeater {
                model: screen.approvals

                ListCell {
                    id: approval

                    required property approvalRow row

                    enabled: false
                    text: row.who
                    detail: row.hint
                    trailing: AppText { text: approval.row.score > 0 ? approval.row.score + "%" : "–"; font: Theme.figure }
                }
            }
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "ItemsButton"
                text: screen.itemName
                detail: screen.itemHint
                chevron: true
                leading: [
                    IconDisc { visible: screen.itemPicture === ""; name: "shopping_cart" },
                    Image { visible: screen.itemPicture !== ""; source: screen.itemPicture; sourceSize { width: 40; height: 40 } }
                ]
                onClicked: screen.OnItemsClick()
            }

            ListCell {
                objectName: "SponsorButton"
                text: screen.sponsorName
                detail: screen.sponsorHint
                chevron: true
                leading: IconDisc { name: screen.sponsorIcon }
                onClicked: screen.OnSponsorClick()
            }

            ListCell {
                objectName: "BadgesButton"
                text: screen.badge.name
                detail: screen.badge.description
                chevron: true
                leading: BadgeIcon { implicitWidth: 40; implicitHeight: 40; row: screen.badge }
                onClicked: screen.OnBadgesClick()
            }

            ListCell {
                objectName: "FriendsButton"
                visible: screen.friends !== ""
                text: Texts.Get("my_player_friends")
                detail: screen.friends
                chevron: true
                leading: IconDisc { name: "people" }
                trailing: Rectangle { visible: screen.hasNewMessages; anchors.verticalCenter: parent?.verticalCenter; width: 8; height: 8; radius: 4; color: Theme.bad }
                onClicked: screen.OnFriendsClick()
            }

            ListCell {
                objectName: "LegendButton"
                text: Texts.Get("my_player_legend")
                detail: screen.legendHint
                chevron: true
                leading: IconDisc { name: "person_add" }
                onClicked: screen.OnBuyLegendFranchisePointsClick()
            }

            ListCell {
                objectName: "AskForTradeButton"
                text: Texts.Get("my_player_ask_trade")
                detail: Texts.Get("my_player_ask_trade_hint")
                chevron: true
                leading: IconDisc { name: "swap_horiz" }
                onClicked: screen.OnAskForTradeClick()
            }

            ListCell {
                objectName: "DetailsButton"
                text: Texts.Get("my_player_details")
                detail: screen.detailsHint
                chevron: true
                leading: IconDisc { name: "person" }
                onClicked: screen.OnSeePlayerDetailsClick()
            }
        }
    }

    PopupView {
        popup: screen.upgradeDialog
        title: screen.upgradeTitle
        message: screen.upgradeHint
        acceptText: screen.canUpgrade ? Texts.Get("my_player_upgrade") : ""
        onAccepted: screen.OnUpgradeValidateClick()

        TabStrip {
            objectName: "Quantities"
            labels: ["+1", "+5", "+10"]
            current: screen.upgradeChoice
            onClicked: index => screen.OnUpgradeChangeQuantityClick(index)
        }
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
