#include "MoreScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "NavigationArgs.h"
#include "ScreenManager.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"

void MoreScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    hasSound = FxManager::Instance().IsSoundEnabled();
    hasSlowGames = GetGameSettings().HasEnabledSlowGames;
    hasInjuries = season->AreInjuriesEnabled;
    emit Changed();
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

void MoreScreen::OnToggleSoundClick() {
    hasSound = !hasSound;
    FxManager::Instance().SetSoundEnabled(hasSound);
    emit Changed();
}

void MoreScreen::OnToggleSlowGamesClick() {
    auto settings = GetGameSettings();
    hasSlowGames = settings.HasEnabledSlowGames = !hasSlowGames;
    emit Changed();
    co_await SaveGameSettings(settings);
}

// In the league that is played too.
void MoreScreen::OnToggleInjuriesClick() {
    auto settings = GetGameSettings();
    hasInjuries = settings.HasEnabledInjuries = season->AreInjuriesEnabled = !hasInjuries;
    if (auto* config = dynamic_cast<SoccerSeasonConfig*>(season->SeasonConfig.get())) config->AreInjuriesEnabled = hasInjuries;
    emit Changed();
    co_await SaveSeasonAsync(false);
    co_await SaveGameSettings(settings);
}
