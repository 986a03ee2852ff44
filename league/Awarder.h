#pragma once
#include "LeagueRules.h"

#include <QString>

#include <functional>
#include <memory>
#include <utility>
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

    static constexpr int NO_TITLE = -1;
    virtual int GetTitle(LeagueDay::Event award, const SportsPlayer& winner) const = 0;     // in "player_titles", from 1
    int CountTitles(const SportsPlayer& player, LeagueDay::Event award) const;

protected:
    using Squad = std::vector<std::pair<std::shared_ptr<SportsTeam>, std::shared_ptr<SportsPlayer>>>;

    virtual bool CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const;
    using Merit = std::function<double(const SportsPlayer&)>;
    virtual Merit GetMerit(const Season& season, LeagueDay::Event award) const;            // what the vote goes by
    virtual bool HasWinnerOfEachKind(LeagueDay::Event) const { return false; }              // batters aren't compared with pitchers
    virtual void Announce(LeagueDay::Event award, const Squad& winners, const LeagueServices& services) const;
    virtual void OnElected(Season&, LeagueDay::Event, const SportsPlayer& /*winner*/, SportsTeam&) const {}     // the season keeps his id
    virtual double GetCoachScore(Season& season, const SportsTeam& team) const = 0;         // what he made of his players, above 0

    static void HonourCandidates(const Season& season, const SportsPlayer& winner, int title);      // the three who came next
    // A year that stands out speaks for itself; else who won more than his club's goals or points promised, as a share of its matches.
    static double CompareWithPromise(Season& season, const SportsTeam& team, double promised);

    // West against east; where there aren't two halves, the young against all others. Who has played enough for it, the best first;
    // then the match, after which everybody of both squads is an all-star. The answer is the paper's article.
    enum Side { First, Second };
    static Squad GetAllStarCandidates(const Season& season, Side side);
    static QString HoldAllStarGame(Season& season, const LeagueServices& services, const Squad& first, const Squad& second, int firstScore, int secondScore);

    // The best of those who may win; the first one met on a tie.
    template <class List, class CanWin, class Value> static typename List::value_type Elect(const List& players, const CanWin& canWin, const Value& value) {
        typename List::value_type best;
        for (auto& player : players)
            if (canWin(*player) && (!best || value(*player) > value(*best))) best = player;
        return best;
    }
};
