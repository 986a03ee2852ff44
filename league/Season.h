#pragma once
#include "GameDay.h"
#include "LeagueRules.h"
#include "OrderedMap.h"
#include "SeasonConfig.h"
#include "SportsPlayer.h"
#include "TradeOffer.h"

#include <QHash>
#include <QSet>

class IPostmanEngine;
class ITeam;
class MyFranchisePlayer;
class PlayerProfile;
class SportsTeam;
struct LeagueServices;
struct SportsTeamStats;

// A league and its year, whatever the sport: from the second year on an offseason and a short preseason, then the league's
// days, then a knockout. Cut by what it does: Season.cpp (the record, and what may be done when), SeasonCalendar.cpp,
// SeasonDay.cpp (the day, from its games to the next), SeasonResults.cpp (results into the league), SeasonContracts.cpp,
// SeasonOffseason.cpp (the year's end and free agency), SeasonPlayoffs.cpp, SeasonDraft.cpp, SeasonCollege.cpp.
class Season {
public:
    static constexpr int FANS_TREND_NEUTRAL = 0, FANS_TREND_OFFENSE = 1, FANS_TREND_DEFENSE = 2;
    static constexpr int SEASON_TYPE_LEAGUE = 0, SEASON_TYPE_PLAYOFFS = 1;

    using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;
    using TeamList = std::vector<std::shared_ptr<SportsTeam>>;

    QString Id;
    int CurrentDay = 0;                         // the one to be played next
    int seasonType = SEASON_TYPE_LEAGUE;
    bool HasToFinishDay = false;                // the user's game is over
    int PlayoffsDay = 1;
    int currentPlayoffsStep = 1;                // only kept: CurrentPlayoffsStep below is what counts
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

    // Kept by the sports, each in its own order.
    int CurrentPlayoffsStep = 0;                                // the round, from 1; one more than there are: it is over
    bool IsAcceptingTradeNotifications = true;

    // Days are records of their own: those loaded in this run, and which of them have results that aren't saved yet.
    QHash<QString, std::shared_ptr<GameDay>> listGamedays;
    QSet<QString> changedGamedays;

    // In a league that plays without a window an assistant sees to the user's squad.
    static inline bool HasAssistant = false;

    virtual ~Season() = default;

    // What only the sport knows.
    virtual std::shared_ptr<GameDay> MakeGameDay() const = 0;
    virtual void PlayGame(GameScore& game) = 0;                 // to its end, and keeps the result
    virtual std::vector<std::vector<QString>*> GetPlayoffsRounds() = 0;     // each with its clubs in pairs: 0 meets 1, 2 meets 3 …
    virtual QString GetSeasonMvpId() const = 0;
    virtual QString GetSeasonRoyId() const { return {}; }

    // What a sport may do besides, or in its own way.
    virtual void GenerateGameDayForDay(int day);
    virtual void SeedPlayoffs();
    virtual void OnDayPlayed() {}
    virtual void OnFinalPlayed(const GameScore& game);                                   // the last of them decides who was the best of the cup
    virtual std::shared_ptr<SportsPlayer> FindCupMvp(const GameScore& lastMatch) const;  // of the champions; nobody when the match doesn't tell
    virtual void OnFounded(SportsTeam& /*playerTeam*/) {}                                // all clubs are there
    virtual void SendOwnNews(SportsTeam& /*playerTeam*/, const LeagueServices&) {}      // on each day of the league, beside the calendar's
    virtual void OnContractDecided(const SportsPlayer&, bool /*hasSigned*/) {}          // about an offer of the user's
    virtual void OnOffseasonStarted(SportsTeam& /*computerTeam*/) {}
    virtual void OnContractsExpired(SportsTeam&, bool /*isManagedByComputer*/) {}
    virtual void GiveSpecialPlayer(SportsTeam& /*playerTeam*/) {}                       // whom a story has promised
    virtual void GiveStar(SportsTeam& /*playerTeam*/) {}                                // a champion's reward
    virtual void OnInternationalPickDone(SportsTeam& /*playerTeam*/, const std::shared_ptr<SportsPlayer>& /*prospect*/) {} // or nobody
    virtual void SignRemainingBigFreeAgents(const QString& playerTeamId);
    void TellBiggestSignings(const LeagueServices& services) const;
    virtual void CompleteSquad(SportsTeam& team, bool isManagedByComputer);             // when the offseason ends
    virtual void UpdatePopularity(const GameScore& game, SportsTeam& winner, SportsTeam& loser);
    virtual int CountMovingFans(double usual, bool areRivals) const { return int(areRivals ? 1.2 * usual : usual); }   // from the loser to the winner
    virtual void UpdateTeamStatsAfterGame(const GameScore& game, SportsTeam& team, SportsTeamStats& stats);
    virtual bool IsPlayerWorthyOfTheHall(const SportsPlayer& player) const;
    virtual int DrawInjuryDays(const SportsPlayer&) const { return 0; }                 // 0: up to a week
    virtual std::vector<TradeOffer> TradeBetweenClubs(const QString& playerTeamId);     // carried out; those to the user come back

    // The record. A sport's own season gives the same as its own kinds of things.
    virtual void AddNewTeam(const std::shared_ptr<SportsTeam>& newTeam) = 0;
    virtual TeamList GetListTeams() const = 0;                                          // the user's club first
    virtual std::vector<const SportsTeamStats*> GetListTeamsStats() const = 0;          // in the same order
    std::shared_ptr<SportsTeam> GetTeamById(const QString& teamId) const { return FindTeam(teamId); }
    SportsTeamStats* GetTeamStatsById(const QString& teamId) { return FindTeamStats(teamId); }
    std::shared_ptr<SportsPlayer> GetPlayerById(const QString& playerId);               // clubs, free agents, hall of fame
    std::shared_ptr<SportsTeam> GetPlayerTeamById(const QString& playerId) const;
    PlayerList GetAllListPlayers() const;
    std::shared_ptr<SportsTeam> GetFreeAgentsTeam() { return FindFreeAgentsTeam(); }    // made on first use
    TeamList GetStandings() const;                                                      // table by table, the leader first

    bool IsWhole() const;                                                               // one that was read has all that is taken for granted
    const LeagueRules& Rules() const;                                                   // the sport's, for the options the league was founded with
    int GetCalendarYear(int seasonNumber) const { return SeasonConfig->OriginYear + seasonNumber - 1; }     // the first is 1
    int DraftDay() const { return Rules().DraftDay; }
    int DaysInSeason() const { return Rules().SeasonDays; }
    int DraftRoundsNumber() const { return Rules().DraftRounds; }
    bool IsInPlayoffs() const { return seasonType == SEASON_TYPE_PLAYOFFS; }
    bool IsWomenLeague() const { return SeasonConfig->IsWomenLeague; }
    int GetPlayersGender() const { return IsWomenLeague() ? SportsPlayer::GENDER_FEMALE : SportsPlayer::GENDER_MALE; }
    bool IsUsingRandomRosters() const { return SeasonConfig->IsUsingRandomRosters; }
    bool IsChallengeMode() const { return SeasonConfig->IsChallengeMode; }
    bool IsHardMode() const { return SeasonConfig->IsHardMode; }
    bool IsExtremeMode() const { return SeasonConfig->IsExtremeMode; }
    bool IsCollegeMode() const { return SeasonConfig->IsCollegeMode(); }
    bool IsEpicMode() const { return SeasonConfig->IsEpicMode(); }
    // Whether a club sees to its own squad: all but the user's do, and his too when he only plays one of its players.
    bool IsManagedByComputer(const QString& teamId, const QString& playerTeamId) const;

    void StartSeason();
    virtual void RestartSeason();
    void SetConfig(const std::shared_ptr<::SeasonConfig>& config) { SeasonConfig = config; }
    void PrepareToFinishDay() { HasToFinishDay = true; }
    bool IsSeasonComplete() const;
    int GetPlayoffsRound();                                                             // of the cup, from 0; the last one when it is over
    bool HasPlayedEnough(const SportsPlayer& player) const;                             // on half of the days at least: his averages mean something
    bool IsInternationalScoutingOpen() const;
    bool IsInternationalPickDay() const;
    bool AreTradesOpen() const;
    const std::vector<QString>& GetTradeBlock(const QString& teamId) const;             // whom a club would sell
    std::vector<int> GetPicks(const SportsTeam& team) const;                            // of the next draft, by round: those that it could still give away
    int GetDraftPosition(const SportsTeam& team) const;                                 // where it will choose: the weakest first
    int GetPlaceInTable(const SportsTeam& team) const;                                  // 1 for the first
    bool HasRoomForPicks(const SportsTeam& team, int received, int sent) const;         // in a trade
    int GetTeamPlayoffsRanking(const QString& teamId) const;                            // only the final gives a place: 1, 2, or -1
    int GetSeasonScore(const QString& teamId);
    std::shared_ptr<SportsTeam> GetHostOfLegendsContest() const;                        // the all-star match is in its town
    void RenameTeam(SportsTeam& team, const QString& city, const QString& name);
    void SetCoachYearForHistory(const SportsTeam& team);
    bool CanKeepTeamInCareerMode(const PlayerProfile& player) const;
    TeamList GetListAvailableTeamsForCoachCareer(const PlayerProfile& player) const;
    TeamList GetListAvailableTeamsForFranchisePlayer(const PlayerProfile& player, const MyFranchisePlayer& franchisePlayer) const;
    bool HasRivalries() const;                                                          // somebody may become the user's enemy
    bool AreSkillsEnabled() const { return SeasonConfig->AreSkillsEnabled(); }
    void ChangeDdaLevel(int bonus);

    bool IsWorldCupAvailable() const;
    void OnWorldCupPlayed();
    bool IsAlumniCupAvailable() const;
    void OnAlumniCupPlayed() { SeasonsBeforeAlumniCup = 4; }

    virtual void TrainPlayer(SportsPlayer& player, SportsTeam& team);
    void TrainPlayerFromTeam(SportsPlayer& player, SportsTeam& team, SportsPlayer::SportsTrainingType type);
    static void TrainSixthStar(SportsPlayer& player, SportsTeam& team);                 // after which there is nothing more to learn
    virtual void TrainSkill(SportsPlayer& player, SportsTeam& team, int skill);         // one of the sport's skills, in their order
    void TrainPlayer(const TeamList& teams, SportsPlayer& player, SportsTeam& team,
                     SportsPlayer::SportsTrainingType type);    // the user's, copied by every other club

    // The calendar.
    std::shared_ptr<GameDay> GetGameDay(int day);
    std::shared_ptr<GameDay> GetGameDayById(const QString& gameDayId);
    std::shared_ptr<GameScore> GetTodayTeamGameScore(const QString& teamId);
    virtual void UpdateGameScoreForTeamAndDay(const GameScore& gameScore) = 0;          // into the schedule
    void AddGameDay(const std::shared_ptr<GameDay>& gameDay);
    void GenerateDaysForSeason(int count);
    void DeleteAllGameDays();
    void SaveGamedays();

    // The day.
    void FinishCurrentGameDay(const LeagueServices& services);
    void StartSpringTraining(const LeagueServices& services);
    void EndSpringTraining(const LeagueServices& services);
    void ManageInjuries(const LeagueServices& services);

    // Results into the league.
    void UpdateTeamsFromGame(const GameScore& game, const LeagueServices& services);
    void UpdateEloFromGame(SportsTeam& homeTeam, SportsTeam& visitorTeam, const QString& winnerTeamId);

    // The knockout.
    struct Qualified {
        std::vector<TeamList> Tables;           // the best of each
        TeamList Wildcards;
        bool Has(const SportsTeam& team) const;
        int CountOfTable(int group) const;
    };
    Qualified GetQualified() const;             // if the league ended today
    void StartPlayoffs();
    bool IsOutOfPlayoffs(const QString& teamId);        // beaten, or never in
    void CheckIfPlayoffsDayIsNeeded();          // each morning: a match for every pair that has no winner, or the next round

    // The draft.
    bool HasDraft() const;                      // in this league
    bool IsDraftClassOpen() const;              // its prospects can be seen
    bool IsDraftOpen() const;                   // its day has come, and there is something left to choose
    void SetHasDraftedPlayers(bool hasDraftedPlayers) { HasDraftedPlayers = hasDraftedPlayers; }
    void SetDraftOrder();

    // Contracts, and the year's end.
    void ManageContractOffers(const LeagueServices& services);
    double GetPayrollBonus(const SportsTeam& playerTeam) const;     // what the board will add then, in millions
    virtual void AddTeamTitlesAtSeasonEnd(SportsTeam& playerTeam, IPostmanEngine& postmanEngine);
    void UpgradeTeamsAfterSeason(const QString& playerTeamId, bool isPreseason);
    void StartOffseason(const LeagueServices& services);
    void AdvanceOffseason(const LeagueServices& services);
    void EndOffseason(const LeagueServices& services);

    void AddPlayerToHallOfFame(const QString& teamId, const std::shared_ptr<SportsPlayer>& player);
    void AddPlayerToHallOfFame(SportsTeam& team, SportsTeam* coachTeam, const std::shared_ptr<SportsPlayer>& player, IPostmanEngine& postmanEngine, bool sendMessage);
    virtual std::shared_ptr<SportsTeam> FindClubOfHero(const SportsPlayer&, const std::shared_ptr<SportsTeam>& lastTeam) const { return lastTeam; }     // whose hall it is
    void RetirePlayer(SportsTeam& team, SportsTeam* coachTeam, const SportsPlayer& player, IPostmanEngine& postmanEngine, bool sendMessage);

    // The university league.
    static constexpr int COLLEGE_MIN_AGE = 18, COLLEGE_MAX_AGE = 22;        // when students come, and when they have finished
    int GetYearsForContract(const SportsPlayer& player) const;      // that he wants, or still has to study
    void FinishCollegeSeason(SportsTeam& coachTeam);
    PlayerList GetListEarlyDraftees() const;
    void OrganizeDraftInCollegeMode(SportsTeam& coachTeam, IPostmanEngine& postmanEngine);
    virtual void InviteFreshmen() {}                    // one for each place that is free
    void CollegeChangeDivisions();
    int GetDivisionNextYear(const SportsTeam& team) const;

protected:
    virtual std::shared_ptr<SportsTeam> FindTeam(const QString& teamId) const = 0;
    virtual SportsTeamStats* FindTeamStats(const QString& teamId) = 0;
    virtual std::shared_ptr<SportsTeam> FindFreeAgentsTeam() = 0;
    std::shared_ptr<SportsTeam> MakeFreeAgentsTeam() const;
    std::vector<std::vector<QString>*> TakeRounds(std::vector<std::vector<QString>*> lists) const;       // a small league has fewer: the last ones

private:
    void GenerateGamesForCurrentDay(PlayerProfile* player, SportsTeam& playerTeam, const LeagueServices& services);
    void UpdateTeamFromGame(const GameScore& game, SportsTeam& team, SportsTeam& opponent, const LeagueServices& services);
    void OnUserPlayed(SportsTeam& team, bool hasWon, const LeagueServices& services);
    void EarnSkillPoints(const GameScore& game, SportsTeam& team, bool hasWon) const;
    void DoAiTraining(SportsTeam& team, bool hasWon);
    void BalancePopularity();
    void SendNewsMessages(SportsTeam& playerTeam, const LeagueServices& services);
    void SendNews(LeagueDay::Event event, SportsTeam& playerTeam, const LeagueServices& services);
    void SendPowerRankings(const LeagueServices& services);
    void SendForecast(const LeagueServices& services);
    void GiveNicknameToAllStars(SportsTeam& playerTeam, const LeagueServices& services);
    void SendCoverAthleteMessage(SportsTeam& playerTeam, const LeagueServices& services);
    void ManageTradeOffers(const LeagueServices& services);
    void ManageDraftClass(SportsTeam& playerTeam, const LeagueServices& services);
    void TellAboutDraft(SportsTeam& playerTeam, const LeagueServices& services);
    void HoldDraftIfDue(const LeagueServices& services);
    void ManageAwardsForPlayers(const LeagueServices& services);
    void AddTeamForNextPlayoffsRound();
    void FinishPlayoffs();
    bool IsUndecided(const SportsPlayer& player) const;
    void ConsiderContract(const std::shared_ptr<SportsPlayer>& player, SportsTeam& owner, const LeagueServices& services);
    void PlayerAcceptsContract(const std::shared_ptr<SportsPlayer>& player, SportsTeam& owner, const std::shared_ptr<SportsContract>& offer,
                               const LeagueServices& services);
    PlayerList ExpiredPlayersGoToFreeAgency(ITeam& owner, const PlayerList& players, const QString& clubId);
    void SayGoodbye(const SportsTeam& team, const SportsPlayer& player, bool isHero) const;
    void ChangeStudents(const LeagueServices& services);
};
