/*
 * Turns per-game rates, training and both sides' tactics into the chances of events in a match.
 * The functions hold no state and roll no dice, so the outcome is left to the caller. Training and
 * Potential enter through Form for hits, blocks and saves, while faceoffs and shots are duels,
 * weighed against an average by log5. GetHandicap yields a number that GetSaveChance can take as
 * its handicap.
 */
#include "HockeyGameHelper.h"
#include "HockeyTeam.h"
#include "NumberExtensions.h"
#include "WondriskStatsHelper.h"

using namespace HockeyGameConsts;

namespace {

// The share of an average forward's shots that don't go in, the middle against which GetSaveChance
// weighs both men.
constexpr double AVERAGE_SAVES = 1 - OFFENSE_AVERAGE_GOALS / OFFENSE_AVERAGE_SHOTS;
constexpr double PASSES_TACTIC = 0.005, STEALS_TACTIC = 0.02;

// What a man has trained, less what he has yet to learn.
double Form(const HockeyPlayer& player, int training) { return (training - player.Potential) / 100.0 * 0.5; }

}

double HockeyGameHelper::GetStealChance(const HockeyPlayer& defender, bool isDoubleTeam, HockeyOffense offense, HockeyDefense defense) {
    double chance = (isDoubleTeam ? 0.80 : 0.75) + defender.BaseHitsPerGame * 0.02;
    if (offense == HockeyOffense::MoreShots) chance -= STEALS_TACTIC;
    if (defense == HockeyDefense::Interceptions) chance += STEALS_TACTIC;
    return chance;
}

// Whoever attacks fast is also back fast.
double HockeyGameHelper::GetFastBreakChance(const HockeyPlayer& thief, HockeyOffense offenseOfLosers) {
    return thief.BaseHitsPerGame * 0.3 - (offenseOfLosers == HockeyOffense::FastOffense ? 0.02 : 0) - 0.005;
}

double HockeyGameHelper::GetFoulChance(const HockeyPlayer& defender) { return defender.GetFoulsPerGame() / ACTIONS_PER_GAME * 240 + 0.01; }

double HockeyGameHelper::GetHitChance(const HockeyPlayer& defender, HockeyDefense defense) {
    // Form gives half a hundredth for each level of training above Potential: training 4 with
    // Potential 0 adds 0.02, training 0 with Potential 4 takes as much away.
    return defender.BaseHitsPerGame / ACTIONS_PER_GAME * 24 + Form(defender, defender.TrainingBonusStats4) +
           (defense == HockeyDefense::PhysicalDefense ? 0.01 : 0);
}

double HockeyGameHelper::GetBlockChance(const HockeyPlayer& defender, const HockeyPlayer& shooter, HockeyDefense defense) {
    // The tactic counts only if it fits the man who shoots; against a defenceman's shot neither
    // helps.
    const double tactic = defense == HockeyDefense::Center && shooter.IsCenterPlayer() ? 0.02
                          : defense == HockeyDefense::Wings && shooter.IsWingPlayer()  ? 0.01
                                                                                       : 0;
    return defender.BaseBlocksPerGame / ACTIONS_PER_GAME * 4.5 * 30 + Form(defender, defender.TrainingBonusStats3) + tactic;
}

double HockeyGameHelper::GetFaceoffChance(const HockeyPlayer& taker, const HockeyPlayer& opponent) {
    const double won = taker.AllFigures().FaceoffWinPercentage(), against = opponent.AllFigures().FaceoffWinPercentage();
    // Generated defencemen and goalkeepers have no faceoffs behind them, so an opponent at 0 gets
    // a default rate instead of being beaten for certain.
    return WondriskStatsHelper::getAdvancedLog5Probability(won, against == 0 ? DEFENSE_FACEOFF_PERCENTAGE : against,
                                                           taker.IsCenterPlayer() ? OFFENSE_FACEOFF_CENTER_PERCENTAGE : OFFENSE_FACEOFF_WING_PERCENTAGE);
}

// Between 78 and 96 %, whoever shoots at whom.
double HockeyGameHelper::GetSaveChance(const Shot& shot, double handicap) {
    const double missed = 1 - shot.Shooter.BaseFieldGoalPercentage - Form(shot.Shooter, shot.Shooter.TrainingBonus) + shot.Malus;
    const double stopped = shot.Goalie.BaseGoalieSavesPercentage + Form(shot.Goalie, shot.Goalie.TrainingBonus);
    // Log5 breaks down at 0 and 1, and a man without a goal who also has a Malus would come to
    // more than 1.
    double chance = WondriskStatsHelper::getAdvancedLog5Probability(std::min(missed, 0.999), std::clamp(stopped, 0.001, 0.999), AVERAGE_SAVES);
    if (shot.IsGoalieTired) chance -= 0.02;
    if (shot.Assistant) chance -= shot.Assistant->BaseAssistsPerGame * 0.02 + shot.Assistant->TrainingBonusStats2 * 0.005;
    if (shot.Offense == HockeyOffense::Assists) chance -= PASSES_TACTIC;
    if (shot.Defense == HockeyDefense::Passes) chance += PASSES_TACTIC;
    // The handicap goes in before the limits, so 0.94 with 0.05 ends at 0.96, not 0.99.
    return std::clamp(chance + handicap, 0.78, 0.96);
}

// Where the user doesn't play, all levels are the same.
double HockeyGameHelper::GetHandicap(const HockeyGameConfig& config, const QString& shootingTeamId, const QString& savingTeamId) {
    if (!config.IsHardMode && !config.IsExtremeMode) return 0;
    if (savingTeamId == config.UserTeamId) return -0.025;
    if (shootingTeamId == config.UserTeamId) return config.IsExtremeMode ? 0.05 : 0.025;
    return 0;
}

double HockeyGameHelper::GetPythagoreanProjection(const HockeyTeam& team) {
    constexpr double EXPONENT = 13.91;
    double scored = 0, conceded = 0;
    for (auto& player : team.ListPlayers) scored += player->SeasonFigures.Goals, conceded += player->SeasonFigures.GoalsAgainst;
    // 110 goals against 100 give 1.1 to the power of 13.91, about 3.77 to 1, a share of 0.79.
    const double won = std::pow(scored, EXPONENT);
    return NumberExtensions::Ratio(won, won + std::pow(conceded, EXPONENT));
}
