/*
 * Declares the closing page of a career for QML. Both buttons lead into GoOn and differ only in
 * its flag, and isStartingSeason is set from the click on and is taken back only after a failure.
 */
#pragma once
#include "AbstractMyFranchisePlayerScreen.h"

// A career is over: what it came to, and the two ways to go on.
class MyPlayerEndScreen : public AbstractMyFranchisePlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(QString score MEMBER score NOTIFY Changed)
    Q_PROPERTY(QStringList figureNames MEMBER figureNames NOTIFY Changed)
    Q_PROPERTY(QStringList figures MEMBER figures NOTIFY Changed)
    Q_PROPERTY(bool isStartingSeason MEMBER isStartingSeason NOTIFY Changed)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER_END"; }

    Q_INVOKABLE void OnPlayWithChildClick() { GoOn(true); }
    Q_INVOKABLE void OnStartCareerManagerClick() { GoOn(false); }
    Q_INVOKABLE void OnSeePlayerDetailsClick();

private:
    void UpdateUi() override;
    // A coroutine despite its void result: it may return to the caller before the engine has done
    // its work.
    void GoOn(bool isChild);

    QString name, portrait, score;
    QStringList figureNames, figures;
    bool isStartingSeason = false;
};
