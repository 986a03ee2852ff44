pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.football

MatchPage {
    id: page

    match: screen
    shape: 120 / 53.3
    controls: IconButton { objectName: "StrategiesButton"; iconName: "tune"; text: Texts.Get("strategies_title"); fill: Theme.sunken; onClicked: screen.OnChangeStrategiesClick() }

    FootballGameScreen { id: screen }

    DownView { id: down; Layout.fillWidth: true; field: field }

    FootballFieldView {
        id: field

        Layout.fillWidth: true
        raised: true
        game: screen.field
        moment: screen.moment
        score: screen.score
        room: page.room - down.height - (Theme.hasTwoColumns(page.width) ? 0 : Theme.scaled(100)) // on a phone what happened is read below
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s2

            AppText { objectName: "Drive"; Layout.fillWidth: true; text: screen.field.drive; font: Theme.labelStrong }
            DriveChart { Layout.fillWidth: true; game: screen.field }

            // As many as there is room for, each to its end; nothing below moves
            Column {
                id: plays

                objectName: "Plays"
                Layout.fillWidth: true
                Layout.preferredHeight: Theme.scaled(120)
                Layout.topMargin: Theme.s1
                spacing: 2

                Repeater {
                    model: screen.plays.length > 0 ? screen.plays : [screen.action]

                    AppText {
                        required property int index
                        required property string modelData

                        width: plays.width
                        opacity: y + height <= plays.height ? 1 : 0
                        text: modelData
                        font: index === 0 ? Theme.labelStrong : Theme.caption
                        color: index === 0 ? Theme.ink : Theme.inkSoft
                        wrapMode: Text.Wrap
                    }
                }
            }
        }
    }

    MatchReportView { match: screen }

    StrategyPickerView { picker: screen.strategyPicker }
}
