#pragma once
#include "SoccerTeam.h"

// What the user and another club are about to exchange: a player for money, or one for another.
struct TransferDeal {
    SoccerTeam::PlayerList listCoachTeamSelectedPlayers, listSecondTeamSelectedPlayers;
    double coachTeamGivingMoney = 0, secondTeamGivingMoney = 0;

    bool IsEmpty() const { return listCoachTeamSelectedPlayers.empty() && listSecondTeamSelectedPlayers.empty(); }
    bool HasRoomInRosters(const SoccerTeam& coachTeam, const SoccerTeam& secondTeam) const;

    // Why it cannot be done whoever wants it: a squad too small, or a club short of money. Empty when nothing stands in its way.
    QString FindObstacle(const SoccerTeam& coachTeam, const SoccerTeam& secondTeam) const;
};
