/*
 * Builds a coach's own plays out of a few choices and looks plays up by id. The lists are read
 * from the resource once, on the first call of Get, and are const from then on, so the pointers
 * Find returns stay good.
 */
#include "FootballGameStrategy.h"
#include "JsonConverter.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(FootballGameStrategy, id, name, description, type, isLongPass, distanceType, passBonus, runBonus, counter, malusRun, malusShortPass,
      malusMediumPass, RiskProbability, IsCustom, IsOffense, listPlayerPositions)
SAVED(FootballGameStrategies, listOffenseStrategies, listDefenseStrategies)

// More men make a pass easier to catch and a run stronger; what looks like a run is worse as a pass.
FootballGameStrategy::FootballGameStrategy(const QString& name, PlayType type, bool isOffense, RiskLevel risk, const std::vector<int>& positions,
                                           PassingPlayBalance balance)
    : id("custom_" + RandomExtension::GenerateShortId()), name(name), type(type), RiskProbability(20 * risk), IsCustom(true), IsOffense(isOffense),
      listPlayerPositions(positions) {
    constexpr int HIGHEST_BONUS = 8;
    const int men = int(positions.size());
    if (type == ShortPass) {
        const int base = risk + men - (men == 4 ? 0 : 2);
        // Each step of balance trades running for passing. Two men at Intermediate give base 1 + 2
        // - 2 = 1, so PassingHigh takes 2 from the run and makes the pass 1 + 2 = 3. Four men lose
        // nothing in base: at Regular with PassingMax they reach 4 + 8 = 12, cut to 8 below.
        const int run[] = {4 - men, 3 - men, 0, -men, -2 * men}, pass[] = {base - 2 * men - 2, base - men - 2, base, base + men, base + 2 * men};
        runBonus = run[balance];
        passBonus = pass[balance];
    } else runBonus = risk + men + 3;
    // Only the top is cut; a bonus may well be negative.
    runBonus = std::min(HIGHEST_BONUS, runBonus);
    passBonus = std::min(HIGHEST_BONUS, passBonus);
}

// Only short and medium passes have a malus of their own; any other type gets the flat 20.
int FootballGameStrategy::getPassingMalus(PlayType offense) const {
    constexpr int USUAL = 20;
    return offense == MediumPass ? malusMediumPass : offense == ShortPass ? malusShortPass : USUAL;
}

const FootballGameStrategies& FootballGameStrategies::Get() {
    static const auto strategies = JsonConverter::FromResFile<FootballGameStrategies>("Data/football/strategies");
    return strategies;
}

// The flag decides which list is searched, so an id of the other side gives null.
const FootballGameStrategy* FootballGameStrategies::Find(const QString& id, bool isOffense) const {
    const auto& strategies = isOffense ? listOffenseStrategies : listDefenseStrategies;
    const auto strategy = std::ranges::find(strategies, id, &FootballGameStrategy::id);
    return strategy == strategies.end() ? nullptr : &*strategy;
}
