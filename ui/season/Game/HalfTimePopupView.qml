pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

PopupView {
    id: view

    required property HalfTimeView halfTime
    signal resumed

    popup: halfTime
    title: Texts.Get("half_time")
    message: halfTime.advice
    rejectText: ""
    acceptText: Texts.Get("half_time_resume")
    onAccepted: resumed()

    ColumnLayout {
        spacing: Theme.s1

        component Performers: ColumnLayout {
            id: list

            property string title
            property var names

            Layout.fillWidth: true
            Layout.topMargin: Theme.s2
            visible: names.length > 0
            spacing: 2

            AppText { Layout.fillWidth: true; text: list.title; font: Theme.labelStrong }

            Repeater {
                model: list.names

                AppText {
                    required property string modelData

                    Layout.fillWidth: true
                    text: modelData
                    font: Theme.label
                    color: Theme.inkSoft
                    wrapMode: Text.Wrap
                }
            }
        }

        Performers { title: Texts.Get("half_time_best"); names: view.halfTime.topPerformers }
        Performers { title: Texts.Get("half_time_worst"); names: view.halfTime.worstPerformers }
    }
}
