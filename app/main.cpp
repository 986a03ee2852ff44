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
    engine.addImportPath("qrc:/");
    engine.load(QUrl("qrc:/Quindrel/GameWindow.qml"));
    if (engine.rootObjects().isEmpty()) return 1;

    if (arguments.isSet("smoke"))
        QObject::connect(qobject_cast<QQuickWindow*>(engine.rootObjects().first()), &QQuickWindow::frameSwapped, &app,
                         &QCoreApplication::quit, Qt::QueuedConnection);
    return app.exec();
}
