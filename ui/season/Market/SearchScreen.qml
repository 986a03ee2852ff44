pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Market

ScreenPage {
    screen: screen
    title: Texts.Get("search_title")
    scrolls: false

    SearchScreen { id: screen }

    Field {
        objectName: "Filter"
        placeholder: Texts.Get("search_hint")
        text: screen.searchQuery
        onEdited: screen.OnQueryEdited(text)
    }

    TabStrip {
        objectName: "Positions"
        visible: screen.kinds.length > 1
        labels: screen.kinds
        current: screen.kind
        onClicked: index => screen.OnKindClick(index)
    }

    ChipRow {
        objectName: "Chips"
        model: screen.chips
        delegate: Chip {
            required property int index
            required property searchChip row

            text: row.text
            opensMenu: row.opensMenu
            checkable: false
            checked: row.isOn
            onClicked: screen.OnChipClick(index)
        }
    }

    LeadingList {
        screen: screen
        listName: "Results"
        model: screen.results
        subject: screen.kind + screen.searchQuery
        head: RowLayout {
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            Layout.topMargin: Theme.s1
            spacing: Theme.s2

            AppText { objectName: "ResultsCount"; Layout.fillWidth: true; text: screen.resultsCount; font: Theme.labelStrong }

            Repeater {
                model: screen.headers

                AppText {
                    required property string modelData

                    Layout.preferredWidth: Theme.scaled(22)
                    text: modelData
                    font: Theme.micro
                    color: Theme.inkSoft
                    horizontalAlignment: Text.AlignRight
                }
            }
        }
        delegate: SearchCell { sortedSkill: screen.sortedSkill; onClicked: screen.OpenRow(row.id) }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "search"
            title: Texts.Get("search_empty_title")
            message: Texts.Get("search_empty")
        }
    }

    StringPickerView { picker: screen.picker }
}
