/*
 * Fills the sheet about one prospect: a verdict in words, how he compares with his year, and which
 * buttons work. SetPlayer takes a snapshot, so it has to be called again when the prospect, the
 * points or the turn change.
 */
#include "DraftDetailsDialog.h"
#include "DraftClass.h"
#include "SportsPlayer.h"
#include "SportsTeam.h"

namespace {

// Of all prospects of the year, in percent; also of those who have been chosen.
int GetShareOfWorse(const DraftClass& draftClass, const SportsPlayer& prospect) {
    // A copy, so that the chosen players can be added without touching the class.
    auto others = draftClass.GetListPlayers();
    for (auto& pick : draftClass.ListPicks)
        if (pick.Player) others.push_back(pick.Player);
    // Strictly less: equals do not count as worse, nor does the prospect himself.
    const auto worse = std::ranges::count_if(others, [&](auto& other) { return other->GetDraftRating() < prospect.GetDraftRating(); });
    // Multiplied before the whole-number division: 30 worse out of 40 give 75. The minimum of 1
    // avoids dividing by zero.
    return int(worse * 100 / std::max<std::ptrdiff_t>(others.size(), 1));
}

}

// A verdict for each ten points, the first up to 19.
QString DraftDetailsDialog::GetScoutingReport(const QString& name, int rating) {
    const QStringList verdicts = GetStringArray("scout_report_description");
    // 57 gives 57 / 10 - 1 = 4, the fifth verdict; 5 gives -1, raised to 0. High ratings stop at
    // the last verdict.
    const int verdict = std::clamp(rating / 10 - 1, 0, int(verdicts.size()) - 1);
    return StringExtensions::Format(verdicts[verdict], name);
}

void DraftDetailsDialog::SetPlayer(const SportsTeam& coachTeam, const DraftClass& draftClass, const SportsPlayer& prospect, bool isCoachTurn) {
    const auto* written = draftClass.GetProspectScoutingReport(prospect);
    player = {draftClass, prospect};
    // A written report speaks with its own rating, which may differ from the real one.
    report = GetScoutingReport(prospect.Name, written ? written->Rating : prospect.GetDraftRating());
    potential = GetString("draft_potential", GetShareOfWorse(draftClass, prospect), prospect.Potential);
    revealLabel = GetString("draft_reveal", DraftClass::DRAFT_REVEAL_PRICE);
    canReveal = coachTeam.TrainingPoints >= DraftClass::DRAFT_REVEAL_PRICE;
    canDraft = isCoachTurn;
    emit Changed();
}
