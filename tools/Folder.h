#pragma once
#include <QCommandLineParser>

// The one thing that these programs are told: a folder.
inline QString AskForFolder(const QCoreApplication& app, const QString& purpose, const QString& folder) {
    QCommandLineParser arguments;
    arguments.setApplicationDescription(purpose);
    arguments.addPositionalArgument("DIR", folder);
    arguments.addHelpOption();
    arguments.process(app);
    if (arguments.positionalArguments().size() != 1) arguments.showHelp(1);
    return arguments.positionalArguments()[0];
}
