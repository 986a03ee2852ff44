pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Hub

ScreenPage {
    id: page

    readonly property bool hasGame: screen.state === NextGameScreen.NextGame || screen.state === NextGameScreen.Arcade

    screen: screen
    title: screen.club.name
    subtitle: screen.place
    crest: screen.club.crest
    hasBack: false
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    actions: [
        IconButton {
            objectName: "NewsButton"
            visible: screen.state !== NextGameScreen.Arcade
            iconName: "feed"
            text: Texts.Get("news")
            tone: page.tone
            opens: "InboxNews"
            badge: screen.unreadNews
            onClicked: screen.OnNewsClick()
        },
        IconButton {
            objectName: "InboxButton"
            visible: screen.state !== NextGameScreen.Arcade
            iconName: "mail_outline"
            text: Texts.Get("inbox")
            tone: page.tone
            opens: "Inbox"
            badge: screen.unreadMessages
            onClicked: screen.OnInboxClick()
        }
    ]
    foot: BottomBarView { bar: screen.bottomView; tutorial: screen.tutorial; current: BottomBarView.NextGame }

    NextGameScreen { id: screen }

    TutorialCard { tutorial: screen.tutorial }

    Card {
        objectName: "NextGameCard"
        visible: page.hasGame
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            RowLayout {
                AppText { Layout.fillWidth: true; text: screen.nextGameTitle; font: Theme.labelStrong }
                Tag { visible: screen.isEpic; text: Texts.Get("big_game"); fill: Theme.volt }
                AppText { text: screen.gameLabel; font: Theme.label; color: Theme.inkSoft }
            }

            Fixture {
                id: fixture

                Layout.fillWidth: true
                home: screen.home
                away: screen.away
                onHomeClicked: screen.SeeNextGameTeam(true)
                onAwayClicked: screen.SeeNextGameTeam(false)

                AppText {
                    objectName: "Series"
                    Layout.alignment: Qt.AlignHCenter
                    text: screen.score || screen.series || "–"
                    font: Theme.headline
                    color: screen.score || screen.series ? Theme.ink : Theme.inkFaint
                }

                AppText { Layout.alignment: Qt.AlignHCenter; visible: screen.series !== "" && screen.score === ""; text: Texts.Get("hub_series"); font: Theme.label; color: Theme.inkSoft }
            }

            RowLayout {
                visible: screen.state === NextGameScreen.NextGame
                spacing: Theme.s2

                component Record: AppText {
                    Layout.fillWidth: true
                    Layout.preferredWidth: 1
                    font: Theme.label
                    color: Theme.inkSoft
                    horizontalAlignment: Text.AlignHCenter
                }

                Record { text: screen.homeRecord }
                Item { Layout.preferredWidth: fixture.gap }
                Record { text: screen.awayRecord }
            }

            RowLayout {
                visible: screen.state === NextGameScreen.NextGame && (screen.homeForm !== "" || screen.awayForm !== "")

                Form { objectName: "HomeForm"; results: screen.homeForm }
                AppText { Layout.fillWidth: true; opacity: truncated ? 0 : 1; text: Texts.Get("hub_form"); font: Theme.label; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter }
                Form { objectName: "AwayForm"; results: screen.awayForm }
            }

            Notice { objectName: "Injured"; text: screen.injured; iconName: "healing" }

            RowLayout {
                spacing: Theme.s2

                AppButton {
                    id: playButton

                    objectName: "PlayButton"
                    Layout.fillWidth: true
                    kind: AppButton.Next
                    iconName: "play_arrow"
                    text: screen.playLabel
                    onClicked: screen.OnPlayClick()

                    TutorialCursor { objectName: "play"; tutorial: screen.tutorial }
                }

                AppButton {
                    objectName: "LineupButton"
                    Layout.fillHeight: true
                    kind: AppButton.Quiet
                    text: Texts.Get("lineup")
                    opens: "Lineup/Lineup"
                    onClicked: screen.OnLineupClick()

                    TutorialCursor { objectName: "lineup"; tutorial: screen.tutorial }
                }
            }
        }
    }

    OffseasonCardView { visible: screen.state === NextGameScreen.Offseason; card: screen.offseasonCard }

    Card {
        visible: screen.myPlayer !== ""
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ListCell {
            objectName: "MyPlayerButton"
            anchors.fill: parent
            text: screen.myPlayer
            detail: screen.myPlayerHint
            chevron: true
            leading: IconDisc { name: "person" }
            trailing: RatingBadge { value: screen.myPlayerRating }
            onClicked: screen.OnMyPlayerClick()
        }
    }

    Card {
        visible: screen.hasWaitingScout
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ListCell {
            objectName: "ScoutsButton"
            anchors.fill: parent
            text: Texts.Get("clubhouse_scouting")
            detail: Texts.Get("scouting_hub_hint")
            chevron: true
            leading: IconDisc { name: "travel_explore" }
            onClicked: screen.OnScoutsClick()
        }
    }

    Card {
        visible: screen.worldCup !== ""
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ListCell {
            objectName: "WorldCupButton"
            anchors.fill: parent
            text: screen.worldCupName
            detail: screen.worldCup
            opens: "WorldCup/WorldCup"
            chevron: true
            leading: IconDisc { name: "public" }
            onClicked: screen.OnWorldCupClick()
        }
    }

    Card {
        objectName: "NextStepsCard"
        visible: screen.hasNextSteps

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s2

            RowLayout {
                AppText { Layout.fillWidth: true; text: screen.nextSteps.title; font: Theme.heading }
                AppText { text: screen.nextSteps.progression; font: Theme.label; color: Theme.inkSoft }
            }

            AppText { Layout.fillWidth: true; text: screen.nextSteps.text; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

            Meter { Layout.fillWidth: true; visible: screen.nextSteps.progression !== ""; value: Math.round(100 * screen.nextSteps.share) }
        }
    }

    Card {
        visible: screen.hasDailyBonus || screen.hasChallenges || screen.hasTrainingButton || screen.stadium !== "" || screen.hasLeaderboards || screen.hasOpenBudget || screen.hasBeginnerGuide
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell {
                objectName: "DailyBonusButton"
                visible: screen.hasDailyBonus
                text: Texts.Get("daily_bonus_title")
                detail: Texts.Get("daily_bonus_hint")
                chevron: true
                leading: IconDisc { name: "card_giftcard" }
                onClicked: screen.OnDailyBonusClick()
            }

            ListCell {
                objectName: "EventsButton"
                visible: screen.hasChallenges
                text: Texts.Get("challenge_title")
                detail: screen.waitingRewards > 0 ? Texts.Get("challenge_reward_waiting") : Texts.Get("challenge_hint")
                opens: "Challenges"
                chevron: true
                leading: IconDisc { name: "task_alt" }
                trailing: Tag {
                    objectName: "EventsUnreadChip"
                    visible: screen.waitingRewards > 0
                    text: screen.waitingRewards
                    fill: Theme.volt
                }
                onClicked: screen.OnEventsClick()
            }

            ListCell {
                objectName: "TrainingButton"
                visible: screen.hasTrainingButton
                text: Texts.Get("training_points")
                detail: Texts.Get(screen.state === NextGameScreen.Arcade ? "training_points_arcade_hint" : "training_points_hint")
                opens: "Clubhouse/Training"
                informs: true
                leading: IconDisc { name: "fitness_center" }
                trailing: CountingText { objectName: "TrainingPoints"; value: screen.trainingPoints; font: Theme.figure }
                onClicked: screen.OnTrainingClick()
            }

            ListCell {
                objectName: "SkillPointsButton"
                visible: screen.skillsHint !== ""
                text: Texts.Get("skills_points")
                detail: screen.skillsHint
                leading: IconDisc { name: "auto_awesome" }
                trailing: CountingText { objectName: "SkillPoints"; value: screen.skillPoints; font: Theme.figure }
                onClicked: screen.OnSkillPointsClick()
            }

            ListCell {
                objectName: "UniversityButton"
                visible: screen.hasOpenBudget
                text: Texts.Get("clubhouse_university")
                detail: Texts.Get("university_budget_waiting")
                chevron: true
                leading: IconDisc { name: "account_balance" }
                onClicked: screen.OnUniversityClick()
            }

            ListCell {
                objectName: "StadiumButton"
                visible: screen.stadium !== ""
                text: screen.stadium
                detail: screen.stadiumHint
                opens: "Stadium/StadiumMain"
                chevron: true
                leading: IconDisc { name: "stadium" }
                onClicked: screen.OnStadiumClick()
            }

            ListCell {
                objectName: "LeaderboardsButton"
                visible: screen.hasLeaderboards
                text: Texts.Get("leaderboards")
                detail: Texts.Get("leaderboards_hint")
                opens: "Leaderboards"
                chevron: true
                leading: IconDisc { name: "leaderboard" }
                onClicked: screen.OnLeaderboardsClick()
            }

            ListCell {
                objectName: "BeginnerGuideButton"
                visible: screen.hasBeginnerGuide
                text: Texts.Get("more_beginner_guide")
                detail: Texts.Get("beginner_guide_hint")
                chevron: true
                leading: IconDisc { name: "school" }
                onClicked: screen.OnBeginnerGuideClick()
            }
        }
    }

    FeedCard { visible: screen.hasFeed; feed: screen.feed }

    PopupView {
        popup: screen.newPlayerPopup
        title: Texts.Get("new_player_title")
        message: Texts.Get("new_player_text")
        rejectText: Texts.Get("new_player_skip")
        acceptText: Texts.Get("new_player_start")
        onRefused: screen.OnNewPlayerPopupAnswered()
        onAccepted: screen.OnNewPlayerPopupValidateClick()
    }

    DailyBonusPopupView { bonus: screen.dailyBonus }
    RandomEventPopupView { event: screen.randomEvent }
    LoadingVeil { icon: screen.ball; shown: screen.isLoading; text: Texts.Get(screen.state === NextGameScreen.Offseason ? "preseason_starting" : "simulating_day") }
}
