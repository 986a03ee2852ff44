#pragma once
#include "AbstractScreen.h"
#include "Rows.h"
#include "ScenarioDetails.h"
#include "ScenarioRow.h"

// Ready-made starts to choose from. The choice goes back to where the club is founded.
class ScenariosScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* scenarios READ GetScenarios CONSTANT)
    Q_PROPERTY(QString folder MEMBER folder NOTIFY Changed)
    Q_PROPERTY(ScenarioDetails* details READ GetDetails CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SCENARIOS"; }

    Q_INVOKABLE void OnScenarioClick(const QString& id);
    Q_INVOKABLE void OnSelectScenarioClick();

    RowsModel* GetScenarios() { return &scenarios; }
    ScenarioDetails* GetDetails() { return &details; }

private:
    Rows<ScenarioRow> scenarios;
    QString selected, folder;               // folder: where the user may put some of his own
    ScenarioDetails details{this};
};
