/*
 * Holds the texts and the background of one article for QML; they are filled together on a fresh
 * entry and announced by a single Changed.
 */
#pragma once
#include "AbstractPlayerScreen.h"

// An article of the league's press.
class TavrelScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString content MEMBER content NOTIFY Changed)
    Q_PROPERTY(QString author MEMBER author NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_TAVREL"; }
    // For links to players inside the article.
    Q_INVOKABLE void OnPlayerClick(const QString& playerId) { SeePlayerOfLetter(playerId); }

private:
    QString background, title, content, author;
};
