/*
 * Fills the menu of further pages and finds out whether a newsletter can be offered. The screen is
 * shown at once, while the login runs on its own and emits Changed when it ends, which makes QML
 * ask HasNewsletter again.
 */
#include "MoreScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "OnlineWorld.h"
#include "PlayfabService.h"

void MoreScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    mainMenuHint = GetString(DataContainer::Instance().DataSaver->IsWritten() ? "more_main_menu_hint" : "more_main_menu_unsaved");
    emit Changed();
    LookForNewsletter();
}

// A friend's server may offer one.
Background MoreScreen::LookForNewsletter() {
    // Without a server's address there is nothing to log in to.
    if (OnlineWorld::Instance().GetAddress().isEmpty()) co_return;
    try {
        co_await PlayfabService::Instance().LogIn();
    } catch (const std::exception& error) {
        // A failed login is merely logged, as the rest of the screen works without it.
        Logger::LogWarning(error.what());
    }
    emit Changed();
}

bool MoreScreen::HasNewsletter() {
    const auto& backend = PlayfabService::Instance();
    // The title data is looked at only once logged in.
    return backend.IsLoggedIn() && backend.GetTitleDataValue("newsletter") == "true";
}

void MoreScreen::OnHelpClick() {
    NavigateToScreen("More/Help");
    ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::READ_HELP);
}

void MoreScreen::OnBeginnerGuideClick() { NavigateToScreen("More/Help", HelpArgs{.IsBeginnerGuide = true}); }
