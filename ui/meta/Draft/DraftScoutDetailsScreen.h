/*
 * Declares the page of one scout in the draft staff, built on a common staff screen. The overrides
 * supply what that base needs to know about a scout, such as his description, story and course
 * price, while switching and firing are added here.
 */
#pragma once
#include "AbstractStaffScreen.h"
#include "DraftScouts.h"
#include "GenericStringPickerPopup.h"

// A scout of the draft: what he has seen, his story, what he could learn, and whether he stays.
class DraftScoutDetailsScreen : public AbstractStaffScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
    Q_PROPERTY(ConfirmPopup* fireConfirm READ GetFireConfirm CONSTANT)
    Q_PROPERTY(bool canSwitch MEMBER canSwitch NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_DRAFT_SCOUT_DETAILS"; }
    Q_INVOKABLE void OnSwitchWithClick();
    Q_INVOKABLE void OnFireClick();

    GenericStringPickerPopup* GetPicker() { return &picker; }
    ConfirmPopup* GetFireConfirm() { return &fireConfirm; }

private:
    std::vector<DraftScouts::ScoutType> ListOtherJobs() const;     // that somebody has
    StaffView Describe() override;
    Story GetStory() override { return {scout->Name, scout->Bio}; }
    int GetCoursePrice() override;
    // Changes the scout in memory; writing the staff is left to Save.
    void LevelUp() override { scout->LevelUp(); }
    void Save() override;
    QString GetKindForAnalytics() const override { return "draft_scout"; }

    // Names the slot in the staff, which switching and firing write to.
    DraftScouts::ScoutType job = DraftScouts::LEADER;
    // Shared with the staff, so he remains usable here after his slot has been emptied.
    std::shared_ptr<DraftScout> scout;
    bool canSwitch = false;
    GenericStringPickerPopup picker{this};
    ConfirmPopup fireConfirm{this};
};
