#pragma once
#include <memory>
#include <vector>

class Season;
class SportsTeam;
struct City;
struct LeagueRules;
struct Scenario;
struct SeasonConfig;

// Founds a league around the user's club.
namespace LeagueGenerator {
std::shared_ptr<Season> CreateNewSeason(const std::shared_ptr<SportsTeam>& playerTeam, const std::shared_ptr<SeasonConfig>& config);
std::vector<City> GetShuffledListCities(const std::vector<City>& cities, const SportsTeam& playerTeam, const LeagueRules& rules,
                                        const Scenario* scenario = nullptr);                                    // those of the other clubs first
}
