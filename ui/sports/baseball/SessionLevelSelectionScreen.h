#pragma once
#include "AbstractPlayerScreen.h"

#include <QColor>

// The maps one can spend an evening on, one at a time. Whoever is on a map already goes on there.
class SessionLevelSelectionScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int selected MEMBER selected NOTIFY Changed)
    Q_PROPERTY(int count READ GetCount NOTIFY Changed)
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString description MEMBER description NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QColor color MEMBER color NOTIFY Changed)
    Q_PROPERTY(QString stops MEMBER stops NOTIFY Changed)
    Q_PROPERTY(QString lives MEMBER lives NOTIFY Changed)
    Q_PROPERTY(QString reward MEMBER reward NOTIFY Changed)
    Q_PROPERTY(QString price MEMBER price NOTIFY Changed)
    Q_PROPERTY(QString lock MEMBER lock NOTIFY Changed)
    Q_PROPERTY(bool isWon MEMBER isWon NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SESSION_LEVEL_SELECTION"; }

    Q_INVOKABLE void OnNextClick() { Select(selected + 1); }
    Q_INVOKABLE void OnPreviousClick() { Select(selected - 1); }
    Q_INVOKABLE void OnEnterClick();

    static int GetCount();

private:
    void Select(int index);                             // past one end it goes on at the other
    void OpenMap();

    int selected = 0;
    QString name, description, background, stops, lives, reward, price, lock;
    QColor color;
    bool isWon = false;
};
