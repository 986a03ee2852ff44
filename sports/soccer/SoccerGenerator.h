#pragma once
#include "SoccerSeason.h"

struct City;
struct SoccerCountry;
struct SoccerSeasonConfig;

// Founds a league around the user's club, and makes random players.
namespace SoccerGenerator {
std::shared_ptr<SoccerSeason> CreateNewSeason(const std::shared_ptr<SoccerTeam>& playerTeam, const SoccerCountry& country,
                                              const std::shared_ptr<SoccerSeasonConfig>& config);
std::vector<City> GetShuffledListCities(const std::vector<City>& cities, const SoccerTeam& playerTeam);
std::vector<std::shared_ptr<SoccerPlayer>> GenerateListPlayers(int count, int level, bool isWomenLeague);
}
