pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.basketball

MatchPage {
    match: screen
    shape: 28 / 15
    controls: [
        IconButton { objectName: "StrategiesButton"; iconName: "tune"; text: Texts.Get("strategies_title"); fill: Theme.sunken; onClicked: screen.OnChangeStrategiesClick() },
        IconButton {
            objectName: "TimeoutButton"
            enabled: screen.remainingTimeouts > 0 && !screen.isOver
            iconName: "timer"
            text: Texts.Get("game_timeout")
            fill: Theme.sunken
            badge: screen.remainingTimeouts
            onClicked: screen.OnTimeoutClick()
        }
    ]

    BasketballGameScreen { id: screen }

    BasketballCourtView { Layout.fillWidth: true; raised: true; court: screen.court; moment: screen.moment; score: screen.score }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText {
                objectName: "Action"
                Layout.fillWidth: true
                Layout.preferredHeight: Theme.scaled(40)
                text: screen.action
                font: Theme.heading
                fontSizeMode: Text.HorizontalFit
                minimumPixelSize: Theme.label.pixelSize
                horizontalAlignment: Text.AlignHCenter
            }

            RowLayout {
                spacing: Theme.s2

                Repeater {
                    model: screen.onFloor

                    ColumnLayout {
                        id: man

                        required property onFloorRow row

                        Layout.fillWidth: true
                        Layout.preferredWidth: 1
                        spacing: Theme.s1

                        AppText { Layout.fillWidth: true; text: man.row.name; font: Theme.caption; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 11; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter }
                        Meter { Layout.fillWidth: true; value: man.row.energy; fill: Theme.energyFill(value) }
                    }
                }
            }

            AppText { Layout.fillWidth: true; Layout.topMargin: Theme.s1; text: screen.lead; font: Theme.labelStrong }

            LeadChart { // what the commentator covers can wait
                Layout.fillWidth: true
                leads: screen.leads
                homeColor: screen.home.color
                awayColor: screen.away.color

                MessageCard { anchors.fill: parent; message: screen.message; crest: screen.messageCrest }
            }
        }
    }

    MatchReportView { match: screen }

    TimeoutSheetView { timeout: screen.timeoutSheet; onTacticsClicked: screen.OnChangeStrategiesClick() }
    StringPickerView { picker: screen.timeoutSheet.replaceDropdown }
    StrategyPickerView { picker: screen.strategyPicker }
}
