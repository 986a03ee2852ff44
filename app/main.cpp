#include "FxManager.h"
#include "GameWindow.h"
#include "Loudspeakers.h"
#include "SaveManager.h"
#include "ScreenManager.h"
#include "VoEngine.h"
#include "WindowPlace.h"

#include <QCommandLineParser>
#include <QGuiApplication>
#include <QOffscreenSurface>
#include <QOpenGLContext>
#include <QOpenGLFunctions>
#include <QQmlApplicationEngine>
#include <QQuickWindow>

#include <malloc.h>

namespace {

// Without a driver for its graphics a computer imitates them, and draws every frame in full.
bool HasGraphics() {
    QOffscreenSurface surface;
    surface.create();
    QOpenGLContext context;
    if (!context.create() || !context.makeCurrent(&surface)) return false;
    const QByteArray renderer(reinterpret_cast<const char*>(context.functions()->glGetString(GL_RENDERER)));
    return !renderer.contains("llvmpipe") && !renderer.contains("softpipe");
}

}

int main(int argc, char** argv) {
    mallopt(M_MMAP_THRESHOLD, 4 << 20);     // or each thread would keep the 50 MB in which it once made a piece of music
    // After an update Qt may join a template from its cache to types that have changed since, and never finish reading it.
    qputenv("QML_DISABLE_DISK_CACHE", "1");
    QGuiApplication app(argc, argv);
    QGuiApplication::setApplicationName("Quindrel");
    QGuiApplication::setApplicationVersion(VERSION);
    // Debian 12's GNOME takes a maximised window for a small one when a frame of the old size comes late, as from a thread of its own.
    if (QT_VERSION < QT_VERSION_CHECK(6, 5, 0) && QGuiApplication::platformName() == "wayland") qputenv("QSG_RENDER_LOOP", "basic");
    if (!HasGraphics()) QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);

    QCommandLineParser arguments;
    arguments.addOption({"smoke", "Start in full, wait for the first frame and end."});
    arguments.addHelpOption();
    arguments.process(app);

    // The user's own records are all read once: rather now than in the middle of a match.
    const bool isAlone = SaveManager::Claim();
    QString unreadable;
    if (isAlone) try {
        VoEngine::Start();
        for (auto& record : SaveManager::ListFiles("Save")) SaveManager::Load(record, "Save");
    } catch (const std::exception& error) {
        unreadable = error.what();
    }
    if (!isAlone || !unreadable.isEmpty()) {
        QQmlApplicationEngine engine;
        GameWindow::SayWhyNot(engine, unreadable);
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
