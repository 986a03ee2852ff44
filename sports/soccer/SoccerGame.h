#pragma once
#include "SoccerGameConfig.h"
#include "SoccerGameSide.h"

#include <optional>

class SoccerSeason;
class SoccerTeam;
struct SoccerSkillTestResult;

// A match, played action by action. Lines and wings are seen by the side that has the ball, so that the pitch is mirrored
// when the ball changes hands.
class SoccerGame : public ISoccerGameStatsCalculator {
public:
    static constexpr int MAX_SUBS = 3;
    using PositionType = SoccerPlayer::PositionType;
    using WingPosition = SoccerPlayer::WingPosition;

    std::shared_ptr<SoccerTeam> HomeTeam, VisitorTeam;
    bool IsBallAtHomeTeam = true;
    WingPosition CurrentBallPositionX = SoccerPlayer::PureCenter;
    PositionType CurrentBallPositionY = SoccerPlayer::Middle;
    int HomeScore = 0, VisitorScore = 0;
    SoccerStatsByPlayer HomeTeamStats, VisitorTeamStats;
    QString CoachTeamId;                        // when the user plays this match
    SoccerGameConfig GameConfig;
    std::optional<SoccerGameMetadata> GameMetadata;     // not kept: set again when the match goes on
    SoccerGameSide HomeSide, VisitorSide;               // nor are these: the line-ups as they are
    int ActionsPlayed = 0;
    bool isShootingFreeKick = false;
    QString assistPlayerId;                     // the last passer
    bool isRealAssist = false;
    QString movingPlayerId;                     // who beat his man and keeps the ball
    bool isBallFromGoalKeeper = false;
    QString MessageToDisplay;
    int RemainingSubs = MAX_SUBS;
    QString LastLoopGoalPlayerId, LastLoopStopPlayerId;
    QString homeTeamOriginalStrategiesJson, visitorTeamOriginalStrategiesJson;
    OrderedMap<QString, QString> mapHomeSubReplacedAndReplacingId, mapVisitorSubReplacedAndReplacingId;

    SoccerGame();
    SoccerGame(const std::shared_ptr<SoccerTeam>& homeTeam, const std::shared_ptr<SoccerTeam>& awayTeam);
    void PrepareStrategiesForCoachGames();      // what the user changes from now on is for this match

    // A match read from its record has copies of both clubs. The league's own take their places, with the line-ups and
    // tactics of the copies, so that the result counts for them.
    bool BindToSeason(const SoccerSeason& season);

    void PlayNextAction();
    bool IsFinished() const;
    bool IsOvertime() const;
    bool HasGoneToOvertime() const { return GameMetadata && ActionsPlayed > GameMetadata->ActionsPerGame; }
    int GameProgress() const;                   // percent
    int Period() const { return GameProgress() <= 50 ? 1 : 2; }

    SoccerTeam& GetTeamWithBall() const { return IsBallAtHomeTeam ? *HomeTeam : *VisitorTeam; }
    SoccerTeam& GetDefensiveTeam() const { return IsBallAtHomeTeam ? *VisitorTeam : *HomeTeam; }
    SoccerTeam& GetPlayerTeam(const QString& teamId) const;
    int GetScoreByTeamId(const QString& teamId) const;
    int GetHomeTeamScore() const override { return HomeScore; }
    int GetVisitorTeamScore() const override { return VisitorScore; }
    const SoccerStatsByPlayer& GetTeamStats(bool isHome) const override { return isHome ? HomeTeamStats : VisitorTeamStats; }
    std::shared_ptr<SoccerTeam> WinnerTeam() const;     // none on a tie
    std::shared_ptr<SoccerTeam> LoserTeam() const;
    int WinnerScore() const { return std::max(HomeScore, VisitorScore); }
    int LoserScore() const { return std::min(HomeScore, VisitorScore); }
    SoccerGameStats* GetGameStats(const SoccerPlayer& player, bool addToStats);

    bool CanSub() const { return RemainingSubs > 0; }
    std::vector<std::shared_ptr<SoccerPlayer>> GetPotentialSubs(const QString& teamId) const;
    void SubPlayer(const QString& teamId, const QString& replacedPlayerId, const QString& replacingPlayerId);
    void ResetSubsAndLineup(SoccerTeam& team);

private:
    struct Contest {            // what both sides bring besides their skill
        int attack = 0, defence = 0;
        bool isAggressive = false;          // the tackle
    };

    // The loop.
    SoccerPlayer* FindBallOwner();
    SoccerPlayer* FindDefender(PositionType line);
    bool IsPlayingPatiently(const SoccerPlayer& ballOwner) const;
    bool PassPatiently(SoccerPlayer& ballOwner, SoccerPlayer& defender);
    void MoveBallForward(int lines);
    void AdjustBallOwner();                     // the ball goes to the wing of the nearest player
    void ChangeBallOwner();
    void ClosingGame();

    // One against one.
    void ShootToGoal(SoccerPlayer& shooter, SoccerPlayer& keeper, int range);
    void MovingByDefenseOrPassing(SoccerPlayer& ballOwner, SoccerPlayer& defender);
    void Dribble(SoccerPlayer& ballOwner, SoccerPlayer& defender, const Contest& contest);
    bool PlayAttackAction(SoccerPlayer& ballOwner, SoccerPlayer& defender, int defence);
    void OnPassSuccessful(const SoccerPlayer& ballOwner, const SoccerPlayer& defender, const SoccerSkillTestResult& result);
    bool SimulatePotentialFoul(const SoccerPlayer& ballOwner, const SoccerPlayer& defender, const SoccerSkillTestResult& result,
                               bool isAggressiveTackle);
    void BookFoul(const SoccerPlayer& defender, const SoccerPlayer& fouled);
    void LoseBallTo(const SoccerPlayer& defender);
    Contest StartContest(const SoccerPlayer& defender);
    SoccerSkillTestResult Decide(SoccerSkillTestResult result, const SoccerPlayer& ballOwner, const SoccerPlayer& defender);
    bool IsFoul(const SoccerPlayer& defender, const SoccerSkillTestResult& result, bool isHard);
    template <class Line> void Comment(const Line& line);

    bool IsUserAttacking() const;
    int Handicap(int hard, int extreme) const;
    SoccerGameStats& OwnerStats(const SoccerPlayer& player) { return StatsOf(player, IsBallAtHomeTeam); }
    SoccerGameStats& DefenderStats(const SoccerPlayer& player) { return StatsOf(player, !IsBallAtHomeTeam); }
    SoccerGameStats& StatsOf(const SoccerPlayer& player, bool isHome) {
        return (isHome ? HomeSide : VisitorSide).StatsOf(player, isHome ? HomeTeamStats : VisitorTeamStats);
    }
    SoccerGameSide& SideWithBall() { return IsBallAtHomeTeam ? HomeSide : VisitorSide; }
    SoccerGameSide& DefensiveSide() { return IsBallAtHomeTeam ? VisitorSide : HomeSide; }
    void NumberPlayers();
};
