// The other coaches: a world of a hundred clubs, and of everybody who joins. The game starts one for itself; started by hand it is
// there for friends.
#include "Api.h"
#include "Clock.h"
#include "HttpServer.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SaveManager.h"
#include "VoEngine.h"

#include <QCommandLineParser>
#include <QCoreApplication>
#include <QDir>

#include <malloc.h>

#include <iostream>
#include <thread>

int main(int argc, char** argv) try {
    mallopt(M_ARENA_MAX, 1);        // what each thread keeps for itself would be lost
    // Setting it also stops glibc from raising the threshold by itself when large blocks are
    // freed.
    mallopt(M_MMAP_THRESHOLD, 128 << 10);       // long ones leave no holes behind
    QCoreApplication app(argc, argv);
    QCommandLineParser arguments;
    arguments.setApplicationDescription("The other coaches of Quindrel.");
    arguments.addOptions({{"data", "Where the world is kept.", "DIR", "quindrel-world"},
                          {"port", "Where it listens; without one, wherever there is room.", "N", "0"},
                          {"certificate", "Lets in other computers, by https alone.", "FILE"},
                          {"key", "The certificate's private key.", "FILE"},
                          {"newcomers", "How many new coaches may come from one address in a day.", "N", "20"},
                          {"with-game", "Ends when its input does."},
                          {"seed", "For tests: repeats chance.", "N"},
                          {"date", "For tests: when it is there, and stays.", "YYYY-MM-DDTHH:MM"}});
    arguments.addHelpOption();
    arguments.process(app);

    // XDG paths have to be absolute, so the folder is resolved before it goes into XDG_DATA_HOME.
    const QString folder = QDir().absoluteFilePath(arguments.value("data"));
    QDir().mkpath(folder);
    QFile::setPermissions(folder, QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
    // Set before anything asks for the data folder, which would otherwise be the user's own.
    qputenv("XDG_DATA_HOME", QFile::encodeName(folder));
    // qCritical returns nothing; the comma makes 1 the exit code.
    if (!SaveManager::Claim()) return qCritical("Another program keeps this world already"), 1;
    VoEngine::Start();

    // Chance and clock are set before Api is built, so that whatever it does at its start already
    // follows them.
    if (arguments.isSet("seed")) RandomExtension::Seed(arguments.value("seed").toULongLong());
    // The Z makes it UTC whatever the computer's time zone: 2031-05-04T12:30 is read as 12:30 UTC.
    if (arguments.isSet("date")) Clock::Set(QDateTime::fromString(arguments.value("date") + "Z", Qt::ISODate).toMSecsSinceEpoch());

    Api api(folder, !arguments.isSet("with-game"), arguments.value("newcomers").toInt());
    std::optional<QSslConfiguration> certificate;
    if (arguments.isSet("certificate")) {
        certificate = HttpServer::ReadCertificate(arguments.value("certificate"), arguments.value("key"));
        if (!certificate) return qCritical("The certificate and its key can't be used"), 1;
    }
    HttpServer server(api, certificate);
    // Without a certificate it binds to the loopback address, out of reach for other computers.
    if (!server.listen(certificate ? QHostAddress::AnyIPv4 : QHostAddress::LocalHost, arguments.value("port").toUShort()))
        return qCritical("It can't listen there: %s", qPrintable(server.errorString())), 1;
    // The real port, which the system has chosen if 0 was asked for. endl flushes it, or a reader
    // at the other end of a pipe could wait in vain.
    std::cout << server.serverPort() << std::endl;

    if (arguments.isSet("with-game"))
        std::thread([] {
            // The read blocks, hence a thread beside the event loop. Input also ends when the
            // process holding the other end of the pipe dies, so the server doesn't outlive a
            // crashed game.
            while (std::cin.get() != EOF) {}
            // _Exit runs no destructors, so what is still to be written has to go out first.
            SaveManager::Flush();
            std::_Exit(0);              // without waiting for clients: what was answered is on the disk
        }).detach();
    return app.exec();
} catch (const std::exception& error) {
    return qCritical("%s", error.what()), 1;
}
