/*
 * Looks up the game's texts by key in three layers of tables: the league's, the sport's and the
 * common ones. The constructor fills the common layer from the tables it is given, and the two
 * setters replace their layer whole whenever another sport or league is played. A look-up returns
 * the most special text that exists and falls back to the common one.
 */
#include "TranslationService.h"
#include "Logger.h"

#include <QDir>
#include <QFile>
#include <QXmlStreamReader>

TranslationService& TranslationService::Instance() {
    static TranslationService service([] {
        QByteArrayList tables;
        for (auto& file : QDir(":/Data/strings").entryInfoList(QDir::Files, QDir::Name)) {
            QFile table(file.filePath());
            if (table.open(QFile::ReadOnly)) tables += table.readAll();
        }
        return tables;
    }());
    return service;
}

TranslationService::TranslationService(const QByteArrayList& tables) {
    for (auto& table : tables) common.Read(table);
}

void TranslationService::SetSportTable(const QByteArray& table) {
    // Emptied before reading, because Read keeps the first text of a key and would hold on to the
    // former sport's. An empty table just leaves the layer empty.
    ofSport = {};
    if (!table.isEmpty()) ofSport.Read(table);
}

void TranslationService::SetLeagueTable(const QByteArray& table) {
    ofLeague = {};
    if (!table.isEmpty()) ofLeague.Read(table);
}

QString TranslationService::GetString(const QString& key) const {
    for (auto* texts : {&ofLeague, &ofSport})
        if (const auto own = texts->translations.constFind(key); own != texts->translations.cend()) return *own;
    return common.translations.value(key, "");
}

// An entry may stand for a text of any table.
QStringList TranslationService::GetStringArray(const QString& key) const {
    QStringList entries = common.translationsArrays.value(key);
    // Asked in the opposite order to GetString, since here the last one found wins: the league's
    // array replaces the sport's, and that one the common array, as a whole and not entry by
    // entry.
    for (auto* texts : {&ofSport, &ofLeague})
        if (const auto own = texts->translationsArrays.constFind(key); own != texts->translationsArrays.cend()) entries = *own;
    // The prefix has 8 characters, so "@string/goal" is looked up as "goal", through all three
    // layers.
    for (auto& entry : entries)
        if (entry.startsWith("@string/")) entry = GetString(entry.mid(8));
    return entries;
}

void TranslationService::Texts::Read(const QByteArray& table) {
    QXmlStreamReader reader(table);
    const auto text = [&] { return reader.readElementText(QXmlStreamReader::IncludeChildElements).replace("\\'", "'"); };
    // The first text of a key stays, and a later one is only logged.
    const auto keep = [](auto& table, const QString& key, const auto& value) {
        if (table.contains(key)) Logger::LogWarning("Translation already present: " + key);
        else table[key] = value;
    };
    // Steps into the root element, so that the loop below walks its children.
    reader.readNextStartElement();
    while (reader.readNextStartElement()) {
        // Taken before the text is read, which moves the reader on to the end of the element.
        const QString key = reader.attributes().value("name").toString();
        if (reader.name() != u"string-array") {
            keep(translations, key, text());
            continue;
        }
        QStringList entries;
        while (reader.readNextStartElement()) entries += text();
        keep(translationsArrays, key, entries);
    }
    if (reader.hasError()) qWarning().noquote() << "Unreadable string table:" << reader.errorString();
}
