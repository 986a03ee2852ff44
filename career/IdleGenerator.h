/*
 * Works out what a generator earns and costs from its row and its level, Count.
 */
#pragma once
#include <vector>

// Something that earns a little with every win, and costs more with each level.
struct IdleGenerator {
    int Id = 0, revenueType = 0, initialCost = 0;
    double initialRevenue = 0, coefficient = 0;
    int maxLevel = 10, Count = 0;

    double getRevenuePerClick() const { return GetRevenuePerClick(*this, Count); }
    // Drops the fraction, so 22.5 is charged as 22.
    int getNextLevelPrice() const { return int(GetNextLevelPrice(*this, Count)); }
    static double GetRevenuePerClick(const IdleGenerator& generator, int count) { return generator.initialRevenue * count; }
    static double GetNextLevelPrice(const IdleGenerator& generator, int count);
};

struct IdleGeneratorsData {
    std::vector<IdleGenerator> listGenerators;

    // Points into listGenerators, so it holds only until that list changes; null without a match.
    const IdleGenerator* getGeneratorByRevenueType(int revenueType) const;
};
