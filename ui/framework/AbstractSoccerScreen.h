#pragma once
#include "AbstractPlayerScreen.h"

class SoccerSeason;
class SoccerTeam;

// A screen that only soccer has: the league and the user's club as what they are.
class AbstractSoccerScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ANONYMOUS
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

    std::shared_ptr<SoccerSeason> season;
    std::shared_ptr<SoccerTeam> coachTeam;
};
