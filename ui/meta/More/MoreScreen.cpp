#include "MoreScreen.h"
#include "ChallengesEngine.h"
#include "NavigationArgs.h"
#include "PlayfabService.h"

void MoreScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
}

bool MoreScreen::HasNewsletter() { return PlayfabService::Instance().GetTitleDataValue("newsletter") == "true"; }

void MoreScreen::OnHelpClick() {
    NavigateToScreen("More/Help");
    ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::READ_HELP);
}

void MoreScreen::OnBeginnerGuideClick() { NavigateToScreen("More/Help", HelpArgs{.IsBeginnerGuide = true}); }
