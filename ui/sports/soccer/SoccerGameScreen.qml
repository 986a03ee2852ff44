pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.soccer

MatchPage {
    match: screen
    scoreWidth: 124
    controls: [
        IconButton { objectName: "StrategiesButton"; iconName: "tune"; text: Texts.Get("strategies_title"); fill: Theme.sunken; onClicked: screen.OnChangeStrategiesClick() },
        IconButton { objectName: "SubButton"; iconName: "swap_vert"; text: Texts.Get("game_replace"); fill: Theme.sunken; badge: screen.remainingSubs; onClicked: screen.OnSubClick() }
    ]

    SoccerGameScreen { id: screen }

    MatchPitch { Layout.fillWidth: true; raised: true; game: screen }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Item {
                Layout.fillWidth: true
                implicitHeight: Theme.scaled(40)

                StepTrail { width: parent.width; anchors.verticalCenter: parent.verticalCenter; icons: ["shield", "sync_alt", "directions_run", "sports_soccer"]; current: Math.max(0, screen.ballLine - 1) }
                MessageCard {
                    anchors.fill: parent
                    message: screen.message
                    crest: screen.isHomeMessage ? screen.home.crest : screen.away.crest
                    isUrgent: screen.scorer !== ""
                }
            }

            RowLayout {
                spacing: Theme.s2

                Crest { source: screen.isHomeAction ? screen.home.crest : screen.away.crest; size: 26 }
                AppText { objectName: "Action"; Layout.fillWidth: true; text: screen.action; font: Theme.heading }
            }

            Meter { Layout.fillWidth: true; value: screen.progress }
        }
    }

    MatchReportView {
        match: screen

        AppText { text: Texts.Get("match_pressure"); font: Theme.label; color: Theme.inkSoft }
        PressureChart { values: screen.pressure; homeColor: screen.home.color; awayColor: screen.away.color }
    }

    StrategyPickerView { picker: screen.strategyPicker }
    SubstitutePickerView { picker: screen.subPicker }
}
