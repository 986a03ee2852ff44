pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

PopupView {
    id: view

    required property DailyBonusView bonus

    popup: bonus
    title: bonus.reward === "" ? Texts.Get("daily_bonus_title") : bonus.reward
    message: bonus.legendaryPlayerLabel
    rejectText: ""
    acceptText: Texts.Get("close")
    onAccepted: bonus.Hide()

    ColumnLayout {
        spacing: Theme.s3

        GridLayout {
            Layout.fillWidth: true
            columns: 5
            columnSpacing: Theme.s2
            rowSpacing: Theme.s2

            Repeater {
                model: 10

                Rectangle {
                    id: day

                    required property int index
                    readonly property bool isTaken: index < view.bonus.currentBonusDay

                    Layout.fillWidth: true
                    Layout.preferredWidth: 1
                    implicitHeight: Theme.touch
                    radius: Theme.radiusControl
                    color: isTaken ? Theme.ink : Theme.sunken

                    AppText {
                        anchors.centerIn: parent
                        visible: !day.isTaken && day.index < 9
                        text: day.index + 1
                        font: Theme.labelStrong
                    }

                    Icon {
                        anchors.centerIn: parent
                        visible: day.isTaken || day.index === 9
                        size: 20
                        name: day.isTaken ? "check" : "star"
                        color: day.isTaken ? Theme.volt : Theme.ink
                    }
                }
            }
        }

        AppText {
            id: countdown

            Layout.fillWidth: true
            text: view.bonus.GetNextBonusLabel()
            font: Theme.label
            color: Theme.inkSoft
            horizontalAlignment: Text.AlignHCenter

            Timer {
                running: true
                repeat: true
                onTriggered: countdown.text = view.bonus.GetNextBonusLabel()
            }
        }
    }
}
