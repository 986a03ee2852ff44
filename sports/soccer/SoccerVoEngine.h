#pragma once

class IAnalyticsSender;
class SoccerSeason;
class SoccerTeam;

// How a football day closes, and a year.
namespace SoccerVoEngine {
void FinishGameDay(SoccerSeason& season, IAnalyticsSender& analyticsSender, bool shouldSave);
void ManageSoccerStadium(SoccerSeason& season, IAnalyticsSender& analyticsSender);
void StartNextSeason(SoccerSeason& season, SoccerTeam& coachTeam);
}
