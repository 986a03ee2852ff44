pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    id: page

    screen: screen
    title: screen.club.name
    crest: screen.club.crest
    hasBack: false
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    actions: IconButton {
        objectName: "HelpButton"
        iconName: "help_outline"
        text: Texts.Get("mp_help")
        tone: page.tone
        opens: "More/Help"
        onClicked: screen.OnHelpClick()
    }
    foot: BottomBarView { bar: screen.bottomView; current: BottomBarView.Multiplayer }

    MpDashboardScreen { id: screen }

    Card {
        objectName: "RankedCard"
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            RowLayout {
                spacing: Theme.s3

                LeagueMark { league: screen.coach.league; name: screen.coach.leagueName; size: 52 }

                ColumnLayout {
                    spacing: 2

                    AppText { Layout.fillWidth: true; text: screen.leagueLabel; font: Theme.heading; wrapMode: Text.Wrap }
                    AppText {
                        Layout.fillWidth: true
                        visible: text !== ""
                        text: screen.placeLabel
                        font: Theme.label
                        color: Theme.inkSoft
                    }
                }

                ColumnLayout {
                    spacing: 2

                    CountingText { objectName: "Elo"; Layout.alignment: Qt.AlignRight; value: Texts.Group(screen.elo); font: Theme.headline }
                    AppText { Layout.alignment: Qt.AlignRight; text: Texts.Get("mp_rating"); font: Theme.caption; color: Theme.inkSoft }
                }
            }

            AppButton {
                objectName: "PlayRankedButton"
                Layout.fillWidth: true
                kind: AppButton.Next
                iconName: "play_arrow"
                busy: screen.loadingText !== ""
                text: busy ? screen.loadingText : Texts.Get("mp_play_ranked")
                onClicked: screen.OnPlayRankedGameClick()
            }

            RowLayout {
                Layout.alignment: Qt.AlignHCenter
                spacing: Theme.s1

                Icon { size: 18; name: "bolt"; color: Theme.inkSoft }
                AppText { objectName: "Energy"; text: screen.energyLabel; font: Theme.label; color: Theme.inkSoft }
            }
        }
    }

    MpRewardCard { rewards: screen.rewards }

    EntryCard {
        objectName: "CompetitionsCard"

        ListCell {
            objectName: "LiveEventButton"
            visible: screen.eventName !== ""
            text: screen.eventName
            detail: screen.eventHint
            opens: "MP/MpLiveEvent"
            chevron: true
            leading: IconDisc { name: "bolt" }
            onClicked: screen.OnLiveEventsClick()
        }

        ListCell {
            objectName: "TournamentButton"
            text: screen.tournamentTitle
            detail: screen.tournamentHint
            opens: "MP/MpTournament"
            chevron: true
            leading: IconDisc { name: "emoji_events" }
            onClicked: screen.OnTournamentClick()
        }

        ListCell {
            objectName: "TowerButton"
            text: Texts.Get("tower_title")
            detail: screen.towerHint
            opens: "MP/MpTower"
            chevron: true
            leading: IconDisc { name: "apartment" }
            onClicked: screen.OnTowerClick()
        }

        Timer { running: true; repeat: true; onTriggered: screen.OnTick() }
    }

    EntryCard {
        ListCell {
            objectName: "FriendlyGameButton"
            text: Texts.Get("mp_friendly")
            detail: Texts.Get("mp_friendly_hint")
            opens: "MP/MpPractice"
            chevron: true
            leading: IconDisc { name: "sports_soccer" }
            onClicked: screen.OnFriendlyGameClick()
        }

        ListCell {
            objectName: "FriendsButton"
            text: Texts.Get("mp_friends")
            detail: Texts.Get("mp_friends_hint")
            opens: "MP/MpFriends"
            chevron: true
            leading: IconDisc { name: "people" }
            onClicked: screen.OnFriendsClick()
        }

        ListCell {
            objectName: "SaveTeamButton"
            text: Texts.Get("mp_save_lineup")
            detail: Texts.Get("mp_save_lineup_hint")
            leading: IconDisc { name: "cloud_upload" }
            onClicked: screen.OnSaveTeamClick()
        }
    }

    EntryCard {
        ListCell {
            objectName: "LeaderboardsButton"
            text: Texts.Get("mp_leaderboard_elo")
            detail: Texts.Get("mp_leaderboard_elo_hint")
            opens: "MP/MpPlayfabLeaderboard"
            chevron: true
            leading: IconDisc { name: "leaderboard" }
            onClicked: screen.OnLeaderboardsClick()
        }

        ListCell {
            objectName: "WorldBestButton"
            text: Texts.Get("mp_leaderboard_world")
            detail: Texts.Get("mp_leaderboard_world_hint")
            opens: "MP/MpPlayfabLeaderboard"
            chevron: true
            leading: IconDisc { name: "public" }
            onClicked: screen.OnWorldBestClick()
        }

        ListCell {
            objectName: "HistoryButton"
            text: Texts.Get("mp_history")
            detail: Texts.Get("mp_history_hint")
            opens: "MP/MpHistory"
            chevron: true
            leading: IconDisc { name: "military_tech" }
            onClicked: screen.OnHistoryClick()
        }
    }

    EntryCard {
        ListCell {
            objectName: "ProfileButton"
            text: screen.coachName
            detail: screen.rankLabel
            chevron: true
            leading: RankMark { level: screen.level }
            onClicked: screen.OnMpProfileClick()
        }

        ListCell {
            objectName: "TagButton"
            text: Texts.Get("mp_gamer_tag")
            detail: Texts.Get("mp_gamer_tag_detail")
            leading: IconDisc { name: "content_copy" }
            trailing: AppText { objectName: "Tag"; text: screen.coach.tag; font: Theme.figure }
            onClicked: screen.OnTagClick()
        }
    }

    MpProfileView { profile: screen.profilePopup }
    MessagePopupView { notice: screen.eventEndPopup }
}
