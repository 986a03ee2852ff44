/*
 * Declares the screen that shows one player's trainable skills with the points left to pay for
 * them. Rows, popups and tutorial are members of the screen and reach QML as pointers, so they
 * live exactly as long as it does.
 */
#pragma once
#include "AbstractDetailsScreen.h"
#include "ConfirmPopup.h"
#include "GenericStringPickerPopup.h"
#include "Rows.h"
#include "TutorialView.h"

// Training points for better skills.
class PlayerTrainingScreen : public AbstractDetailsScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int trainingPoints MEMBER trainingPoints NOTIFY Changed)
    Q_PROPERTY(RowsModel* skills READ GetSkills CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_PLAYER_TRAINING"; }
    Q_INVOKABLE void OnTrainingPlayerClick(int trainingType);

    RowsModel* GetSkills() { return &skills; }
    ConfirmPopup* GetConfirm() { return &confirm; }
    GenericStringPickerPopup* GetPicker() { return &picker; }
    TutorialView* GetTutorial() { return &tutorial; }

private:
    void OnPlayerFound() override;
    void UpdateUi() override;
    void CompleteTutorialStep();
    // trainingType is the row's index in skills; choice counts from 0 within that row's choices
    // and is 0 if it has none.
    void TrainPlayer(int trainingType, const SkillRow& trained, int choice);

    int trainingPoints = 0;
    Rows<SkillRow> skills;
    ConfirmPopup confirm{this};
    GenericStringPickerPopup picker{this};
    TutorialView tutorial{this, {6, 7}};
};
