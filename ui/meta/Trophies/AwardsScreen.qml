pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Trophies

ScreenPage {
    screen: screen
    title: screen.club.name
    crest: screen.club.crest
    hasBand: true
    clubColor: screen.club.color

    AwardsScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: screen.coachName; font: Theme.heading }

            RowLayout {
                spacing: Theme.s4

                Stat { name: Texts.Get("awards_won"); value: Texts.Group(screen.wins) }
                Stat { visible: screen.ties > 0; name: Texts.Get("awards_drawn"); value: Texts.Group(screen.ties) }
                Stat { name: Texts.Get("awards_lost"); value: Texts.Group(screen.losses) }
                Stat { visible: screen.isCoachTeam; name: Texts.Get("awards_season"); value: screen.seasonsCount }
            }

            AppText { Layout.fillWidth: true; text: Texts.Get("awards_record"); font: Theme.caption; color: Theme.inkSoft }
        }
    }

    Card {
        TrophyShelf { objectName: "Shelf"; anchors.fill: parent; model: screen.trophies }
    }

    Card {
        visible: screen.isCoachTeam
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ListCell {
            objectName: "AchievementsButton"
            anchors.fill: parent
            opens: "Clubhouse/Achievements"
            text: Texts.Get("achievements_title")
            detail: Texts.Get("achievements_hint")
            chevron: true
            leading: IconDisc { name: "military_tech" }
            onClicked: screen.OnAchievementsClick()
        }
    }
}
