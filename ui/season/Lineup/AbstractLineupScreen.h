#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "TutorialView.h"

class StrategyPicker;
struct LineupArgs;

// A club's players, in the line-up as a sport draws it or in a list: the coach's own, or another club's to look at.
class AbstractLineupScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(bool isPlayerTeam MEMBER isPlayerTeam NOTIFY Changed)
    Q_PROPERTY(bool isEditable MEMBER isEditable NOTIFY Changed)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_LINEUP"; }

    Q_INVOKABLE void OnSquadClick();
    Q_INVOKABLE void SeePlayer(const QString& playerId);

    TutorialView* GetTutorial() { return &tutorial; }

protected:
    virtual bool CanShow(const SportsTeam& club) const = 0;     // whether it is of this sport
    virtual void ShowTeam() = 0;
    void UpdateUi();                                // on each arrival, and after each change
    void SaveAndUpdate();
    void ChooseTactics(StrategyPicker* picker);

    std::shared_ptr<SportsTeam> team;
    QString title;
    bool isPlayerTeam = false, isEditable = false;
    bool isAdvised = false;                         // a coach is told whom to look for; who lives one player's career looks for nobody
    bool isSelection = false;                       // for a cup: only to look at, its players belong to their clubs
    TutorialView tutorial{this, {4, 8, 9}};

private:
    std::shared_ptr<SportsTeam> FindTeam(const LineupArgs& wanted) const;

    ClubView club;
};
