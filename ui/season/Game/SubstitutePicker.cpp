/*
 * Runs a question as a popup that a coroutine can wait for: Show fills and opens it, and a click
 * or a dismissal closes it and settles the answer.
 */
#include "SubstitutePicker.h"
#include "ColorUtils.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

SubstituteRow::SubstituteRow(const SportsPlayer& player, const SportsTeam& team, const QString& detail)
    : name(player.Name), detail(detail), portrait(TeamUiUtils::GetPortrait(player, team.Color)), shirt(ColorUtils::ParseColor(team.Color)),
      rating(player.GetPlayerRating()), energy(player.Energy) {}

Question<int>::Awaiter SubstitutePicker::Show(const QString& question, const std::vector<SubstituteRow>& choice, const QString& words) {
    title = question, said = words;
    // The list is refilled for each question, and its order matters: the index that comes back
    // counts in the caller's own choice.
    players.clear();
    for (auto& row : choice) players << QVariant::fromValue(row);
    GamePopup::Show();
    return selection.Ask();
}

void SubstitutePicker::OnPlayerClick(int index) {
    // The base class's Hide is called on purpose. The override below would also dismiss the
    // question, before the index could be given.
    GamePopup::Hide();
    selection.Give(index);
}

void SubstitutePicker::Hide() {
    GamePopup::Hide();
    // Closing without a pick still answers, so the waiting coroutine goes on instead of hanging.
    selection.Dismiss();
}
