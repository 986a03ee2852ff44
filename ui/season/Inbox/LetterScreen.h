/*
 * Holds one letter for QML along with its sender's club and the button that goes with it.
 * OnNavigateTo fills these properties together; the clicks work on message, the copy kept from
 * that moment.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "MessageRow.h"
#include "PostmanMessage.h"

// A letter to the coach, and the way to what it is about.
class LetterScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(MessageRow letter MEMBER letter NOTIFY Changed)
    Q_PROPERTY(QString senderTeam MEMBER senderTeam NOTIFY Changed)
    Q_PROPERTY(QString action MEMBER action NOTIFY Changed)
    Q_PROPERTY(QString actionScreen MEMBER actionScreen NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_INBOX_DETAILS"; }

    Q_INVOKABLE void OnInboxActionClick();
    Q_INVOKABLE void OnAuthorClick();
    Q_INVOKABLE void OnPlayerClick(const QString& playerId) { SeePlayerOfLetter(playerId); }
    Q_INVOKABLE void OnDeleteMessageClick();

private:
    struct Action;
    static const std::vector<Action>& GetActions();
    // Null when the tag has no action or its condition fails; QML then gets empty texts.
    const Action* FindAction() const;
    bool IsAboutTodaysBids() const;
    void OpenRankings(int kind);

    // The id in it outlives a visit and serves to find the letter again.
    PostmanMessage message;
    MessageRow letter;
    QString senderTeam, action, actionScreen;
};
