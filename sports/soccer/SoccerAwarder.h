#pragma once
#include <QString>

class IPersonaEngine;
class IPostmanEngine;
class IStringProvider;
class ITavrelEngine;
class PlayerProfile;
class SoccerSeason;

// Elects the league's award winners.
namespace SoccerAwarder {
void VoteForPlayersOfWeek(SoccerSeason& season, IPersonaEngine& personaEngine, const QString& playerTeamId, IPostmanEngine& postmanEngine);
void VoteForPlayerOfMonth(SoccerSeason& season, IPersonaEngine& personaEngine, const QString& playerTeamId, IPostmanEngine& postmanEngine);
void VoteForAllStarPlayers(const IStringProvider& strings, SoccerSeason& season, IPersonaEngine& personaEngine, ITavrelEngine& tavrelEngine,
                           IPostmanEngine& postmanEngine, const QString& playerTeamId);
void SendBestPlayersWorldRanking(SoccerSeason& season, IPostmanEngine& postmanEngine);
void VoteForPositionPlayersOfTheYear(SoccerSeason& season, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine,
                                     ITavrelEngine& tavrelEngine, const QString& playerTeamId);
void VoteForRookieOfYear(SoccerSeason& season, IPersonaEngine& personaEngine, const QString& playerTeamId, IPostmanEngine& postmanEngine);
void VoteForGoalOfYear(SoccerSeason& season, IPersonaEngine& personaEngine, const QString& playerTeamId, IPostmanEngine& postmanEngine);
void VoteForMvpPlayer(SoccerSeason& season, IPersonaEngine& personaEngine, const QString& playerTeamId, IPostmanEngine& postmanEngine);
void VoteForCoachOfTheYear(SoccerSeason& season, const PlayerProfile& player, IPostmanEngine& postmanEngine);
void VoteForTripleCrown(SoccerSeason& season);
void VoteForDefenderOfYear(SoccerSeason& season, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine, ITavrelEngine& tavrelEngine,
                           const QString& coachTeamId);
}
