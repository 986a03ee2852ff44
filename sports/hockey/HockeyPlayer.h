#pragma once
#include "HockeyFigures.h"
#include "SportsPlayer.h"

struct HockeyGameStats;

// A skater or a goalkeeper. What he has done in his career makes his rates, the rates make his ratings and decide his matches;
// from then on the rates move with age and training alone.
class HockeyPlayer : public SportsPlayer {
public:
    enum PositionType : int { LeftWing, Center, RightWing, Defense, Goalie };
    static constexpr int POSITIONS = 5;
    enum PlayerType : int {
        NoType = -1, SharpShooter, EliteShooter, ShotCreator, DefendingForward, EliteDefender, PhysicalDefender, WildcardDefender, YoungTalent
    };
    static constexpr int TITLE_PLAYER_WEEK = 1, TITLE_PLAYER_MONTH = 2, TITLE_CUP_MVP = 4, TITLE_ALL_STAR = 5, TITLE_POSITION_YEAR = 6,
                         TITLE_GOALS_TITLE = 7, TITLE_ASSISTS_TITLE = 8, TITLE_POINTS_TITLE = 9, TITLE_DEFENDER_TITLE = 10,
                         TITLE_ROOKIE_YEAR = 11, TITLE_MVP_CANDIDATE = 12, TITLE_GOAL_YEAR = 17, TITLE_MVP = 20;
    static constexpr int BENCH = -1;

    PositionType Position = LeftWing;
    int LineupPlace = BENCH;                        // forwards' places by line, then the pairs, then the goal: see HockeyTeam
    HockeyFigures SeasonFigures, CareerFigures;     // the career without this season

    double BaseFieldGoalPercentage = 0, BaseGoalieSavesPercentage = 0;
    double BaseAssistsPerGame = 0, BaseHitsPerGame = 0, BaseBlocksPerGame = 0;
    int goalieDurability;                           // how many shots he stands before he tires
    int DefenseRating;                              // what the defence course costs him
    bool HasTrainedDefense = false;
    int MaxGoals = 0, MaxAssists = 0, MaxBlocks = 0, MaxSaves = 0;       // in one match
    int LastGameScore = 0;                          // his best since the last vote

    HockeyPlayer();
    static std::shared_ptr<HockeyPlayer> GeneratePlayer(const QString& name, PositionType position, int level, double initialCoeff = 0);
    void OnPlayerGenerated() override { CalculateBaseStats(); }
    void CalculateBaseStats();

    bool IsOffensivePlayer() const { return Position < Defense; }
    bool IsDefensivePlayer() const { return Position == Defense; }
    bool IsGoalie() const { return Position == Goalie; }
    bool IsWingPlayer() const { return Position == LeftWing || Position == RightWing; }
    bool IsCenterPlayer() const { return Position == Center; }
    bool IsPlayingAtPosition(const QString& position) const override { return position == QString::number(Position); }

    // Ratings: his five skills, each up to 99, and all in all from 60 to 99.
    int GetShootingRating() const;
    int GetAssistsRating() const;
    int GetBlocksRating() const;
    int GetHitsRating() const;
    int GetDefenseRating() const;
    int GetDefenseDraftRating() const { return int(GetDefenseRating() * 0.8); }
    int GetGoalieSavesRating() const;
    int GetGoalieDurabilityRating() const { return int(goalieDurability * 0.8); }
    int GetPlayerRating() const override;
    int GetDraftRating() const override;
    PlayerType GetPlayerArchetype() const;
    int GetPlayerPrice() const override;

    bool IsMvp() const override;
    bool IsReadyForRetirement() const override { return Age > 32; }
    bool ShouldRetireBecauseOfPerformance() const override { return GetPlayerPrice() < 2; }
    bool IsHot() const override { return false; }
    bool IsCold() const override { return false; }

    // Training: shooting (or stopping), passing, blocking and hitting, and once in a career the defence course.
    using SportsPlayer::GetNextTrainingLevelPrice;
    static constexpr int KEEPER_HAS_LEARNT = 25;    // or each club would train its goalkeeper alone: he is rated highest
    bool CanTrainForClub() const override { return !IsLegendary() && !(IsGoalie() && Age >= KEEPER_HAS_LEARNT) && SportsPlayer::CanTrainForClub(); }
    bool HasReceivedSixthStarTraining() const override { return TrainingBonus > 5; }
    int GetGeneralTrainingLevel() const override;
    int GetNextTrainingLevelPrice() const override;
    void TrainDefense(bool forceTraining);
    int GetDefenseTrainingPrice() const;

    void FinishGame(bool, bool, int) override {}
    void FinishGame(bool hasTeamWon, const HockeyGameStats& game);
    void UpdatePlayerAfterSeason(bool fromPreSeason) override;
    void EvolvePlayerIfNeeded() override;
    void CheckForTitles() override {}
    void BecomesAllStar() override;

    // This season and all before.
    HockeyFigures AllFigures() const { return SeasonFigures + CareerFigures; }
    double GetPerGame(int HockeyFigures::*figure) const;
    double GetFoulsPerGame() const { return GetPerGame(&HockeyFigures::PenaltiesTime) / 3; }

    // Point shares: what of his club's points is his, in attack, in defence or in goal.
    double GetSeasonOps() const { return GetOps(SeasonFigures); }
    double GetSeasonDps() const { return GetDps(SeasonFigures, SeasonGames); }
    double GetSeasonGps() const { return GetGps(SeasonFigures); }
    double GetSeasonPs() const { return GetPs(SeasonFigures, SeasonGames); }
    double GetPs() const { return GetPs(AllFigures(), PlayedGames()); }
    double GetSeasonMerit() const override { return GetSeasonPs(); }
    double GetMeritOfWeek() const override { return LastGameScore; }
    void StartNewWeek() override { LastGameScore = 0; }
    double GetSeasonWar(int games) const;
    void SaveSeasonWar() override;

private:
    static double GetOps(const HockeyFigures& figures);
    double GetDps(const HockeyFigures& figures, double games) const;
    static double GetGps(const HockeyFigures& figures);
    double GetPs(const HockeyFigures& figures, double games) const;
    void GrowOld();
    void CountGoalieGame(bool hasTeamWon, const HockeyGameStats& game);
};
