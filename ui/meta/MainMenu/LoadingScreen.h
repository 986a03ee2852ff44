#pragma once
#include "AbstractScreen.h"

// Between the menu and a game: keeps a backup of it, then opens it.
class LoadingScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString message MEMBER message NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    void Finish(bool) override {}               // it ends by itself

private:
    QString message;
};
