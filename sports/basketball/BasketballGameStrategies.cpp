/*
 * Reads the list of tactics from a resource on first use, keeps it for the whole run, and finds
 * entries in it by id and side.
 */
#include "BasketballGameStrategies.h"
#include "JsonConverter.h"
#include "Saved.h"

SAVED(BasketballGameStrategy, Id, Name, Description, IsOffense, MainBonus, SecondaryBonus, Position, Type)
SAVED(BasketballGameStrategies, ListStrategies)

const BasketballGameStrategies& BasketballGameStrategies::Get() {
    static const auto strategies = JsonConverter::FromResFile<BasketballGameStrategies>("Data/basketball/GameStrategies");
    return strategies;
}

const BasketballGameStrategy& BasketballGameStrategies::GetStrategyById(int id, bool isOffense) const {
    // Static, because the caller gets a reference that must outlive this call.
    static const BasketballGameStrategy nothing;
    // Attacks and defences both count their ids from 1, so the id alone is ambiguous.
    const auto isIt = [&](auto& strategy) { return strategy.Id == id && strategy.IsOffense == isOffense; };
    const auto strategy = std::ranges::find_if(ListStrategies, isIt);
    return strategy == ListStrategies.end() ? nothing : *strategy;
}
