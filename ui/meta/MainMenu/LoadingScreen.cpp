#include "LoadingScreen.h"
#include "DataContainer.h"
#include "Delay.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "ScreenManager.h"

void LoadingScreen::OnNavigateTo(INavigationArgs, bool) {
    message = ListExtensions::Sample(GetStringArray("loading_messages"));
    emit Changed();
    auto& container = DataContainer::Instance();
    QString trouble = "loading_unsaved";                // the choice of a game isn't kept: another one would open
    try {
        co_await container.DataSaver->Written();
        trouble = "loading_failed";
        container.DataSaver->SetCurrentGameId(container.GetLastGameSaveId());
        const auto opening = container.BackUpGameSave();
        if (opening == DataContainer::Opening::FromBackup) ToastWithTranslation("loading_from_backup");
        if (opening != DataContainer::Opening::Unreadable) trouble.clear();
    } catch (const std::exception& error) {
        Logger::LogException(error);
    }
    if (!trouble.isEmpty()) ToastWithTranslation(trouble);
    co_await Delay(350);
    ScreenManager->DisplayScene(trouble.isEmpty() ? "GameScene" : "MainMenuScene");
}
