#pragma once
#include "AbstractPlayerScreen.h"
#include "NavigationArgs.h"
#include "PlayerCard.h"

class SportsPlayer;

// A screen about one player, of any club, without one, of the youth team or of a hall of fame.
class AbstractDetailsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(PlayerCard card MEMBER card NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

protected:
    virtual void OnPlayerFound() {}
    virtual void UpdateUi() = 0;
    void Refresh(); // on each arrival, and after each change

    std::shared_ptr<SportsTeam> selectedTeam;
    std::shared_ptr<SportsPlayer> selectedPlayer;
    PlayerDetailsArgs detailsArgs;

private:
    std::shared_ptr<SportsPlayer> FindPlayer() const;

    PlayerCard card;
};
