/*
 * Declares the screen that asks for a new player's position, name and past, one question at a
 * time. QML reads the current question and its choices, writes the name and the switches straight
 * into the members, and reports clicks by index. The answers gather in beginning until the career
 * is started with them.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "MyPlayerEngine.h"
#include "Rows.h"

struct ChoiceRow {
    Q_GADGET
    QML_VALUE_TYPE(choiceRow)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString crest MEMBER crest)
public:
    QString text, detail, icon, crest; // an icon, or a crest
    bool operator==(const ChoiceRow&) const = default;
};

// Who he is: his place on the pitch, his name, and for who starts anywhere what he did before. He exists once all is answered.
class MyFranchisePlayerCreateScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int step MEMBER step NOTIFY Changed)
    Q_PROPERTY(int firstStep MEMBER firstStep NOTIFY Changed)
    Q_PROPERTY(QString question MEMBER question NOTIFY Changed)
    Q_PROPERTY(QString hint MEMBER hint NOTIFY Changed)
    Q_PROPERTY(RowsModel* choices READ GetChoices CONSTANT)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString nickname MEMBER nickname NOTIFY Changed)
    Q_PROPERTY(QString nameProblem MEMBER nameProblem NOTIFY Changed)
    Q_PROPERTY(bool hasRandomTeam MEMBER hasRandomTeam NOTIFY Changed)
    Q_PROPERTY(bool isChallengeMode MEMBER isChallengeMode NOTIFY Changed)
    Q_PROPERTY(bool leavesStadium MEMBER leavesStadium NOTIFY Changed)
public:
    // The order counts: the way back goes to step - 1, a choice leads to step + 1, and a step
    // below firstStep is never shown.
    enum Step : int { Position, Name, College, Role, Hobby, Summary };
    Q_ENUM(Step)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER_CREATE"; }
    // The argument isn't used; what happens depends on the step.
    void Finish(bool shouldEnablePreviousScreen) override;
    bool HasWayBack() const override { return true; }

    Q_INVOKABLE void OnChoiceClick(int index);
    Q_INVOKABLE void OnValidateNameClick();
    Q_INVOKABLE void OnStartClick() { AbstractPlayerScreen::Finish(true); }

    // The model's address stays the same and only its rows change, hence CONSTANT above.
    RowsModel* GetChoices() { return &choices; }

private:
    void ShowStep(int next);
    QString Welcome() const;
    void CreateFranchisePlayer();

    // firstStep becomes Name where there is only one position.
    int step = Position, firstStep = Position;
    QString question, hint, portrait, name, nickname, nameProblem;
    bool hasRandomTeam = false, isChallengeMode = false, leavesStadium = false;
    MyPlayerEngine::Beginning beginning;
    // Empty until a valid name is confirmed with a random team; kept from then on.
    std::vector<int> universities; // offered
    Rows<ChoiceRow> choices;
    ClubView club;
};
