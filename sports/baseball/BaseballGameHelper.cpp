/*
 * Settles a plate appearance by a chain of random draws: a hit or not, then a walk, a strikeout
 * and a sacrifice, each drawn only when those before it have failed. The chance of a hit sets the
 * batter's average against the pitcher's in a league average, then adjusts for form, injuries,
 * career, inning and defense, and is capped last. What kind of hit it was takes a separate draw.
 * Chances of errors and steals are only worked out here, not drawn. Nothing is remembered between
 * calls; all of it comes from the players' figures and the situation handed in.
 */
#include "BaseballGameHelper.h"
#include "BaseballGameConsts.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"

using namespace BaseballGameHelper;
using NumberExtensions::Ratio;

namespace {

constexpr double AVERAGE = 0.26;
constexpr int LONG_GAME = 13, ENDLESS_GAME = 17;       // innings from which on hits come more easily, until somebody wins

bool Happens(double probability) { return RandomExtension::NextDouble() < probability; }

// A league whose batters have grown too strong, or too weak, is measured by another average. Who stands out is left as he is.
double GetLeagueAverage(const PlateAppearance& at) {
    // Level -1 picks 0.24 and level 1 picks 0.27. A higher average makes hits rarer: two rates of
    // 0.26 meet at 0.26 in a league of 0.26, but at about 0.19 in one of 0.34.
    constexpr double BY_LEVEL[] = {0.2, 0.22, 0.24, 0.26, 0.27, 0.34, 0.5};
    const double byLevel = BY_LEVEL[std::clamp(at.BalanceLevel, -3, 3) + 3];
    if (at.BalanceLevel > 0) {
        const double era = at.Pitcher.Era();
        // Outstanding pitchers escape the correction. One with an ERA of 1.5 is even measured by
        // 0.24, which makes hits against him likelier.
        return era > 2.5 ? byLevel : era <= 1.25 ? 0.2 : era <= 1.8 ? 0.24 : AVERAGE;
    }
    if (at.BalanceLevel < 0) {
        const double ops = at.Batter.CareerOps();
        // The mirror image for batters: an OPS of 1.15 is measured by 0.27 and one from 1.2 on by
        // 0.5, which holds them down.
        return ops < 1 ? byLevel : ops >= 1.2 ? 0.5 : ops >= 1.1 ? 0.27 : AVERAGE;
    }
    return AVERAGE;
}

// How much his career weighs: a tired man's counts for more than he shows.
double GetBatterWeight(const BaseballBatter& batter) {
    // With energy and morale at 100 the factor is 1 - 125 / 1000 = 0.875. The weight is a divisor
    // later, so a career without appearances gets 0.1 instead of zero.
    const double weight = batter.AllFigures().PlateAppearances() * (1 - (1.5 * batter.Energy + batter.Morale - 125) / 1000);
    return weight == 0 ? 0.1 : weight;
}

// The sign is opposite to the batter's: a fresh pitcher's hits are spread over more batters, so he
// allows fewer. Energy comes from the situation and morale from the player.
double GetPitcherWeight(const PlateAppearance& at) {
    return at.Pitcher.AllFigures().BattersFaced() * (1 + (1.5 * at.PitcherEnergy + at.Pitcher.Morale - 135) / 1000);
}

// What training, years, place and hand make of his chance.
double GetForm(const PlateAppearance& at) {
    const BaseballBatter& batter = at.Batter;
    const BaseballPitcher& pitcher = at.Pitcher;
    double form = 0;
    if (at.Position == batter.preferedPosition) form += 0.01;
    else if (at.Position == BaseballBatter::DesignatedHitter) form -= 0.02;
    if (batter.TrainingBonus > 0) form += batter.BonusHits * 0.001;
    if (pitcher.TrainingBonus > 0) form -= pitcher.TrainingBonus * 0.001;
    // Added to a probability: five points more potential than the pitcher has are worth 0.01.
    form += (batter.PotentialBonus - pitcher.PotentialBonus) * 0.002;
    if (at.PitcherEnergy == 0) form += 0.05;
    if (SeesWell(batter, pitcher)) form += batter.hand == BaseballPlayer::HAND_LEFT ? 0.016 : 0.014;
    return form;
}

// Nobody stays far above or below what he was when he came: who does is pulled back. The user's own is as good as he has become.
double GetPullToCareer(const PlateAppearance& at) {
    constexpr double LATITUDE = 0.15, LATITUDE_PITCHERS = 0.7, GREAT_ERA = 1.2;
    double pull = 1;
    // A base of zero means there is nothing to compare with. With a base ERA of 3.00, one above
    // 5.10 halves the batter's chance and one below 2.10 doubles it; the batter's OPS works
    // likewise below, so both together range from a quarter to four times.
    if (const double base = at.Pitcher.BaseCareerEra; base > 0 && !at.Pitcher.IsMyFranchisePlayer) {
        const double era = at.Pitcher.Era();
        pull *= era > (1 + LATITUDE_PITCHERS) * base ? 0.5 : era < LATITUDE_PITCHERS * base || era < GREAT_ERA ? 2 : 1;
    }
    if (const double base = at.Batter.BaseCareerOps; base > 0 && !at.Batter.IsMyFranchisePlayer) {
        const double ops = at.Batter.CareerOps();
        pull *= ops > (1 + LATITUDE) * base ? 0.5 : ops < (1 - LATITUDE) * base ? 2 : 1;
    }
    return pull;
}

// What a step of training adds to a young career it adds to each stretch of that length later.
double Stretches(int played, double youngCareer) { return std::max(1.0, played / youngCareer); }

GameHit::Result GetTypeOfHit(const PlateAppearance& at) {
    constexpr double EXTRA_BASES_WEIGHT = 3.25, TRIPLES = 0.024, DOUBLES = 0.174, YOUNG = 225;
    const BaseballBatter& batter = at.Batter;
    const BatterFigures career = batter.AllFigures();
    const PitcherFigures allowed = at.Pitcher.AllFigures();
    const double weight = GetBatterWeight(batter), faced = GetPitcherWeight(at);
    // The batter's rate times a factor, plus half the pitcher's rate. 30 doubles at a weight of
    // 600 give 30 / 600 * 3.25 = 0.1625.
    const auto share = [&](double base, double figure, double factor, double ofPitcher) {
        return (base > 0 ? base : figure) / weight * factor + Ratio(ofPitcher, faced) * 0.5;
    };
    // Training is added to the base count as well, so the sum goes in as the figure and the base
    // is passed as zero.
    const double homeruns = share(0, (batter.BaseHomeruns > 0 ? batter.BaseHomeruns : career.Homeruns) + batter.TrainingPowerLevel() / 2 * Stretches(career.AtBat, YOUNG),
                                  at.HomerunWeight, allowed.Homeruns);
    const double triples = share(batter.BaseTriples, career.TripleHits, EXTRA_BASES_WEIGHT, allowed.Hits * TRIPLES);
    const double doubles = share(batter.BaseDoubles, career.DoubleHits, EXTRA_BASES_WEIGHT, allowed.Hits * DOUBLES);
    const double drawn = RandomExtension::NextDouble();
    // One draw is cut into neighbouring ranges. With shares of 0.12, 0.02 and 0.18, a draw of 0.13
    // is a triple, and from 0.32 on it is a single.
    return drawn < homeruns ? GameHit::HOMERUN : drawn < homeruns + triples ? GameHit::TRIPLE : drawn < homeruns + triples + doubles ? GameHit::DOUBLE : GameHit::SINGLE;
}

bool IsWalk(const PlateAppearance& at) {
    constexpr double YOUNG = 660;
    const PitcherFigures allowed = at.Pitcher.AllFigures();
    const BatterFigures career = at.Batter.AllFigures();
    // A base rate above 0.01 is used as it stands, and training doesn't touch it. Otherwise
    // training takes walks off the record, which can't fall below zero.
    const double given = at.Pitcher.BaseCareerWalksPerPa > 0.01 ? at.Pitcher.BaseCareerWalksPerPa
                                                                : Ratio(std::max(0.0, allowed.Walks - at.Pitcher.TrainingSpeedOrCommandLevel() * Stretches(allowed.Outs, YOUNG)), allowed.Outs);
    return Happens(GetBasicProbability(std::max(0.0, given - at.FewerWalks), Ratio(career.Walks, career.PlateAppearances())));
}

bool IsStrikeout(const PlateAppearance& at) {
    const PitcherFigures allowed = at.Pitcher.AllFigures();
    const BatterFigures career = at.Batter.AllFigures();
    const double freshness = at.PitcherEnergy > 50 ? 1.05 : 0.95;
    // At energy 60 and power level 4 his strikeouts count 1.05 + 0.02 = 1.07 times.
    const double given = at.Pitcher.BaseCareerStrikeoutsPerPa > 0.01 ? at.Pitcher.BaseCareerStrikeoutsPerPa
                                                                     : Ratio(allowed.Strikeouts * (freshness + at.Pitcher.TrainingPowerLevel() * 0.005), allowed.Outs);
    return Happens(GetBasicProbability(given + at.MoreStrikeouts, Ratio(career.Strikeouts, career.PlateAppearances())));
}

}

// Rates of 0.3 and 0.3 in a league of 0.26 give about 0.343: two that are above average reinforce
// each other. The average is a divisor both ways, so it must lie strictly between 0 and 1.
double BaseballGameHelper::GetAdvancedLog5Probability(double pa, double pb, double average) {
    const double yes = pa * pb / average, no = (1 - pa) * (1 - pb) / (1 - average);
    return Ratio(yes, yes + no);
}

// Equal rates return themselves; 0.05 and 0.1 give 0.1 / 1.05, about 0.095, close to the higher
// one. The order of the arguments doesn't matter.
double BaseballGameHelper::GetBasicProbability(double one, double other) {
    const auto [least, most] = std::minmax(one, other);
    return most / (1 - least + most);
}

bool BaseballGameHelper::SeesWell(const BaseballBatter& batter, const BaseballPitcher& pitcher) { return batter.hand != pitcher.hand || batter.IsSwitchHitter; }

double BaseballGameHelper::GetHitProbability(const PlateAppearance& at) {
    const double average = at.Batter.AverageToHit();
    const double allowed = at.Pitcher.BaseCareerWhip > 0 ? at.Pitcher.GetMyPlayerOppAvg() : Ratio(at.Pitcher.AllFigures().Hits, GetPitcherWeight(at));
    double probability = GetAdvancedLog5Probability(average, allowed, GetLeagueAverage(at)) + GetForm(at) + at.Bonus;
    if (at.Batter.IsInjured()) probability *= 0.9;
    if (at.Pitcher.IsInjured()) probability *= 1.1;
    probability *= GetPullToCareer(at);
    probability *= at.Inning >= ENDLESS_GAME ? 3 : at.Inning >= LONG_GAME ? 1.2 : 1;
    // Subtracted after the factors, so that they don't magnify it: ten points above the average
    // defense cost 0.01.
    probability -= (at.DefenseRating - at.AverageDefense) / 1000.0;

    // Applied last, so no bonus gets past it. A .250 hitter stays at or below 0.2875 even when the
    // inning allows more; only in the endless innings is there a floor too.
    const double highest = at.Inning >= ENDLESS_GAME ? 0.96 : at.Inning >= LONG_GAME ? 0.48 : 0.32;
    probability = std::min({probability, 1.15 * average, highest});
    return at.Inning >= ENDLESS_GAME ? std::max(AVERAGE, probability) : probability;
}

// A long fly brings the man on third home, if there is one and two aren't out yet.
GameHit::Result BaseballGameHelper::GetHitResult(const PlateAppearance& at) {
    if (Happens(GetHitProbability(at))) return GetTypeOfHit(at);
    if (IsWalk(at)) return GameHit::WALK;
    if (IsStrikeout(at)) return GameHit::STRIKEOUT;
    // The bases aren't known here, so a sacrifice can come up with third base empty, and the
    // caller has to look.
    return at.Outs <= 1 && Happens(at.Batter.SluggingAverage()) ? GameHit::SACRIFICE : GameHit::OUT;
}

double BaseballGameHelper::GetErrorProbability(const BaseballBatter& fielder, bool isHardMode) {
    // A rating of 50 errs with 0.04, or 0.1 in hard mode, and 80 with 0.01. From 90 on nothing is
    // left in normal mode.
    return (isHardMode ? 0.1 : 0.04) - (fielder.DefenseRating - 50) / 1000.0;
}

// Luck has its share. What he does becomes his career, and his career what he can: without it good runners only got better.
double BaseballGameHelper::GetStealProbability(const BaseballBatter& runner, const BaseballBatter* catcher, const BaseballPitcher& pitcher, int bonus) {
    constexpr double BEST = 0.88, NO_CATCHER = 5, LUCK = 0.2;
    // Somebody who only fills in behind the plate counts as no catcher, and the runner arrives
    // with 0.95. A real one rated 57 leaves him 0.7, the league's rate.
    const bool isCatcher = catcher && catcher->preferedPosition == BaseballBatter::Catcher;
    const double arrives = 1 - (isCatcher ? catcher->DefenseRating / 1.9 : NO_CATCHER) / 100;
    const double talent = std::min(BEST, runner.GetTrueStealPercentage() - (pitcher.hand == BaseballPlayer::HAND_LEFT ? 0.08 : 0) + bonus / 100.0);
    const double yes = arrives * talent / BaseballGameConsts::LEAGUE_STEALS_SUCCESS, no = (1 - arrives) * (1 - talent) / BaseballGameConsts::LEAGUE_STEALS_ATTEMPTS;
    // A fifth of the result is the league's rate, so even a runner without talent keeps 0.14.
    return std::lerp(Ratio(yes, yes + no), BaseballGameConsts::LEAGUE_STEALS_SUCCESS, LUCK);
}
