/*
 * Asks how long a scout should stay with somebody he has seen. ShowProspect fills the fields,
 * opens the sheet and returns something to wait for. A click answers it with the position of the
 * choice, and closing the sheet dismisses the question.
 */
#include "ScoutingTakeDecisionDialog.h"
#include "PlayerUiHelper.h"
#include "ScoutingEngine.h"
#include "SportsPlayer.h"
#include "TeamUiUtils.h"

Question<int>::Awaiter ScoutingTakeDecisionDialog::ShowProspect(const Scout& scout, const SportsPlayer& prospect, int daysLeft,
                                                                const QString& clubColor) {
    scoutName = GetString("international_prospect_details_scout_name", scout.Name);
    prospectName = prospect.Name;
    prospectDetails = GetString("international_prospect_subtitle", PlayerUiHelper::GetPlayerPositionLabel(prospect), prospect.Age, prospect.OriginCity);
    portrait = TeamUiUtils::GetPortrait(prospect, clubColor);
    rating = std::min(scout.ScoutedPlayerBaseRating, ScoutingReport::BEST_RATING);
    level = scout.Level;
    choices.clear();
    hints = GetStringArray("scouting_decision_hints");
    // The next accuracy to test is the number of choices taken so far, so the first one that takes
    // too long also keeps out those after it. If they need 0, 5 and 10 extra days and 3 are left,
    // the first is taken, and the other two are both tested as accuracy 1 and refused.
    for (auto& choice : GetStringArray("scouting_decisions"))
        if (ScoutingEngine::GetExtraDays(ScoutingEngine::Accuracy(choices.size())) <= daysLeft) choices << choice;
    // The hints aren't filtered, so their number tells how many choices there could have been.
    late = choices.size() == hints.size() ? "" : GetString(choices.size() > 1 ? "scouting_decision_late_for_more" : "scouting_decision_late");
    GamePopup::Show();
    return selectionTask.Ask();
}

void ScoutingTakeDecisionDialog::OnTakeDecisionClick(int accuracy) {
    // Not this class's own Hide, which would dismiss the question before the answer is given.
    GamePopup::Hide();
    selectionTask.Give(accuracy);
}

void ScoutingTakeDecisionDialog::Hide() {
    GamePopup::Hide();
    selectionTask.Dismiss();
}
