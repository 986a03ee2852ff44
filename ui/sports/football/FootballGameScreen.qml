pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.football

MatchPage {
    match: screen
    controls: IconButton { objectName: "StrategiesButton"; iconName: "tune"; text: Texts.Get("strategies_title"); fill: Theme.sunken; onClicked: screen.OnChangeStrategiesClick() }

    FootballGameScreen { id: screen }

    DownView { Layout.fillWidth: true; field: field }

    FootballFieldView { id: field; Layout.fillWidth: true; raised: true; game: screen.field; moment: screen.moment; score: screen.score }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s2

            AppText { objectName: "Drive"; Layout.fillWidth: true; text: screen.field.drive; font: Theme.labelStrong }
            DriveChart { Layout.fillWidth: true; game: screen.field }

            // Always five lines, so that nothing below moves
            Column {
                objectName: "Plays"
                Layout.fillWidth: true
                Layout.topMargin: Theme.s1

                Repeater {
                    model: 5

                    AppText {
                        required property int index

                        width: parent.width
                        height: Theme.scaled(index === 0 ? 40 : 20)
                        text: screen.plays[index] ?? (index === 0 ? screen.action : "")
                        font: index === 0 ? Theme.labelStrong : Theme.caption
                        color: index === 0 ? Theme.ink : Theme.inkSoft
                        wrapMode: index === 0 ? Text.Wrap : Text.NoWrap
                        maximumLineCount: index === 0 ? 2 : 1
                        elide: Text.ElideRight
                    }
                }
            }
        }
    }

    MatchReportView { match: screen }

    StrategyPickerView { picker: screen.strategyPicker }
}
