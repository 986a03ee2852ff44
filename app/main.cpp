#include "FxManager.h"
#include "GameWindow.h"
#include "Loudspeakers.h"
#include "SaveManager.h"
#include "ScreenManager.h"
#include "WindowPlace.h"

#include <QCommandLineParser>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickWindow>

int main(int argc, char** argv) {
    // After an update Qt may join a template from its cache to types that have changed since, and never finish reading it.
    qputenv("QML_DISABLE_DISK_CACHE", "1");
    QGuiApplication app(argc, argv);
    QGuiApplication::setApplicationName("Quindrel");
    QGuiApplication::setApplicationVersion(VERSION);

    QCommandLineParser arguments;
    arguments.addOption({"smoke", "Start in full, wait for the first frame and end."});
    arguments.addHelpOption();
    arguments.process(app);

    if (!SaveManager::Claim()) {
        QQmlApplicationEngine engine;
        GameWindow::SayItIsOpen(engine);
        return arguments.isSet("smoke") ? 1 : app.exec();
    }

    const Loudspeakers loudspeakers(FxManager::Instance().GetMixer());
    QQmlApplicationEngine engine;
    ScreenManager& screens = GameWindow::Open(engine);
    WindowPlace::Restore(*screens.window());
    screens.DisplayScene("MainMenuScene");
    if (!screens.GetCurrentScreen()) return 1;
    screens.PrepareTemplates();

    if (arguments.isSet("smoke")) QObject::connect(screens.window(), &QQuickWindow::frameSwapped, &app, &QCoreApplication::quit, Qt::QueuedConnection);
    else QObject::connect(&app, &QCoreApplication::aboutToQuit, [&] { WindowPlace::Keep(*screens.window()); });
    return app.exec();
}
