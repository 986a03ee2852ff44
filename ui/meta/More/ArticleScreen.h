#pragma once
#include "AbstractScreen.h"
#include "HelpMessages.h"

// One page to read: a HelpMessage is what it is given.
class ArticleScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QStringList paragraphs MEMBER paragraphs NOTIFY Changed)
    Q_PROPERTY(QString example MEMBER example NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    Q_INVOKABLE void OnCopyClick();

private:
    QString title, example;
    QStringList paragraphs;
};
