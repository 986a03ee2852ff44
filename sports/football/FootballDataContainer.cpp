/*
 * Keeps one container for the whole program and hands out the season as football's, null if it is
 * another sport's.
 */
#include "FootballDataContainer.h"

FootballDataContainer& FootballDataContainer::Instance() {
    static FootballDataContainer container;
    return container;
}

std::shared_ptr<FootballSeason> FootballDataContainer::GetSeason() const {
    return std::dynamic_pointer_cast<FootballSeason>(DataContainer::Instance().GetSeason());
}
