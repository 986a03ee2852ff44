/*
 * Lets the user edit a team's tactics in a popup and answers whoever awaits Show. Clicks change
 * only the rows; the tactics themselves are set on confirming, so hiding the popup drops the
 * edits. Rows and tactics share their indices.
 */
#include "StrategyPicker.h"
#include "Sport.h"

Question<bool>::Awaiter StrategyPicker::Show(const std::shared_ptr<SportsTeam>& team) {
    coachTeam = team;
    tactics = Sport::Current().Tables().Tactics(*team);
    rows.clear();
    for (auto& tactic : tactics) {
        const int now = tactic.Get();
        rows.push_back({tactic.Title, tactic.Hints.value(now, tactic.Description), tactic.Choices, now});
    }
    strategies.Set(rows);
    GamePopup::Show();
    return confirmation.Ask();
}

void StrategyPicker::OnChoiceClick(int strategy, int choice) {
    rows[strategy].selection = choice;
    // A choice without a hint of its own falls back to the tactic's general description.
    rows[strategy].description = tactics[strategy].Hints.value(choice, tactics[strategy].Description);
    strategies.Set(rows);
}

void StrategyPicker::OnConfirmClick() {
    for (std::size_t i = 0; i < rows.size(); ++i) tactics[i].Set(rows[i].selection);
    // The base version is called because this class's own Hide would dismiss the question first,
    // and the true given afterwards would count for nothing.
    GamePopup::Hide();
    confirmation.Give(true);
}

void StrategyPicker::Hide() {
    GamePopup::Hide();
    confirmation.Dismiss();
}
