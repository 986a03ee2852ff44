#pragma once
#include "LeagueRules.h"

#include <memory>
#include <vector>

class Season;
class SportsPlayer;
class SportsTeam;
struct LeagueServices;

// Elects the league's best, and hands over title, letter and challenge. A sport says who may win what; squads, rankings and
// other votes of its own it holds itself.
class Awarder {
public:
    virtual ~Awarder() = default;

    virtual void Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const;
    void VoteForCoachOfTheYear(Season& season, const LeagueServices& services) const;
    virtual void OnLeagueFinished(Season&) const {}         // before the knockout

    virtual int GetTitle(LeagueDay::Event award) const = 0;             // in "player_titles", from 1

protected:
    virtual bool CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const;
    virtual void OnElected(Season&, LeagueDay::Event, const SportsPlayer& /*winner*/, SportsTeam&) const {}     // the season keeps his id
    virtual double GetCoachScore(Season& season, const SportsTeam& team) const = 0;         // what he made of his players, above 0

    // The best of those who may win; the first one met on a tie.
    template <class List, class CanWin, class Value> static typename List::value_type Elect(const List& players, const CanWin& canWin, const Value& value) {
        typename List::value_type best;
        for (auto& player : players)
            if (canWin(*player) && (!best || value(*player) > value(*best))) best = player;
        return best;
    }
};
