/*
 * Sets a draft rating at 0.8 of the player's own, fraction dropped: 77 gives 61.
 */
#pragma once
#include "SoccerPlayer.h"

namespace SoccerRatingHelper {
inline int GetDraftRating(const SoccerPlayer& player) { return int(player.GetPlayerRating() * 0.8); }
}
