#pragma once
#include "AbstractPlayerScreen.h"
#include "ConfirmPopup.h"
#include "GameBottomSheet.h"
#include "MessageRow.h"
#include "PostmanMessage.h"
#include "Rows.h"

// Letters to the coach. Some lead to what they are about.
class InboxScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* messages READ GetMessages CONSTANT)
    Q_PROPERTY(MessageRow selected MEMBER selected NOTIFY Changed)
    Q_PROPERTY(QString senderTeam MEMBER senderTeam NOTIFY Changed)
    Q_PROPERTY(QString action MEMBER action NOTIFY Changed)
    Q_PROPERTY(QString actionScreen MEMBER actionScreen NOTIFY Changed)
    Q_PROPERTY(GameBottomSheet* details READ GetDetails CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_INBOX_LIST"; }

    Q_INVOKABLE void OnMessageClick(const QString& messageId);
    Q_INVOKABLE void OnInboxActionClick();
    Q_INVOKABLE void OnAuthorClick();
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnDeleteMessageClick();
    Q_INVOKABLE void OnDeleteAllMessagesClick();

    RowsModel* GetMessages() { return &messages; }
    GameBottomSheet* GetDetails() { return &details; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    struct Action;
    static const std::vector<Action>& GetActions();
    const Action* FindAction() const;
    void UpdateUi();
    bool IsAboutTodaysBids() const;
    void OpenRankings(int kind);

    PostmanMessage message;
    MessageRow selected;
    QString senderTeam, action, actionScreen;
    Rows<MessageRow> messages;
    GameBottomSheet details{this};
    ConfirmPopup confirm{this};
};
