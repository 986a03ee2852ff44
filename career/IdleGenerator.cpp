/*
 * Prices a generator's next level and finds the row for a revenue type.
 */
#include "IdleGenerator.h"
#include "Saved.h"

SAVED(IdleGenerator, Id, revenueType, initialCost, initialRevenue, coefficient, maxLevel, Count)
SAVED(IdleGeneratorsData, listGenerators)

double IdleGenerator::GetNextLevelPrice(const IdleGenerator& generator, int count) {
    // Count 0 gives initialCost itself; cost 100, coefficient 1.5 and count 2 give 225.
    return generator.initialCost * std::pow(generator.coefficient, count);
}

const IdleGenerator* IdleGeneratorsData::getGeneratorByRevenueType(int revenueType) const {
    const auto found = std::ranges::find(listGenerators, revenueType, &IdleGenerator::revenueType);
    return found == listGenerators.end() ? nullptr : &*found;
}
