#pragma once
#include "AbstractScreen.h"
#include "HelpMessages.h"
#include "Rows.h"

struct HelpRow {
    Q_GADGET
    QML_VALUE_TYPE(helpRow)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(int position MEMBER position)
public:
    QString title;
    int position = 0;
    bool operator==(const HelpRow&) const = default;
};

// What there is to read about the game. Who asks for one article gets that, and goes back to where he asked.
class HelpScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(RowsModel* articles READ GetArticles CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_HELP"; }
    RowsModel* GetArticles() { return &articles; }

    Q_INVOKABLE void OnArticleClick(int position);

private:
    HelpMessages selectedHelpMessages;
    QString title;
    Rows<HelpRow> articles;
};
