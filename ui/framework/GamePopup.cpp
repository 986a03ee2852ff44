/*
 * Shows and hides popups by a layer number from one counter they all share, so showing one again
 * lifts it to the top.
 */
#include "GamePopup.h"

void GamePopup::Show() {
    static int last = 0;
    layer = ++last;
    emit Changed();
}

void GamePopup::Hide() {
    if (!IsShown()) return;
    layer = 0;
    emit Changed();
}
