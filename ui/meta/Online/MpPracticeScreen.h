#pragma once
#include "AbstractMpScreen.h"
#include "MpCoach.h"
#include "Rows.h"

// Whom to play for nothing but the joy of it: a friend by his tag, or one of four who are always there.
class MpPracticeScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString tagProblem MEMBER tagProblem NOTIFY Changed)
    Q_PROPERTY(RowsModel* friends READ GetFriends CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_PRACTICE"; }

    Q_INVOKABLE void OnValidateFriendlyGameClick(const QString& tag);
    Q_INVOKABLE void OnPlayPracticeGameClick(int level);
    Q_INVOKABLE void PlayGame(const QString& gamerTag);

    RowsModel* GetFriends() { return &friends; }

private:
    QString tagProblem;
    Rows<MpCoach> friends;
};
