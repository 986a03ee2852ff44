#pragma once
#include "SoccerBadges.h"
#include "SoccerGameConfig.h"
#include "SoccerInGameMessages.h"
#include "SoccerTeam.h"

class SoccerGame;
struct SoccerSeasonStatsHistory;
struct SoccerTeamData;

// Football's half of the data container: the season, the match that is on, rosters, and the tables of the match.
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
    void SaveSeason(const std::shared_ptr<SoccerSeason>& newSeason, bool saveGameDays);
    void SaveSeason(bool saveGameDays);
    void LoadGameSave(const std::shared_ptr<SoccerSeason>& importedSeason) { season = importedSeason; }

    std::shared_ptr<SoccerGame> GetCurrentGame();                               // with the league's own clubs
    void SaveCurrentGame(const std::shared_ptr<SoccerGame>& game);              // none: it is over

    std::shared_ptr<SoccerSeasonStatsHistory> GetSeasonStatsHistory(int year);
    void SaveSeasonStatsHistory(const SoccerSeason& season, int year, const QString& coachTeamId);
    void RestartGame();

private:
    std::shared_ptr<SoccerSeason> season;
    std::shared_ptr<SoccerGame> currentGame;
    SoccerTeam::Rosters listExistingPlayers;
};
