#pragma once
#include "HockeySeason.h"

#include <functional>

// The league's leaders and lists, computed from the players' figures as they stand.
namespace HockeyStatsEngine {

using PlayerList = HockeyTeam::PlayerList;
using TeamList = HockeySeason::TeamList;
using Value = std::function<double(const HockeyPlayer&)>;
using Figure = int HockeyFigures::*;

// How urgent it is to strengthen a unit.
enum AdviceImportance : int { Optimization, Low, High };

PlayerList GetEligiblePlayersForRankings(const HockeySeason& season);
std::shared_ptr<HockeyPlayer> GetBest(const HockeySeason& season, const Value& value);     // the first one met on a tie
std::shared_ptr<HockeyPlayer> GetBest(const HockeySeason& season, Figure figure);
std::shared_ptr<HockeyPlayer> GetBestSavesPercentagePlayer(const HockeySeason& season);

TeamList GetSortedTeams(const HockeySeason& season, Figure figure);         // by what their players add up to
TeamList GetSortedTeamsBySaves(const HockeySeason& season);
double GetAverageSavesPercentageInTeam(const HockeyTeam& team);

// Of a club's forwards, defencemen or goalkeepers.
double GetUnitRating(const PlayerList& unit);
AdviceImportance GetUnitLevel(const PlayerList& unit);
}
