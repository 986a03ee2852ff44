/*
 * Computes league and club averages, decides who has played enough to be ranked, and turns a
 * club's figures into levels of need. The levels feed GetAdviceType, which compares them by their
 * order in the enum: Optimization, Low, High. Nothing is stored between calls, so each answer
 * follows the figures at that moment and costs a pass through the players.
 */
#include "BaseballStatsEngine.h"
#include "BaseballGameConsts.h"
#include "BaseballGameHelper.h"
#include "NumberExtensions.h"

using namespace BaseballStatsEngine;
using NumberExtensions::Ratio;

namespace {

// A value of zero or below is left out of both sum and count, so a man who hasn't batted doesn't
// pull the mean down: .300, .200 and 0 give .250.
template <class Value> double GetAverage(const BaseballTeam::BatterList& batters, const Value& value) {
    double sum = 0;
    int count = 0;
    for (auto& batter : batters)
        if (const double one = value(*batter); one > 0) sum += one, ++count;
    return Ratio(sum, count);
}

// Stops at the season's last day, so that the demands on a player don't go on growing afterwards.
int CountDays(const BaseballSeason& season) { return ShareOfSeason(season, std::min(season.CurrentDay, season.DaysInSeason())); }

// The bounds belong to the worse level: 4.6 is High and 3.2 is Low.
AdviceImportance GetEraLevel(double era) { return era >= 4.6 ? High : era >= 3.2 ? Low : Optimization; }

}

double BaseballStatsEngine::GetAverageRuns9Average(const BaseballSeason& season) { return GetAverageEra(season.AllListPitchers()); }

double BaseballStatsEngine::GetAverageRunsPerOut(const BaseballSeason& season) {
    double runs = 0;
    int outs = 0;
    for (auto& team : season.ListTeams)
        for (auto& batter : team->listBatters) {
            runs += batter->SeasonRunsCreated();
            // An out is taken to be an at-bat without a hit: 500 at-bats with 150 hits make 350.
            outs += batter->SeasonFigures.AtBat - batter->SeasonFigures.Hits;
        }
    return Ratio(runs, outs);
}

double BaseballStatsEngine::GetTeamCareerBattingAverageAverage(const BaseballTeam& team) { return GetAverage(team.listBatters, std::mem_fn(&BaseballBatter::Average)); }
double BaseballStatsEngine::GetTeamSeasonBattingAverageAverage(const BaseballTeam& team) { return GetAverage(team.listBatters, std::mem_fn(&BaseballBatter::SeasonAverage)); }
double BaseballStatsEngine::GetSeasonOps(const BaseballTeam& team) { return GetAverage(team.listBatters, std::mem_fn(&BaseballBatter::SeasonOps)); }
double BaseballStatsEngine::GetLineupSeasonOps(const BaseballTeam& team) { return GetAverage(team.BattingLineup(), std::mem_fn(&BaseballBatter::SeasonOps)); }

double BaseballStatsEngine::GetAverageEra(const BaseballTeam::PitcherList& pitchers) {
    PitcherFigures sum;
    // Adding up the figures first weighs each man by his innings. By the usual formula, 9 innings
    // at 9.00 and 81 at 1.00 make 18 runs in 90 innings, or 1.80, where a mean of the two would
    // say 5.00.
    for (auto& pitcher : pitchers) sum += pitcher->SeasonFigures;
    return sum.Era();
}

bool BaseballStatsEngine::IsEligible(const BaseballSeason& season, const BaseballBatter& batter) { return batter.SeasonFigures.AtBat >= 3 * CountDays(season); }
bool BaseballStatsEngine::IsEligible(const BaseballSeason& season, const BaseballPitcher& pitcher) {
    // The half is rounded down and is 0 at the start, so the check for outs keeps those who
    // haven't pitched from leading. On day 101 it takes 50 innings.
    return pitcher.SeasonFigures.Outs > 0 && pitcher.SeasonInningsPlayed() >= CountDays(season) / 2;
}

BaseballTeam::BatterList BaseballStatsEngine::GetListEligibleBatters(const BaseballSeason& season) {
    auto batters = season.AllListBatters();
    std::erase_if(batters, [&](auto& batter) { return !IsEligible(season, *batter); });
    return batters;
}

BaseballTeam::PitcherList BaseballStatsEngine::GetListEligiblePitchers(const BaseballSeason& season) {
    auto pitchers = season.AllListPitchers();
    std::erase_if(pitchers, [&](auto& pitcher) { return !IsEligible(season, *pitcher); });
    return pitchers;
}

AdviceImportance BaseballStatsEngine::GetBattingTeamLevel(const BaseballTeam& team) {
    const double average = GetTeamCareerBattingAverageAverage(team);
    // Too few batters for a line-up is High whatever they hit. Otherwise a career average of .243
    // is already Low, and .252 Optimization.
    return team.listBatters.size() < BaseballGameConsts::BATTING_LINEUP_COUNT || average < 0.243 ? High : average < 0.252 ? Low : Optimization;
}

AdviceImportance BaseballStatsEngine::GetPitchingTeamLevel(const BaseballTeam& team) { return GetEraLevel(GetAverageEra(team.ListStarters())); }
AdviceImportance BaseballStatsEngine::GetBullpenTeamLevel(const BaseballTeam& team) { return GetEraLevel(GetAverageEra(team.ListRelievers())); }

// Before anybody has played his career tells what is to come.
AdviceImportance BaseballStatsEngine::GetOpsTeamLevel(const BaseballTeam& team) {
    // No season OPS above zero means that nobody in the line-up has one yet, as GetAverage counts
    // positive values alone.
    const double season = GetLineupSeasonOps(team), ops = season > 0 ? season : GetAverage(team.BattingLineup(), std::mem_fn(&BaseballBatter::CareerOps));
    return ops < 0.66 ? High : ops < 0.72 ? Low : Optimization;
}

AdviceImportance BaseballStatsEngine::GetDefenseTeamLevel(const BaseballTeam& team, int coachSkill, bool isPositive) {
    // A coach of 60 errs by 40 / 250 = 0.16. A defense of 55, really Low, looks like 63.8
    // (Optimization) to the good and 46.2 (High) to the bad.
    const double error = (100 - coachSkill) / 250.0, defense = team.TeamDefenseRating() * (isPositive ? 1 + error : 1 - error);
    return defense < 50 ? High : defense < 58 ? Low : Optimization;
}

AdviceImportance BaseballStatsEngine::GetPlatoonAdviceLevel(const BaseballTeam& team, const BaseballPitcher& pitcher) {
    constexpr int FEW = 2;
    return std::ranges::count_if(team.BattingLineup(), [&](auto& batter) { return BaseballGameHelper::SeesWell(*batter, pitcher); }) <= FEW ? High : Optimization;
}

// The worst of the four; batting comes first on a tie, then starters, bullpen and the line-up's power.
AdviceType BaseballStatsEngine::GetAdviceType(const BaseballTeam& team, bool doesCoaching) {
    AdviceType advice = Avg;
    AdviceImportance worst = GetBattingTeamLevel(team);
    const auto consider = [&](AdviceType type, AdviceImportance level) {
        // Strictly greater, which is what leaves a tie with the earlier one: batting Low with
        // starters and bullpen both High gives Era.
        if (level > worst) advice = type, worst = level;
    };
    consider(Era, GetPitchingTeamLevel(team));
    consider(Bullpen, GetBullpenTeamLevel(team));
    consider(Ops, GetOpsTeamLevel(team));
    // When nothing is lacking, a club that does no coaching still gets an answer, Avg.
    return doesCoaching && worst == Optimization ? Coaching : advice;
}
