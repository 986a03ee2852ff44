#pragma once
#include "ProceduralTextMetadata.h"

class SportsPlayer;

// Turns a template into a finished text: words from pools for upper-case tokens, one of {several|alternatives}, a synonym for
// [syn:great]. Callers fill their own tokens first, the longer ones before those they contain.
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

    static QString MakePlayerLink(const SportsPlayer& player, bool isBold);
    static QString GetArticleForEpithet(const QString& epithet);
    QString GeneratePlot(const QString& npcName, const QString& npcFirstName) const;
};
