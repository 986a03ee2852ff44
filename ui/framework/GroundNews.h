#pragma once
#include <QString>

class Season;
class SportsTeam;
class Stadium;

// What asks for the coach at his ground, in a line each; empty where nothing does.
namespace GroundNews {
QString OfKitchen(const Season& season, const SportsTeam& coachTeam);
QString OfMuseum();
QString OfMonuments(const Stadium& stadium);
}
