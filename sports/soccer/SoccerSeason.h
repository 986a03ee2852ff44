#pragma once
#include "GameDay.h"
#include "Season.h"
#include "SoccerGameConsts.h"
#include "SoccerTeam.h"
#include "SoccerTeamStats.h"

#include <QHash>
#include <QSet>

class IAnalyticsSender;
class INeverendingEngine;
class IPersonaEngine;
class IStringProvider;
class ITavrelEngine;
class MyFranchisePlayer;
class SoccerGame;
class SoccerGameDay;
class SoccerGameScore;
struct ScoutingMetadata;

// The football league: 20 clubs, 40 days, then a knockout of 16; from the second year on an offseason and a short preseason
// come first. Cut by what it does: SoccerSeason.cpp (record, calendar, the day), SoccerSeasonResults.cpp (results into the
// league), SoccerSeasonOffseason.cpp (the year's end and free agency), SoccerSeasonServices.cpp (contracts, injuries, trades …).
class SoccerSeason : public Season, public IGameDayCreator {
public:
    using TeamList = std::vector<std::shared_ptr<SoccerTeam>>;
    using SoccerPlayerList = std::vector<std::shared_ptr<SoccerPlayer>>;
    enum PlayoffsStep : int { None, Wildcard, FirstRound, SecondRound, Finale, Finished };

    TeamList ListTeams;                                         // the user's club first
    std::vector<SoccerTeamStats> ListTeamsStats;                // in the same order
    std::shared_ptr<SoccerTeam> freeAgentsTeam;
    std::vector<QString> ListPlayoffsWildcardTeamIds;           // pairs: 0 hosts 1, 2 hosts 3 …
    std::vector<QString> ListPlayoffsFirstRoundTeamIds, ListPlayoffsSecondRoundTeamIds;
    PlayoffsStep CurrentPlayoffsStep = None;
    bool IsEasyMode = false;
    bool IsAcceptingTradeNotifications = true;
    QString MvpPlayerId, RotyPlayerId, GoalYearPlayerId;

    QHash<QString, std::shared_ptr<SoccerGameDay>> listGamedays;        // those loaded in this run; kept as records of their own
    QSet<QString> changedGamedays;                                      // with results that aren't saved yet

    // In a league that plays without a window an assistant sees to the user's squad.
    static inline bool HasAssistant = false;
    // Whether a club sees to its own squad: all but the user's do, and his too when he only plays one of its players.
    bool IsManagedByComputer(const QString& teamId, const QString& playerTeamId) const;

    // The record.
    int DraftDay() const override { return 1000; }              // never: football has no draft in the season
    int DaysInSeason() const override { return SoccerGameConsts::DAYS_IN_SEASON; }
    int DraftRoundsNumber() const override { return 2; }
    QString GetSeasonMvpId() const override { return MvpPlayerId; }
    QString GetSeasonRoyId() const override { return RotyPlayerId; }
    void AddNewTeam(const std::shared_ptr<SportsTeam>& newTeam) override;
    std::shared_ptr<SoccerTeam> getTeamById(const QString& teamId) const;
    std::shared_ptr<SportsTeam> GetTeamById(const QString& teamId) const override { return getTeamById(teamId); }
    SoccerTeamStats* getTeamStatsById(const QString& teamId);
    SportsTeamStats* GetTeamStatsById(const QString& teamId) override { return getTeamStatsById(teamId); }
    std::shared_ptr<SoccerTeam> getPlayerTeamById(const QString& playerId) const;
    std::shared_ptr<SportsTeam> GetPlayerTeamById(const QString& playerId) const override { return getPlayerTeamById(playerId); }
    std::shared_ptr<SoccerPlayer> getPlayerById(const QString& playerId);       // clubs, free agents, hall of fame
    std::shared_ptr<SportsPlayer> GetPlayerById(const QString& playerId) override { return getPlayerById(playerId); }
    std::vector<std::shared_ptr<SportsTeam>> GetListTeams() const override;
    std::vector<const SportsTeamStats*> GetListTeamsStats() const override;
    PlayerList GetAllListPlayers() const override;
    SoccerPlayerList GetAllSoccerPlayers() const;
    std::shared_ptr<SoccerTeam> GetFreeAgentsTeam();            // made on first use
    std::shared_ptr<SportsTeam> GetFreeAgentsTeamAsSportsTeam() override { return GetFreeAgentsTeam(); }
    std::vector<SoccerTeamStats> GetSortedListTeamStats() const;
    int GetTeamPlayoffsRanking(const QString& teamId) const override;
    TeamList GetStandings() const;                              // the table, the leader first

    // The calendar.
    std::shared_ptr<SoccerGameDay> GetGameDay(int day);
    std::shared_ptr<SoccerGameDay> CurrentGameDay() { return GetGameDay(CurrentDay); }
    std::shared_ptr<SoccerGameDay> GetCurrentGameDay() { return CurrentGameDay(); }
    std::shared_ptr<SoccerGameDay> GetLastGameDay() { return GetGameDay(CurrentDay - 1); }
    std::shared_ptr<SoccerGameDay> GetGameDayById(const QString& gameDayId);
    std::shared_ptr<SoccerGameScore> GetTodayTeamGameScore(const QString& teamId);
    void AddGameDay(const std::shared_ptr<SoccerGameDay>& gameDay);
    void AddNewGameDay(const std::shared_ptr<GameDay>& gameDay) override;
    void GenerateGameDayForDay(int day) override;
    void GenerateDaysForSeason(int count);
    void DeleteAllGameDays();
    void SaveGamedays() override;
    bool IsSeasonComplete() const override;

    // The day.
    void FinishCurrentGameDay(const IStringProvider& strings, const QString& playerTeamId, IPersonaEngine& personaEngine,
                              ITavrelEngine& tavrelEngine, IPostmanEngine& postmanEngine, IAnalyticsSender& analyticsSender,
                              INeverendingEngine& neverendingEngine);
    void GenerateGamesForCurrentDay(PlayerProfile* player, SoccerTeam& playerTeam, IAnalyticsSender& analyticsSender,
                                    IPostmanEngine& postmanEngine, INeverendingEngine& neverendingEngine);
    void StartSpringTraining(const QString& playerTeamId, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine);
    void EndSpringTraining(const QString& playerTeamId, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine);
    void StartPlayoffs();
    void StartNextPlayoffsStep();
    void FinishPlayoffs(PlayerProfile* player, SoccerTeam* playerTeam);

    // Results into the league.
    void GenerateScoreForGameScore(SoccerGameScore& gameScore, const QString& playerTeamId, IAnalyticsSender& analyticsSender,
                                   IPostmanEngine& postmanEngine);
    void UpdateTeamsFromGame(SoccerGame& game, const SoccerGameScore& gameScore, const QString& playerTeamId,
                             IPostmanEngine& postmanEngine, IAnalyticsSender& analyticsSender);
    void UpdateEloFromGame(SoccerTeam& homeTeam, SoccerTeam& visitorTeam, const QString& winnerTeamId);
    void UpdateTeamFromGame(SoccerGame& game, const QString& playerTeamId, SoccerTeam& team, IPostmanEngine& postmanEngine,
                            IAnalyticsSender& analyticsSender);
    void UpdateTeamStatsAfterGame(const SoccerGame& game, SoccerTeam& team, SoccerTeamStats& stats);
    void DoAiTraining(SoccerTeam& team, bool hasWon);
    void UpdateGameScoreForTeamAndDay(const SoccerGameScore& gameScore);
    std::shared_ptr<SoccerGameScore> GetGameScoreForTeamAndDay(const SoccerGameScore& gameScore);
    int GetSeasonScore(const QString& teamId) const;

    // The year's end and the offseason.
    double GetPayrollBonus(const SoccerTeam& playerTeam) const;      // what the board will add then, in millions
    void AddTeamTitlesAtSeasonEnd(SoccerTeam& playerTeam, IPostmanEngine& postmanEngine);
    void UpgradeTeamsAfterSeason(const QString& playerTeamId, bool isPreseason);
    void RestartSeason() override;
    void StartOffseason(const QString& playerTeamId, IPostmanEngine& postmanEngine);
    void AdvanceOffseason(const QString& playerTeamId, IPostmanEngine& postmanEngine);
    void EndOffseason(const QString& playerTeamId, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine);
    void SignRemainingBigFreeAgents(const QString& playerTeamId);
    SoccerPlayerList ExpiredPlayersGoToFreeAgency(SoccerTeam& team);
    void addPlayersToFreeAgency(const SoccerPlayerList& players);
    void GenerateNewFreeAgentsTeam();
    bool IsPlayerWorthyOfTheHall(const SportsPlayer& player) const override;
    using Season::AddPlayerToHallOfFame;
    void AddPlayerToHallOfFame(SportsTeam& team, SportsTeam* coachTeam, const std::shared_ptr<SportsPlayer>& player,
                               IPostmanEngine& postmanEngine, bool sendMessage) override;
    void RetireAndReleasePlayer(SportsTeam& team, SportsTeam& coachTeam, SportsPlayer& player, IPostmanEngine& postmanEngine,
                                bool shouldSendMessage) override;
    void RetirePlayer(SoccerTeam& team, SoccerTeam* playerTeam, const std::shared_ptr<SoccerPlayer>& player, IPostmanEngine& postmanEngine);

    // Services of the day.
    void ManageContractOffers(const QString& playerTeamId, IPostmanEngine& postmanEngine);
    void ManageInjuries(IPostmanEngine& postmanEngine, const QString& playerTeamId);
    void ManageRebuildingState();
    bool AreTradesOpen() const override;
    void GenerateTradeOffers(const QString& playerTeamId, IPostmanEngine& postmanEngine);
    using Season::TrainPlayer;
    using Season::TrainPlayerFromTeam;
    void TrainPlayer(SoccerPlayer& player, SoccerTeam& team, SoccerPlayer::TrainingType type);      // the user's, copied by all
    void TrainPlayerFromTeam(SoccerPlayer& player, SoccerTeam& team, SoccerPlayer::TrainingType type);
    void FinishFranchisePlayerDay(SoccerTeam& playerTeam);
    void GiveNicknameToAllStars(IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine, SoccerTeam& playerTeam);
    void SendCoverAthleteMessage(IPostmanEngine& postmanEngine, SoccerTeam& playerTeam);
    bool IsInternationalScoutingOpen() const override;
    bool IsInternationalPickDay() const;
    void OnInternationalPickDone(SoccerTeam& playerTeam, const std::shared_ptr<SoccerPlayer>& prospect, const ScoutingMetadata& metadata);
    TeamList GetListAvailableTeamsForCoachCareer(const PlayerProfile& player) const;
    TeamList GetListAvailableTeamsForFranchisePlayer(const PlayerProfile& player, const MyFranchisePlayer& franchisePlayer) const;

private:
    void SendNewsMessages(IPersonaEngine& personaEngine, ITavrelEngine& tavrelEngine, IPostmanEngine& postmanEngine, SoccerTeam& playerTeam);
    void ManageAwardsForPlayers(const IStringProvider& strings, ITavrelEngine& tavrelEngine, IPostmanEngine& postmanEngine,
                                const QString& playerTeamId);
    void ConsiderContract(const std::shared_ptr<SoccerPlayer>& player, SoccerTeam& owner, const QString& playerTeamId,
                          IPostmanEngine& postmanEngine);
    void PlayerAcceptsContract(const std::shared_ptr<SoccerPlayer>& player, SoccerTeam& owner, const QString& playerTeamId,
                               IPostmanEngine& postmanEngine, const std::shared_ptr<SportsContract>& bestOffer);
};
