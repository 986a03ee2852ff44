/*
 * Offers the last game and starts new ones, both by way of the loading screen, which opens
 * whatever id GameSaves was given last. A first new game passes through the terms: the popup's
 * validation saves the consent and calls OnNewGameClick again.
 */
#include "MainMenuScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "GameSaveMetadata.h"
#include "GameSaves.h"
#include "IDataSaver.h"
#include "LoadGamesScreen.h"
#include "Logger.h"
#include "TeamUiUtils.h"

// When the last game has been deleted, the one played before it is offered.
void MainMenuScreen::OnNavigateTo(INavigationArgs, bool) {
    const auto games = GameSaves::GetListGameSaves();
    auto last = std::ranges::find(games, GameSaves::GetLastGameSaveId(), &GameSaveMetadata::GameId);
    // On an empty list max_element returns end() as well, so canContinue turns false without a
    // check of its own.
    if (last == games.end()) last = std::ranges::max_element(games, {}, &GameSaveMetadata::LastModificationDate);
    canContinue = last != games.end();
    if (canContinue) {
        lastGameId = last->GameId;
        lastTeam = last->TeamName.isEmpty() ? GetString("new_club") : last->TeamName;
        lastCrest = TeamUiUtils::GetTeamLogo(last->TeamLogo, last->TeamColor);
        lastDay = last->TeamName.isEmpty() ? "" : GameSaveRow::DescribeDay(*last);
    }
    // last may be dereferenced only if a game was found; otherwise a fixed color is used.
    stadium = TeamUiUtils::GetStadium(5, canContinue ? last->TeamColor : "#2a7de1");
    FxManager::Instance().LoadSoundSettings();
    hasSound = FxManager::Instance().IsSoundEnabled();
    emit Changed();
}

void MainMenuScreen::OnContinueClick() {
    GameSaves::SetGameSaveId(lastGameId);
    NavigateToScreen("MainMenu/Loading");
}

// Who has games has seen the terms.
void MainMenuScreen::OnNewGameClick() {
    if (!GetGameSettings().HasAcceptedTerms && GameSaves::GetListGameSaves().empty()) {
        privacyPopup.Show();
        return;
    }
    try {
        // Commit is reached only if AddNewSave hasn't thrown. After a failure the user stays in
        // the menu, since there is no new game to load.
        IDataSaver::Attempt attempt(*DataContainer::Instance().DataSaver);
        GameSaves::AddNewSave();
        attempt.Commit();
    } catch (const std::exception& error) {
        Logger::LogException(error);
        ToastWithTranslation("saving_failed");
        return;
    }
    NavigateToScreen("MainMenu/Loading");
}

void MainMenuScreen::OnValidateTermsClick(bool isTicked) {
    if (!isTicked) {
        termsProblem = GetString("new_game_accept_terms_error");
        emit Changed();
        co_return;
    }
    auto settings = GetGameSettings();
    settings.HasAcceptedTerms = true;
    // Has to be awaited: OnNewGameClick reads the settings again, and without the consent in them
    // it would show the popup once more.
    co_await SaveGameSettings(settings);
    privacyPopup.Hide();
    OnNewGameClick();
}

void MainMenuScreen::OnSoundClick() {
    hasSound = !hasSound;
    FxManager::Instance().SetSoundEnabled(hasSound);
    emit Changed();
}
