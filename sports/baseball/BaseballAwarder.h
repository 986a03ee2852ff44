/*
 * Fills in for baseball the steps that Awarder leaves to its sports: who can win, by what merit,
 * and what follows an election. The class declares no fields of its own, so a vote works on the
 * season, teams and services handed in with each call. The overrides take the general Season,
 * while the static votes want a BaseballSeason, so whoever calls those must have the season as
 * baseball's first.
 */
#pragma once
#include "Awarder.h"

class BaseballSeason;

// Baseball's votes: a batter and a pitcher have each their own. Besides, its league holds contests and looks round the world.
class BaseballAwarder : public Awarder {
public:
    void Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const override;
    void OnLeagueFinished(Season& season) const override;
    int GetTitle(LeagueDay::Event award, const SportsPlayer& winner) const override;
    // This one and the next are static and take the season as const: they need no awarder and
    // can't change the season through that reference.
    static void SendJeuxDeParisMessage(const BaseballSeason& season, const LeagueServices& services);
    static void VoteForBestPlayerOfAllTime(const BaseballSeason& season, const LeagueServices& services);

protected:
    bool CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const override;
    Merit GetMerit(const Season& season, LeagueDay::Event award) const override;
    // True for whatever award is asked about, as the parameter isn't looked at.
    bool HasWinnerOfEachKind(LeagueDay::Event) const override { return true; }
    void Announce(LeagueDay::Event award, const Squad& winners, const LeagueServices& services) const override;
    void OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const override;
    double GetCoachScore(Season& season, const SportsTeam& team) const override;

private:
    static void VoteForAllStarPlayers(BaseballSeason& season, const LeagueServices& services);
    static void VoteForPositionPlayersOfTheYear(BaseballSeason& season, const LeagueServices& services);
    static void VoteForDefenderOfTheYear(BaseballSeason& season, const LeagueServices& services);
    static void VoteForCloser(BaseballSeason& season, const LeagueServices& services);
    static void VoteForMostImprovedPlayer(BaseballSeason& season, const LeagueServices& services);
    static void VoteForCollegeFreshmanYear(BaseballSeason& season, const LeagueServices& services);
    static void VoteForInternationalBest(BaseballSeason& season, const LeagueServices& services);
    static void HoldContest(BaseballSeason& season, bool isPitching, const LeagueServices& services);
    static void SendMvpRacePreview(BaseballSeason& season, const LeagueServices& services);
};
