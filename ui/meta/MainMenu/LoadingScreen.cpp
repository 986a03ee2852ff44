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
    try {
        auto& container = DataContainer::Instance();
        container.DataSaver->SetCurrentGameId(container.GetLastGameSaveId());
        if (!container.BackUpGameSave()) ToastWithTranslation("loading_from_backup");
    } catch (const std::exception& error) {
        Logger::Log("Cannot backup save");
        Logger::LogException(error);
    }
    co_await Delay(350);
    ScreenManager->DisplayScene("GameScene");
}
