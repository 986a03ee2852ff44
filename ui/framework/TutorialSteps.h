#pragma once
#include <QString>

#include <vector>

class GlobalPlayerProfile;

// A step of the introduction: what it says, and what the new coach does to reach the next one.
struct TutorialStep {
    enum ConditionType : int { Screen, SwitchPlayers, Training, Strategies };

    int Id = 0;
    QString Text; // key of the string tables
    QString Icon; // none: the ball
    QString ElementToEnable; // the marker that points at where to go
    bool IsEndOfTutorial = false;
    ConditionType Condition = Screen;
    QString ConditionScreenName;
};

namespace TutorialSteps {
const std::vector<TutorialStep>& ListSteps();
const TutorialStep* Find(int id);
const TutorialStep* GetCurrentStep(const GlobalPlayerProfile& playerProfile);
}
