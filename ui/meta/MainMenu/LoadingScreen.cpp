/*
 * Prepares the chosen game behind a short message, then switches the scene. The steps wait for one
 * another: pending writes end, the game's id is set, its backup is made, and that is written as
 * well. Any trouble, returned or thrown, leads back to the main menu instead of the game.
 */
#include "LoadingScreen.h"
#include "DataContainer.h"
#include "Delay.h"
#include "GameSaves.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "ScreenManager.h"

#include <QElapsedTimer>

void LoadingScreen::OnNavigateTo(INavigationArgs, bool) {
    constexpr int SHOWN_MS = 350;           // long enough to be read, and the game is read meanwhile
    QElapsedTimer shown;
    shown.start();
    message = ListExtensions::Sample(GetStringArray("loading_messages"));
    emit Changed();
    auto& container = DataContainer::Instance();
    QString trouble;
    try {
        co_await container.DataSaver->Written();
        container.DataSaver->SetCurrentGameId(GameSaves::GetLastGameSaveId());
        const auto opening = GameSaves::BackUpGameSave();
        if (opening == GameSaves::Opening::FromBackup) ToastWithTranslation("loading_from_backup");
        if (opening == GameSaves::Opening::Mended) ToastWithTranslation("loading_mended");
        if (opening == GameSaves::Opening::Unreadable) trouble = "loading_failed";
        co_await container.DataSaver->Written();        // the backup, too: the scene would wait for it, and nothing move
    } catch (const std::exception& error) {
        Logger::LogException(error);
        trouble = "loading_unsaved";
    }
    if (!trouble.isEmpty()) ToastWithTranslation(trouble);
    // Waits for what is left of the time: after 200 ms another 150, after 500 ms just 1, as max
    // keeps the delay above zero.
    co_await Delay(std::max(1, SHOWN_MS - int(shown.elapsed())));
    ScreenManager->DisplayScene(trouble.isEmpty() ? "GameScene" : "MainMenuScene");
}
