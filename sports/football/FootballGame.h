#pragma once
#include "FootballGameConfig.h"
#include "FootballGameHelper.h"
#include "FootballGameStats.h"
#include "FootballTeam.h"
#include "SkillBonuses.h"

class FootballSeason;

// What happened last. Players are numbers in their side's squad, -1 for nobody.
struct FootballGameAction {
    enum ActionType : int { None, PassFailed, Pass, ReceptionFailed, PassAndRush, Sack, Interception, Rush, RushFailed, Punt, FieldGoal };

    ActionType Type = None;
    bool IsHomeAttacking = true;
    QString OffenseId, DefenseId;           // the plays that were called
    bool IsCountered = false;
    int Passer = -1, Runner = -1;           // who got the ball; a kicker is the runner
    std::vector<int> Defenders;             // who stopped it: sackers, the interceptor, the man who tackled or covered
    int Yards = 0, RushYards = 0;           // of the pass, of the run; a kick's distance
    bool IsGood = false;                    // the field goal
    bool IsTouchdown = false, IsFumble = false, IsTurnover = false;        // the other side has the ball now
    bool IsHalfOver = false;                // whatever it has brought, the next one follows the kick to the visitors
    int TrainingPoints = 0, Trained = -1;   // who earned them for his club
    bool IsTrainedAttacking = true;
    int From = 65, To = 65;                 // yards to the goal that was attacked, before and after
};

// One side of a match: who is on the field, what it likes to call, and what everybody did.
struct FootballGameSide {
    QString TeamId;
    int Score = 0;
    FootballBoxscore Squad;
    std::vector<int> Offense, Defense;      // elevens, by position
    int Kicker = -1, Punter = -1;
    int CoachingOffenseStrategy = 0, CoachingDefenseStrategy = 0;
    int PassingPlays = 0, PassingYards = 0, RushingPlays = 0, RushingYards = 0, OtherPlays = 0;
    int TrainingPoints = 0;
    std::vector<FootballStrategyContext> Plays;             // its own and the answers to them, for the club to learn from
    std::shared_ptr<FootballTeam> Team;                     // the league's own, like its players: neither is kept with the match
    std::vector<std::shared_ptr<FootballPlayer>> Players;
    std::vector<SkillBonuses> Skills;                // what passers were taught, where it counts

    FootballGameSide() = default;
    explicit FootballGameSide(const std::shared_ptr<FootballTeam>& team);
    bool Bind(const std::shared_ptr<FootballTeam>& team);

    const FootballGameStrategy& GetOffensiveStrategy(const FootballSituation& situation, bool isOvertime) const;
    const FootballGameStrategy& GetDefensiveStrategy(const FootballSituation& situation, const FootballStrategyLearner& attackers) const;
    int Find(const std::vector<int>& players, FootballPlayer::PositionType position) const;     // the first one there; -1
    int Pick(const std::vector<int>& players, const std::vector<int>& positions) const;         // anybody of these; -1
};

// A match, played play by play: four quarters, and sudden death when the score is level.
class FootballGame {
public:
    FootballGameSide Home, Visitor;
    bool IsHomeAttacking = true;
    FootballSituation Situation;
    int CurrentQuarter = 1;                 // the fifth is overtime, however long
    int SecondsPlayed = 0;                  // of the quarter
    int PlaysPlayed = 0;
    bool WentToOvertime = false;
    bool IsFinished = false;
    std::vector<int> Drive;                 // yards to the goal: where the side with the ball got it, and after each of its plays
    FootballGameAction LastAction;
    FootballGameConfig GameConfig;

    FootballGame() = default;
    FootballGame(const std::shared_ptr<FootballTeam>& homeTeam, const std::shared_ptr<FootballTeam>& visitorTeam, const FootballGameConfig& config);
    bool BindToSeason(const FootballSeason& season);        // after a match was read from its record; false: it isn't this league's

    void PlayNextAction();
    void PlayNextAction(const FootballGameStrategy& offense, const FootballGameStrategy& defense);

    FootballGameSide& GetSide(bool isHome) { return isHome ? Home : Visitor; }
    const FootballGameSide& GetSide(bool isHome) const { return isHome ? Home : Visitor; }
    bool HasHomeTeamWon() const { return Home.Score > Visitor.Score; }
    bool IsOvertime() const;
    int GameProgress() const;               // percent

private:
    using Play = FootballGameHelper::Play;

    FootballGameSide& Attack() { return GetSide(IsHomeAttacking); }
    FootballGameSide& Defence() { return GetSide(!IsHomeAttacking); }
    bool IsUsers(const FootballGameSide& side) const { return side.TeamId == GameConfig.UserTeamId; }
    int UpToGoal(int yards) const { return std::min(yards, Situation.DistanceToGoal); }         // nothing is gained behind the line
    void KickFieldGoal();
    void PuntBall();
    std::vector<int> GetTacklingPlayers(const Play& play);
    void SackQuarterback(int quarterback, const std::vector<int>& sackers, const Play& play);
    void DoRunningPlay(int quarterback, const Play& play);
    void PassBall(int quarterback, double malus, const Play& play);
    void CatchBall(int quarterback, int receiver, int defender, int yards, const Play& play);
    void InterceptBall(int quarterback, int defender);
    void LookUpSkills();
    double GetPassMalus(int quarterback);
    int GetRushBonus(int quarterback, const Play& play);
    int FindCover(int receiver);
    void AddStrategyResults(const Play& play, bool hasOffenseWorked, bool hasDefenseWorked);
    void Train(bool isAttacking, int player, int points);
    bool IncreaseDriveCounter(int yards, bool isShortPlay);         // true: touchdown
    void StartNextTurn(int distanceToGoal);
    static int DrawKickoff();
    void StartSecondHalf();
    void IncreaseCurrentTeamScore(int points);
    void AddSecondsPlayed(int seconds);
    void ApplyCoachingBonus(FootballGameSide& side);
    void ClosingGame();
};
