#pragma once
#include "HockeyGameConfig.h"
#include "HockeyGameStats.h"
#include "HockeyTeam.h"

#include <QVarLengthArray>

class HockeySeason;

// What happened last. Players are numbers in their side's squad, -1 for nobody.
struct HockeyGameAction {
    enum ActionType : int { None, FaceoffLost, FaceoffWon, Steal, Hit, Block, Save, Goal };

    ActionType Type = None;
    bool IsHomeAttacking = true;
    int Attacker = -1, Assistant = -1;      // of those who had the puck
    int Defender = -1;                      // of the others: the goalkeeper when there was a shot
    int PenaltyMinutes = 0;                 // the defender's
    bool AreBothPenalized = false;
    bool HasNewLines = false;
};

struct HockeyPenalty {
    int Player = -1, Seconds = 0;           // still to serve
};

// One side of a match: its line-up and tactics of the day, who is on the ice, who sits in the box, and what everybody did.
struct HockeyGameSide {
    QString TeamId;
    int Score = 0;
    HockeyBoxscore Squad;
    std::vector<int> Lineup;                // by place, see HockeyTeam; what is changed is for the next change of lines
    std::vector<HockeyOffense> OffenseStrategies;
    std::vector<HockeyDefense> DefenseStrategies;
    int Line = 0, Pair = 0;
    std::vector<int> Attackers, Defenders;          // on the ice
    std::vector<HockeyPenalty> PenaltyBox;
    int GoalieEnergy = 0;
    std::shared_ptr<HockeyTeam> Team;               // the league's own, like its players: neither is kept with the match
    std::vector<std::shared_ptr<HockeyPlayer>> Players;

    HockeyGameSide() = default;
    explicit HockeyGameSide(const std::shared_ptr<HockeyTeam>& team);
    bool Bind(const std::shared_ptr<HockeyTeam>& team);

    int Goalie() const { return Lineup[HockeyTeam::GOAL]; }
    bool IsPenalized(int player) const { return std::ranges::count(PenaltyBox, player, &HockeyPenalty::Player) > 0; }
    bool IsOnIce(int player) const;
    void Exchange(int player, int replacement);     // from the next change of lines to the end of the match; goalkeepers stay
    HockeyOffense Offense() const { return OffenseStrategies[Line]; }
    HockeyDefense Defense() const { return DefenseStrategies[Pair]; }
    void ChangeLine(int line);
    void ChangePair(int pair);
    void Penalize(int player, int seconds);
    void PassTime(int seconds);
};

// A match, played action by action: four lines and three pairs on each side, three periods, and overtime until somebody scores.
class HockeyGame {
public:
    HockeyGameSide Home, Visitor;
    bool IsHomeAttacking = true, IsFastBreak = false;
    int CurrentPeriod = 1;                  // the fourth is overtime, however long
    int secondsPlayed = 0;                  // of the period
    int ActionsPlayed = 0;
    bool IsFinished = false;
    bool WentToOvertime = false;
    HockeyGameAction LastAction;
    HockeyGameConfig GameConfig;

    HockeyGame() = default;
    HockeyGame(const std::shared_ptr<HockeyTeam>& homeTeam, const std::shared_ptr<HockeyTeam>& visitorTeam);
    bool BindToSeason(const HockeySeason& season);      // after a match was read from its record; false: it isn't this league's

    void PlayNextAction();
    int GameProgress() const;               // percent

    HockeyGameSide& GetSide(bool isHome) { return isHome ? Home : Visitor; }
    const HockeyGameSide& GetSide(bool isHome) const { return isHome ? Home : Visitor; }
    int Count(bool isHome, int HockeyFigures::*figure) const;       // what a side has done so far
    bool HasHomeTeamWon() const { return Home.Score > Visitor.Score; }

private:
    using Players = QVarLengthArray<int, 6>;

    HockeyGameSide& Attack() { return GetSide(IsHomeAttacking); }
    HockeyGameSide& Defence() { return GetSide(!IsHomeAttacking); }
    int FindAttacker();
    Players FindDefenders();
    bool WinsFaceoff();
    bool StealsPuck(int attacker, int defender, bool isDoubleTeam);
    void PenalizeFoul(int attacker, int defender);
    void Shoot(int attacker);
    int FindAssistant(int attacker);
    double ShotMalus(int attacker);
    void ScoreGoal();
    void LosePuck(bool startsFastBreak);
    void PassTime();
    void ChangeLines();
    void EndPeriod();
    void CloseGame();
};
