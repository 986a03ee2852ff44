pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    id: page

    screen: screen
    hasBand: true
    clubColor: screen.card.shirt
    number: screen.card.number
    actions: [
        IconButton {
            objectName: "WatchButton"
            visible: screen.canBeWatched
            iconName: screen.isWatched ? "star" : "star_border"
            text: Texts.Get(screen.isWatched ? "remove_watch_list" : "add_watch_list")
            tone: page.tone
            onClicked: screen.OnAddOrRemoveToWatchList()
        },
        IconButton {
            objectName: "MenuButton"
            visible: screen.hasMenu
            iconName: "more_vert"
            text: Texts.Get("lineup_more")
            tone: page.tone
            onClicked: screen.OnMenuClick()
        }
    ]
    foot: ActionBar {
        visible: screen.contractButton !== ""
        height: visible ? implicitHeight : 0

        AppButton {
            objectName: "ContractButton"
            Layout.fillWidth: true
            opens: screen.contractScreen
            enabled: screen.isForSale
            text: screen.contractButton
            onClicked: screen.OnContractClick()
        }
    }

    PlayerDetailsScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    PlayerHead { card: screen.card; tone: page.tone; detail: screen.team }

    Card {
        raised: true

        RowLayout {
            anchors.fill: parent
            spacing: Theme.s4

            Stat {
                visible: screen.card.energy >= 0
                name: Texts.Get("player_energy")
                value: screen.card.energy + "%"

                Meter { Layout.fillWidth: true; Layout.topMargin: 7; value: screen.card.energy; fill: Theme.energyFill(value) }
            }

            Stat {
                name: Texts.Get("player_morale")
                value: screen.card.morale + "%"

                Morale { implicitWidth: 20; implicitHeight: 20; value: screen.card.morale }
            }

            Stat {
                name: Texts.Get("player_training")
                value: screen.card.stars

                Stars { level: screen.card.stars; scale: 0.8; transformOrigin: Item.Left }
            }
        }
    }

    Notice {
        visible: text !== ""
        iconName: "healing"
        text: screen.card.injury
    }

    TabStrip {
        objectName: "Tabs"
        labels: screen.tabs
        current: screen.tab
        onClicked: index => screen.OnTabClick(index)
    }

    Card {
        visible: screen.tab === 0

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            Repeater {
                model: screen.skills

                StatProgressView {
                    required property skillRow row

                    visible: row.rating > 0 || row.course === ""
                    name: row.name
                    rating: row.rating
                    potential: row.potential
                }
            }

            AppButton {
                objectName: "TrainingButton"
                visible: screen.canBeTrained
                Layout.fillWidth: true
                opens: "Lineup/PlayerTraining"
                kind: AppButton.Quiet
                text: Texts.Get("player_train")
                onClicked: screen.OnTrainingClick()

                TutorialCursor { objectName: "train"; tutorial: screen.tutorial }
            }
        }
    }

    Card {
        visible: screen.tab === 0 && (screen.strategy !== "" || screen.taughtSkills !== "" || screen.badge !== "")
        horizontalPadding: 0
        verticalPadding: Theme.s1

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "StrategyButton"
                visible: screen.strategy !== ""
                leading: IconDisc { name: "record_voice_over" }
                text: Texts.Get("player_details_strategy")
                detail: screen.strategy
                chevron: true
                onClicked: screen.OnStrategyClick()
            }

            ListCell {
                objectName: "SkillsButton"
                visible: screen.taughtSkills !== ""
                leading: IconDisc { name: "auto_awesome" }
                text: Texts.Get("skills_title")
                detail: screen.taughtSkills
                chevron: true
                onClicked: screen.OnSkillsClick()
            }

            ListCell {
                visible: screen.badge !== ""
                enabled: false
                leading: IconDisc { name: screen.badgeIcon }
                text: screen.badge
                detail: screen.badgeDescription
            }
        }
    }

    Card {
        visible: screen.tab === 0 && screen.playsLike !== ""

        LetterText { objectName: "PlaysLike"; anchors.fill: parent; body: screen.playsLike; onLinkActivated: link => screen.OnPlayerClick(link) }
    }

    Card {
        visible: screen.tab === 1

        FiguresView { anchors.fill: parent; model: screen.contract }
    }

    Card {
        visible: screen.tab === 2 && screen.figures.length > 0

        FiguresView { anchors.fill: parent; model: screen.figures; columns: screen.figureColumns }
    }

    Card {
        visible: screen.tab === 2 && screen.worth.length > 0

        FiguresView { anchors.fill: parent; model: screen.worth }
    }

    Card {
        visible: screen.tab === 2 && screen.slices.length > 0

        SlicesView { anchors.fill: parent; slices: screen.slices; fill: page.clubColor; onClicked: index => screen.OnSliceClick(index) }
    }

    Card {
        visible: screen.tab === 2
        horizontalPadding: 0
        verticalPadding: Theme.s1

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "HistoryButton"
                visible: screen.hasPast
                opens: "Lineup/PlayerHistory"
                text: Texts.Get("player_history_title")
                chevron: true
                onClicked: screen.OnStatsHistoryClick()
            }

            ListCell {
                objectName: "RankingsButton"
                visible: !screen.isInArcadeMode
                opens: "Lineup/Rankings"
                text: Texts.Get("rankings_players")
                chevron: true
                onClicked: screen.OnRankingsClick()
            }
        }
    }

    Flow {
        visible: screen.awards.length > 0 || screen.traits.length > 0
        Layout.fillWidth: true
        spacing: Theme.s2

        component Fact: Tag {
            required property string modelData

            text: modelData
            fill: Theme.card
        }

        Repeater { model: screen.awards; Fact { iconName: "emoji_events" } }
        Repeater { model: screen.traits; Fact { iconName: "mood" } }
    }

    SheetView {
        popup: screen.menu
        title: screen.card.name

        ColumnLayout {
            spacing: 0

            Repeater {
                model: screen.menuRows

                ListCell {
                    required property playerMenuRow row

                    text: row.text
                    opens: row.opens
                    onClicked: screen.OnMenuEntryClick(row.id)
                }
            }
        }
    }

    ConfirmPopupView { confirm: screen.confirm }
    ConfirmPopupView { confirm: screen.favoritePopup; danger: false }
    StringPickerView { picker: screen.picker }
    PlayerRenameDialogView { dialog: screen.renameDialog }
    PlayerSkillsSheetView { sheet: screen.skillsSheet }
}
