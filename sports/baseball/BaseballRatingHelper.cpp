/*
 * Turns a player's averages and his glove into whole skill points and weighs them into one draft
 * rating. Pitchers' skills are held between 0 and 80 by Skill, while batters' skills and the glove
 * are not, so for them the draft rating limits the sum at the top.
 */
#include "BaseballRatingHelper.h"
#include "BaseballBatter.h"
#include "BaseballPitcher.h"

namespace {

constexpr double HIGHEST = 80;

int Skill(double rating) { return int(std::clamp(rating, 0.0, HIGHEST)); }

}

QString BaseballRatingHelper::GetRatingLetter(int rating) {
    constexpr int BAND = 16;
    // Bands are 16 wide: 15 is an F, 16 a D, 64 an A. The full 80 would be a sixth band, so it is
    // clamped into the last.
    return QString(QChar("FDCBA"[std::clamp(rating / BAND, 0, 4)]));
}

int BaseballRatingHelper::GetSpeedRating(const BaseballBatter& batter) { return int(batter.StealPercentageForRating() * 80); }
// An on-base average of .270 stands for 0 and .370 for about 80; below that range the result is
// negative.
int BaseballRatingHelper::GetHittingRating(const BaseballBatter& batter) { return int(std::floor((batter.ObpForRating() - 0.27) * 80 / 0.1)); }
int BaseballRatingHelper::GetPowerRating(const BaseballBatter& batter) { return int(std::floor((batter.SluggingAverageForRating() - 0.31) * 80 / 0.2)); }
int BaseballRatingHelper::GetDefenseRating(const BaseballPlayer& player) { return int(player.DefenseRating * 0.8); }

// An ERA of 3.00 gives 54, and 5.00 or more gives 0.
int BaseballRatingHelper::GetEraRating(const BaseballPitcher& pitcher) { return Skill((5 - pitcher.EraForRating()) * 27); }

// Scouts judge what he was when he came. Beside his overall stands what he has allowed since, which decides that too.
int BaseballRatingHelper::GetStuffRating(const BaseballPitcher& pitcher) { return Skill((5 - pitcher.Era()) * 27); }

// A walk and a half in nine innings are best: who gives none throws down the middle.
int BaseballRatingHelper::GetCommandRating(const BaseballPitcher& pitcher) {
    const double walks = pitcher.WalksPerNineForRating();
    // A parabola with its top near 1.5 walks: there it gives 80, with none 37, with three 34.
    return Skill(57.781 * walks - 19.651 * walks * walks + 37.684);
}

int BaseballRatingHelper::GetStrikeoutsRating(const BaseballPitcher& pitcher) { return Skill(pitcher.StrikeoutsPerNineForRating() * 5.5); }

int BaseballRatingHelper::GetDraftRating(const BaseballBatter& batter) {
    // The weights 2, 2, 1 and 1 add up to the 6 that divides the sum.
    const int sum = 2 * (GetPowerRating(batter) + GetHittingRating(batter)) + GetSpeedRating(batter) + GetDefenseRating(batter);
    return int(std::min(HIGHEST, std::floor(sum / 6.0)));
}

int BaseballRatingHelper::GetDraftRating(const BaseballPitcher& pitcher) {
    const int sum = 3 * GetEraRating(pitcher) + GetCommandRating(pitcher) + GetStrikeoutsRating(pitcher) + GetDefenseRating(pitcher);
    return int(std::min(HIGHEST, std::floor(sum / 6.0)));
}
