#pragma once
#include "IStringProvider.h"

#include <QHash>

// Reads all string tables once; each part of the game keeps one of its own in Data/strings.
class TranslationService : public IStringProvider {
public:
    static TranslationService& Instance();
    TranslationService();

    using IStringProvider::GetString;
    QString GetString(const QString& key) const override { return translations.value(key, ""); }
    QStringList GetStringArray(const QString& key) const override { return translationsArrays.value(key); }

    void Read(const QByteArray& xml);

private:
    QHash<QString, QString> translations;
    QHash<QString, QStringList> translationsArrays;
};
