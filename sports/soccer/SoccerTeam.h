#pragma once
#include "OrderedMap.h"
#include "SoccerGameStrategies.h"
#include "SoccerPlayer.h"
#include "SportsTeam.h"

class IPostmanEngine;
class SoccerSeason;
struct SoccerBadges;
struct SoccerTeamStats;

// A football club: its roster and line-up, formation and tactics, payroll and transfer budget.
class SoccerTeam : public SportsTeam {
public:
    using PlayerList = std::vector<std::shared_ptr<SoccerPlayer>>;
    using PositionType = SoccerPlayer::PositionType;
    using WingPosition = SoccerPlayer::WingPosition;
    using Rosters = OrderedMap<QString, PlayerList>;            // by city
    static constexpr std::size_t FULL_LINE = 9;                 // nobody buys for it
    enum FormationPattern : int { Formation433, Formation424, Formation343, Formation442, Formation451, Formation352 };
    enum TeamMentality : int { Balanced, FocusOffense, FocusDefense };

    PlayerList ListPlayers;             // ties fall to the earlier player
    int PointsAllowed = 0, PointsScored = 0;
    int MvpCount = 0, RookieYearCount = 0;
    QString TeamCaptainId;
    double TransferMoney = 0;
    double MoneyPayrollToTransferBalance = 0;       // moved this season, so still part of the payroll
    FormationPattern CurrentFormation = Formation433;
    TeamMentality Mentality = Balanced;
    std::shared_ptr<SoccerGameStrategies> strategies;

    SoccerTeam() = default;
    SoccerTeam(const QString& city, const QString& teamName, const QString& color);

    // The roster.
    QString getTeamCompleteName(bool startsWithLowerCase) const override;
    std::vector<std::shared_ptr<SportsPlayer>> GetListAllPlayers() const override;
    std::shared_ptr<SportsPlayer> GetBestPlayer() const override;
    std::shared_ptr<SportsPlayer> getPlayerById(const QString& id) const override { return GetSoccerPlayerById(id); }
    std::shared_ptr<SoccerPlayer> GetSoccerPlayerById(const QString& playerId) const;
    std::shared_ptr<SportsPlayer> getPlayerByName(const QString& playerName) const override;
    PlayerList GetListPlayersAtPosition(PositionType position) const;
    PlayerList GetListPlayersAtPositionSortedByRating(PositionType position) const;
    PlayerList GetGoaliePlayers() const { return GetListPlayersAtPosition(SoccerPlayer::Goalkeeper); }
    std::vector<Need> listTeamNeeds() const override;
    int StandingsGroup() const override { return 0; }           // football has one table

    void AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool reorganizePitchingStaff) override;
    void RemovePlayerById(const QString& playerId) override;
    void ReleasePlayer(const SoccerPlayer& player) { RemovePlayerById(player.Id); }
    void RemoveGivenPlayers(const std::vector<std::shared_ptr<SportsPlayer>>& players) override;
    void SetListPlayers(const PlayerList& players) { ListPlayers = players; }
    void ApplyMoraleBonus(int bonus) override;
    void ApplyEnergyBonus(int bonus) override;
    void ApplyStadiumBonus(int bonus);
    void AddPointsScored(int points) { PointsScored += points; }
    void AddPointsAllowed(int points) { PointsAllowed += points; }

    // Squad building.
    void GenerateTeam(const std::vector<QString>& lastNames, const Rosters& existingPlayers, bool useRandomRoster, const SoccerBadges* badges);
    void AddExistingPlayersToTeam(const Rosters& existingPlayers);
    std::shared_ptr<SoccerPlayer> AddRandomPlayer(const std::vector<QString>& lastNames, const SoccerBadges* badges);
    std::shared_ptr<SoccerPlayer> AddRandomPlayer(const std::vector<QString>& lastNames, PositionType position, double coeff,
                                                  const SoccerBadges* badges);
    void FindSoundKeeper(const std::vector<QString>& lastNames);
    void FillEmptyPlayerSpots(const std::vector<QString>& lastNames);
    void AddContractToPlayerAtTeamGen(SoccerPlayer& player);
    void AddContractToPlayerAtTeamGen(SoccerPlayer& player, double contractPrice);
    PlayerList AddFakeMinorPlayers(const SeasonConfig& seasonConfig, int playersToTake, bool includesGoalie);

    // Money.
    double currentPayroll() const override;
    double nextYearPayroll() const override;
    double GetMoneyForFreeAgents() const { return moneyForFreeAgents(); }
    double GetMoneyForExtension() const { return moneyForExtension(); }
    double GetRemainingMoney(SoccerSeason& season, bool isExtensionContract) const;
    double GetMoneyEngagedInContractsForTeam(const SoccerTeam& team) const;
    void AddTransferMoney(double bonus) { TransferMoney += bonus; }
    void AddMoneyFromPayrollToTransferMoney(double amount);
    void ResetTransferMoney() { MoneyPayrollToTransferBalance = 0; }

    // Tactics and line-up.
    SoccerGameStrategies& GetStrategies();
    void SetStrategies(const SoccerGameStrategies& newStrategies);
    void ChangeStrategy();
    void OrganizePositions();
    void CheckLineupSanity();
    PlayerList GetListPlayingPlayers() const;
    PlayerList GetListStarters() const { return GetListPlayingPlayers(); }
    int CountPlayingPlayers() const;
    SoccerPlayer* GetPlayingGoalie() const;                                         // none only without any player
    SoccerPlayer* GetPlayerAtCoords(WingPosition x, PositionType y) const;
    SoccerPlayer* GetPlayerClosestTooCoords(WingPosition x, PositionType y) const;
    PlayerList GetListPlayingPlayersAtPosition(PositionType position) const;
    void InsertAtPlayerPosition(const SoccerPlayer& from, const SoccerPlayer& to);
    static WingPosition GetWingFromLineCountAndIndex(int playersCount, int i);

    // The year.
    void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason);
    void SaveSeasonWar();
    void AddChampionTitleToPlayers();
    PlayerList RetireOldPlayers(bool isPlayerTeam);
    void OffersExtensionToBestPlayers();
    void SendMessagesForExpiringContract(IPostmanEngine& postmanEngine);
    void ConsiderRebuildAtMidSeason(const SoccerTeamStats& teamStats);
};
