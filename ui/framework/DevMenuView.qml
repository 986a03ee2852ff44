pragma ComponentBehavior: Bound

import QtQuick.Layouts
import kit
import Quindrel

SheetView {
    id: view

    required property DevMenu menu

    popup: menu
    title: Texts.Get("dev_menu")

    ColumnLayout {
        spacing: 0

        ListCell { text: Texts.Get("dev_one_day"); onClicked: view.menu.AdvanceDays(1) }
        ListCell { text: Texts.Get("dev_ten_days"); onClicked: view.menu.AdvanceDays(10) }
        ListCell { text: Texts.Get("dev_to_draft"); onClicked: view.menu.AdvanceToDraft() }
        ListCell { text: Texts.Get("dev_to_playoffs"); onClicked: view.menu.AdvanceToPlayoffs() }
        ListCell { text: Texts.Get("dev_skip_playoffs"); onClicked: view.menu.SkipPlayoffs() }
        ListCell { text: Texts.Get("dev_training_points"); onClicked: view.menu.AddTrainingPoints() }
        ListCell { text: Texts.Get("dev_best_team"); onClicked: view.menu.TakeBestTeam() }
        ListCell { text: Texts.Get("dev_challenges"); onClicked: view.menu.ResetChallenges() }
        ListCell { text: Texts.Get("dev_test_pitch"); onClicked: view.menu.OpenTestPitch() }
    }
}
