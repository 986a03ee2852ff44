#pragma once
#include "AbstractStaffScreen.h"

struct Scout;

// A scout abroad: what he has found, his story, and what he could learn.
class ScoutingScoutScreen : public AbstractStaffScreen {
    Q_OBJECT
    QML_ELEMENT
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SCOUTING_SCOUT"; }

private:
    Scout& GetScout() const;
    StaffView Describe() override;
    Story GetStory() override;
    int GetCoursePrice() override;
    void LevelUp() override;
    void Save() override;
    QString GetKindForAnalytics() const override { return "scouting"; }

    int scoutIndex = 0;
};
