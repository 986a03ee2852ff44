/*
 * Counts what a player does in a match, weighs the counts into scores, and sums them up by side.
 * The On methods raise the counters during play; the score methods read them and store nothing.
 * The side totals run over the lines that GetTeamStats supplies and are worked out anew on each
 * call.
 */
#include "SoccerGameStats.h"
#include "NumberExtensions.h"
#include "Saved.h"

SAVED(SoccerGameStats, PlayerId, Position, Shots, ShotsOnTarget, Goals, Assists, Interceptions, XG, PassesAttempted, PassesCompleted, Fouls,
      YellowCards, RedCards, Stops, IsReplacingOrIsReplaced)

using NumberExtensions::Ratio;

namespace {

template <class Value> auto Sum(const SoccerStatsByPlayer& lines, Value SoccerGameStats::*value) {
    Value sum = 0;
    for (auto& [playerId, line] : lines) sum += line.*value;
    return sum;
}

}

void SoccerGameStats::OnPass(bool isCompleted) {
    ++PassesAttempted;
    if (isCompleted) ++PassesCompleted;
}

void SoccerGameStats::OnFoul(bool isYellowCard, bool isRedCard) {
    ++Fouls;
    if (isYellowCard) ++YellowCards;
    // A second yellow sends him off without a straight red, leaving 2 yellows and 1 red, which
    // GetCards counts as 3.
    if (isRedCard || YellowCards >= 2) ++RedCards;
}

void SoccerGameStats::OnShot(bool isGoal, bool isOnTarget) {
    ++Shots;
    if (isOnTarget) ++ShotsOnTarget;
    if (isGoal) ++Goals;
}

void SoccerGameStats::OnStopOrGoal(bool isGoal) { ++(isGoal ? Goals : Stops); }

bool SoccerGameStats::HasPlayed() const {
    // A substitution counts even while the numbers are still 0.
    return Shots > 0 || Interceptions > 0 || PassesAttempted > 0 || Fouls > 0 || Stops > 0 || Goals > 0 || IsReplacingOrIsReplaced;
}

double SoccerGameStats::PassingSuccessPercentage() const { return Ratio(PassesCompleted, PassesAttempted); }

int SoccerGameStats::GetGameScore() const {
    // Stops mark a keeper, whose goals count against him: 5 stops and 2 goals give 10 * (0.5 -
    // 1.5) = -10.
    if (Stops > 0) return int(10 * (0.1 * Stops - 0.75 * Goals));
    // A goal from one shot gives 8.25, cut to 8. A completed pass nets 0.005 before the factor of
    // 10, a missed one costs 0.01.
    return int(10 * (0.75 * Goals + 0.55 * Assists + 0.075 * Shots + 0.05 * Interceptions + 0.015 * PassesCompleted - 0.01 * PassesAttempted -
                     0.1 * Fouls - 0.25 * YellowCards - 0.9 * RedCards));
}

// A score of 0 is rated 6.0, and one of -10 is rated 5.0.
double SoccerGameStats::GetGameScoreAsSoccerRating() const { return std::clamp((GetGameScore() + 60) / 10.0, 0.0, 10.0); }

int SoccerGameStats::GetOffenseGameScore() const {
    // The 1 is added after the cut, so a player with nothing counted has 1 and can still be chosen
    // by Best, which asks for more than 0.
    return int(10 * (0.75 * Goals + 0.55 * Assists + 0.075 * Shots - 0.25 * YellowCards - 0.9 * RedCards)) + 1;
}

int SoccerGameStats::GetDefenseGameScore() const {
    return int(10 * (0.05 * Interceptions + 0.015 * PassesCompleted - 0.01 * PassesAttempted - 0.1 * Fouls - 0.25 * YellowCards - 0.9 * RedCards)) + 1;
}

using Stats = SoccerGameStats;
int ISoccerGameStatsCalculator::GetShotsCount(bool isHome) const { return Sum(GetTeamStats(isHome), &Stats::Shots); }
int ISoccerGameStatsCalculator::GetShotsOnGoal(bool isHome) const { return Sum(GetTeamStats(isHome), &Stats::ShotsOnTarget); }
int ISoccerGameStatsCalculator::GetInterceptions(bool isHome) const { return Sum(GetTeamStats(isHome), &Stats::Interceptions); }
int ISoccerGameStatsCalculator::GetStopsCount(bool isHome) const { return Sum(GetTeamStats(isHome), &Stats::Stops); }
double ISoccerGameStatsCalculator::GetXg(bool isHome) const { return Sum(GetTeamStats(isHome), &Stats::XG); }
int ISoccerGameStatsCalculator::GetFouls(bool isHome) const { return Sum(GetTeamStats(isHome), &Stats::Fouls); }
int ISoccerGameStatsCalculator::GetYellowCards(bool isHome) const { return Sum(GetTeamStats(isHome), &Stats::YellowCards); }
int ISoccerGameStatsCalculator::GetRedCards(bool isHome) const { return Sum(GetTeamStats(isHome), &Stats::RedCards); }
int ISoccerGameStatsCalculator::GetCards(bool isHome) const { return GetYellowCards(isHome) + GetRedCards(isHome); }
int ISoccerGameStatsCalculator::GetAssists(bool isHome) const { return Sum(GetTeamStats(isHome), &Stats::Assists); }
float ISoccerGameStatsCalculator::GetPassingPercentage(bool isHome) const {
    return Ratio(Sum(GetTeamStats(isHome), &Stats::PassesCompleted), Sum(GetTeamStats(isHome), &Stats::PassesAttempted));
}
float ISoccerGameStatsCalculator::GetShotPercentage(bool isHome) const {
    // Takes the goals from the score, since the Goals counters of a side include those its keeper
    // let in.
    return Ratio(isHome ? GetHomeTeamScore() : GetVisitorTeamScore(), GetShotsCount(isHome));
}
