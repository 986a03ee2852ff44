/*
 * Holds one container for the whole program and hands on the season and the current game as
 * basketball's own types.
 */
#include "BasketballDataContainer.h"
#include "BasketballGame.h"
#include "BasketballSeason.h"

BasketballDataContainer& BasketballDataContainer::Instance() {
    static BasketballDataContainer container;
    return container;
}

std::shared_ptr<BasketballSeason> BasketballDataContainer::GetSeason() const {
    // The cast gives null for another sport's season too.
    return std::dynamic_pointer_cast<BasketballSeason>(DataContainer::Instance().GetSeason());
}

std::shared_ptr<BasketballGame> BasketballDataContainer::GetCurrentGame() { return currentGame.Get(); }
void BasketballDataContainer::SaveCurrentGame(const std::shared_ptr<BasketballGame>& game) { currentGame.Save(game); }
