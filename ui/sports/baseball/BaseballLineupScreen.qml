pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.baseball

ScreenPage {
    id: page

    screen: screen
    title: screen.title
    crest: screen.isPlayerTeam ? "" : screen.club.crest
    actions: IconButton {
        objectName: "DetailsButton"
        enabled: screen.selectedPlayerId !== ""
        iconName: "person"
        text: Texts.Get("lineup_details")
        opens: "Lineup/PlayerDetails"
        onClicked: screen.OnPlayerDetailsClick()
    }

    BaseballLineupScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    TabStrip { objectName: "Tabs"; labels: Texts.GetAll("baseball_lineup_tabs"); current: screen.tab; onClicked: index => screen.OnTabClick(index) }

    Chip {
        objectName: "StrategyButton"
        visible: screen.isEditable && screen.tab < 2
        opensMenu: true
        text: screen.tactics
        onClicked: screen.OnOpenStrategyPickerClick()

        TutorialCursor { objectName: "strategies"; tutorial: screen.tutorial }
    }

    Diamond {
        id: diamond

        visible: screen.tab === 0
        Layout.fillWidth: true
        raised: true

        AppText { x: Theme.s4; y: Theme.s3; text: Texts.Get("lineup_rated_by_glove"); font: Theme.label }

        Repeater {
            model: screen.fielders

            FielderToken {
                x: Math.max(Theme.s1, Math.min(diamond.width - width - Theme.s1, diamond.px(row.along, row.across) - width / 2))
                y: diamond.py(row.along, row.across) - 20
                shirt: screen.club.color
                onClicked: screen.OnBatterClick(row.id, true)
            }
        }
    }

    Card {
        visible: screen.isPlayerTeam && screen.tab === 0

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s3

                AppText { objectName: "Verdict"; Layout.fillWidth: true; text: screen.verdict; font: Theme.label; wrapMode: Text.Wrap }

                AppButton {
                    objectName: "OrderButton"
                    visible: screen.isEditable
                    kind: AppButton.Quiet
                    text: Texts.Get("lineup_order_nine")
                    onClicked: screen.OnOrderNineClick()
                }
            }

            AppText {
                objectName: "Hints"
                visible: text !== ""
                Layout.fillWidth: true
                text: screen.hints
                font: Theme.label
                color: Theme.inkSoft
                wrapMode: Text.Wrap
            }
        }
    }

    BaseballSquadCard {
        objectName: "Order"
        visible: screen.tab === 0
        title: Texts.Get("lineup_batting_order")
        model: screen.order
        onPlayerClicked: id => screen.OnBatterClick(id, false)
    }

    BaseballSquadCard {
        objectName: "Bench"
        visible: screen.tab === 0
        title: Texts.Get("lineup_bench")
        model: screen.bench
        onPlayerClicked: id => screen.OnBatterClick(id, false)
    }

    BaseballSquadCard {
        objectName: "Rotation"
        visible: screen.tab === 1
        title: Texts.Get("lineup_rotation")
        model: screen.rotation
        onPlayerClicked: id => screen.OnPitcherClick(id)
    }

    BaseballSquadCard {
        objectName: "Bullpen"
        visible: screen.tab === 1
        title: Texts.Get("lineup_bullpen")
        hint: Texts.Get("lineup_closer_hint")
        model: screen.bullpen
        actions: AppButton {
            objectName: "CloserButton"
            visible: screen.closerText !== ""
            kind: AppButton.Plain
            text: screen.closerText
            onClicked: screen.OnCloserClick()
        }
        onPlayerClicked: id => screen.OnPitcherClick(id)
    }

    RosterCard {
        objectName: "Batters"
        visible: screen.tab === 2
        title: Texts.GetAll("search_positions")[0]
        columns: screen.batterColumns
        model: screen.batters
        onColumnClicked: column => screen.OnColumnClick(false, column)
        onPlayerClicked: id => screen.SeePlayer(id)
    }

    RosterCard {
        objectName: "Pitchers"
        visible: screen.tab === 2
        title: Texts.GetAll("search_positions")[1]
        columns: screen.pitcherColumns
        model: screen.pitchers
        onColumnClicked: column => screen.OnColumnClick(true, column)
        onPlayerClicked: id => screen.SeePlayer(id)
    }

    StringPickerView { picker: screen.picker }
    StrategyPickerView { picker: screen.strategyPicker }
}
