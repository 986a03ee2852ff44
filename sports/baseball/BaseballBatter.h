/*
 * Holds a batter's state and the short formulas over it, split into the running season and the
 * career before it. AllFigures adds the two up for the career averages, so a game's figures must
 * not stand in both. The ForRating methods put given skills in place of these sums for a player
 * who has them. What is asked of a player of either kind, such as his rating, price or form, is
 * answered by overriding BaseballPlayer.
 */
#pragma once
#include "BaseballFigures.h"
#include "BaseballPlayer.h"

// A batter and fielder. His career makes his averages, and these decide what happens at the plate.
class BaseballBatter : public BaseballPlayer {
public:
    // In the order in which a line-up is filled. The designated hitter bats for the pitcher.
    enum PositionType : int { FirstBase, SecondBase, ThirdBase, RightField, CenterField, LeftField, ShortStop, Catcher, DesignatedHitter, Bench };
    // Counts the places in a line-up, so Bench has to stay the last of the enum.
    static constexpr int POSITIONS_COUNT = Bench;
    // Indexed by PositionType: whoever changes the order of one must change the other.
    static constexpr const char* POSITIONS_LIST[] = {"1B", "2B", "3B", "RF", "CF", "LF", "SS", "C", "DH", ""};

    PositionType preferedPosition = FirstBase;
    PositionType currentPosition = Bench;           // in the line-up
    bool IsSwitchHitter = false;
    bool HasChangedPosition = false;                // one learns another position once
    BatterFigures SeasonFigures, CareerFigures;     // the career without this season
    int SeasonStealsAgainstAttempts = 0, SeasonStealsAgainstMade = 0;       // of runners, while he caught
    int MaxRbi = 0, MaxSteals = 0;
    double BaseCareerOps = 0;                       // when he came into the league

    // Of a player whose skills are given, in place of what his career says; else 0.
    double BaseBattingAverage = 0, BaseHits = 0, BaseDoubles = 0, BaseTriples = 0, BaseHomeruns = 0, BaseSteals = 0;

    // An initialCoeff of 0 leaves it to the level how good he is.
    static std::shared_ptr<BaseballBatter> GenerateBatter(const QString& name, PositionType position, int level, double initialCoeff = 0);
    // Stored only while it is still 0, so a later call doesn't replace the OPS he started with.
    void OnPlayerGenerated() override { if (BaseCareerOps == 0) BaseCareerOps = CareerOps(); }

    bool IsPitcher() const override { return false; }
    QString GetPositionLetter() const override { return POSITIONS_LIST[preferedPosition]; }
    void ChangePosition(PositionType position);
    // Follows the price of defence training, but is 1024 at least.
    int GetChangePositionPrice() const { return std::max(1024, GetDefenseTrainingPrice()); }
    int GetRealDefenseRating(PositionType position) const;          // worse where he isn't at home

    // This season and all before.
    BatterFigures AllFigures() const { return CareerFigures + SeasonFigures; }
    // One at-bat is enough to switch from the career to the season, so early in a season these
    // figures can jump.
    BatterFigures GetRecentFigures() const { return SeasonFigures.AtBat > 0 ? SeasonFigures : CareerFigures; }
    double SeasonAverage() const { return SeasonFigures.Average(); }
    double Average() const { return AllFigures().Average(); }
    double SeasonObp() const { return SeasonFigures.Obp(); }
    double Obp() const { return AllFigures().Obp(); }
    double SeasonSluggingAverage() const { return SeasonFigures.SluggingAverage(); }
    double SluggingAverage() const { return AllFigures().SluggingAverage(); }
    double SeasonOps() const { return SeasonFigures.Ops(); }
    double CareerOps() const { return AllFigures().Ops(); }
    double SeasonWoba() const { return SeasonFigures.Woba(); }
    double CareerWoba() const { return AllFigures().Woba(); }
    double SeasonRunsCreated() const { return SeasonFigures.RunsCreated(); }
    double GetSeasonVorp(double leagueAverageRunsPerOut) const { return SeasonFigures.GetVorp(leagueAverageRunsPerOut); }
    double GetCareerVorp() const;
    int GetSeasonPowerSpeed() const;
    double ObpForRating() const;
    double SluggingAverageForRating() const;
    double CareerOpsForRating() const { return ObpForRating() + SluggingAverageForRating(); }
    double StealPercentageForRating() const;
    // A given average holds as it is, whatever he hits in his games.
    double AverageToHit() const { return BaseBattingAverage > 0 ? BaseBattingAverage : Average(); }
    double GetTrueStealPercentage() const;

    int GetPlayerRating() const override { return GetRating(99); }
    int GetPlayerRatingForTrade() const override { return GetRating(120); }
    int GetDraftRating() const override;
    int GetPlayerPrice() const override;
    PlayerArchetype GetPlayerArchetype() const override;
    QString GetNotableFactsAboutPlayer() const override;
    // Ten runs count as one win: a VORP of 35 makes 3.5.
    double GetSeasonWar(double leagueAverageRunsPerOut) const override { return GetSeasonVorp(leagueAverageRunsPerOut) / 10; }
    double GetSeasonQuickWar() const override { return SeasonFigures.QuickWar(); }
    double GetCareerQuickWar() const override;

    // Both must be exceeded: with 1600 at-bats, or at 32, he isn't ready yet.
    bool IsReadyForRetirement() const override { return AllFigures().AtBat > 1600 && Age > 32; }
    // Judged by price, where titles and glove count too, so a weak bat alone needn't end a career.
    // The user's own player is spared.
    bool ShouldRetireBecauseOfPerformance() const override { return GetPlayerPrice() <= 2 && !IsMyFranchisePlayer; }
    // Measured against his own career, not the league: with a career OPS of 0.800 he is hot above
    // 0.880 and cold below 0.720. The career includes this season, which draws the two closer
    // together.
    bool IsHot() const override { return HasSeasonToJudge() && SeasonOps() > 1.1 * CareerOps(); }
    bool IsCold() const override { return HasSeasonToJudge() && SeasonOps() < 0.9 * CareerOps(); }

    using BaseballPlayer::FinishGame;
    // An overload with a batter's figures. Without the using declaration above it would hide the
    // FinishGame methods of the base class.
    void FinishGame(bool hasTeamWon, bool wasPlaying, const BatterFigures& game);
    void EvolvePlayerIfNeeded() override;
    void UpdatePlayerAfterSeason(bool fromPreSeason) override;

    using BaseballPlayer::UpdateFromFranchisePlayer;
    // The using declaration is needed here too, or other overloads of this name in the base class
    // would be hidden.
    void UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int stat5) override;

private:
    int GetRating(int highest) const;
    void KeepGivenSkills(const BatterFigures& game);
    // At least 51 at-bats, so that a few good or bad days make nobody hot or cold.
    bool HasSeasonToJudge() const { return SeasonFigures.AtBat > 50; }
};
