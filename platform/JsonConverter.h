#pragma once
#include "Saved.h"

// The resources that travel inside the program, and records as JSON.
namespace JsonConverter {

QByteArray LoadResourceTextfile(const QString& path);       // "Data/teams"; throws when there is none
bool HasResource(const QString& path);

template <class T> T FromJson(const QByteArray& json) {
    T value{};
    if (!SavedJson::Read(json, value)) throw std::runtime_error("Unreadable JSON");
    return value;
}
template <class T> void ReadResFile(const QString& path, T& value) {        // what the file doesn't name stays
    if (!SavedJson::Read(LoadResourceTextfile(path), savedType<T>, &value)) throw std::runtime_error("Unreadable JSON in " + path.toStdString());
}
template <class T> T FromResFile(const QString& path) {
    T value{};
    ReadResFile(path, value);
    return value;
}
template <class T> QString ToJson(const T& value) { return QString::fromUtf8(SavedJson::Write(value)); }

}
