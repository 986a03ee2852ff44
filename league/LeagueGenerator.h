#pragma once
#include <memory>

class Season;
class SportsTeam;
struct SeasonConfig;

// Founds a league around the user's club.
namespace LeagueGenerator {
std::shared_ptr<Season> CreateNewSeason(const std::shared_ptr<SportsTeam>& playerTeam, const std::shared_ptr<SeasonConfig>& config);
}
