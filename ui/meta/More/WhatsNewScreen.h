/*
 * Declares the news screen and the rows it lists. OnNavigateTo fills news with the game's own
 * messages and may fill it again once the server's have arrived.
 */
#pragma once
#include "AbstractScreen.h"
#include "Rows.h"

// One piece of news as QML gets it, a plain value without a link to the message it came from.
struct NewsRow {
    Q_GADGET
    QML_VALUE_TYPE(newsRow)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString text MEMBER text)
public:
    QString title, text;
    // Two rows are equal when title and text both are.
    bool operator==(const NewsRow&) const = default;
};

// What the last releases have brought.
class WhatsNewScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* news READ GetNews CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_WHATSNEW"; }
    RowsModel* GetNews() { return &news; }

private:
    Rows<NewsRow> news;
};
