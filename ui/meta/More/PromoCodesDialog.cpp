/*
 * Checks a typed promo code and pays out its training points in the open game. The checks run
 * first and change nothing; the first that fails becomes the problem shown in the sheet. The
 * payment, the save and the mark that the code is used then form one attempt on the data saver,
 * and success ends with a sound, a toast and a closed sheet.
 */
#include "PromoCodesDialog.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "PromoCodes.h"
#include "Season.h"
#include "SportsTeam.h"
#include "VoEngine.h"

void PromoCodesDialog::OnValidateClick() {
    if (promoCode.isEmpty()) return;
    auto& container = DataContainer::Instance();
    const auto season = DataContainer::Instance().GetSeason();
    const auto* found = PromoCodes::Instance().GetCodeByCode(promoCode);
    // The order decides which message wins: a code that is both used and entered in a player's
    // franchise is reported as used. The unknown code comes first because the rest makes sense
    // only for a real one.
    const char* refusal = !found                                          ? "settings_promo_codes_invalid"
                          : container.HasUsedPromoCode(promoCode)         ? "settings_promo_codes_already_used"
                          : season->SeasonConfig->IsMyFranchisePlayerMode ? "my_player_promo_code"
                          : !container.DataSaver->IsWritten()             ? "saving_failed"
                                                                          : "";
    problem = GetString(refusal);
    emit Changed();
    if (!problem.isEmpty()) return;
    const auto team = season->GetTeamById(container.getPlayerTeamId());
    try {
        // Points, season and used code belong together, so all three happen before Commit. An
        // exception on the way leaves the block without Commit.
        IDataSaver::Attempt attempt(*container.DataSaver);              // no crash and no full disk makes a code count twice, or for nothing
        VoEngine::AddTrainingPoints(*team, found->TrainingPoints, "promo_code");
        VoEngine::SaveSeasonAndPlayer(*season, false);
        container.UsePromoCode(promoCode);
        attempt.Commit();
    } catch (const std::exception& error) {
        Logger::LogException(error);
        // The attempt is already destroyed when this runs. The points given to the team in memory
        // are taken back here, so 50 added become 50 removed, and the sheet stays open with its
        // text for another try.
        team->AddTrainingPoints(-found->TrainingPoints);
        problem = GetString("saving_failed");
        emit Changed();
        return;
    }
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    // The number comes from the list, not from the team, so the toast names what this code was
    // worth.
    Toast(GetString("settings_promo_codes_success", found->TrainingPoints));
    promoCode = "";
    Hide();
}
