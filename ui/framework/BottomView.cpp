/*
 * Drives the bar's buttons and decides which of them are offered. InitScreenManager has to come
 * before any click, since it stores the manager that the clicks dereference. Most clicks go
 * through SwitchTo, which has the manager go back and then load the named screen.
 */
#include "BottomView.h"
#include "AbstractPlayerScreen.h"
#include "DataContainer.h"
#include "IAnalyticsSender.h"
#include "PondleService.h"
#include "ScreenManager.h"
#include "Screens.h"
#include "Sport.h"

void BottomView::InitScreenManager(const AbstractPlayerScreen& parentScreen) {
    screenManager = parentScreen.ScreenManager;
    isInArcadeMode = parentScreen.IsInArcadeMode();
    const auto season = DataContainer::Instance().GetSeason();
    // The chip needs the remote switch, no account yet, and a season that allows play; the season
    // is tested before it is dereferenced.
    hasMpChip = DataContainer::Instance().AnalyticsSender->GetRemoteConfigBool("firebase_prediction_mp", false) && !PondleService::Instance().HasAccount() &&
                season && CanPlayMp(*season, true);
    emit Changed();
}

bool BottomView::HasMultiplayer() { return Sport::Current().HasOnlinePlay(); }

bool BottomView::HasClubhouse() {
    constexpr const char* OFFICES[] = {"Clubhouse/FrontOffice", "Lineup/Lineup",    "Clubhouse/MinorTeam", "Clubhouse/Trades",    "Clubhouse/Search",
                                       "Clubhouse/Draft",       "Clubhouse/Awards", "Clubhouse/Hof",       "Stadium/StadiumMain"};
    // Two existing screens give false, three give true, whichever they are.
    return std::ranges::count_if(OFFICES, [](auto* office) { return Screens::Exists(office); }) >= 3;
}

void BottomView::SwitchTo(const QString& screen) {
    screenManager->GoBack(false, {});
    screenManager->LoadScreen(screen, {}, true);
}

void BottomView::OnMpClick() {
    GoToMpMode(*screenManager);
}
