#include "PromoCodesDialog.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "PromoCodes.h"
#include "Season.h"
#include "SportsTeam.h"
#include "VoEngine.h"

void PromoCodesDialog::OnValidateClick() {
    if (promoCode.isEmpty()) return;
    auto& container = DataContainer::Instance();
    const auto season = DataContainer::Instance().GetSeason();
    const auto* found = PromoCodes::Instance().GetCodeByCode(promoCode);
    const char* refusal = !found                                          ? "settings_promo_codes_invalid"
                          : container.HasUsedPromoCode(promoCode)         ? "settings_promo_codes_already_used"
                          : season->SeasonConfig->IsMyFranchisePlayerMode ? "my_player_promo_code"
                                                                          : "";
    problem = GetString(refusal);
    emit Changed();
    if (!problem.isEmpty()) return;
    {
        const IDataSaver::Together together(*container.DataSaver);      // no crash makes a code count twice, or for nothing
        VoEngine::AddTrainingPoints(*season->GetTeamById(container.getPlayerTeamId()), found->TrainingPoints, "promo_code");
        VoEngine::SaveSeasonAndPlayer(*season, false);
        container.UsePromoCode(promoCode);
    }
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    Toast(GetString("settings_promo_codes_success", found->TrainingPoints));
    promoCode = "";
    Hide();
}
