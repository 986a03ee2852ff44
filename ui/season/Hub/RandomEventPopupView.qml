pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Hub

PopupView {
    id: view

    required property RandomEventView event

    popup: event
    title: event.title
    message: event.text
    rejectText: ""
    acceptText: event.closeText
    onAccepted: event.OnCloseClick()

    ColumnLayout {
        spacing: Theme.s2

        RowLayout {
            Layout.topMargin: Theme.s2
            visible: view.event.player !== ""
            spacing: Theme.s3

            Portrait { source: view.event.portrait }
            AppText { Layout.fillWidth: true; text: view.event.player; font: Theme.heading }
        }

        Flow {
            Layout.fillWidth: true
            Layout.topMargin: Theme.s2
            visible: view.event.closeText !== ""
            spacing: Theme.s2

            Repeater {
                model: view.event.rewards

                Tag {
                    required property consequenceRow row

                    text: row.text
                    font: Theme.labelStrong
                    tone: row.isLoss ? Theme.bad : Theme.good
                }
            }
        }

        Repeater {
            model: view.event.choices

            AppButton {
                required property int index
                required property string modelData

                objectName: "Choice" + index
                Layout.fillWidth: true
                Layout.topMargin: index === 0 ? Theme.s2 : 0
                kind: AppButton.Quiet
                text: modelData
                onClicked: view.event.OnChoiceClick(index)
            }
        }
    }
}
