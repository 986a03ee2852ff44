#pragma once
#include "IStringProvider.h"

#include <QHash>

// All texts from string tables in XML, read once. The sport that is played has a table of its own,
// which is asked first, and so may have its league.
class TranslationService : public IStringProvider {
public:
    static TranslationService& Instance();              // with the game's own: each part of it keeps a table in Data/strings
    explicit TranslationService(const QByteArrayList& tables);
    void SetSportTable(const QByteArray& table);
    void SetLeagueTable(const QByteArray& table);

    using IStringProvider::GetString;
    QString GetString(const QString& key) const override;
    QStringList GetStringArray(const QString& key) const override;

private:
    struct Texts {
        QHash<QString, QString> translations;
        QHash<QString, QStringList> translationsArrays;

        void Read(const QByteArray& table);
    };

    Texts common, ofSport, ofLeague;
};
