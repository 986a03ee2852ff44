#pragma once
#include "OrderedMap.h"
#include "SeasonConfig.h"
#include "SportsPlayer.h"

class IPostmanEngine;
class PlayerProfile;
class SportsTeam;
struct SportsTeamStats;

// A saved league whatever the sport: where its calendar stands, its playoffs, trade block, hall of fame and options.
// Clubs, schedule and the day's work are the sport's.
class Season {
public:
    static constexpr int FANS_TREND_NEUTRAL = 0, FANS_TREND_OFFENSE = 1, FANS_TREND_DEFENSE = 2;
    static constexpr int SEASON_TYPE_LEAGUE = 0, SEASON_TYPE_PLAYOFFS = 1;

    using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;

    QString Id;
    int CurrentDay = 0;
    int seasonType = SEASON_TYPE_LEAGUE;
    bool HasToFinishDay = false;                // the user's game is over
    int PlayoffsDay = 1;
    int currentPlayoffsStep = 1;
    bool arePlayoffsFinished = false;
    QString PlayoffsChampionTeamId;
    std::vector<QString> ListPlayoffsTeamIds, ListPlayoffsFinaleTeamIds;
    OrderedMap<QString, std::vector<QString>> TradeBlock;       // club id to ids of its players
    int DdaLevel = 0;
    std::vector<QString> ListGamedaysIds;
    bool HasDraftedPlayers = false;
    bool IsOffseason = false;
    int OffseasonDay = 0;
    bool IsPreseason = false;
    bool AreInjuriesEnabled = false;
    QString LegendsContestCity = "New York";
    OrderedMap<QString, PlayerList> MapHallOfFame;              // by club id
    std::shared_ptr<::SeasonConfig> SeasonConfig;
    int CreationMetaId = -1;
    int SeasonsBeforeWorldCup = 0, SeasonsBeforeAlumniCup = 3;
    std::vector<QString> listMadeTradeOffers;                   // hashes of offers not to be made again
    int FansTrend = FANS_TREND_NEUTRAL;
    QString CoachYearTeamId, CupMvpPlayerId;
    bool hasPickedInternationalProspect = false;

    virtual ~Season() = default;

    // What only the sport knows.
    virtual int DraftDay() const = 0;
    virtual int DaysInSeason() const = 0;
    virtual int DraftRoundsNumber() const = 0;
    virtual void AddNewTeam(const std::shared_ptr<SportsTeam>& newTeam) = 0;
    virtual void GenerateGameDayForDay(int day) = 0;
    virtual void SaveGamedays() = 0;
    virtual bool IsSeasonComplete() const = 0;
    virtual std::shared_ptr<SportsTeam> GetTeamById(const QString& teamId) const = 0;
    virtual SportsTeamStats* GetTeamStatsById(const QString& teamId) = 0;
    virtual std::shared_ptr<SportsPlayer> GetPlayerById(const QString& playerId) = 0;
    virtual std::shared_ptr<SportsTeam> GetPlayerTeamById(const QString& playerId) const = 0;
    virtual std::vector<std::shared_ptr<SportsTeam>> GetListTeams() const = 0;
    virtual std::vector<const SportsTeamStats*> GetListTeamsStats() const = 0;
    virtual PlayerList GetAllListPlayers() const = 0;
    virtual std::shared_ptr<SportsTeam> GetFreeAgentsTeamAsSportsTeam() = 0;
    virtual QString GetSeasonMvpId() const = 0;
    virtual QString GetSeasonRoyId() const = 0;
    virtual bool IsPlayerWorthyOfTheHall(const SportsPlayer& player) const = 0;

    bool IsInPlayoffs() const { return seasonType == SEASON_TYPE_PLAYOFFS; }
    bool IsWomenLeague() const { return SeasonConfig->IsWomenLeague; }
    int GetPlayersGender() const { return IsWomenLeague() ? SportsPlayer::GENDER_FEMALE : SportsPlayer::GENDER_MALE; }
    bool IsUsingRandomRosters() const { return SeasonConfig->IsUsingRandomRosters; }
    bool IsChallengeMode() const { return SeasonConfig->IsChallengeMode; }
    bool IsHardMode() const { return SeasonConfig->IsHardMode; }
    bool IsExtremeMode() const { return SeasonConfig->IsExtremeMode; }
    bool IsCollegeMode() const { return SeasonConfig->SpecialSelectedGameMode == ::SeasonConfig::College; }
    bool IsEpicMode() const { return SeasonConfig->SpecialSelectedGameMode == ::SeasonConfig::EpicTiers; }

    void StartSeason();
    virtual void RestartSeason();
    void SetConfig(const std::shared_ptr<::SeasonConfig>& config) { SeasonConfig = config; }
    void SetHasDraftedPlayers(bool hasDraftedPlayers) { HasDraftedPlayers = hasDraftedPlayers; }
    void PrepareToFinishDay() { HasToFinishDay = true; }
    bool IsDraftOpen() const;
    virtual bool IsInternationalScoutingOpen() const;
    virtual bool AreTradesOpen() const;
    virtual int GetTeamPlayoffsRanking(const QString& teamId) const;
    void SetCoachYearForHistory(const SportsTeam& team);
    bool CanKeepTeamInCareerMode(const PlayerProfile& player) const;
    bool AreSkillsEnabled() const;
    void ChangeDdaLevel(int bonus);
    void SetDraftOrder();

    bool IsWorldCupAvailable() const;
    void OnWorldCupPlayed();
    bool IsAlumniCupAvailable() const;
    void OnAlumniCupPlayed() { SeasonsBeforeAlumniCup = 4; }

    virtual void TrainPlayer(SportsPlayer& player, SportsTeam& team);
    void TrainPlayerFromTeam(SportsPlayer& player, SportsTeam& team, SportsPlayer::SportsTrainingType type);
    void TrainPlayer(const std::vector<std::shared_ptr<SportsTeam>>& teams, SportsPlayer& player, SportsTeam& team,
                     SportsPlayer::SportsTrainingType type);    // the user's, copied by every other club

    void AddPlayerToHallOfFame(const QString& teamId, const std::shared_ptr<SportsPlayer>& player);
    virtual void AddPlayerToHallOfFame(SportsTeam& team, SportsTeam* coachTeam, const std::shared_ptr<SportsPlayer>& player,
                                       IPostmanEngine& postmanEngine, bool sendMessage);
    virtual void RetireAndReleasePlayer(SportsTeam&, SportsTeam&, SportsPlayer&, IPostmanEngine&, bool) {}
    virtual void ManageDraftClass(SportsTeam&, IPostmanEngine&) {}

    // The university league.
    virtual void FinishCollegeSeason(SportsTeam& coachTeam);
    virtual PlayerList GetListEarlyDraftees() const;
    void OrganizeDraftInCollegeMode(SportsTeam& coachTeam, IPostmanEngine& postmanEngine);
    virtual void CollegeChangeDivisions();
};
