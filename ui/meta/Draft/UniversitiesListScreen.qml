pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

ScreenPage {
    screen: screen
    title: Texts.Get("universities_title")

    UniversitiesListScreen { id: screen }

    component League: Card {
        id: league

        property alias model: rows.model

        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                id: rows

                ListCell {
                    id: cell

                    required property universityRow row

                    objectName: "University" + row.id
                    opens: "Clubhouse/University"
                    text: row.name
                    detail: row.coach
                    chevron: true
                    highlighted: row.isMine
                    leading: Crest { source: cell.row.crest }
                    trailing: [
                        Icon { anchors.verticalCenter: parent.verticalCenter; visible: cell.row.friendship > 0; size: 18; name: "favorite"; color: Theme.inkSoft },
                        AppText { text: cell.row.place; font: Theme.figure }
                    ]
                    onClicked: screen.OnUniversityClick(row.id)
                }
            }
        }
    }

    SectionTitle { text: Texts.Get("university_first_league") }
    League { model: screen.firstLeague }
    SectionTitle { text: Texts.Get("university_second_league") }
    League { model: screen.secondLeague }
}
