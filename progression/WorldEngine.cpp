/*
 * Sends sampled players to sampled places, where an action may bring them rewards. SimulateWorld
 * draws team, player and place; Visit rolls the chances, checks the traits and hands the rewards
 * to VoEngine.
 */
#include "WorldEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "Saved.h"
#include "Season.h"
#include "SportsTeam.h"
#include "VoEngine.h"
#include "WillEngine.h"

SAVED(WorldPlaceAction, InternalLabel, ListConditionTraits, ProbabilityThatItWorks, ListRewards)
SAVED(WorldPlace, Id, Name, ProbabilityToDoNothing, ListConditionTraits, ListActions)
SAVED(WorldMetadatas, WorldLoopPlayersCount, ListPlaces)

namespace {

bool HasTraits(const SportsPlayer& player, const std::vector<QString>& traits) {
    // An empty list asks for nothing, so every player meets it.
    return std::ranges::all_of(traits, [&](auto& trait) { return WillEngine::GetInstance().HasPlayerTrait(player, trait); });
}

void Visit(Season& season, SportsTeam& team, const std::shared_ptr<SportsPlayer>& player, const WorldPlace& place) {
    if (place.ListActions.empty() || RandomExtension::RollD100() <= place.ProbabilityToDoNothing || !HasTraits(*player, place.ListConditionTraits)) return;
    const WorldPlaceAction& action = ListExtensions::Sample(place.ListActions);
    // One action is drawn for a visit. If it fails, or the player lacks its traits, the visit ends
    // and no other is tried.
    if (RandomExtension::RollD100() >= action.ProbabilityThatItWorks || !HasTraits(*player, action.ListConditionTraits)) return;
    Logger::Log(player->Name + " is in " + place.Name + " doing " + action.InternalLabel);
    const PreparedRandomEvent visit{{}, player, {}, {}};
    VoEngine::ApplyEventReward(season, team, player.get(), action.ListRewards, visit.GetTokens(team, true), {});
}

}

// Spring is for training.
void WorldEngine::SimulateWorld(Season& season) {
    if (season.IsPreseason) return;
    // Each turn draws anew, so one player can go out twice in a day, and a draw without a player
    // uses up its turn.
    for (int visitor = 0; visitor < worldMetadatas.WorldLoopPlayersCount && !worldMetadatas.ListPlaces.empty(); ++visitor) {
        const auto team = ListExtensions::Sample(season.GetListTeams());
        const auto player = ListExtensions::Sample(team->GetListAllPlayers());
        if (player) Visit(season, *team, player, ListExtensions::Sample(worldMetadatas.ListPlaces));
    }
}
