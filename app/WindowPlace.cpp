#include "WindowPlace.h"

#include <QScreen>
#include <QSettings>
#include <QWindow>

#include <algorithm>

namespace {

QSettings Settings() { return {QSettings::IniFormat, QSettings::UserScope, "Quindrel", "window"}; }

}

// The buttons that lead on stand at the foot of the window: on a low screen it must not lie below the edge. A screen that is gone
// takes the place with it, not the size.
// Nothing is drawn before it has its size: Debian 12's GNOME takes a maximised window for a small one when a smaller frame comes late.
void WindowPlace::Restore(QWindow& window) {
    constexpr int TITLE_AND_PANEL = 80;
    QSettings settings = Settings();
    const QRect kept = settings.value("place").toRect();
    if (kept.isValid()) window.resize(kept.size().expandedTo(window.minimumSize()));
    const auto screens = window.screen()->virtualSiblings();
    const auto holds = [&](const QScreen* screen) { return screen->availableGeometry().contains(kept.center()); };
    if (const auto screen = std::ranges::find_if(screens, holds); kept.isValid() && screen != screens.end()) {
        window.setScreen(*screen);
        window.setPosition(kept.topLeft());
    }
    const QSize room = window.screen()->availableGeometry().size() - QSize(0, TITLE_AND_PANEL);
    window.setMinimumSize(window.minimumSize().boundedTo(room));
    window.resize(window.size().boundedTo(room));
    if (settings.value("isMaximized").toBool()) window.showMaximized();
    else window.show();
}

// Of a window that fills the screen the size before is kept.
void WindowPlace::Keep(const QWindow& window) {
    const bool isMaximized = window.windowStates() & (Qt::WindowMaximized | Qt::WindowFullScreen);
    QSettings settings = Settings();
    settings.setValue("isMaximized", isMaximized);
    if (!isMaximized) settings.setValue("place", window.geometry());
}
