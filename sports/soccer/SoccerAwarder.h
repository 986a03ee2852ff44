/*
 * Declares soccer's answers to the hooks of Awarder: who can win an award, by what merit, under
 * which title, and what follows when the winners are known. The overrides work on the general
 * Season and SportsPlayer types, while three private votes need the season as soccer's own.
 */
#pragma once
#include "Awarder.h"

class SoccerSeason;

// Soccer's own votes: the best of each position, the young against the others, scorers and passers, the world ranking.
class SoccerAwarder : public Awarder {
public:
    void Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const override;
    void OnLeagueFinished(Season& season) const override;

protected:
    int GetTitle(LeagueDay::Event award, const SportsPlayer& winner) const override;
    bool CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const override;
    Merit GetMerit(const Season& season, LeagueDay::Event award) const override;
    void Announce(LeagueDay::Event award, const Squad& winners, const LeagueServices& services) const override;
    void OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const override;
    double GetCoachScore(Season& season, const SportsTeam& team) const override;

private:
    // Static and handed a SoccerSeason, so these votes use no state of the awarder and their
    // caller needs the soccer type in hand first.
    static void VoteForPositionPlayersOfTheYear(SoccerSeason& season, const LeagueServices& services);
    static void VoteForAllStarPlayers(SoccerSeason& season, const LeagueServices& services);
    static void SendBestPlayersWorldRanking(SoccerSeason& season, const LeagueServices& services);
};
