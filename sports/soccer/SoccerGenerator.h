/*
 * Declares the function that fills a list with random players.
 */
#pragma once
#include "SoccerPlayer.h"

// Makes random players.
namespace SoccerGenerator {
std::vector<std::shared_ptr<SoccerPlayer>> GenerateListPlayers(int count, int level, bool isWomenLeague);
}
