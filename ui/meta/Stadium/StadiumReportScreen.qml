pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    screen: screen
    title: Texts.Get("stadium_report")

    StadiumReportScreen { id: screen }

    component Line: RowLayout {
        id: line

        property string name
        property string value

        Layout.leftMargin: Theme.s4
        Layout.rightMargin: Theme.s4
        Layout.minimumHeight: Theme.touch

        AppText { Layout.fillWidth: true; text: line.name; font: Theme.body }
        AppText { text: line.value; font: Theme.figure }
    }

    Card {
        RowLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Stat { objectName: "LastAttendance"; name: Texts.Get("stadium_attendance_last"); value: screen.lastAttendance }
            Stat { objectName: "AverageAttendance"; name: Texts.Get("stadium_attendance_average"); value: screen.averageAttendance }
            Stat { objectName: "TicketHolders"; name: Texts.Get("stadium_season_ticket_holders"); value: screen.ticketHolders }
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "PricesButton"
                text: Texts.Get("stadium_prices_title")
                detail: screen.prices
                leading: IconDisc { name: "local_offer" }
                chevron: true
                onClicked: screen.OnPricesClick()
            }

            StadiumTill {
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                Layout.minimumHeight: Theme.touch
                money: screen.money
            }
        }
    }

    Card {
        objectName: "Shirts"
        visible: screen.shirts !== ""
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Line { name: Texts.Get("stadium_shirts"); value: screen.shirts }

            Repeater {
                model: screen.shirtNames

                Line {
                    required property int index
                    required property string modelData

                    name: modelData
                    value: screen.shirtCounts[index]
                }
            }
        }
    }

    Notice { objectName: "Tourists"; text: screen.tourists; iconName: "luggage" }

    Card {
        visible: screen.extension !== ""

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: Texts.Get("stadium_upgrade"); font: Theme.heading }
            AppText { objectName: "Extension"; Layout.fillWidth: true; text: screen.extension; font: Theme.label; color: Theme.inkSoft; lineHeight: 1.2; wrapMode: Text.Wrap }

            AppButton {
                objectName: "ExtensionBuildButton"
                visible: screen.canBuild
                Layout.fillWidth: true
                kind: AppButton.Next
                text: Texts.Get("stadium_upgrade_build")
                onClicked: screen.OnExtensionBuildClick()
            }
        }
    }

    SectionTitle { text: Texts.Get("stadium_rankings") }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.places

                Line {
                    required property int index
                    required property string modelData

                    name: Texts.GetAll("stadium_award_names")[index]
                    value: modelData
                }
            }

            AppButton {
                objectName: "RankingsButton"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: Theme.s2
                kind: AppButton.Quiet
                opens: "Stadium/StadiumRankings"
                text: Texts.Get("stadium_rankings_all")
                onClicked: screen.OnRankingsClick()
            }
        }
    }

    StadiumPricesSheetView { sheet: screen.pricesSheet }
    ConfirmPopupView { confirm: screen.confirmPopup }
}
