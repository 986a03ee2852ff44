#pragma once
#include "ProceduralTextMetadata.h"

class SportsPlayer;

// Whom a text is about, in its words: nobody in particular unless told.
struct Pronouns {
    QString article = "they", owning = "their", qualifier = "them";
    Pronouns() = default;
    template <class Person> Pronouns(const Person& person)
        : article(person.GetGenderArticle()), owning(person.GetGenderOwning()), qualifier(person.GetGenderQualifier()) {}
};

// Turns a template into a finished text: words from pools for upper-case tokens, one of {several|alternatives}, a synonym for
// [syn:great]. What the tokens of a caller's own stand for goes in last, so that whatever people and clubs are called stays as it is.
class BaseProceduralTextEngine {
public:
    virtual ~BaseProceduralTextEngine() = default;

    ::ProceduralTextMetadata ProceduralTextMetadata;
    void InitMetadata(const ::ProceduralTextMetadata& metadata) { ProceduralTextMetadata = metadata; }

    using Tokens = std::vector<std::pair<QString, QString>>;       // a token before those it contains
    QString Write(QString text, const Tokens& tokens, const Pronouns& about = {}) const;

    // One of them at random: all are told before one returns, in all the years of a game.
    static QString Tell(const std::vector<QString>& texts);
    static int ChooseUntold(const std::vector<QString>& texts);            // its place among them; there has to be one

    // Those that are true: "[if:home,close] …" is only told when both are among the facts.
    static std::vector<QString> WhatFits(const std::vector<QString>& texts, const QStringList& facts);

    QString ReplaceAllProceduralText(const QString& text) const;
    QString ReplaceProceduralNames(const QString& text) const;
    QString ReplaceAlternativeTexts(const QString& text, QChar separator) const;
    QString ReplaceSynonyms(const QString& text) const;

    // For players, scouts, coaches and everybody else who answers with his words.
    template <class Person> static QString ReplaceGenderTexts(const QString& text, const Person& person) {
        return ReplaceGenderTexts(text, person.GetGenderArticle(), person.GetGenderOwning(), person.GetGenderQualifier());
    }
    static QString ReplaceGenderTexts(QString text, const QString& article, const QString& owning, const QString& qualifier);

    static QString FillTokens(QString text, const Tokens& tokens);         // all at once: what is filled in isn't filled again

    static QString WithArticle(const QString& name);                       // "the University of Pellam", but "Larkspur College"
    static QString MakePlayerLink(const SportsPlayer& player, bool isBold);
    static QString GetArticleForEpithet(const QString& epithet);
    QString GeneratePlot(const QString& npcName, const QString& npcFirstName) const;
};
