#pragma once
#include "BaseballGameConfig.h"
#include "BaseballGameStats.h"
#include "BaseballTeam.h"
#include "BullpenManager.h"
#include "SkillBonuses.h"

class BaseballSeason;

// One side of a match: who bats in which order and stands where, who pitches, and what it did at bat.
struct BaseballGameSide {
    struct Place {
        int Batter = 0;                             // a number in the club's list
        BaseballBatter::PositionType Position = BaseballBatter::Bench;
    };

    QString TeamId;
    std::vector<QString> BatterIds, PitcherIds;     // the club's lists as they were when it began
    int Score = 0;
    GameHits HitResults;                            // inning by inning
    std::vector<Place> Lineup;                      // in batting order
    std::vector<int> ReplacedBatters;               // they don't come back
    int CurrentBatterIndex = -1;                    // a place of the line-up: who is at bat, or was last
    int Pitcher = 0;
    BullpenManager Bullpen;
    int Closing = -1;                               // the reliever who came with a lead for the ninth
    std::shared_ptr<BaseballTeam> Team;             // the league's own, like its players: neither is kept with the match
    std::vector<std::shared_ptr<BaseballBatter>> Batters;
    std::vector<std::shared_ptr<BaseballPitcher>> Pitchers;
    std::vector<SkillBonuses> BatterSkills, PitcherSkills;           // what they were taught, where it counts

    BaseballGameSide() = default;
    explicit BaseballGameSide(const std::shared_ptr<BaseballTeam>& team);
    bool Bind(const std::shared_ptr<BaseballTeam>& team);

    const BaseballBatter& BatterAt(int place) const { return *Batters[Lineup[place].Batter]; }
    const BaseballBatter& CurrentBatter() const { return BatterAt(CurrentBatterIndex); }
    const BaseballPitcher& CurrentPitcher() const { return *Pitchers[Pitcher]; }
    const BaseballBatter* FindFielder(BaseballBatter::PositionType position) const;
    int GetDefenseRating() const;
    std::vector<int> GetPotentialPinchHitters() const;
};

// A match, one batter at a time. Its records are all there is to know of it: scores, lines and both clubs' books come from them.
class BaseballGame {
public:
    BaseballGameSide Home, Visitor;
    BaseballGameConfig GameConfig;
    bool IsFinished = false;
    bool IsHomeAtBat = false;
    int currentInning = 1;
    int numberOfOuts = 0;
    std::vector<int> Bases = {-1, -1, -1};          // the runners, numbers in their club's list
    int runnersFromErrors = 0;

    BaseballGame() = default;
    BaseballGame(const std::shared_ptr<BaseballTeam>& homeTeam, const std::shared_ptr<BaseballTeam>& visitorTeam, const BaseballGameConfig& config);
    bool BindToSeason(const BaseballSeason& season);        // after a match was read from its record; false: it isn't this league's

    GameHit::Result PlayNextPitch();                        // to the next batter
    void PlayToEnd() { while (!IsFinished) PlayNextPitch(); }
    void ClosingGame();                                     // once, when it is over: into both clubs' books

    BaseballGameSide& GetSide(bool isHome) { return isHome ? Home : Visitor; }
    const BaseballGameSide& GetSide(bool isHome) const { return isHome ? Home : Visitor; }
    BaseballGameSide& TeamAtBat() { return GetSide(IsHomeAtBat); }
    const BaseballGameSide& TeamAtBat() const { return GetSide(IsHomeAtBat); }
    BaseballGameSide& TeamPitching() { return GetSide(!IsHomeAtBat); }
    const BaseballGameSide& TeamPitching() const { return GetSide(!IsHomeAtBat); }
    bool HasHomeTeamWon() const { return Home.Score > Visitor.Score; }
    bool IsWalkoff() const { return IsFinished && IsHomeAtBat && HasHomeTeamWon(); }
    const BaseballPitcher* FindSaver() const;               // who held the winners' lead; none when it was lost on the way
    int GameProgress() const;                               // percent

    // What the coach can do while it is played.
    bool ReplacePinchHitter(const QString& replacingPlayerId);             // for who is at bat
    void CoachCallsForBullpen(bool isHome, const QString& relieverId);     // at once, or when his side is in the field again

private:
    void Record(GameHit::Result result, const SportsPlayer& player, const QString& fielderId = {}, bool isUnearned = false);
    void LookUpSkills();
    bool ManageSteals();
    int DrawFieldersSkill() const;
    GameHit::Result GetHitResult() const;
    void AddPitches(GameHit::Result result);
    int GetRunScore(int runner) const;
    void Score(int runner, bool isRunBattedIn);
    void PutOut(int base);
    void ForceRunners();
    void ManageRuns(int advance);
    void MoveRunner(int base, int advance);
    bool IsWonAtBat() const;                                // the home side leads in its last turn, and nothing counts any more
    void FinishPlateAppearance(int runsBefore);
    void PrepareNextBatter();
    bool ShouldReplaceStarter(const BaseballGameSide& side, int runsAllowed) const;
    void PrepareNextPitcher();
    void StartNextTurn();
    void CloseForSide(bool isHome);
};
