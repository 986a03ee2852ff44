#include "BottomView.h"
#include "AbstractPlayerScreen.h"
#include "ScreenManager.h"

void BottomView::InitScreenManager(const AbstractPlayerScreen& parentScreen) {
    screenManager = parentScreen.ScreenManager;
    isInArcadeMode = parentScreen.IsInArcadeMode();
    emit Changed();
}

void BottomView::SwitchTo(const QString& screen) {
    screenManager->GoBack(false, {});
    screenManager->LoadScreen(screen, {}, true);
}

void BottomView::OnMpClick() {
    GoToMpMode(*screenManager);
}
