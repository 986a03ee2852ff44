pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

ScreenPage {
    screen: screen
    title: Texts.Get("draft_scouts_recruit_title")

    DraftAvailableScoutsScreen { id: screen }

    Card {
        RowLayout {
            anchors.fill: parent

            Stat { name: Texts.Get("draft_scouts_job"); value: screen.job }
            Stat { name: Texts.Get("training_points"); value: Texts.Group(screen.trainingPoints) }
        }
    }

    Repeater {
        model: screen.scouts

        CandidateCard {
            required property int index
            required property draftScoutRow row

            objectName: "Candidate" + index
            portrait: row.portrait
            name: row.name
            subtitle: row.subtitle
            bio: row.bio
            skills: row.skills
            action: row.price
            onActed: screen.OnScoutSelected(row.id)
        }
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}
