#pragma once
#include "AbstractPlayerScreen.h"
#include "Rows.h"
#include "ScoutingRow.h"
#include "ScoutingTakeDecisionDialog.h"

// The scouts abroad, one on each continent: who has seen somebody, and whom they should look for.
class ScoutingScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* scouts READ GetScouts CONSTANT)
    Q_PROPERTY(int minLevel MEMBER minLevel NOTIFY Changed)
    Q_PROPERTY(bool isMaxLevelLocked MEMBER isMaxLevelLocked NOTIFY Changed)
    Q_PROPERTY(ScoutingTakeDecisionDialog* takeDecisionDialog READ GetTakeDecisionDialog CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SCOUTING"; }
    Q_INVOKABLE void OnHelpClick() { GoToHelpPage(27); }
    Q_INVOKABLE void OnSelectMinSkillLevel(int level);
    Q_INVOKABLE void OnScoutCardClick(int index);

    RowsModel* GetScouts() { return &scouts; }
    ScoutingTakeDecisionDialog* GetTakeDecisionDialog() { return &takeDecisionDialog; }

private:
    void UpdateUi();

    Rows<ScoutingRow> scouts;
    int minLevel = 0;
    bool isMaxLevelLocked = true;                       // no scout is good enough to be that demanding
    ScoutingTakeDecisionDialog takeDecisionDialog{this};
};
