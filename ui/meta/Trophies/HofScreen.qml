pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Trophies

ScreenPage {
    screen: screen
    title: Texts.Get("clubhouse_hall_of_fame")

    HofScreen { id: screen }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell { objectName: "HistoryButton"; opens: "Clubhouse/History"; text: Texts.Get("history_title"); chevron: true; leading: IconDisc { name: "history" } onClicked: screen.OnHistoryClick() }
            ListCell { objectName: "RecordsButton"; opens: "Clubhouse/LeagueRecords"; text: Texts.Get("records_title"); chevron: true; leading: IconDisc { name: "trending_up" } onClicked: screen.OnRecordsClick() }
            ListCell { objectName: "LegendsButton"; opens: "Clubhouse/LegendsCollection"; text: Texts.Get("legends_title"); chevron: true; leading: IconDisc { name: "auto_awesome" } onClicked: screen.OnLegendsClick() }
        }
    }

    Repeater {
        id: teams

        model: screen.teams

        Card {
            id: card

            required property hofTeamCard row

            horizontalPadding: 0

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s1

                RowLayout {
                    Layout.leftMargin: Theme.s4
                    Layout.rightMargin: Theme.s4
                    spacing: Theme.s3

                    Crest { source: card.row.club.crest; size: 32 }
                    AppText { Layout.fillWidth: true; text: card.row.club.name; font: Theme.heading }
                }

                Repeater {
                    model: card.row.players

                    ListCell {
                        id: cell

                        required property hofPlayerRow modelData

                        component Titles: Tag {
                            property int count

                            visible: count > 0
                            text: count
                        }

                        text: modelData.name
                        detail: modelData.figures
                        leading: Portrait { source: cell.modelData.portrait; shirt: card.row.club.color }
                        trailing: [
                            Titles { iconName: "star"; count: cell.modelData.mvps; fill: Theme.volt },
                            Titles { iconName: "groups"; count: cell.modelData.allStars }
                        ]
                        onClicked: screen.OnPlayerClick(card.row.club.id, modelData.id)
                    }
                }
            }
        }
    }

    Card {
        visible: teams.count === 0

        EmptyState { anchors.fill: parent; iconName: "star"; title: Texts.Get("hof_empty_title"); message: Texts.Get("hof_empty") }
    }

    SectionTitle { visible: others.count > 0; text: Texts.Get("hof_retired") }

    Card {
        visible: others.count > 0
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                id: others

                model: screen.retired

                ListCell {
                    required property hofPlayerRow row

                    objectName: "RetiredPlayer"
                    text: row.name
                    detail: row.figures
                    hoverEnabled: false
                    focusPolicy: Qt.NoFocus
                }
            }
        }
    }
}
