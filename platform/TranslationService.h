#pragma once
#include "IStringProvider.h"

#include <QHash>

// All texts from string tables in XML, read once.
class TranslationService : public IStringProvider {
public:
    static TranslationService& Instance();              // with the game's own: each part of it keeps a table in Data/strings
    explicit TranslationService(const QByteArrayList& tables);

    using IStringProvider::GetString;
    QString GetString(const QString& key) const override { return translations.value(key, ""); }
    QStringList GetStringArray(const QString& key) const override { return translationsArrays.value(key); }

private:
    void Read(const QByteArray& table);

    QHash<QString, QString> translations;
    QHash<QString, QStringList> translationsArrays;
};
