#include "HockeyDataContainer.h"
#include "HockeyGame.h"
#include "HockeySeason.h"
#include "HockeySeasonHistory.h"

HockeyDataContainer& HockeyDataContainer::Instance() {
    static HockeyDataContainer container;
    return container;
}

std::shared_ptr<HockeySeason> HockeyDataContainer::GetSeason() const {
    return std::dynamic_pointer_cast<HockeySeason>(DataContainer::Instance().GetSeason());
}

std::shared_ptr<HockeyGame> HockeyDataContainer::GetCurrentGame() { return currentGame.Get(); }
void HockeyDataContainer::SaveCurrentGame(const std::shared_ptr<HockeyGame>& game) { currentGame.Save(game); }

std::shared_ptr<HockeySeasonStatsHistory> HockeyDataContainer::GetSeasonStatsHistory(int year) const {
    return std::dynamic_pointer_cast<HockeySeasonStatsHistory>(DataContainer::Instance().GetSeasonStatsHistory(year));
}
