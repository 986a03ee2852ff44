#pragma once
#include "BasketGameConfig.h"
#include "BasketGameStats.h"
#include "BasketballTeam.h"

class BasketballSeason;

// What happened last. Players are numbers in their side's squad, -1 for nobody.
struct BasketballGameAction {
    enum ActionType : int { None, Steal, Foul, Miss, Block, Basket };

    ActionType Type = None;                 // none: the defender reached for the ball and missed it
    bool IsHomeAttacking = true;
    int Attacker = -1, Defender = -1;
    int Assistant = -1;                     // of a basket
    int Rebounder = -1;                     // after a miss
    bool IsReboundOfDefense = false;
    bool IsThree = false, IsPaint = false;  // from afar, under the basket
    int Points = 0;                         // of a basket or of both free throws
    bool HasSubstitutes = false;
};

// One side of a match: its squad, who is on the floor, and what everybody did.
struct BasketballGameSide {
    QString TeamId;
    int Score = 0;
    BasketballBoxscore Squad;
    std::vector<int> OnFloor;               // by place, see BasketballTeam; each guards who has the same place
    std::shared_ptr<BasketballTeam> Team;                   // the league's own, like its players: neither is kept with the match
    std::vector<std::shared_ptr<BasketballPlayer>> Players;
    std::vector<int> Ratings;

    BasketballGameSide() = default;
    BasketballGameSide(const std::shared_ptr<BasketballTeam>& team, bool isStreetGame);
    bool Bind(const std::shared_ptr<BasketballTeam>& team);

    bool IsOnFloor(int player) const { return std::ranges::count(OnFloor, player) > 0; }
    std::vector<int> GetBench() const;      // the freshest first
    void SwapPlayers(int player, int replacement);
    int Count(int BasketballFigures::*figure) const;

private:
    void Know();
};

// A match, played action by action: five against five, four quarters, and more while the score is level. In the street it is
// over at 21 points.
class BasketballGame {
public:
    BasketballGameSide Home, Visitor;
    BasketGameConfig GameConfig;
    bool IsFinished = false;
    int CurrentQuarter = 1;                 // the fifth is overtime, however long, or the end
    bool WentToOvertime = false;
    int secondsPlayed = 0;                  // of the quarter
    int ActionsPlayed = 0;
    bool IsHomeAttacking = true;
    int currentBallOwnerIndex = 0;          // a place on the floor
    int assistingPlayer = -1;               // who passed to him
    int remainingTimeouts;                  // the coach's
    int secondsSinceLastManualTimeout;
    BasketballGameAction LastAction;
    std::vector<int> Leads;                 // the home side's, half minute by half minute

    BasketballGame();
    BasketballGame(const std::shared_ptr<BasketballTeam>& homeTeam, const std::shared_ptr<BasketballTeam>& visitorTeam, const BasketGameConfig& config);
    bool BindToSeason(const BasketballSeason& season);      // after a match was read from its record; false: it isn't this league's

    void PlayNextAction();
    int GameProgress() const;               // percent
    bool HasHomeTeamWon() const { return Home.Score > Visitor.Score; }
    BasketballGameSide& GetSide(bool isHome) { return isHome ? Home : Visitor; }
    const BasketballGameSide& GetSide(bool isHome) const { return isHome ? Home : Visitor; }

    bool CanAskForTimeout() const { return remainingTimeouts > 0 && !IsFinished; }
    void AskForTimeout() { --remainingTimeouts; }
    void OnTimeoutDone() { secondsSinceLastManualTimeout = 0; }

private:
    using StrategyType = BasketballGameStrategy::StrategyType;

    const BasketballGameSide& Attack() const { return GetSide(IsHomeAttacking); }
    BasketballGameSide& Attack() { return GetSide(IsHomeAttacking); }
    BasketballGameSide& Defense() { return GetSide(!IsHomeAttacking); }
    double GetBonusForStrategyType(StrategyType type, bool isOffense);
    void PlayStealAction(int attacker, int defender);
    void PlayFreeThrows(int attacker);
    void DoShoot(int attacker, int defender);
    int GetHandicap() const;
    void OnShotMade(int attacker);
    void OnShotFailed(int attacker);
    int GetRebounder(const BasketballGameSide& side, int excluded, bool isOffense) const;
    void KeepOffensiveRebound(int rebounder);
    int FindAssistant(int attacker) const;
    void StartNextTurn();
    void ChooseBallOwner();
    void AddSecondsPlayed(int seconds);
    void EndQuarter();
    void ReplaceTiredPlayers(bool checkCoachTeamTimeout);
    bool ReplaceTiredPlayers(BasketballGameSide& side);
    void ClosingGame();
};
