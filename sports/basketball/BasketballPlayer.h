#pragma once
#include "BasketballFigures.h"
#include "SportsPlayer.h"

struct BasketGameStats;

// A basketball player. What he has done in his career makes his rates, the rates make his ratings and decide his matches.
class BasketballPlayer : public SportsPlayer {
public:
    enum PositionType : int { PointGuard, ShootingGuard, SmallForward, PowerForward, Center };
    static constexpr int POSITIONS = 5;
    static constexpr SportsTrainingType Shooting = Stat1, Rebounds = Stat2, Assists = Stat3, Defense = Stat4;
    static constexpr int TITLE_PLAYER_WEEK = 1, TITLE_PLAYER_MONTH = 2, TITLE_CUP_MVP = 5, TITLE_ALL_STAR = 6, TITLE_POSITION_YEAR = 7,
                         TITLE_SCORING_TITLE = 8, TITLE_REBOUNDS_TITLE = 9, TITLE_ROOKIE_YEAR = 10, TITLE_DEFENDER_YEAR = 11,
                         TITLE_MVP_CANDIDATE = 12, TITLE_AST_TITLE = 13, TITLE_MVP = 15;
    static constexpr float LEAGUE_TWO_POINTS = 0.465f, LEAGUE_THREE_POINTS = 0.355f;       // of the shots go in

    PositionType Position = PointGuard;
    int SeasonStartedGames = 0;
    BasketballFigures SeasonFigures, CareerFigures;     // the career without this season

    double BasePointsPerGame = 0;
    double BaseFieldGoalPercentage = 0, Base3FieldGoalPercentage = 0, BaseFreeThrowsPercentage = 0;
    double BaseOffenseReboundsPerGame = 0, BaseDefenseReboundsPerGame = 0;
    double BaseAssistsPerGame = 0, BaseStealsPerGame = 0, BaseBlocksPerGame = 0, BaseTurnoversPerGame = 0;
    int DefenseRating;
    int PotentialBonus = 0;                             // what he has learnt already
    bool HasTrainedDefense = false;                     // the course, once in a career
    int LastGameScore = 0;                              // his best since the last vote

    BasketballPlayer();
    static std::shared_ptr<BasketballPlayer> GeneratePlayer(const QString& name, PositionType position, int level, double initialCoeff = 0);
    void OnPlayerGenerated() override { CalculateBaseStats(); }
    void CalculateBaseStats();
    double GetCoeffByLevel() const override;

    bool IsBigMan() const { return Position >= PowerForward; }
    bool IsPlayingAtPosition(const QString& position) const override { return position == QString::number(Position); }

    // Ratings: his five skills, and all in all from 60 to 99.
    int GetShootingRating() const;
    int Get3PtsShootingRating() const;
    int GetReboundsRating() const;
    int GetPassingRating() const;
    int GetDefenseRating() const { return DefenseRating + 20; }
    int GetDefenseRatingWithTraining() const { return GetDefenseRating() + GetTrainingLevel(Defense); }
    int GetPlayerRating() const override;
    int GetDraftRating() const override { return int((2 * GetPlayerRating() - 94) * 0.8); }
    int GetPlayerPrice() const override;

    bool IsMvp() const override { return HasOneOf({TITLE_MVP}); }
    bool IsReadyForRetirement() const override { return Age > 32; }
    bool ShouldRetireBecauseOfPerformance() const override { return GetPlayerPrice() < 2; }
    bool IsHot() const override { return false; }
    bool IsCold() const override { return false; }

    using SportsPlayer::GetNextTrainingLevelPrice;
    bool HasReceivedSixthStarTraining() const override { return TrainingBonus > 5; }
    int GetGeneralTrainingLevel() const override { return (TrainingBonus + TrainingBonusStats2 + TrainingBonusStats3 + TrainingBonusStats4) / 4; }
    int GetNextTrainingLevelPrice() const override;
    void TrainDefense(bool force);
    int GetDefenseTrainingPrice() const;

    // In a match he has a strength of its own, which a better man has more of.
    int GetMostGameEnergy() const { return 20 + 20 * PlayerLevel; }
    int GetFirstGameEnergy() const;

    void FinishGame(bool, bool, int) override {}
    void FinishGame(bool hasTeamWon, const BasketGameStats& game);
    void UpdatePlayerAfterSeason(bool fromPreSeason) override;
    void EvolvePlayerIfNeeded() override;
    void CheckForTitles() override {}
    void AddTitle(int title) override;
    void BecomesAllStar() override;
    using SportsPlayer::UpdateFromFranchisePlayer;
    void UpdateFromFranchisePlayer(int shooting, int threes, int rebounds, int passing, int defense) override;

    // This season and all before.
    BasketballFigures AllFigures() const { return SeasonFigures + CareerFigures; }
    double GetSeasonPerGame(int figure) const;
    double GetPerGame(int figure) const;
    double GetSeasonPtsPerGame() const { return GetSeasonPerGame(SeasonFigures.Points()); }
    double GetSeasonReboundsPerGame() const { return GetSeasonPerGame(SeasonFigures.Rebounds()); }
    double GetSeasonAssistsPerGame() const { return GetSeasonPerGame(SeasonFigures.Assists); }
    double GetSeasonStealsPerGame() const { return GetSeasonPerGame(SeasonFigures.Steals); }
    double GetSeasonBlocksPerGame() const { return GetSeasonPerGame(SeasonFigures.Blocks); }
    double GetCareerPtsPerGame() const { return GetPerGame(SeasonFigures.Points() + CareerFigures.Points()); }

    // What he does for his club in a match: all he did well, less all that went wrong.
    double GetSeasonEfficiency() const;
    double GetMvpEfficiency() const;                    // the same with points as such; voters look at it
    double GetSeasonMerit() const override { return GetMvpEfficiency(); }
    double GetMeritOfWeek() const override { return LastGameScore; }
    void StartNewWeek() override { LastGameScore = 0; }

private:
    bool HasOneOf(std::initializer_list<int> titles) const;
    void InitDefenseRating();
};
