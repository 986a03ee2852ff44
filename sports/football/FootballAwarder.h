#pragma once
#include "Awarder.h"

class FootballSeason;

// Football's own votes: west against east, the attack and the defence of the year, and who was best at each position.
class FootballAwarder : public Awarder {
public:
    void Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const override;

protected:
    int GetTitle(LeagueDay::Event award, const SportsPlayer& winner) const override;
    bool CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const override;
    void OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const override;
    double GetCoachScore(Season& season, const SportsTeam& team) const override;

private:
    static Squad Select(const FootballSeason& season, int enoughGames, int conference);        // eleven attackers, ten defenders
    void ElectTeamOfYear(FootballSeason& season, bool isOffense, const LeagueServices& services) const;
    void ElectPlayersOfPositions(FootballSeason& season, const LeagueServices& services) const;
};
