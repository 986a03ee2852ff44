/*
 * Turns a path such as "Data/teams" into ":/Data/teams.json" in Qt's resources, and throws when
 * that can't be opened.
 */
#include "JsonConverter.h"

#include <QFile>

namespace {
QString FileOf(const QString& path) { return ":/" + path + ".json"; }
}

bool JsonConverter::HasResource(const QString& path) { return QFile::exists(FileOf(path)); }

QByteArray JsonConverter::LoadResourceTextfile(const QString& path) {
    QFile file(FileOf(path));
    if (!file.open(QFile::ReadOnly)) throw std::runtime_error("No resource " + path.toStdString());
    return file.readAll();
}
