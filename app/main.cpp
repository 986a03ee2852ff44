#include <QCommandLineParser>
#include <QGuiApplication>
#include <QQuickWindow>

int main(int argc, char** argv) {
    QGuiApplication app(argc, argv);
    QGuiApplication::setApplicationName("Quindrel");

    QCommandLineParser arguments;
    arguments.addOption({"smoke", "Start in full, wait for the first frame and end."});
    arguments.addHelpOption();
    arguments.process(app);

    QQuickWindow window;
    window.resize(412, 892);
    window.setTitle("Quindrel");
    window.setColor("#F1F2ED");
    if (arguments.isSet("smoke"))
        QObject::connect(&window, &QQuickWindow::frameSwapped, &app, &QCoreApplication::quit, Qt::QueuedConnection);
    window.show();
    return app.exec();
}
