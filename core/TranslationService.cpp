/*
 * Reads the tables once, when the instance is first asked for, and answers from two hashes
 * afterwards. References are resolved only after the last table, since an entry may name a text
 * that comes in a later one.
 */
#include "TranslationService.h"
#include "Logger.h"

#include <QDirIterator>
#include <QFile>
#include <QXmlStreamReader>

TranslationService& TranslationService::Instance() {
    static TranslationService service;
    return service;
}

TranslationService::TranslationService() {
    for (QDirIterator it(":/Data/strings"); it.hasNext();) {
        QFile table(it.next());
        if (table.open(QFile::ReadOnly)) Read(table.readAll());
    }
    // An entry may stand for a text of any table.
    for (auto& array : translationsArrays)
        for (auto& entry : array)
            if (entry.startsWith("@string/")) entry = GetString(entry.mid(8));
}

void TranslationService::Read(const QByteArray& xml) {
    QXmlStreamReader reader(xml);
    const auto text = [&] { return reader.readElementText(QXmlStreamReader::IncludeChildElements).replace("\\'", "'"); };
    // The first table to bring a key wins. Its value is read before this check, so the reader
    // moves on even past a duplicate.
    const auto keep = [](auto& table, const QString& key, const auto& value) {
        if (table.contains(key)) Logger::LogWarning("Translation already present: " + key);
        else table[key] = value;
    };
    // Steps into the root element, so that the loop sees its children.
    reader.readNextStartElement();
    while (reader.readNextStartElement()) {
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
