#pragma once
#include "AbstractPlayerScreen.h"
#include "ChallengeRow.h"
#include "Rows.h"
#include "ScenarioDetails.h"

// The tasks of today, of this week and of a new coach, and their rewards.
class ChallengesScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QStringList tabs MEMBER tabs NOTIFY Changed)
    Q_PROPERTY(int tab MEMBER tab NOTIFY Changed)
    Q_PROPERTY(int trainingPoints MEMBER trainingPoints NOTIFY Changed)
    Q_PROPERTY(QString timeLeft READ GetTimeLeft NOTIFY Changed)
    Q_PROPERTY(RowsModel* challenges READ GetChallenges CONSTANT)
    Q_PROPERTY(ScenarioDetails* scenario READ GetScenario CONSTANT)
public:
    enum Tab : int { Daily, Weekly, Starter };
    Q_ENUM(Tab)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_CHALLENGES"; }

    Q_INVOKABLE void OnTabClick(int index);
    Q_INVOKABLE void OnCollectClick(const QString& id);

    RowsModel* GetChallenges() { return &rows; }
    ScenarioDetails* GetScenario() { return &scenario; }

private:
    void UpdateUi();
    QString GetTimeLeft() const;

    QStringList tabs;
    int tab = Daily, trainingPoints = 0;
    double endTs = 0; // when the first of the list is over; 0 where time doesn't matter
    Rows<ChallengeRow> rows;
    ScenarioDetails scenario{this};
};
