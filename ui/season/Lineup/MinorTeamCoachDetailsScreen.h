#pragma once
#include "AbstractStaffScreen.h"

// The youth team's coach: what he has won, what he can, and what he could learn.
class MinorTeamCoachDetailsScreen : public AbstractStaffScreen {
    Q_OBJECT
    QML_ELEMENT
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MINOR_TEAM_COACH_DETAILS"; }

private:
    StaffView Describe() override;
    Story GetStory() override;
    int GetCoursePrice() override;
    void LevelUp() override;
    void Save() override;
    QString GetKindForAnalytics() const override { return "minor_coach"; }
};
