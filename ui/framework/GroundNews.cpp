/*
 * Asks the stadium and expedition engines whether something waits for the coach, and words it as a
 * translated line or an empty text. Nothing is stored, so each call tells how things stand at that
 * moment.
 */
#include "GroundNews.h"
#include "ExpeditionEngine.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "TranslationService.h"

namespace {

const TranslationService& Strings() { return TranslationService::Instance(); }

}

QString GroundNews::OfKitchen(const Season& season, const SportsTeam& coachTeam) {
    auto& engine = StadiumEngine::GetInstance();
    return engine.IsChefChallengeAvailable(season, coachTeam.Id) ? Strings().GetString("kitchen_waits", engine.StadiumData.StadiumChefData.ShowName) : "";
}

QString GroundNews::OfMuseum() {
    auto& engine = ExpeditionEngine::GetInstance();
    // Null when expeditions are switched off as well as when none is on, so one check covers both.
    const auto* expedition = engine.AreExpeditionsEnabled() ? engine.GetCurrentExpedition() : nullptr;
    if (!expedition || !expedition->IsWaitingForCoach()) return "";
    // Death is asked about first: an expedition that is both dead and finished counts as given up.
    return Strings().GetString(expedition->IsDead() ? "museum_gave_up" : expedition->IsFinished() ? "museum_crate_waits" : "museum_waits", expedition->City);
}

QString GroundNews::OfMonuments(const Stadium& stadium) {
    return StadiumEngine::GetInstance().HasDayToRemember(stadium) ? Strings().GetString("souvenirs_waits") : "";
}
