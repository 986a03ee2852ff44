#include "MoreScreen.h"
#include "ChallengesEngine.h"
#include "NavigationArgs.h"

void MoreScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
}

void MoreScreen::OnHelpClick() {
    NavigateToScreen("More/Help");
    ChallengesEngine::GetInstance().AccomplishStarterChallenge(10);
}

void MoreScreen::OnBeginnerGuideClick() { NavigateToScreen("More/Help", HelpArgs{.IsBeginnerGuide = true}); }
