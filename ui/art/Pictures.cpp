/*
 * Reads the tables from the program's resources once, at the first call of Section, and keeps them
 * unchanged, so that references and pointers into them stay valid. A missing file or section ends
 * the program, but a missing name gives null.
 */
#include "Pictures.h"

#include <QFile>
#include <QHash>

namespace {

QHash<QString, std::vector<Pictures::Entry>> Read() {
    QFile file(":/art/pictures.txt");
    if (!file.open(QFile::ReadOnly)) qFatal("The tables of pictures are missing");
    QHash<QString, std::vector<Pictures::Entry>> sections;
    QString section;
    for (auto& line : QString::fromUtf8(file.readAll()).split('\n')) {
        if (line.startsWith('[')) section = line.mid(1, line.size() - 2);
        const auto colon = line.indexOf(": ");
        if (line.startsWith('#') || colon < 0) continue;
        // A line "a: x | y" under "[s]" becomes entry a of section s with the parts x and y.
        const auto parts = line.mid(colon + 2).split(" | ");
        sections[section].push_back({line.left(colon), {parts.begin(), parts.end()}});
    }
    return sections;
}

}

const std::vector<Pictures::Entry>& Pictures::Section(QAnyStringView name) {
    static const auto sections = Read();
    const auto found = sections.find(name.toString());
    if (found == sections.end()) qFatal("No section of pictures is called %s", qPrintable(name.toString()));
    return *found;
}

const Pictures::Entry* Pictures::Find(QAnyStringView section, const QString& name) {
    const auto& entries = Section(section);
    const auto found = std::ranges::find(entries, name, &Entry::name);
    return found == entries.end() ? nullptr : &*found;
}
