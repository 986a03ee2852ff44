pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel
import Quindrel.Clubhouse

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("tab_clubhouse")
    crest: screen.club.crest
    hasBack: false
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    foot: BottomBarView { bar: screen.bottomView; tutorial: screen.tutorial; current: BottomBarView.Clubhouse }

    ClubhouseScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    GridLayout {
        Layout.fillWidth: true
        columns: Math.max(2, Math.floor((Theme.hasTwoColumns(page.width) ? Theme.twoColumns(page.width) : Theme.column(page.width)) / 200)) // by its own width it would never settle
        columnSpacing: Theme.s3
        rowSpacing: Theme.s3

        Repeater {
            model: screen.cells

            T.AbstractButton {
                id: cell

                required property int index
                required property clubhouseRow row

                Layout.fillWidth: true
                Layout.fillHeight: true
                Layout.preferredWidth: 1
                implicitHeight: Math.max(112, label.implicitHeight + reason.implicitHeight + 84)
                enabled: row.whyShut === ""
                text: row.label
                onClicked: screen.OnCellClick(index)

                background: Rectangle {
                    radius: Theme.radiusCard
                    color: Theme.card

                    Shadow { radius: Theme.radiusCard; depth: 3 }
                    StateLayer { control: cell; radius: Theme.radiusCard }
                }

                ColumnLayout {
                    anchors { fill: parent; margins: Theme.s4 }

                    IconDisc { name: cell.row.icon }
                    Item { Layout.fillHeight: true }
                    AppText { id: label; Layout.fillWidth: true; text: cell.row.label; font: Theme.heading; color: cell.enabled ? Theme.ink : Theme.inkSoft; wrapMode: Text.Wrap }
                    AppText { id: reason; Layout.fillWidth: true; visible: text !== ""; text: cell.row.whyShut; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
                }
            }
        }
    }

    DailyBonusPopupView { bonus: screen.dailyBonus }
    MessagePopupView { notice: screen.notice }
}
