pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

PopupView {
    id: view

    required property MatchBreak pause

    popup: pause
    title: pause.title
    message: pause.advice
    rejectText: ""
    acceptText: pause.resumeText

    ColumnLayout {
        spacing: Theme.s1

        component Performers: ColumnLayout {
            id: list

            property string title
            property var players

            Layout.fillWidth: true
            Layout.topMargin: Theme.s2
            visible: players.length > 0
            spacing: Theme.s2

            AppText { Layout.fillWidth: true; text: list.title; font: Theme.labelStrong }

            Repeater {
                model: list.players

                RowLayout {
                    id: performer

                    required property notablePlayer modelData

                    spacing: Theme.s3

                    Portrait { size: 36; source: performer.modelData.portrait; shirt: performer.modelData.shirt }

                    ColumnLayout {
                        spacing: 0

                        AppText { Layout.fillWidth: true; text: performer.modelData.name }
                        AppText { Layout.fillWidth: true; text: performer.modelData.stats; font: Theme.caption; color: Theme.inkSoft; wrapMode: Text.Wrap }
                    }
                }
            }
        }

        Performers { title: Texts.Get("half_time_best"); players: view.pause.topPerformers }
        Performers { title: Texts.Get("half_time_worst"); players: view.pause.worstPerformers }
    }
}
