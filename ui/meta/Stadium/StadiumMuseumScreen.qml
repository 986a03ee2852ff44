pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    screen: screen
    title: Texts.Get("museum")

    StadiumMuseumScreen { id: screen }

    TabStrip { labels: Texts.GetAll("museum_tabs"); current: screen.tab; onClicked: index => screen.OnTabClick(index) }

    // Who digs, and what they write
    Card {
        visible: screen.tab === 0

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { objectName: "Outcome"; Layout.fillWidth: true; visible: text !== ""; text: screen.outcome; font: Theme.body; lineHeight: 1.2; wrapMode: Text.Wrap }
            Separator { Layout.fillWidth: true; visible: screen.outcome !== "" }

            AppText { Layout.fillWidth: true; visible: text !== ""; text: screen.expedition; font: Theme.title; wrapMode: Text.Wrap }

            RowLayout {
                visible: screen.expedition !== ""
                spacing: Theme.s3

                AppText { text: Texts.Get("museum_spirits"); font: Theme.label; color: Theme.inkSoft }
                Meter { Layout.fillWidth: true; value: screen.morale }
                AppText { objectName: "Spirits"; text: screen.morale; font: Theme.figure }
            }

            AppText { Layout.fillWidth: true; visible: text !== ""; text: screen.title; font: Theme.heading; wrapMode: Text.Wrap }
            AppText { objectName: "Letter"; Layout.fillWidth: true; text: screen.letter; font: Theme.body; lineHeight: 1.2; wrapMode: Text.Wrap }

            Repeater {
                model: screen.choices

                StadiumCell {
                    Layout.fillWidth: true
                    Layout.leftMargin: -Theme.s4
                    Layout.rightMargin: -Theme.s4
                    objectName: "StoryChoice" + row.id
                    onClicked: screen.OnChoiceClick(row.id)
                }
            }

            AppButton { objectName: "FinishButton"; Layout.fillWidth: true; visible: screen.ending !== ""; kind: AppButton.Next; text: screen.ending; onClicked: screen.OnFinishClick() }
        }
    }

    SectionTitle { visible: screen.tab === 0 && screen.expedition === ""; text: Texts.Get("museum_offers") }

    TabStrip {
        visible: screen.tab === 0 && screen.expedition === ""
        labels: screen.budgets
        current: screen.budget
        onClicked: index => screen.OnBudgetClick(index)
    }

    Card {
        visible: screen.tab === 0 && screen.expedition === ""
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.offers

                StadiumCell { Layout.fillWidth: true; objectName: "Offer" + row.id; onClicked: screen.OnOfferClick(row.id) }
            }
        }
    }

    // Who goes along
    Repeater {
        model: screen.tab === 1 ? screen.crew : null

        PersonCard { onActed: screen.OnFireClick(row.id) }
    }

    SectionTitle {
        visible: screen.tab === 1
        text: Texts.Get("museum_candidates")

        Tag { iconName: "fitness_center"; text: Texts.Group(screen.trainingPoints) }
    }

    Repeater {
        model: screen.tab === 1 ? screen.candidates : null

        PersonCard {
            required property int index

            objectName: "Candidate" + index
            onActed: screen.OnHireClick(row.id)
        }
    }

    // What they have brought home
    Card {
        visible: screen.tab === 2
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            EmptyState {
                Layout.margins: Theme.s6
                visible: finds.count === 0
                iconName: "museum"
                title: Texts.Get("museum_empty")
                message: Texts.Get("museum_empty_hint")
            }

            AppText { Layout.fillWidth: true; Layout.margins: Theme.s4; visible: finds.count > 0; text: screen.exposed; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

            Repeater {
                id: finds

                model: screen.finds

                StadiumCell { Layout.fillWidth: true; objectName: "Find" + row.id; onClicked: screen.OnFindClick(row.id) }
            }
        }
    }

    ConfirmPopupView { confirm: screen.confirmPopup; danger: false }
}
