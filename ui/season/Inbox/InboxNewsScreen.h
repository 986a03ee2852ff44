#pragma once
#include "AbstractPlayerScreen.h"
#include "MessageRow.h"
#include "Rows.h"

struct PostmanMessage;

// What happens in the league. Every seventh piece of news is a big one.
class InboxNewsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* news READ GetNews CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_NEWS"; }
    Q_INVOKABLE void OnMessageClick(const QString& messageId);
    Q_INVOKABLE void OnPlayerClick(const QString& playerId) { SeePlayerOfLetter(playerId); }
    RowsModel* GetNews() { return &news; }

private:
    QString PictureOf(const PostmanMessage& message) const;

    Rows<MessageRow> news;
};
