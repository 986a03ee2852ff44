/*
 * Narrows the season and club to their soccer types, in members that hide the base's, once the
 * base has filled its own.
 */
#include "AbstractSoccerScreen.h"
#include "SoccerSeason.h"

void AbstractSoccerScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    season = std::dynamic_pointer_cast<SoccerSeason>(AbstractPlayerScreen::season);
    coachTeam = std::dynamic_pointer_cast<SoccerTeam>(AbstractPlayerScreen::coachTeam);
}
