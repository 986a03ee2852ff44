#include "MoreScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "NavigationArgs.h"
#include "ScreenManager.h"

void MoreScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
}

void MoreScreen::OnMainMenuClick() {
    DataContainer::Instance().DataSaver->Flush();
    DataContainer::Instance().RestartGame();
    ScreenManager->DisplayScene("MainMenuScene");
}

void MoreScreen::OnHelpClick() {
    NavigateToScreen("More/Help");
    ChallengesEngine::GetInstance().AccomplishStarterChallenge(10);
}

void MoreScreen::OnBeginnerGuideClick() { NavigateToScreen("More/Help", HelpArgs{.IsBeginnerGuide = true}); }
