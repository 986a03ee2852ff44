pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    screen: screen
    title: Texts.Get("minor_team_coaches")

    MinorTeamCoachesScreen { id: screen }

    Card {
        Stat { anchors.fill: parent; name: Texts.Get("training_points"); value: Texts.Group(screen.trainingPoints) }
    }

    Repeater {
        model: screen.coaches

        CandidateCard {
            required property coachRow row

            portrait: row.portrait
            name: row.name
            subtitle: row.age
            bio: row.bio
            skills: row.skills
            action: row.price
            onActed: screen.OnCoachClick(row.id)
        }
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
