/*
 * Describes a soccer club on top of TeamOf<SoccerPlayer>. The squad methods go by a player's own
 * Position, the line-up methods by CurrentLineupPosition and CurrentLineupWing, which are kept in
 * the players and not in the team. OrganizePositions and InsertAtPlayerPosition therefore change
 * the players themselves. Transfer money is a purse of its own, tied to the payroll by
 * MoneyPayrollToTransferBalance.
 */
#pragma once
#include "SoccerGameStrategies.h"
#include "SoccerPlayer.h"
#include "TeamOf.h"

struct SoccerBadges;
struct SoccerTeamStats;

// A soccer club: who plays where, formation and tactics, and the money for transfers.
class SoccerTeam : public TeamOf<SoccerPlayer> {
public:
    using PositionType = SoccerPlayer::PositionType;
    using WingPosition = SoccerPlayer::WingPosition;
    // HasRoomFor applies this to goalkeepers too, while ValueOfPosition takes two of them to be
    // enough.
    static constexpr std::size_t FULL_LINE = 9;                 // nobody buys for it
    // The values index the FORMATIONS table, and OrganizePositions takes Formation352 as the
    // highest. A new pattern needs a row there, in the same order, and a new upper bound.
    enum FormationPattern : int { Formation433, Formation424, Formation343, Formation442, Formation451, Formation352 };
    enum TeamMentality : int { Balanced, FocusOffense, FocusDefense };

    QString TeamCaptainId;
    double TransferMoney = 0;
    double MoneyPayrollToTransferBalance = 0;       // moved this season, so still part of the payroll
    FormationPattern CurrentFormation = Formation433;
    TeamMentality Mentality = Balanced;
    // Null after default construction, so go through GetStrategies, which draws them on first use.
    std::shared_ptr<SoccerGameStrategies> strategies;

    SoccerTeam() = default;
    SoccerTeam(const QString& city, const QString& teamName, const QString& color);

    // The squad.
    PlayerList GetListPlayersAtPosition(PositionType position) const;
    PlayerList GetListPlayersAtPositionSortedByRating(PositionType position) const;
    PlayerList GetGoaliePlayers() const { return GetListPlayersAtPosition(SoccerPlayer::Goalkeeper); }
    std::vector<Need> listTeamNeeds() const override;
    int StandingsGroup() const override { return 0; }           // soccer has one table
    void AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool organizesLineup) override;
    bool IsForSale(const SportsPlayer& player, const LeagueRules& rules) const override;
    int CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const override;
    bool HasRoomFor(const SportsPlayer& player) const override;
    bool IsPlayerWorthyOfExtension(const SportsPlayer& player, const LeagueRules& rules) const override;

    void GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) override;
    std::shared_ptr<SoccerPlayer> AddRandomPlayer(const std::vector<QString>& lastNames, const SoccerBadges* badges);
    std::shared_ptr<SoccerPlayer> AddRandomPlayer(const std::vector<QString>& lastNames, PositionType position, double coeff,
                                                  const SoccerBadges* badges);
    void FindSoundPlayers(const std::vector<QString>& lastNames);
    void FillEmptyPlayerSpots(const std::vector<QString>& lastNames) override;
    PlayerList AddFakeMinorPlayers(const SeasonConfig& seasonConfig, int playersToTake, bool includesGoalie);

    // Money.
    double currentPayroll() const override { return SportsTeam::currentPayroll() + MoneyPayrollToTransferBalance; }
    // Fresh money: the balance stays as it is, so the payroll doesn't rise as it does with
    // AddMoneyFromPayrollToTransferMoney.
    void AddTransferMoney(double bonus) { TransferMoney += bonus; }
    double GetTransferMoney() const override { return TransferMoney; }
    void AddMoneyFromPayrollToTransferMoney(double amount) override;
    // TransferMoney keeps its amount; what ends is the charge on the payroll.
    void ResetTransferMoney() { MoneyPayrollToTransferBalance = 0; }

    // Tactics and line-up.
    SoccerGameStrategies& GetStrategies();
    void SetStrategies(const SoccerGameStrategies& newStrategies);
    void ChangeStrategy() override;
    void OrganizePositions() override;
    // Organises anew if fewer than eleven are on the pitch. An injured starter alone doesn't set
    // it off.
    void CheckLineupSanity();
    PlayerList GetListPlayingPlayers() const;
    PlayerList GetListStarters() const { return GetListPlayingPlayers(); }
    int CountPlayingPlayers() const;
    SoccerPlayer* GetPlayingGoalie() const;                                         // none only without any player
    // Null when the place is empty. The squad owns the player, so don't keep the pointer beyond
    // his time there.
    SoccerPlayer* GetPlayerAtCoords(WingPosition x, PositionType y) const;
    PlayerList GetListPlayingPlayersAtPosition(PositionType position) const;
    // An exchange: the two trade line, wing and their spots in the list.
    void InsertAtPlayerPosition(const SoccerPlayer& from, const SoccerPlayer& to);
    static WingPosition GetWingFromLineCountAndIndex(int playersCount, int i);

    // The year.
    void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason) override;
    void ConsiderRebuildAtMidSeason(const SoccerTeamStats& teamStats);

private:
    // Leaves the line-up to the caller, who can organise once after adding several.
    std::shared_ptr<SoccerPlayer> AddStopGap(const std::vector<QString>& lastNames, PositionType position);     // for a year, and for nothing
};
