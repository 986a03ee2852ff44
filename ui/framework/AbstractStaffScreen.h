#pragma once
#include "AbstractPlayerScreen.h"
#include "ConfirmPopup.h"
#include "GameBottomSheet.h"
#include "StaffView.h"

// The page of somebody who works for the club and learns, such as a coach or a scout: StaffPage shows it. His name and story
// can be changed, and when he has done enough he can take a course, for training points.
class AbstractStaffScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Screens derive from it")
    Q_PROPERTY(StaffView person MEMBER person NOTIFY Changed)
    Q_PROPERTY(bool hasNickname MEMBER hasNickname NOTIFY Changed)
    Q_PROPERTY(QString editedName MEMBER editedName NOTIFY Changed)
    Q_PROPERTY(QString editedNickname MEMBER editedNickname NOTIFY Changed)
    Q_PROPERTY(QString editedBio MEMBER editedBio NOTIFY Changed)
    Q_PROPERTY(QString nameProblem MEMBER nameProblem NOTIFY Changed)
    Q_PROPERTY(GameBottomSheet* editDialog READ GetEditDialog CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    Q_INVOKABLE void OnTrainingClick();
    Q_INVOKABLE void OnEditClick();
    Q_INVOKABLE void OnValidateEditClick();

    GameBottomSheet* GetEditDialog() { return &editDialog; }
    ConfirmPopup* GetConfirm() { return &confirm; }

protected:
    struct Story {
        QString &Name, &Bio;
        QString* Nickname = nullptr;                    // of those who have one
    };
    virtual StaffView Describe() = 0;
    virtual Story GetStory() = 0;
    virtual int GetCoursePrice() = 0;
    virtual void LevelUp() = 0;
    virtual void Save() = 0;
    virtual QString GetKindForAnalytics() const = 0;

private:
    void Refresh();

    StaffView person;
    bool hasNickname = false;
    QString editedName, editedNickname, editedBio, nameProblem;
    GameBottomSheet editDialog{this};
    ConfirmPopup confirm{this};
};
