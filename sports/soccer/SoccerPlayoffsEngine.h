#pragma once
#include <QString>

#include <memory>

class SoccerGameDay;
class SoccerSeason;

// The knockout of the best 16: one match a round, one round a day.
namespace SoccerPlayoffsEngine {
void StartPlayoffs(SoccerSeason& season);
void CheckIfPlayoffsDayIsNeeded(SoccerSeason& season);
std::shared_ptr<SoccerGameDay> CreatePlayoffsSeriesGameIfNeeded(SoccerSeason& season, const QString& firstTeamId, const QString& secondTeamId,
                                                                int winsRequired, std::shared_ptr<SoccerGameDay> gameDay);
void AddTeamForNextPlayoffsRound(SoccerSeason& season);
}
