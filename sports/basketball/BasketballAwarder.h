#pragma once
#include "Awarder.h"

// Basketball's own votes: west against east, one player for each position, and who led the league in points, rebounds and assists.
class BasketballAwarder : public Awarder {
public:
    void Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const override;
    void OnLeagueFinished(Season& season) const override;
    int GetTitle(LeagueDay::Event award, const SportsPlayer& winner) const override;

protected:
    bool CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const override;
    Merit GetMerit(const Season& season, LeagueDay::Event award) const override;
    void OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const override;
    double GetCoachScore(Season& season, const SportsTeam& team) const override;
};
