pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

Item {
    id: view

    required property PlayerSkillsSheet sheet

    visible: false // what opens covers the page by itself

    SheetView {
        popup: view.sheet
        title: Texts.Get("skills_title")

        ColumnLayout {
            spacing: Theme.s3

            RowLayout {
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                spacing: Theme.s4

                Stat { objectName: "SkillPoints"; name: Texts.Get("skills_points"); value: view.sheet.points }
                Stat { objectName: "SkillPrice"; name: Texts.Get("skills_next_price"); value: view.sheet.price }
            }

            TabStrip {
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                labels: view.sheet.tabs
                current: view.sheet.tab
                onClicked: index => view.sheet.OnTabClick(index)
            }

            ColumnLayout {
                visible: view.sheet.goals.length === 0
                spacing: 0

                Repeater {
                    model: view.sheet.skills

                    ListCell {
                        id: cell

                        required property epicSkillRow row

                        objectName: row.id
                        text: row.name
                        detail: row.description
                        leading: IconDisc { opacity: cell.row.isKnown || cell.row.canBeLearnt ? 1 : 0.4; name: cell.row.icon }
                        trailing: Icon {
                            visible: !cell.row.canBeLearnt
                            name: cell.row.isKnown ? "check" : "lock"
                            color: cell.row.isKnown ? Theme.good : Theme.inkFaint
                        }
                        chevron: row.canBeLearnt
                        onClicked: view.sheet.OnSkillClick(row.id)
                    }
                }
            }

            AppText {
                Layout.leftMargin: Theme.s4
                visible: view.sheet.goals.length > 0
                text: view.sheet.tier
                font: Theme.heading
            }

            AppText {
                Layout.fillWidth: true
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                visible: view.sheet.goals.length > 0
                text: Texts.Get("epic_tier_hint")
                font: Theme.label
                color: Theme.inkSoft
                wrapMode: Text.Wrap
            }

            EpicGoalsView { visible: view.sheet.goals.length > 0; goals: view.sheet.goals }
        }
    }

    ConfirmPopupView { confirm: view.sheet.confirm; danger: false }
}
