/*
 * Holds the texts and colours of one franchise, set together in OnNavigateTo and announced by one
 * Changed. The leave dialog is a member that OnLeaveFranchiseClick awaits for its answer.
 */
#pragma once
#include "AbstractMpScreen.h"
#include "ConfirmPopup.h"

#include <QColor>

// A franchise, and the way out of one's own.
class MpFranchiseScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString motto MEMBER motto NOTIFY Changed)
    Q_PROPERTY(QString logo MEMBER logo NOTIFY Changed)
    Q_PROPERTY(QColor color MEMBER color NOTIFY Changed)
    Q_PROPERTY(QString contestWins MEMBER contestWins NOTIFY Changed)
    Q_PROPERTY(bool isOwn MEMBER isOwn NOTIFY Changed)
    Q_PROPERTY(ConfirmPopup* leaveDialog READ GetLeaveDialog CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_FRANCHISE"; }

    Q_INVOKABLE void OnLeaveFranchiseClick();

    ConfirmPopup* GetLeaveDialog() { return &leaveDialog; }

private:
    QString name, motto, logo, contestWins;
    QColor color;
    // True when the shown id equals the one in the user's profile; worked out on a forward visit,
    // not on the way back.
    bool isOwn = false;
    ConfirmPopup leaveDialog{this};
};
