#pragma once
#include "Awarder.h"

// Hockey's own votes: west against east, and who led the league in goals, assists, points and defence.
class HockeyAwarder : public Awarder {
public:
    void Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const override;
    void OnLeagueFinished(Season& season) const override;

protected:
    int GetTitle(LeagueDay::Event award, const SportsPlayer& winner) const override;
    bool CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const override;
    void OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const override;
    double GetCoachScore(Season& season, const SportsTeam& team) const override;
};
