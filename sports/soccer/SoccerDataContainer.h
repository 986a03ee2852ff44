#pragma once
#include "CurrentGameOf.h"
#include "SoccerBadges.h"
#include "SoccerGameConfig.h"
#include "SoccerInGameMessages.h"
#include "SoccerTeam.h"

class SoccerGame;
class SoccerSeason;
struct SoccerSeasonStatsHistory;
struct SoccerTeamData;

// Soccer's half of the data container: the match that is on, rosters, the tables of the match, and the season as soccer's.
class SoccerDataContainer {
public:
    static SoccerDataContainer& Instance();

    ::SoccerGameMetadata SoccerGameMetadata;
    ::SoccerInGameMessages SoccerInGameMessages;
    ::SoccerBadges SoccerBadges;

    void Init();
    const SoccerTeamData& GetSoccerTeamData() const;
    const SoccerTeam::Rosters& GetExistingPlayers();                            // "Free Agents" are the legends
    SoccerTeam::Rosters GetExistingPlayersFromCountry(const QString& countryName) const;

    std::shared_ptr<SoccerSeason> GetSeason();                                  // none before a league is founded
    std::shared_ptr<SoccerGame> GetCurrentGame();                               // with the league's own clubs
    void SaveCurrentGame(const std::shared_ptr<SoccerGame>& game);              // none: it is over

    std::shared_ptr<SoccerSeasonStatsHistory> GetSeasonStatsHistory(int year);
    void RestartGame() { currentGame.Forget(); }

private:
    CurrentGameOf<SoccerGame, SoccerSeason> currentGame;
    SoccerTeam::Rosters listExistingPlayers;
};
