#pragma once
#include <memory>

class IAnalyticsSender;
class SoccerSeason;
class SoccerTeam;
struct SoccerCountry;
struct SoccerSeasonConfig;

// How a football league is founded, how a day closes, and a year.
namespace SoccerVoEngine {

// For a user's game that has no club yet. Throws when it fails, and leaves no half a club behind.
std::shared_ptr<SoccerSeason> FoundLeague(const std::shared_ptr<SoccerTeam>& team, const SoccerCountry& country,
                                          const std::shared_ptr<SoccerSeasonConfig>& config);

void FinishGameDay(SoccerSeason& season, IAnalyticsSender& analyticsSender, bool shouldSave);
void ManageSoccerStadium(SoccerSeason& season, IAnalyticsSender& analyticsSender);
void StartNextSeason(SoccerSeason& season, SoccerTeam& coachTeam);

// The weeks between two years. The end of them opens the preseason.
void AdvanceOffseason(SoccerSeason& season);
void EndOffseason(SoccerSeason& season);

}
