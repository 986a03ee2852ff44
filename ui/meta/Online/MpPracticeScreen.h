#pragma once
#include "AbstractMpScreen.h"
#include "GenericStringPickerPopup.h"
#include "MpCoach.h"
#include "Rows.h"

// Whom to play for nothing but the joy of it: a friend by his tag, or one of four who are always there.
class MpPracticeScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString tagProblem MEMBER tagProblem NOTIFY Changed)
    Q_PROPERTY(RowsModel* friends READ GetFriends CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_PRACTICE"; }

    Q_INVOKABLE void OnValidateFriendlyGameClick(const QString& tag);
    Q_INVOKABLE void OnPlayPracticeGameClick(int level);
    Q_INVOKABLE void PlayGame(const QString& gamerTag);
    Q_INVOKABLE void OnMenuClick(QString gamerTag);

    RowsModel* GetFriends() { return &friends; }
    GenericStringPickerPopup* GetPicker() { return &picker; }

private:
    QString tagProblem;
    Rows<MpCoach> friends;
    GenericStringPickerPopup picker{this};
};
