/*
 * Adjusts the difficulty after a day of the season by how well the user's team does, and rolls for
 * a payroll bonus that favours weak teams. Leagues with difficulty steps go by the current streak,
 * the others by the winning percentage.
 */
#include "AiDirector.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SportsTeamStats.h"

namespace {

// Draws count for nothing.
double GetWinningPercentage(const Season& season, const QString& teamId) {
    const auto teams = season.GetListTeamsStats();
    const auto stats = std::ranges::find(teams, teamId, &SportsTeamStats::TeamId);
    // A team without stats counts as having won nothing.
    return stats == teams.end() ? 0 : (*stats)->Percentage();
}

}

void AiDirector::OnSeasonDayEnded(Season& season, const QString& playerTeamId) {
    constexpr int FIRST_DAY = 11;
    constexpr double STRONG = 0.55, VERY_STRONG = 0.62, WEAK = 0.4;
    if (season.IsPreseason || season.CurrentDay < FIRST_DAY || season.IsEpicMode()) return;         // in the tiers only the cup decides
    if (season.Rules().HasDifficultySteps) {
        const auto stats = season.GetTeamStatsById(playerTeamId);
        // Moves one step after each day: up on a winning streak, down on anything else, also when
        // the team has no stats.
        return season.ChangeDdaLevel(stats && stats->Streak.contains('W') ? 1 : -1);
    }
    const double share = GetWinningPercentage(season, playerTeamId);
    // The highest bound comes first, since 0.7 would pass the second one too. From 0.4 to 0.55 the
    // difficulty stays as it is.
    if (share > VERY_STRONG) season.SeasonConfig->ChangeToExtremeDifficulty();
    else if (share > STRONG) season.SeasonConfig->ChangeToHardDifficulty();
    else if (share < WEAK) season.SeasonConfig->ChangeToRegularDifficulty();
}

bool AiDirector::CanReceivePayrollBonus(const Season& season, const QString& playerTeamId) {
    // A share of 0.7 leaves a chance of 30, and 15 for the reigning champion.
    double chance = 100 - 100 * GetWinningPercentage(season, playerTeamId);
    if (season.PlayoffsChampionTeamId == playerTeamId) chance /= 2;
    return chance > RandomExtension::RollD100();
}
