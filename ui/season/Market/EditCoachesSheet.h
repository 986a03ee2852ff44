/*
 * Holds copies of the names while they are edited, together with flags for the minor team and the
 * stadium, which may not exist. A name that has no owner is left out of CanValidate's check.
 */
#pragma once
#include "GameBottomSheet.h"
#include "Question.h"

class SportsTeam;

// The names of who works for the club: if (co_await coachesSheet.Edit(coachTeam)) … one has changed.
class EditCoachesSheet : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString coachName MEMBER coachName NOTIFY Changed)
    Q_PROPERTY(QString minorTeamCoachName MEMBER minorTeamCoachName NOTIFY Changed)
    Q_PROPERTY(QString stadiumDirectorName MEMBER stadiumDirectorName NOTIFY Changed)
    Q_PROPERTY(QString stadiumDirectorPlaceholder MEMBER stadiumDirectorPlaceholder NOTIFY Changed)
    Q_PROPERTY(bool hasMinorTeam MEMBER hasMinorTeam NOTIFY Changed)
    Q_PROPERTY(bool hasStadium MEMBER hasStadium NOTIFY Changed)
    Q_PROPERTY(bool canValidate READ CanValidate NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    QCoro::Task<bool> Edit(std::shared_ptr<SportsTeam> team);
    Q_INVOKABLE void OnValidateClick();
    void Hide() override;

private:
    bool CanValidate() const;

    // Kept from Edit so that OnValidateClick knows which club to write to.
    std::shared_ptr<SportsTeam> coachTeam;
    QString coachName, minorTeamCoachName, stadiumDirectorName, stadiumDirectorPlaceholder;
    bool hasMinorTeam = false, hasStadium = false;
    // Edit stays suspended on this until the sheet is validated or hidden.
    Question<bool> editing{this, false};
};
