#include "GameWindow.h"
#include "ScreenManager.h"
#include "Screens.h"

#include <QCommandLineParser>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickWindow>

int main(int argc, char** argv) {
    QGuiApplication app(argc, argv);
    QGuiApplication::setApplicationName("Quindrel");

    QCommandLineParser arguments;
    arguments.addOption({"smoke", "Start in full, wait for the first frame and end."});
    arguments.addHelpOption();
    arguments.process(app);

    QQmlApplicationEngine engine;
    ScreenManager& screens = GameWindow::Open(engine);
    for (const auto& [scene, firstScreen] : {std::pair("MainMenuScene", "MainMenu"), {"GameScene", "NextGame"}}) {
        if (!Screens::Exists(firstScreen)) continue;
        screens.DisplayScene(scene);
        break;
    }

    if (arguments.isSet("smoke"))
        QObject::connect(screens.window(), &QQuickWindow::frameSwapped, &app, &QCoreApplication::quit, Qt::QueuedConnection);
    return app.exec();
}
