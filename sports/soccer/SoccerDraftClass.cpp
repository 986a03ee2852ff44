/*
 * Fills a draft class with PLAYERS_COUNT generated rookies and lists the players for SAVED.
 */
#include "SoccerDraftClass.h"
#include "Saved.h"
#include "SoccerGenerator.h"

SAVED(SoccerDraftClass, ListPlayers)

void SoccerDraftClass::GeneratePlayers(bool isWomenLeague) {
    ListPlayers = SoccerGenerator::GenerateListPlayers(PLAYERS_COUNT, SportsPlayer::PLAYER_LEVEL_ROOKIE, isWomenLeague);
}
