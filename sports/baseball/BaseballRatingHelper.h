#pragma once
#include <QString>

class BaseballBatter;
class BaseballPitcher;
class BaseballPlayer;

// What scouts see in a player: his skills from 0 to 80, and all in all for the draft.
namespace BaseballRatingHelper {

QString GetRatingLetter(int rating);            // A to F
constexpr bool IsHigh(int rating) { return rating >= 50; }

int GetSpeedRating(const BaseballBatter& batter);
int GetHittingRating(const BaseballBatter& batter);
int GetPowerRating(const BaseballBatter& batter);
int GetDefenseRating(const BaseballPlayer& player);
int GetEraRating(const BaseballPitcher& pitcher);
int GetStuffRating(const BaseballPitcher& pitcher);
int GetCommandRating(const BaseballPitcher& pitcher);
int GetStrikeoutsRating(const BaseballPitcher& pitcher);

int GetDraftRating(const BaseballBatter& batter);
int GetDraftRating(const BaseballPitcher& pitcher);

}
