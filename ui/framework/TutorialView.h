#pragma once
#include "GamePopup.h"

class SportsPlayer;
class SportsTeam;
struct TutorialStep;

// Walks a new coach through the first screens. Each screen has one, with the steps it may show.
class TutorialView : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString text MEMBER text NOTIFY Changed)
    Q_PROPERTY(QString icon MEMBER icon NOTIFY Changed)
    Q_PROPERTY(QString marker MEMBER marker NOTIFY Changed) // the TutorialCursor that is switched on
public:
    TutorialView(QuindrelComponent* screen, std::vector<int> steps) : GamePopup(screen), ListStepsThatCanBeDisplayed(std::move(steps)) {}

    // False for a screen that calls InitIfNeeded itself: the last step would be over before it is read.
    bool CanAutoInit = true;

    void InitIfNeeded(const SportsTeam& team, const QString& screenName);
    void OnTutorialConditionComplete(const SportsTeam& team, const QString& screenName, int conditionType);
    void SetContextPlayer(const std::shared_ptr<SportsPlayer>& player) { contextPlayer = player; }
    bool CoversScreen() const override { return false; }
    void Hide() override;

private:
    void ShowStep(const TutorialStep& step, const SportsTeam& team);

    const std::vector<int> ListStepsThatCanBeDisplayed;
    std::shared_ptr<SportsPlayer> contextPlayer;
    QString text, icon, marker;
};
