/*
 * Holds the years and money of one proposal, with the limits and the texts that QML shows for
 * them. A screen owns it, calls Start before anything else, and reads the two public numbers when
 * the offer is sent. The player, club and season are shared pointers, empty until Start.
 */
#pragma once
#include "QuindrelComponent.h"

class Season;
class SportsPlayer;
class SportsTeam;

// What the user is about to offer a player: for how many years, and for how much a season.
class ContractTerms : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString years READ GetYearsLabel NOTIFY Changed)
    Q_PROPERTY(QString money READ GetMoneyLabel NOTIFY Changed)
    Q_PROPERTY(bool hasLessYears READ HasLessYears NOTIFY Changed)
    Q_PROPERTY(bool hasMoreYears READ HasMoreYears NOTIFY Changed)
    Q_PROPERTY(bool canBeForLife MEMBER canBeForLife NOTIFY Changed)
    Q_PROPERTY(QString remainingMoney MEMBER remainingMoney NOTIFY Changed)
    Q_PROPERTY(QString summary MEMBER summary NOTIFY Changed)
    Q_PROPERTY(QString problem MEMBER problem NOTIFY Changed)
public:
    using QuindrelComponent::QuindrelComponent;

    void Start(const std::shared_ptr<Season>& league, const std::shared_ptr<SportsTeam>& club, const std::shared_ptr<SportsPlayer>& player,
               bool isExtension, double money, int mostYears);
    Q_INVOKABLE void OnAddOrRemoveYearClick(int change);
    Q_INVOKABLE void OnLifetimeContractClick();
    Q_INVOKABLE void OnAddOrRemoveMoneyClick(double change);
    bool CheckForMoney();                               // whether it can be offered; says why not

    // Writing these two from outside leaves summary and problem as they were, since UpdateUi is
    // private.
    int contractProposedYears = 1;
    double contractOfferedMoney = 1;

private:
    QString GetYearsLabel() const;
    QString GetMoneyLabel() const;
    bool HasLessYears() const { return contractProposedYears > minYears; }
    bool HasMoreYears() const { return contractProposedYears < maxYears; }
    QString FindProblem() const;
    void UpdateUi();

    std::shared_ptr<Season> season;
    std::shared_ptr<SportsTeam> coachTeam;
    std::shared_ptr<SportsPlayer> selectedPlayer;
    bool isExtensionContract = false, canBeForLife = false;
    // Until Start sets maxYears the range is upside down, 1 to 0, and std::clamp needs a lower
    // bound that is not above the upper one.
    int minYears = 1, maxYears = 0;
    QString remainingMoney, summary, problem;
};
