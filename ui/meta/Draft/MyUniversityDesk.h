/*
 * Declares the desk that a screen embeds for one university. The owner calls SetUniversity; the
 * private methods then turn the engine's state and the local plan into the current task, texts and
 * lists. The view reads these through properties and reports clicks by purpose or id. Until it is
 * decided, a plan lives only in the budget field.
 */
#pragma once
#include "ConfirmPopup.h"
#include "MyUniversityData.h"
#include "MyUniversityRow.h"
#include "Rows.h"

// Only a reference is kept here, so the full type is needed in the source file alone.
class AbstractPlayerScreen;

// What the user has to do with a university: nothing, unless it wants him or he runs it. Then he decides once a year what its points
// go into, and sees what came of it.
class MyUniversityDesk : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(MyUniversityDesk::Task task MEMBER task NOTIFY Changed)
    Q_PROPERTY(QString offer MEMBER offer NOTIFY Changed)
    Q_PROPERTY(int reputation MEMBER reputation NOTIFY Changed)
    Q_PROPERTY(QString reputationLabel MEMBER reputationLabel NOTIFY Changed)
    Q_PROPERTY(QString goal MEMBER goal NOTIFY Changed)
    Q_PROPERTY(bool isInDanger MEMBER isInDanger NOTIFY Changed)
    Q_PROPERTY(QString tooLate MEMBER tooLate NOTIFY Changed)
    Q_PROPERTY(QString collegePoints MEMBER collegePoints NOTIFY Changed)
    Q_PROPERTY(QString facilityPoints MEMBER facilityPoints NOTIFY Changed)
    Q_PROPERTY(bool canLeave MEMBER canLeave NOTIFY Changed)
    Q_PROPERTY(RowsModel* purposes READ GetPurposes CONSTANT)
    Q_PROPERTY(RowsModel* policies READ GetPolicies CONSTANT)
    Q_PROPERTY(RowsModel* buildings READ GetBuildings CONSTANT)
    Q_PROPERTY(RowsModel* years READ GetYears CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    // One task applies at a time: Budget before the yearly decision, Result after it.
    enum Task : int { None, Offer, Budget, Result };
    Q_ENUM(Task)

    explicit MyUniversityDesk(AbstractPlayerScreen& screen);
    // Has to be called before the view is used, and again to refresh the desk.
    void SetUniversity(int id);

    Q_INVOKABLE void OnAcceptClick();
    Q_INVOKABLE void OnDeclineClick();
    Q_INVOKABLE void OnStepClick(int purpose, int change);
    Q_INVOKABLE void OnPolicyClick(const QString& id);
    Q_INVOKABLE void OnBuildingClick(const QString& id);
    Q_INVOKABLE void OnDecideClick();
    Q_INVOKABLE void OnLeaveClick();

    RowsModel* GetPurposes() { return &purposes; }
    RowsModel* GetPolicies() { return &policies; }
    RowsModel* GetBuildings() { return &buildings; }
    RowsModel* GetYears() { return &years; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    void UpdateUi();
    void ShowBudget(const MyUniversityData& mine);
    void ShowResult(const MyUniversityData& mine);
    void ShowPurposes(const MyUniversityData& mine, const std::array<int, MyUniversityBudget::PURPOSES>& steps);
    QString DescribeSteps(const MyUniversityData& mine, int purpose, int steps) const;
    void ShowYears(const MyUniversityData& mine);
    bool HaveProspectsChosen() const;
    // Both templates are private and defined in the source file, so they can be used only there.
    template <class Item> std::vector<MyUniversityRow> ListOffers(const std::vector<const Item*>& offers, std::vector<const Item*> MyUniversityBudget::*chosen);
    template <class Item> void Choose(const std::vector<const Item*>& offers, std::vector<const Item*> MyUniversityBudget::*chosen, const QString& id);

    // The season and the coach's team are read through it at each refresh, so the screen must
    // outlive the desk.
    AbstractPlayerScreen& screen;
    // Stands for no university yet.
    int universityId = -1;
    // Holds pointers to the offers, not copies, so it depends on the engine keeping those objects.
    MyUniversityBudget budget;          // as it would be decided now
    Task task = None;
    int reputation = 0;
    QString offer, reputationLabel, goal, tooLate, collegePoints, facilityPoints;
    bool isInDanger = false, canLeave = false;
    Rows<MyUniversityRow> purposes, policies, buildings, years;
    ConfirmPopup confirm{this};
};
