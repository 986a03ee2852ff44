/*
 * Finds the screens among the built-in resources and looks them up by a simplified name.
 */
#include "Screens.h"

#include <QDirIterator>
#include <QHash>

namespace {
const QHash<QString, QUrl>& Templates() {
    static const auto templates = [] {
        QHash<QString, QUrl> found;
        for (QDirIterator it(":/Quindrel", {"*Screen.qml"}, QDir::Files, QDirIterator::Subdirectories); it.hasNext();) {
            const QString path = it.next();
            // The folder isn't part of the key, so file names must differ across folders, and not
            // only in case.
            found[it.fileInfo().baseName().toLower()] = QUrl("qrc" + path);
        }
        return found;
    }();
    return templates;
}
}

QUrl Screens::Find(const QString& name) {
    QString file = name.section('/', -1).toLower();
    if (!file.contains("screen")) file += "screen";
    // An unknown name gives an empty address, which Exists relies on.
    return Templates().value(file);
}

QStringList Screens::All() {
    return Templates().keys();
}
