/*
 * Fills the struct from the one DataContainer: the user's club id is a copy, everything else a
 * reference that must not outlive what it refers to.
 */
#include "LeagueServices.h"
#include "DataContainer.h"

LeagueServices LeagueServices::Current() {
    auto& container = DataContainer::Instance();
    return {.PlayerTeamId = container.getPlayerTeamId(),
            .Strings = *container.StringProvider,
            .Persona = container.GetPersonaEngine(),
            .Tavrel = container.GetTavrelEngine(),
            .Postman = container.GetPostmanEngine(),
            .Neverending = container.GetNeverendingEngine(),
            .Analytics = *container.AnalyticsSender};
}
