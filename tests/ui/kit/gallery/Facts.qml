pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit

Sheet {
    Sheet.Group {
        name: "Grades, morale, energy, form"

        RowLayout {
            spacing: Theme.s1

            Repeater {
                model: [32, 48, 63, 77, 91]

                ColumnLayout {
                    id: grade

                    required property int modelData

                    spacing: Theme.s2

                    RatingBadge { size: RatingBadge.Large; value: grade.modelData }
                    Morale { Layout.alignment: Qt.AlignHCenter; value: grade.modelData }
                    Meter { Layout.fillWidth: true; value: grade.modelData; fill: Theme.energyFill(value) }
                }
            }
        }
    }

    Sheet.Group {
        name: "Form"

        RowLayout {
            spacing: Theme.s6

            Form { results: "WWLDW" }
            Form { results: "WWLDW"; compact: true }
        }
    }

    Sheet.Group {
        name: "Skills"

        StatProgressView { name: "Passing"; rating: 61; potential: 88 }
        StatProgressView { name: "Free kicks"; rating: 91; potential: 91 }
        StatProgressView { name: "Tackling"; rating: 0; potential: 40 }

        Flow {
            Layout.fillWidth: true
            spacing: Theme.s2

            StatsChip { name: "Midfielder"; rating: 74; withRating: true }
            StatsChip { name: "Captain"; rating: 92 }
            Tag { text: "Injured"; iconName: "medical_services"; fill: Theme.gradeRed }
            Tag { text: "Live"; fill: Theme.volt }
        }
    }

    Card {
        RowLayout {
            anchors.fill: parent
            spacing: Theme.s4

            Stat { name: "Budget"; value: "€4.2m" }
            Stat { name: "Morale"; value: "72" }
            Stat { name: "Board trust"; value: "61" }
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                text: "Imbeki"
                detail: "Winger, 22, €5.1m"
                leading: Portrait { source: "image://art/gfx/portraits/man/avatar_man_12?club=2346d6" }
                trailing: RatingBadge { value: 81 }
            }

            ListCell {
                highlighted: true
                text: "Halvorsund"
                detail: "Selected"
                leading: Portrait { source: "image://art/gfx/portraits/man/avatar_man_21?club=2346d6" }
                trailing: RatingBadge { value: 77 }
            }

            ListCell {
                text: "Llanfairpwllgwyngyll-Gogerychwyrndrobwll"
                detail: "A name that is longer than any screen is wide, and more of it"
                leading: Portrait { source: "image://art/gfx/portraits/man/avatar_man_33?club=2346d6" }
                trailing: RatingBadge { value: 100 }
                chevron: true
            }

            ListCell { text: "Leads nowhere, informs"; detail: "No arrow, no press"; opens: "Nowhere"; informs: true; chevron: true }
            ListCell { text: "Leads nowhere"; opens: "Nowhere" }
            ListCell { text: "Make captain"; leading: Icon { name: "shield" } }
        }
    }

    Notice { text: "The transfer window closes in 3 days."; iconName: "schedule" }
    Notice { text: "Two players are injured, and your bench holds only one keeper."; iconName: "warning"; tone: Theme.bad }

    Card {
        padding: Theme.s6

        EmptyState {
            anchors.fill: parent
            iconName: "person_search"
            title: "No players on your list"
            message: "Mark a player with the star and he will be here when the market opens."
            action: "Find players"
        }
    }
}
