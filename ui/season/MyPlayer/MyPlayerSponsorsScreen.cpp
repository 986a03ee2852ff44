/*
 * Lists the sponsors the player may see and signs with one. The engine decides who is unlocked; a
 * click passes the check of the contract and, if need be, a question before the engine signs and
 * the screen closes.
 */
#include "MyPlayerSponsorsScreen.h"
#include "MyPlayerEngine.h"
#include "SportsPlayer.h"

void MyPlayerSponsorsScreen::UpdateUi() {
    std::vector<SponsorRow> rows;
    for (auto& sponsor : GetMetadata().ListSponsors) {
        const bool isUnlocked = MyPlayerEngine::GetInstance().IsSponsorUnlocked(*selectedPlayer, sponsor);
        // A locked sponsor is still listed, with his condition as the hint, unless he is secret:
        // then he appears only once unlocked.
        if (isUnlocked || !sponsor.IsSecret) rows.emplace_back(sponsor, isUnlocked, IsPitcher());
    }
    sponsors.Set(std::move(rows));
}

// A new contract ends the old one, and one more reward a year starts anew.
void MyPlayerSponsorsScreen::OnSponsorClick(QString id) {
    const auto* sponsor = GetMetadata().GetSponsorById(id);
    if (!sponsor) co_return;
    if (!franchisePlayer->CanSignWithNewSponsor()) {
        ToastWithTranslation("my_player_sponsors_engaged");
        co_return;
    }
    // Only somebody with a sponsor has one to lose, so without one the contract is signed unasked.
    if (const auto* current = GetMetadata().GetSponsorById(franchisePlayer->SponsorId)) {
        const bool isSure = co_await confirm.Show(GetString("my_player_sponsors_question", sponsor->Name), GetString("my_player_sponsors_sign"),
                                                  GetString("my_player_sponsors_question_hint", current->Name));
        if (!isSure) co_return;
    }
    MyPlayerEngine::GetInstance().SignWithSponsor(*sponsor);
    SendEvent("EVENT_MY_PLAYER_PICK_SPONSOR");
    Toast(GetString("my_player_sponsors_signed", sponsor->Name, selectedPlayer->Name));
    Finish();
}
