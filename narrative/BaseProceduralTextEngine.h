#pragma once
#include "ProceduralTextMetadata.h"

class SportsPlayer;

// Turns a template into a finished text: words from pools for upper-case tokens, one of {several|alternatives}, a synonym for
// [syn:great]. What the tokens of a caller's own stand for goes in last, so that whatever people and clubs are called stays as it is.
class BaseProceduralTextEngine {
public:
    virtual ~BaseProceduralTextEngine() = default;

    ::ProceduralTextMetadata ProceduralTextMetadata;
    void InitMetadata(const ::ProceduralTextMetadata& metadata) { ProceduralTextMetadata = metadata; }

    QString ReplaceAllProceduralText(const QString& text) const;
    QString ReplaceProceduralNames(const QString& text) const;
    QString ReplaceAlternativeTexts(const QString& text, QChar separator) const;
    QString ReplaceSynonyms(const QString& text) const;

    // For players, scouts, coaches and everybody else who answers with his words.
    template <class Person> static QString ReplaceGenderTexts(const QString& text, const Person& person) {
        return ReplaceGenderTexts(text, person.GetGenderArticle(), person.GetGenderOwning(), person.GetGenderQualifier());
    }
    static QString ReplaceGenderTexts(QString text, const QString& article, const QString& owning, const QString& qualifier);

    // All at once: what is filled in isn't filled again. A token comes before those it contains.
    static QString FillTokens(QString text, const std::vector<std::pair<QString, QString>>& tokens);
    static QChar PlaceOf(int value) { return QChar(0xe000 + value); }      // stands for a value until it is filled in: no text has it

    static QString MakePlayerLink(const SportsPlayer& player, bool isBold);
    static QString GetArticleForEpithet(const QString& epithet);
    QString GeneratePlot(const QString& npcName, const QString& npcFirstName) const;
};
