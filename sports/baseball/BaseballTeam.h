#pragma once
#include "BaseballBatter.h"
#include "BaseballPitcher.h"
#include "SharedList.h"
#include "SportsTeam.h"
#include "TeamStrategyLearner.h"

// A baseball club. The order of its two lists is its line-up: the first nine batters play and bat in this order, the rotation's
// first starts the next match, and who follows the rotation waits in the bullpen.
class BaseballTeam : public SportsTeam {
public:
    using Player = BaseballPlayer;
    using PlayerList = std::vector<std::shared_ptr<BaseballPlayer>>;
    using BatterList = std::vector<std::shared_ptr<BaseballBatter>>;
    using PitcherList = std::vector<std::shared_ptr<BaseballPitcher>>;
    using PositionType = BaseballBatter::PositionType;

    static constexpr int COACHING_FOCUS_BATTERS = 1, COACHING_FOCUS_PITCHERS = 2, COACHING_FOCUS_DEFENSE = 3, COACHING_FOCUS_HR = 4;
    enum PitchingStrategy : int { Regular, QuickReplace, KeepLonger, GoCompleteGames };

    BatterList listBatters;
    PitcherList listPitchers;
    int stealStrategy = 2;                          // 1 to 5, from never to whenever somebody may
    PitchingStrategy pitchingStrategy = Regular;    // how long a starter stays
    int draftBattersStrategy, draftPitchersStrategy;        // what its coach looks for in a prospect
    TeamStrategyLearner teamStrategyLearner;
    int MvpBattersCount = 0, MvpPitchersCount = 0, CloserYearCount = 0, MipBattersCount = 0;

    BaseballTeam();
    BaseballTeam(const QString& city, const QString& teamName, const QString& color);

    // The squad.
    SportsTeam::PlayerList GetListAllPlayers() const override;
    void SetListAllPlayers(const SportsTeam::PlayerList& players) override;
    void AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool organizesLineup) override;
    std::shared_ptr<BaseballPlayer> GetPlayerById(const QString& playerId) const;
    std::shared_ptr<BaseballBatter> getBatterById(const QString& playerId) const { return FindById(listBatters, playerId); }
    std::shared_ptr<BaseballPitcher> getPitcherById(const QString& playerId) const { return FindById(listPitchers, playerId); }
    std::shared_ptr<BaseballBatter> getBatterByPosition(PositionType position) const;       // in the line-up
    BatterList BattingLineup() const;
    PitcherList ListStarters() const;
    PitcherList ListRelievers() const;
    int TeamDefenseRating() const;
    int GetProjectedWins() const;
    int GetProjectedStrength() const override { return GetProjectedWins(); }

    std::vector<Need> listTeamNeeds() const override;
    int CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const override;
    bool IsPlayerWorthyOfExtension(const SportsPlayer& player, const LeagueRules& rules) const override;

    void GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) override;
    void FillEmptyPlayerSpots(const std::vector<QString>& lastNames) override;
    std::vector<QString> ListOpenPlaces() const;    // of a full squad, by the letters of their positions
    static std::shared_ptr<BaseballPlayer> MakeStudent(const QString& place, int age);
    std::shared_ptr<BaseballBatter> AddRandomBatter(const std::vector<QString>& lastNames, PositionType position, int level, double coeff = 0);
    std::shared_ptr<BaseballPitcher> AddRandomPitcher(const std::vector<QString>& lastNames, bool isStarter, int level, double coeff = 0);

    // The line-up. The user's stays as he sets it: who leaves is replaced in his place, and nobody else moves.
    void OrganizePositions() override;              // a computer's: batters, rotation and bullpen
    void OrganizeBatters(TeamStrategyLearner::LineupOrder order);
    void SwapBatters(BaseballBatter& one, BaseballBatter& other);       // in the order; a man of the nine gives his place in the field to a substitute
    void SwapPositions(BaseballBatter& one, BaseballBatter& other);     // in the field
    void SwapPitchers(const BaseballPitcher& one, const BaseballPitcher& other);
    void SetCloser(const BaseballPitcher& pitcher);                     // or none, if he was
    void RotateStarters();                          // who has started is the last to start again; the freshest arm leads the bullpen
    void UpdateStealsStrategy();
    void ChangeStrategy() override;
    void ChangeCoach(const QString& newCoachName) override;
    bool ChangeBatterPosition(BaseballBatter& batter, PositionType newPosition);

protected:
    std::shared_ptr<SportsPlayer> FindPlayer(const QString& playerId) const override { return GetPlayerById(playerId); }

private:
    void FillLineup(const BatterList& former);
    void OrganizePitchers();
};
