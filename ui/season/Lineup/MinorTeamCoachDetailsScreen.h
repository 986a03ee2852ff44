#pragma once
#include "AbstractMinorTeamScreen.h"
#include "CoachRow.h"
#include "ConfirmPopup.h"
#include "GameBottomSheet.h"

// The youth team's coach: what he has won, what he can, and what he could learn.
class MinorTeamCoachDetailsScreen : public AbstractMinorTeamScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CoachRow coach MEMBER coach NOTIFY Changed)
    Q_PROPERTY(QString job MEMBER job NOTIFY Changed)
    Q_PROPERTY(QString record MEMBER record NOTIFY Changed)
    Q_PROPERTY(QString nextLevel MEMBER nextLevel NOTIFY Changed)
    Q_PROPERTY(double progress MEMBER progress NOTIFY Changed)
    Q_PROPERTY(int level MEMBER level NOTIFY Changed)
    Q_PROPERTY(bool canLevelUp MEMBER canLevelUp NOTIFY Changed)
    Q_PROPERTY(QStringList titles MEMBER titles NOTIFY Changed)
    Q_PROPERTY(QString editedName MEMBER editedName NOTIFY Changed)
    Q_PROPERTY(QString editedBio MEMBER editedBio NOTIFY Changed)
    Q_PROPERTY(QString nameProblem MEMBER nameProblem NOTIFY Changed)
    Q_PROPERTY(GameBottomSheet* editDialog READ GetEditDialog CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MINOR_TEAM_COACH_DETAILS"; }
    Q_INVOKABLE void OnTrainingClick();
    Q_INVOKABLE void OnEditClick();
    Q_INVOKABLE void OnValidateEditClick();

    GameBottomSheet* GetEditDialog() { return &editDialog; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    void UpdateUi() override;

    CoachRow coach;
    QString job, record, nextLevel, editedName, editedBio, nameProblem;
    QStringList titles;
    double progress = 0;
    int level = 0;
    bool canLevelUp = false;
    GameBottomSheet editDialog{this};
    ConfirmPopup confirm{this};
};
