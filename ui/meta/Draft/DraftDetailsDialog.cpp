#include "DraftDetailsDialog.h"
#include "DraftClass.h"
#include "SportsPlayer.h"
#include "SportsTeam.h"

// A verdict for each ten points, the first up to 19.
QString DraftDetailsDialog::GetScoutingReport(const QString& name, int rating) {
    const QStringList verdicts = GetStringArray("scout_report_description");
    const int verdict = std::clamp(rating / 10 - 1, 0, int(verdicts.size()) - 1);
    return StringExtensions::Format(verdicts[verdict], name);
}

void DraftDetailsDialog::SetPlayer(const SportsTeam& coachTeam, const DraftClass& draftClass, const SportsPlayer& prospect, bool isCoachTurn) {
    const auto* written = draftClass.GetProspectScoutingReport(prospect);
    player = {draftClass, prospect};
    report = GetScoutingReport(prospect.Name, written ? written->Rating : prospect.GetDraftRating());
    potential = GetString("draft_potential", prospect.Potential);
    revealLabel = GetString("draft_reveal", DraftClass::DRAFT_REVEAL_PRICE);
    canReveal = coachTeam.TrainingPoints >= DraftClass::DRAFT_REVEAL_PRICE;
    canDraft = isCoachTurn;
    emit Changed();
}
