/*
 * Puts a choice of players before the user and gives back the index of the one pressed. Show fills
 * the rows and opens the popup, and its caller waits on the question until OnPlayerClick answers
 * or Hide dismisses it. The index counts in the list that was passed to Show.
 */
#include "SubstitutePicker.h"
#include "ColorUtils.h"
#include "PlayerUiHelper.h"
#include "SoccerTeam.h"
#include "TeamUiUtils.h"

namespace {

// His place, and of who has played how well, and whether he has to take care.
QString Describe(const SoccerPlayer& player, const SoccerStatsByPlayer& lines) {
    const auto text = [](const char* key, const auto&... values) { return QuindrelComponent::GetString(key, values...); };
    const QString position = PlayerUiHelper::GetPlayerPositionAcronym(player);
    // An injury goes before everything else, so his grade and cards are not shown.
    if (player.IsInjured()) return text("lineup_injured", position, player.InjuryDays);
    const auto found = lines.find(player.Id);
    // Without minutes in this match there is no grade to give, only his position.
    if (found == lines.end() || !found->second.HasPlayed()) return position;
    const SoccerGameStats& line = found->second;
    // One decimal, even for a whole number: 7 reads 7.0.
    const QString today = text("game_replace_grade", position, QString::number(line.GetGameScoreAsSoccerRating(), 'f', 1));
    // Asked before the yellow cards, so somebody with both is shown as sent off.
    if (line.HasRedCard()) return text("game_replace_sent_off", today);
    return line.YellowCards > 0 ? text("game_replace_booked", today) : today;
}

}

Question<int>::Awaiter SubstitutePicker::Show(const QString& question, const std::vector<std::shared_ptr<SoccerPlayer>>& choice, const SoccerTeam& team,
                                              const SoccerStatsByPlayer& lines) {
    title = question;
    // The popup is used again, so the rows of the last question must go.
    players.clear();
    for (auto& player : choice)
        players << QVariant::fromValue(SubstituteRow{player->Name, Describe(*player, lines), TeamUiUtils::GetPortrait(*player, team.Color),
                                                     ColorUtils::ParseColor(team.Color), player->GetPlayerRating(), player->Energy});
    GamePopup::Show();
    return selection.Ask();
}

void SubstitutePicker::OnPlayerClick(int index) {
    // Calls the base on purpose: the Hide of this class would dismiss the question before the
    // index is given.
    GamePopup::Hide();
    selection.Give(index);
}

void SubstitutePicker::Hide() {
    GamePopup::Hide();
    selection.Dismiss();
}
