/*
 * Hands out the one container, made on first use, and through it the match that is on and the
 * league's season, which is null if it isn't baseball's.
 */
#include "BaseballDataContainer.h"
#include "BaseballGame.h"
#include "BaseballSeason.h"

BaseballDataContainer& BaseballDataContainer::Instance() {
    static BaseballDataContainer container;
    return container;
}

std::shared_ptr<BaseballSeason> BaseballDataContainer::GetSeason() const {
    return std::dynamic_pointer_cast<BaseballSeason>(DataContainer::Instance().GetSeason());
}

std::shared_ptr<BaseballGame> BaseballDataContainer::GetCurrentGame() { return currentGame.Get(); }
void BaseballDataContainer::SaveCurrentGame(const std::shared_ptr<BaseballGame>& game) { currentGame.Save(game); }
