#pragma once
#include "SoccerGameConfig.h"

#include <QString>

#include <memory>

class SoccerGame;
class SoccerGameScore;
class SoccerTeam;

// Clubs that travel between coaches, and the matches against them.
namespace MpMatch {

inline constexpr int LARGEST_CLUB = 160 << 10;      // bytes

// A club that came from outside; none when it isn't one that could be played.
std::shared_ptr<SoccerTeam> ReadClub(const QString& teamAsJson);

SoccerGameConfig Rules(const std::vector<int>& modifiers = {});        // of a match that can't end in a tie

// The user is at home, with a copy of his club: nothing of the match reaches his season.
std::shared_ptr<SoccerGame> Prepare(const std::shared_ptr<SoccerTeam>& coachTeam, const std::shared_ptr<SoccerTeam>& opponent,
                                    const SoccerGameConfig& rules = Rules());
std::shared_ptr<SoccerGameScore> Play(SoccerGame& game);       // to its end

}
