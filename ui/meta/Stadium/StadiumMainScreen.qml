pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    id: page

    screen: screen
    title: screen.name
    hasBand: true
    actions: IconButton {
        objectName: "RenameButton"
        iconName: "edit"
        text: Texts.Get("stadium_rename_title")
        tone: page.tone
        onClicked: screen.OnRenameClick()
    }

    StadiumMainScreen { id: screen }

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

            RowLayout {
                Layout.alignment: Qt.AlignHCenter
                spacing: 2
                Accessible.role: Accessible.StaticText
                Accessible.name: Texts.Get("stadium_level") + " " + screen.level

                Repeater {
                    model: screen.levels

                    Icon {
                        required property int index

                        objectName: index < screen.level ? "LevelStar" : ""
                        size: 20
                        name: index < screen.level ? "star" : "star_border"
                        color: index < screen.level ? Theme.ink : Theme.inkFaint
                    }
                }
            }

            RowLayout {
                spacing: Theme.s3

                Stat { objectName: "Money"; name: Texts.Get("stadium_money"); value: screen.money }
                Stat { objectName: "Seats"; name: Texts.Get("stadium_seats"); value: screen.seats }
                Stat { objectName: "Bonus"; name: Texts.Get("stadium_bonus"); value: screen.bonus; visible: value !== "" }
            }
        }
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s1

            RowLayout {
                spacing: Theme.s3

                AppText { Layout.fillWidth: true; text: screen.lastGame === "" ? Texts.Get("stadium_last_game") : screen.lastGame; font: Theme.heading; wrapMode: Text.Wrap }
                AppText { objectName: "LastMoney"; visible: text !== ""; text: screen.lastMoney; font: Theme.figure; color: Theme.good }
            }

            AppText { objectName: "LastCrowd"; Layout.fillWidth: true; text: screen.lastCrowd; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            Notice { objectName: "Building"; Layout.topMargin: Theme.s2; text: screen.building; iconName: "construction" }
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "AddShopButton"
                text: Texts.Get("stadium_shops")
                detail: screen.shops
                leading: IconDisc { name: "storefront" }
                chevron: true
                onClicked: screen.OnAddShopClick()
            }

            AppButton {
                objectName: "UnlockSpotButton"
                visible: screen.spotPrice !== ""
                Layout.fillWidth: true
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                Layout.bottomMargin: Theme.s2
                kind: AppButton.Quiet
                enabled: screen.canPaySpot
                text: Texts.Get("stadium_unlock_shop_spot") + " · " + screen.spotPrice
                onClicked: screen.OnUnlockShopSpotClick()
            }

            ListCell {
                objectName: "AddDecorationButton"
                text: Texts.Get("stadium_decorations")
                detail: screen.decorations
                leading: IconDisc { name: "local_florist" }
                chevron: true
                onClicked: screen.OnAddDecorationClick()
            }

            ListCell {
                objectName: "FoodButton"
                text: Texts.Get("stadium_menu")
                detail: screen.menu
                leading: IconDisc { name: "restaurant_menu" }
                chevron: true
                onClicked: screen.OnFoodClick()
            }

            ListCell {
                objectName: "AddEventButton"
                text: Texts.Get("stadium_events")
                detail: screen.event
                leading: IconDisc { name: "local_activity" }
                chevron: screen.canAddEvent
                onClicked: screen.OnAddEventClick()
            }

            ListCell {
                objectName: "KitchenButton"
                visible: screen.kitchen !== ""
                text: Texts.Get("kitchen")
                detail: screen.kitchen
                leading: IconDisc { name: "soup_kitchen" }
                chevron: true
                onClicked: screen.OnKitchenClick()
            }

            ListCell {
                objectName: "SouvenirsButton"
                visible: screen.monuments !== ""
                text: Texts.Get("souvenirs")
                detail: screen.monuments
                leading: IconDisc { name: "emoji_events" }
                chevron: true
                onClicked: screen.OnSouvenirsClick()
            }

            ListCell {
                objectName: "MuseumButton"
                visible: screen.museum !== ""
                text: Texts.Get("museum")
                detail: screen.museum
                leading: IconDisc { name: "museum" }
                chevron: true
                onClicked: screen.OnMuseumClick()
            }

            ListCell {
                objectName: "ReportButton"
                text: Texts.Get("stadium_report")
                detail: Texts.Get("stadium_report_hint")
                leading: IconDisc { name: "assessment" }
                chevron: true
                onClicked: screen.OnReportClick()
            }
        }
    }

    Card {
        visible: screen.canGrow

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: Texts.Get("stadium_upgrade"); font: Theme.heading }
            Meter { Layout.fillWidth: true; implicitHeight: 10; value: screen.upgradeShare; to: 1 }
            AppText { Layout.fillWidth: true; text: screen.upgradeText; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap; lineHeight: 1.2 }

            AppButton {
                objectName: "UpgradeButton"
                Layout.fillWidth: true
                kind: screen.canPayUpgrade ? AppButton.Next : AppButton.Quiet
                enabled: screen.canPayUpgrade
                text: Texts.Get("stadium_upgrade_build")
                onClicked: screen.OnUpgradeClick()
            }
        }
    }

    ConfirmPopupView { confirm: screen.confirmPopup }
    StadiumNameSheetView { sheet: screen.nameSheet }
}
