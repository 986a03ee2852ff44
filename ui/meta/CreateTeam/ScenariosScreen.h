#pragma once
#include "AbstractScreen.h"
#include "GamePopup.h"
#include "Rows.h"
#include "ScenarioRow.h"

struct Scenario;

// Ready-made starts to choose from. The choice goes back to where the club is founded.
class ScenariosScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* scenarios READ GetScenarios CONSTANT)
    Q_PROPERTY(ScenarioRow selected MEMBER selected NOTIFY Changed)
    Q_PROPERTY(QString description MEMBER description NOTIFY Changed)
    Q_PROPERTY(QStringList conditions MEMBER conditions NOTIFY Changed)
    Q_PROPERTY(QString folder MEMBER folder NOTIFY Changed)
    Q_PROPERTY(GamePopup* details READ GetDetails CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SCENARIOS"; }

    Q_INVOKABLE void OnScenarioClick(const QString& id);
    Q_INVOKABLE void OnSelectScenarioClick();

    RowsModel* GetScenarios() { return &scenarios; }
    GamePopup* GetDetails() { return &details; }

private:
    Rows<ScenarioRow> scenarios;
    ScenarioRow selected;
    QString description, folder;            // where the user may put some of his own
    QStringList conditions;
    GamePopup details{this};
};
