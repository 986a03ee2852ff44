/*
 * Keeps the result of a match and finds its best men. InitFromGame draws the score and the lines
 * from the match, and the sums and best men are then read from those lines. Since it copies only
 * men who have played, the others of the squad don't turn up in either.
 */
#include "HockeyGameScore.h"
#include "HockeyGame.h"
#include "Saved.h"

SAVED(HockeyGameScore, FinalHomeTeamScore, FinalVisitorTeamScore, WentToOvertime, HomeTeamStats, VisitorTeamStats)
SAVED(HockeyGameDay, listGameScores)

namespace {

// Starts from 0, so a line must come to more than 0 to be chosen, and with none such the result is
// null. On a tie the earlier line stays. The pointer leads into the given lines and is good only
// as long as they are.
template <class Value> const HockeyGameStats* Best(const HockeyBoxscore& lines, const Value& value) {
    const HockeyGameStats* best = nullptr;
    for (auto& line : lines)
        if (value(line) > (best ? value(*best) : 0)) best = &line;
    return best;
}

}

void HockeyGameScore::InitFromGame(const HockeyGame& game) {
    homeTeamId = game.Home.TeamId;
    visitorTeamId = game.Visitor.TeamId;
    FinalHomeTeamScore = game.Home.Score;
    FinalVisitorTeamScore = game.Visitor.Score;
    WentToOvertime = game.WentToOvertime;
    for (const bool isHome : {true, false}) {
        auto& lines = isHome ? HomeTeamStats : VisitorTeamStats;
        // Without this a second call would add the same men twice.
        lines.clear();
        std::ranges::copy_if(game.GetSide(isHome).Squad, std::back_inserter(lines), &HockeyGameStats::HasPlayed);
    }
}

void HockeyGameScore::Copy(const HockeyGameScore& other) {
    id = other.id;
    FinalHomeTeamScore = other.FinalHomeTeamScore;
    FinalVisitorTeamScore = other.FinalVisitorTeamScore;
    WentToOvertime = other.WentToOvertime;
    HomeTeamStats = other.HomeTeamStats;
    VisitorTeamStats = other.VisitorTeamStats;
}

int HockeyGameScore::GetSum(bool isHome, int HockeyFigures::*figure) const {
    int sum = 0;
    for (auto& line : GetTeamStats(isHome)) sum += line.*figure;
    return sum;
}

const HockeyGameStats* HockeyGameScore::GetBestAttacker() const {
    return Best(GetTeamStats(HasHomeTeamWon()), [](auto& line) { return double(line.GetWeightedPoints()); });
}
const HockeyGameStats* HockeyGameScore::GetBestDefender() const {
    return Best(GetTeamStats(HasHomeTeamWon()), [](auto& line) { return double(line.GetDefensePoints()); });
}
