/*
 * Opens the main window and ties the engines to it. Open loads the QML, finds the ScreenManager
 * inside, and sets the hooks through which sounds, failed saves and achievements reach the user.
 * It also puts event filters on the window, starts a timer that runs each minute, and registers
 * two scenes, one for the main menu and one for the game. SayWhyNot loads a small window instead
 * when the game can't be opened.
 */
#include "GameWindow.h"
#include "AchievementsEngine.h"
#include "ArtProvider.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "ImportedPictures.h"
#include "LateDeletion.h"
#include "NotificationHelper.h"
#include "PlayfabService.h"
#include "ReadingSettings.h"
#include "SaveManager.h"
#include "ScreenManager.h"
#include "Sounds.h"
#include "Texts.h"
#include "ToastService.h"
#include "VoEngine.h"

#include <QElapsedTimer>
#include <QIcon>
#include <QPainter>
#include <QQmlApplicationEngine>
#include <QQuickWindow>
#include <QTimer>

namespace {

void StartEngine() {
    VoEngine::Start();
    ReadingSettings::Instance().Load();
    FxManager::Instance().LoadSoundSettings();
}

// Chooses a game.
void StartMainMenuScene(ScreenManager& screens) {
    StartEngine();
    screens.LoadScreen("MainMenu", {}, true);
}

// Plays the one chosen last.
void StartGameScene(ScreenManager& screens) {
    StartEngine();
    VoEngine::OnGameSaveLoaded();
    PlayfabService::Instance().Login();
    // Both are needed to go on; with either missing the user starts by creating a team.
    const bool hasClub = DataContainer::Instance().GetPlayer() && DataContainer::Instance().GetSeason();
    screens.LoadScreen(hasClub ? "NextGame" : "CreateTeam", {}, true);
    // Not awaited: it goes on in the background while the screen is already up.
    ImportedPictures::Fetch();
    NotificationHelper::ScheduleDailyBonusNotification();
}

}

namespace {

// What still waits for room is lost when the window closes. The first time it stays, and says so.
class LastWord : public QObject {
public:
    using QObject::QObject;
    // Returning false lets an event through. A close is held back only if something is unwritten
    // and the user hasn't been told in the last 15 seconds: after one refused at 0 s, another at
    // 10 s closes the window, while one at 20 s is refused again.
    bool eventFilter(QObject*, QEvent* event) override {
        constexpr int HEARD_MS = 15'000;
        const bool hasHeard = said.isValid() && !said.hasExpired(HEARD_MS);
        if (event->type() != QEvent::Close || hasHeard || SaveManager::IsWritten()) return false;
        said.start();
        ToastService::Instance().Toast(Texts::Get("closing_unsaved"));
        // Ignoring the close keeps the window open; returning true keeps the event from other
        // handlers.
        event->ignore();
        return true;
    }

private:
    QElapsedTimer said;
};

// The first letter of its name, as on the first page.
QIcon MakeIcon() {
    constexpr int SIDE = 256;
    QPixmap icon(SIDE, SIDE);
    icon.fill(Qt::transparent);
    QPainter painter(&icon);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setPen(Qt::NoPen);
    painter.setBrush(QColor("#101815"));
    // Corners of 256 * 0.22, about 56 pixels.
    painter.drawRoundedRect(icon.rect(), SIDE * 0.22, SIDE * 0.22);
    QFont font("Inter Display");
    font.setWeight(QFont::Black);
    font.setPixelSize(int(SIDE * 0.78));
    painter.setFont(font);
    painter.setPen(QColor("#D3F83A"));
    painter.drawText(icon.rect(), Qt::AlignCenter, "Q");
    return icon;
}

}

ScreenManager& GameWindow::Open(QQmlApplicationEngine& engine) {
    engine.addImportPath("qrc:/");
    // The engine takes ownership of the provider.
    engine.addImageProvider("art", new ArtProvider);
    engine.load(QUrl("qrc:/Quindrel/GameWindow.qml"));
    // load reports no failure to its caller; an empty list of root objects is the sign.
    if (engine.rootObjects().isEmpty()) throw std::runtime_error("The game's window did not open");

    Sounds::Play = [](Sounds::Kind kind) {
        // Indexed by kind, so the order has to follow the values of Sounds::Kind.
        constexpr FxManager::AvailableSounds CLICKS[] = {FxManager::CLICK, FxManager::PRIMARY_CLICK, FxManager::MENU_CLICK, FxManager::MAIN_MENU_CLICK};
        FxManager::Instance().PlaySound(CLICKS[kind]);
    };
    SaveManager::OnFailure = [] { ToastService::Instance().Toast(Texts::Get("saving_failed")); };
    AchievementsEngine::OnUnlocked = [](const Achievement& achievement) {
        ToastService::Instance().Toast(QuindrelComponent::GetString("achievement_unlocked", achievement.Name), achievement.Icon);
    };
    auto& screens = *engine.rootObjects().first()->findChild<ScreenManager*>();
    screens.window()->setIcon(MakeIcon());
    screens.window()->installEventFilter(&screens);
    // Qt asks the filter installed last first, so this one sees a close before the ScreenManager
    // does. The window owns it.
    screens.window()->installEventFilter(new LastWord(screens.window()));
    // Not leaked: it makes itself a child of the window.
    new LateDeletion(*screens.window());
    // One that waited for a whole day would be late whenever the computer has slept.
    auto* everyMinute = new QTimer(screens.window());
    QObject::connect(everyMinute, &QTimer::timeout, &NotificationHelper::Remind);
    QObject::connect(everyMinute, &QTimer::timeout, [] { SaveManager::Written(); });         // what waits for room may have it by now
    everyMinute->start(60'000);
    // The scenes are stored in the very object they refer to, so the reference holds as long as
    // they do.
    screens.Scenes["MainMenuScene"] = [&] { StartMainMenuScene(screens); };
    screens.Scenes["GameScene"] = [&] { StartGameScene(screens); };
    return screens;
}

void GameWindow::SayWhyNot(QQmlApplicationEngine& engine, const QString& unreadable) {
    qWarning().noquote() << (unreadable.isEmpty() ? "Quindrel is open already" : unreadable);
    engine.addImportPath("qrc:/");
    // Has to come before load, as initial properties are handed over when the root object is made.
    engine.setInitialProperties({{"unreadable", unreadable}});
    engine.load(QUrl("qrc:/Quindrel/SorryWindow.qml"));
}
