/*
 * Turns a club's popularity into the levels, the bonus and the texts of a card.
 */
#include "FansCard.h"
#include "QuindrelComponent.h"
#include "Season.h"
#include "SportsTeam.h"

namespace {

constexpr int FANS_FOR_LEVEL = 66, BONUS_OF_LEVEL = 5, MAX_BONUS = 30;

}

FansCard::FansCard(const Season& season, const SportsTeam& team) : popularity(team.Popularity()) {
    for (int level = 0; level <= mostFans; level += FANS_FOR_LEVEL) levels << level;
    fans = QuindrelComponent::GetString("fans_number", popularity);
    // The division drops the rest: 140 fans give 140 / 66 = 2 levels, so a bonus of 10.
    currentBonus = QuindrelComponent::GetString("fans_current_bonus", std::min(MAX_BONUS, popularity / FANS_FOR_LEVEL * BONUS_OF_LEVEL));
    trend = QuindrelComponent::GetString("fans_trends", QuindrelComponent::GetStringArray("fans_trends").value(season.FansTrend));
}
