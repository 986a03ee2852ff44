#pragma once
#include "GameDay.h"
#include "SportsTeamStats.h"

class Season;
class SportsPlayer;
class SportsTeam;
struct LeagueServices;
struct ScoutingMetadata;

// Six selections meet outside the league: usually each plays every other once. The best four go on, and two of them play the final.
// A sport brings its selections, its days and its match.
class WorldCup {
public:
    static constexpr int US_CONTINENT_ID = 5;       // the league's own country comes after the continents
    enum WorldCupStep : int { CHAMPIONSHIP, FIRST_ROUND, FINALE, FINISHED };

    using TeamList = std::vector<std::shared_ptr<SportsTeam>>;

    WorldCupStep CurrentStep = CHAMPIONSHIP;
    int CurrentChampionshipDay = 0;
    int CoachedContinentIdByPlayer = -1;
    std::vector<SportsTeamStats> ListTeamStats;
    std::vector<QString> ListFirstRoundPlayoffs, ListFinalePlayoffs;
    QString ChampionTeamId;
    bool HasStarted = false;

    virtual ~WorldCup() = default;

    // What only the sport knows.
    virtual void GenerateTeams(const Season& season, const ScoutingMetadata& metadata) = 0;
    virtual TeamList GetListTeams() const = 0;                                      // continent by continent
    virtual std::vector<std::shared_ptr<GameDay>> GetListGameDays() const = 0;
    virtual std::shared_ptr<GameDay> AddGameDay() = 0;                              // without games
    virtual void PlayGame(GameScore& game) const = 0;                               // until somebody has won
    virtual bool AddPlayer(const SportsPlayer& player) = 0;                         // a copy of him; whether the coach had room
    virtual bool RemovePlayer(const QString& playerId) = 0;                         // whether the coach can do without him

    // Who wants the user on the bench.
    virtual std::vector<int> GetListInterestedTeamsForCoach(const SportsTeam& coachTeam) const;
    void AcceptToCoachTeam(int index);
    std::shared_ptr<SportsTeam> GetCoachTeam() const;
    bool CanPlayForCoach(const SportsPlayer& player) const;

    virtual bool IsWorldCup() const { return true; }                                // or of universities
    virtual bool IsStudentsCup() const { return false; }                            // which a single player's career begins with
    virtual void StartCup();
    bool IsWhole() const;                                                           // a record that was read can be played on
    std::shared_ptr<SportsTeam> GetTeamById(const QString& teamId) const;
    SportsTeamStats* GetTeamStatsById(const QString& teamId);
    std::shared_ptr<GameDay> GetCurrentGameDay() const;                             // none when the cup is over
    void GenerateCurrentDayGames();
    void StartNextStep(Season& season, const LeagueServices& services);             // when the day's games are played

protected:
    virtual bool IsFromHome(const SportsPlayer& player) const;                      // of the selection that the user coaches
    virtual void OnChampion(Season&, const SportsTeam& /*champion*/) const {}
    virtual int GetRounds() const { return 5; }                                     // before the best four are known

private:
    void GenerateGameDays();
    void GenerateFirstPlayoffsRound();
    void GenerateFinalePlayoffsRound();
    void FinishWorldCup(Season& season, const LeagueServices& services);
};
