#include "AbstractScreen.h"
#include "ScreenManager.h"

void AbstractScreen::NavigateToScreen(const QString& name, const INavigationArgs& args) {
    ScreenManager->LoadScreen(name, args, true);
}

void AbstractScreen::Finish(bool shouldEnablePreviousScreen) {
    ScreenManager->Close(*this, shouldEnablePreviousScreen, {});
}
