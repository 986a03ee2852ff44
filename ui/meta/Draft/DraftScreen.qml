pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("draft_title")
    scrolls: screen.phase === DraftScreen.DraftDay && height < Theme.scaled(600)
    actions: IconButton {
        objectName: "MenuButton"
        iconName: "more_vert"
        text: Texts.Get("draft_more")
        onClicked: screen.OnMenuClick()
    }

    DraftScreen { id: screen }

    // The day itself: who is on the clock, and who comes next.
    Card {
        visible: screen.phase !== DraftScreen.Scouting

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s3

                Crest { source: screen.club.crest; size: 48 }

                ColumnLayout {
                    spacing: 2

                    AppText { objectName: "Round"; Layout.fillWidth: true; text: screen.round; font: Theme.label; color: Theme.inkSoft }
                    AppText { objectName: "OnTheClock"; Layout.fillWidth: true; text: screen.club.name; font: Theme.title; wrapMode: Text.Wrap }
                }
            }

            Rectangle {
                Layout.fillWidth: true
                implicitHeight: turn.implicitHeight + 2 * Theme.s2
                radius: Theme.radiusMark
                color: screen.isCoachTurn ? Theme.volt : Theme.sunken

                AppText {
                    id: turn

                    objectName: "Turn"
                    anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; margins: Theme.s3 }
                    text: screen.turn
                    font: Theme.labelStrong
                }
            }

            ListView {
                visible: screen.phase === DraftScreen.Drafting
                Layout.fillWidth: true
                implicitHeight: 36
                orientation: ListView.Horizontal
                interactive: false
                clip: true
                spacing: Theme.s2
                model: screen.order
                delegate: Rectangle {
                    required property draftPickRow row

                    width: 36
                    height: 36
                    radius: 10
                    color: row.isCoachTeam ? Theme.washOf(Theme.club) : "transparent"

                    Crest { anchors.centerIn: parent; source: parent.row.club.crest; size: 28 }
                }
            }

            AppText {
                visible: text !== ""
                Layout.fillWidth: true
                text: screen.lastPick
                font: Theme.label
                color: Theme.inkSoft
            }

            AppButton {
                objectName: "StartDraftButton"
                visible: screen.phase === DraftScreen.DraftDay
                Layout.fillWidth: true
                kind: AppButton.Next
                text: screen.startLabel
                onClicked: screen.OnStartDraftDayClick()
            }
        }
    }

    ListCard {
        visible: screen.phase === DraftScreen.DraftDay
        listName: "Order"
        model: screen.order
        delegate: DraftPickCell {}
    }

    AppText {
        visible: screen.phase === DraftScreen.Scouting
        Layout.fillWidth: true
        text: Texts.Get("draft_scouting_hint")
        font: Theme.label
        color: Theme.inkSoft
        lineHeight: 1.2
        wrapMode: Text.Wrap
    }

    ChipRow {
        visible: screen.phase !== DraftScreen.DraftDay
        objectName: "Chips"
        model: screen.chips
        delegate: Chip {
            required property int index
            required property draftChip row

            text: row.text
            checkable: false
            checked: row.isOn
            onClicked: screen.OnChipClick(index)
        }
    }

    ListCard {
        visible: screen.phase !== DraftScreen.DraftDay
        listName: "Prospects"
        model: screen.prospects
        delegate: DraftPlayerCell {
            canBeMarked: screen.phase === DraftScreen.Scouting
            onClicked: screen.OnPlayerClick(row.id)
            onFavoriteClicked: screen.OnFavoriteClick(row.id)
            onUniversityClicked: screen.OnUniversityClick(row.id)
        }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "how_to_reg"
            title: Texts.Get("draft_empty_title")
            message: Texts.Get("draft_empty")
        }
    }

    SheetView {
        popup: screen.menu
        title: Texts.Get("draft_title")

        ColumnLayout {
            spacing: 0

            ListCell { objectName: "AutoPickButton"; visible: screen.isCoachTurn; text: Texts.Get("draft_auto_pick"); onClicked: screen.OnAutoPickClick() }
            ListCell { objectName: "AutoScoutButton"; visible: screen.canAutoScout; text: Texts.Get("draft_auto_scout"); onClicked: screen.OnAutoScoutClick() }
            ListCell { objectName: "ListPicksButton"; text: Texts.Get("draft_order"); onClicked: screen.OnListPicksClick() }
            ListCell { objectName: "ScoutsButton"; opens: "Scouting/DraftScouts"; text: Texts.Get("draft_scouts_title"); onClicked: screen.OnScoutsClick() }
            ListCell { objectName: "UniversitiesButton"; opens: "Clubhouse/UniversitiesList"; text: Texts.Get("universities_title"); onClicked: screen.OnUniversitiesClick() }
        }
    }

    DraftDetailsView { screen: screen }
    StringPickerView { picker: screen.picker }
}
