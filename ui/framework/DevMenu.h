#pragma once
#include "GameBottomSheet.h"

// For those who build the game: moves the season on. The season screen offers it where the log is on.
class DevMenu : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
public:
    using GameBottomSheet::GameBottomSheet;

    Q_INVOKABLE void AdvanceDays(int days); // at most to the last day before the playoffs
    Q_INVOKABLE void AdvanceToPlayoffs();
    Q_INVOKABLE void AdvanceToDraft();
    Q_INVOKABLE void SkipPlayoffs();
    Q_INVOKABLE void AddTrainingPoints();
    Q_INVOKABLE void TakeBestTeam();
    Q_INVOKABLE void ResetChallenges();
    Q_INVOKABLE void OpenTestPitch();
};
