#pragma once
#include "ITeam.h"
#include "OrderedMap.h"
#include "SportsPlayer.h"

#include <optional>
#include <utility>

class IPostmanEngine;
struct LeagueRules;

// A club whatever the sport: its identity and look, money, points, Elo, popularity, rivalry, titles, economy, and what it does
// with its players. The list of them, and who plays where, is the sport's.
class SportsTeam : public ITeam {
public:
    using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;
    using Rosters = OrderedMap<QString, PlayerList>;            // by city

    static constexpr int CONFERENCE_WEST = 0, CONFERENCE_EAST = 1, CONFERENCE_CENTRAL = 2;
    static constexpr const char* FREE_AGENTS_NAME = "Free Agents";
    static constexpr const char* SPECIAL_TEAM_NAME = "Special";
    static constexpr int COACHING_TEAM_BUILDING = 0;
    static constexpr const char* TEAM_NAME_FORMATTER = "The {0} {1}";
    static constexpr const char* TEAM_NAME_LOWER_FORMATTER = "the {0} {1}";
    static constexpr int AWARD_COACH_YEAR = 5, AWARD_ALUMNI_CUP = 6, AWARD_CONFERENCE_CHAMPION = 8, AWARD_BASEBALL_CUP_CHAMPION = 10,
                         AWARD_HALVARD_AWARD = 11, AWARD_CORWIN_AWARD = 12, AWARD_WORLD_CUP = 13;
    static constexpr int ECONOMY_STRATEGY_REGULAR = 0, ECONOMY_STRATEGY_RESTRICTIVE = 1, ECONOMY_STRATEGY_VERY_RESTRICTIVE = 2,
                         ECONOMY_STRATEGY_NO_LONG_CONTRACT = 3, ECONOMY_STRATEGY_SABERMETRICS = 4, ECONOMY_STRATEGY_NEGOTIATE = 5;
    static constexpr int ELO_START = 1200;

    using Need = std::pair<QString, double>;    // a position, and how much it weighs

    QString Id;
    QString City, Name, Color;
    QString Logo = "";
    QString CustomLogoUrl, CustomBackgroundUrl;
    int Conference = 0;
    int TrainingPoints = 500;
    QString CoachName = "coach";
    int CoachingStyle = COACHING_TEAM_BUILDING;
    double teamMoney = 180, OriginalTeamMoney = 0;
    QString Streak = "/";           // "W3", "L1"
    QString L10;                    // "W#L#", the newest last
    std::vector<int> ListTeamTitles;
    int popularity = 50;
    int Elo = ELO_START;
    QString RivalTeamId;
    int RivalryWins = 0, RivalryLosses = 0;
    std::optional<bool> HasRecentlyWonAgainstRival;
    int OverallWins = 0, OverallLosses = 0, OverallPlayoffsWins = 0, OverallPlayoffsLosses = 0, OverallTies = 0;
    int DraftOrder = -1;
    std::vector<QString> ListPicksGivenToId;    // to which club, by round of the draft; without one the pick is its own
    int EconomyStrategy = ECONOMY_STRATEGY_REGULAR;
    bool EconomyIsRebuilding = false;
    int PayrollBoostersUsed = 0;
    int PreviousPowerRanking = -1;
    int SkillPoints = 0;
    QString JerseyMainColor, JerseySecondaryColor, JerseyAccentColor;      // RRGGBB
    int JerseyPattern = 0;
    bool IsFreeAgents = false;

    // Kept by the sports that have them.
    int PointsAllowed = 0, PointsScored = 0;
    int MvpCount = 0, RookieYearCount = 0;

    SportsTeam();

    bool operator==(const SportsTeam& other) const { return Id == other.Id; }
    QString GetId() const override { return Id; }
    QString ToString() const { return City.isEmpty() ? Name : City + " " + Name; }       // a selection has no city
    QString Trigram() const { return City.left(3).toUpper(); }
    bool IsFreeAgentsTeam() const { return Name == FREE_AGENTS_NAME; }
    static bool CanBeCalled(const QString& name) { return !name.isEmpty() && name != FREE_AGENTS_NAME && name != SPECIAL_TEAM_NAME; }

    // What only the sport knows.
    virtual PlayerList GetListAllPlayers() const = 0;
    virtual void SetListAllPlayers(const PlayerList& players) = 0;
    virtual std::vector<Need> listTeamNeeds() const = 0;
    virtual void OrganizePositions() = 0;                       // the best line-up
    virtual void ChangeStrategy() = 0;                          // tactics of its own liking
    virtual void GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) = 0;
    virtual void FillEmptyPlayerSpots(const std::vector<QString>& lastNames) = 0;       // stop-gaps, so that every place is staffed
    virtual int CountMissingPlayers(const PlayerList& sent, const PlayerList& received) const = 0;      // of the squad after a trade
    bool IsPlayable(const PlayerList& sent, const PlayerList& received) const { return CountMissingPlayers(sent, received) == 0; }
    bool CanTrade(const PlayerList& sent, const PlayerList& received) const;                    // without a bigger gap than there is: in summer no squad is complete
    virtual bool HasRoomFor(const SportsPlayer&) const { return true; }
    virtual bool IsForSale(const SportsPlayer& player, const LeagueRules& rules) const;
    virtual bool IsPlayerWorthyOfExtension(const SportsPlayer& player, const LeagueRules& rules) const;

    virtual int StandingsGroup() const { return Conference; }   // clubs of one group share a table
    QString getTeamCompleteName(bool startsWithLowerCase) const;
    QString teamCompleteName() const { return getTeamCompleteName(false); }

    // The roster. Ties fall to the earlier player.
    std::shared_ptr<SportsPlayer> GetPlayerById(const QString& playerId) const { return FindPlayer(playerId); }
    std::shared_ptr<SportsPlayer> getPlayerByName(const QString& playerName) const;
    std::shared_ptr<SportsPlayer> GetBestPlayer() const;
    bool HasPlayer(const SportsPlayer& player) const { return FindPlayer(player.Id) != nullptr; }
    bool HasLegend(const SportsPlayer& legend) const;                               // the same man, also when he has been sent down
    virtual void AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool organizesLineup);
    void RemovePlayerById(const QString& playerId);
    void ReleasePlayer(const SportsPlayer& player) { RemovePlayerById(player.Id); }
    void RemoveGivenPlayers(const PlayerList& players) override;
    void AddExistingPlayersToTeam(const Rosters& existingPlayers);
    void AddContractToPlayerAtTeamGen(SportsPlayer& player);
    void ApplyMoraleBonus(int bonus);
    void ApplyEnergyBonus(int bonus);
    void ApplyStadiumBonus(int bonus);
    void AddPointsScored(int points) { PointsScored += points; }
    void AddPointsAllowed(int points) { PointsAllowed += points; }

    // The year.
    virtual void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason);
    void AddChampionTitleToPlayers();
    PlayerList RetireOldPlayers(bool isPlayerTeam);
    void OffersExtensionToBestPlayers(const LeagueRules& rules);
    void SendMessagesForExpiringContract(IPostmanEngine& postmanEngine, const LeagueRules& rules);

    virtual int GetProjectedStrength() const;                       // what its players are worth on average, or the wins they promise

    // Money. The user's club pays its minor team too.
    virtual double currentPayroll() const;
    double nextYearPayroll() const;
    double GetMoneyEngagedInContractsForTeam(const SportsTeam& team) const;     // what that club's players have been offered
    double GetRemainingMoney(Season& season, bool isExtensionContract) const;
    virtual double GetTransferMoney() const { return 0; }           // where clubs buy players
    virtual void AddMoneyFromPayrollToTransferMoney(double /*amount*/) {}
    double TeamMoney() const { return teamMoney; }
    void SetTeamMoney(double money) { teamMoney = money > 0 ? money : 0; }
    double moneyForFreeAgents() const { return teamMoney - currentPayroll(); }
    double moneyForExtension() const { return teamMoney - nextYearPayroll(); }
    double GetHighestSalary() const;                                // that it would offer anybody
    void AddMoneyBonus(double bonusMoney) { teamMoney += bonusMoney; }

    int Popularity() const { return popularity; }
    void SetPopularity(int value);
    void AddPopularity(int bonus) { SetPopularity(popularity + bonus); }
    void AddTrainingPoints(int points);
    void AddSkillPoints(int points);

    void addElo(double bonus);
    void reinitElo() { Elo = ELO_START; }
    virtual void UpdateStreak(bool win, bool isPlayoffs, bool isTie);
    void createNewRival(const QString& teamId);
    void HasPlayedAgainstRival(bool hasPlayed, bool hasWon);

    QString PickOwnerId(int round) const;       // the first round is 0
    void GivePick(int round, const QString& teamId);
    void ForgetGivenPicks() { ListPicksGivenToId.clear(); }

    void AddAwardTitle(int award) { ListTeamTitles.push_back(award); }
    bool hasAward(int award) const { return GetAwardsCount(award) > 0; }
    int GetAwardsCount(int award) const;

    virtual void ChangeCoach(const QString& newCoachName);
    void StartRebuilding() { EconomyIsRebuilding = true; }
    void StopRebuilding() { EconomyIsRebuilding = false; }
    int ResetFaContracts();
    void EditJerseyColors(const QString& mainColor, const QString& secondaryColor, const QString& accentColor);

protected:
    virtual std::shared_ptr<SportsPlayer> FindPlayer(const QString& playerId) const = 0;
    virtual bool AreRookiesOnTrial() const { return false; }        // of a new league: a year, never two

private:
    double AdjustExtensionPrice(const SportsPlayer& player, double price) const;
};
