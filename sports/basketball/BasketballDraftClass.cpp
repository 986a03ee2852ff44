/*
 * Fills the yearly class with random rookies and raises one of a prospect's figures for his
 * specialty.
 */
#include "BasketballDraftClass.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(BasketballDraftClass, ListPlayers)

void BasketballDraftClass::GeneratePlayers(bool) {
    // Tops up to 75: with 70 there, five are added, and a second call adds nothing.
    while (ListPlayers.size() < PLAYERS_COUNT) {
        const QString name = ListExtensions::Sample(DataContainer::Instance().GetListLastNames());
        const auto position = BasketballPlayer::PositionType(RandomExtension::NextInt(BasketballPlayer::PointGuard, BasketballPlayer::Center));
        const auto player = BasketballPlayer::GeneratePlayer(name, position, SportsPlayer::PLAYER_LEVEL_ROOKIE);
        player->GeneratePotential();
        ListPlayers.push_back(player);
    }
}

// The gain goes into the player's own figures and adds up if this is called twice; an unknown
// specialty changes nothing.
void BasketballDraftClass::ApplySpecialty(SportsPlayer& prospect, int specialty) const {
    auto& player = dynamic_cast<BasketballPlayer&>(prospect);
    switch (specialty) {
    case Shooting: player.BaseFieldGoalPercentage += 0.01; break;
    case Rebounds: player.BaseDefenseReboundsPerGame += 0.5; break;
    case Assists: player.BaseAssistsPerGame += 0.2; break;
    case Defense: player.DefenseRating += 5; break;
    default: break;
    }
}
