/*
 * Offers free functions that read a SoccerSeason and return fresh lists or a single leader, with
 * no state kept between calls. The lists hold shared pointers, so the players and teams in them
 * are the season's own and not copies.
 */
#pragma once
#include "SoccerSeason.h"

#include <functional>

// The league's leaders and lists, computed from the players' counters as they stand.
namespace SoccerStatsEngine {

enum SoccerStatsDisplay : int { RatingShooting, RatingPassing, RatingTechnicality, RatingDefense, RatingGoalie };
using SoccerPlayerList = SoccerSeason::SoccerPlayerList;
using TeamList = SoccerSeason::TeamList;
using TeamAndPlayer = std::pair<std::shared_ptr<SoccerTeam>, std::shared_ptr<SoccerPlayer>>;
using Filter = std::function<SoccerPlayerList(const SoccerPlayerList&)>;

// With shouldFilter false the minimum number of games is ignored and all players come back.
SoccerPlayerList GetEligiblePlayersForRankings(const SoccerSeason& season, bool shouldFilter);
// Null when no player is eligible; the same holds for the assists leader.
std::shared_ptr<SoccerPlayer> GetBestGoalsPlayer(const SoccerSeason& season);
std::shared_ptr<SoccerPlayer> GetBestAssistsPlayer(const SoccerSeason& season);

TeamList GetSortedTeamsByGoals(const SoccerSeason& season);
TeamList GetSortedTeamsByAssists(const SoccerSeason& season);
TeamList GetSortedTeamsByXg(const SoccerSeason& season);
TeamList GetSortedTeamsBySaves(const SoccerSeason& season);
TeamList GetSortedTeamsByGoalsAllowed(const SoccerSeason& season);
TeamList GetSortedTeamsByPopularity(const SoccerSeason& season);

// Ordered by position, from attack through middle and defense to the goalkeeper, and by game score
// within each.
std::vector<TeamAndPlayer> GetAllStarPlayers(const SoccerSeason& season, bool forYoungPlayers);
SoccerPlayerList GetFilteredListPlayers(SoccerSeason& season, int playerLevel, const QString& searchQuery, bool isFreeAgents,
                                        const std::vector<Filter>& filters);
}
