#pragma once
#include "FootballFigures.h"
#include "SportsPlayer.h"

struct FootballGameStats;

// A football player. What he is able to do is told by the figures of an average season of his; they never change. Training, potential
// and age move him away from them, in his ratings and on the field alike.
class FootballPlayer : public SportsPlayer {
public:
    enum PositionType : int {
        Quarterback, Halfback, Fullback, Center, Guard, Tackle, WideReceiver, TightEnd,
        DefensiveEnd, DefensiveTackle, Linebacker, CornerBack, Safety,
        Kicker, KickoffReturner         // he punts, too
    };
    static constexpr int POSITIONS = 15;
    static constexpr int TITLE_PLAYER_WEEK = 1, TITLE_PLAYER_MONTH = 2, TITLE_PLAYER_ROTY = 4, TITLE_CUP_MVP = 5, TITLE_PLAYER_ALL_STAR = 6,
                         TITLE_PLAYER_POSITION_YEAR = 7, TITLE_TEAM_YEAR = 8, TITLE_PLAYER_MVP_CANDIDATE = 9, TITLE_PLAYER_MVP = 11;

    PositionType playerPosition = Quarterback;
    FootballFigures SeasonFigures, CareerFigures;   // the career's are his ability
    double CareerGames = 0;                         // in how many matches he had those sacks and interceptions
    int offensiveLinePassingRating = 0, offensiveLineRunningRating = 0;
    int defensiveLinePassingRating = 0, defensiveLineRunningRating = 0;
    int PotentialBonus = 0;                         // what became of his potential, and what age took
    int lastGameScore = 0, SeasonGamescore = 0;     // since the last vote, and before it

    static std::shared_ptr<FootballPlayer> GeneratePlayer(const QString& name, PositionType position, int level, double initialCoeff = 0);
    static std::shared_ptr<FootballPlayer> GenerateStarter(const QString& name, PositionType position, int level);     // of a league's first year
    void MakeReallyBad();                           // somebody who fills a gap
    void MakeElitePlayer();

    bool isOffensive() const { return playerPosition < DefensiveEnd; }
    bool isDefensive() const { return playerPosition >= DefensiveEnd && playerPosition < Kicker; }
    bool isInSpecialTeam() const { return playerPosition >= Kicker; }
    bool IsLineman() const { return playerPosition >= Center && playerPosition <= Tackle; }
    bool IsRunner() const { return playerPosition == Halfback || playerPosition == Fullback; }
    bool IsPlayingAtPosition(const QString& position) const override { return position == QString::number(playerPosition); }

    // His rates with what he has learnt and lost, as the match asks for them.
    double GetPassingPercentage() const;
    double getPassingYardsAverage() const;
    double getReceivingPercentage() const;
    double getReceivingAverageYards() const;
    double getRushingYardsAverage() const;
    double getFieldGoalSuccessPercentage() const;
    double getPuntYardsAverage() const;
    double GetSacksPerGame() const;                 // made; a passer's are those he takes
    double GetInterceptionsPerGame() const;
    int GetOffensiveRatingForPlay(bool isRunningPlay, bool ignoreInjuries) const;
    int GetDefensiveRatingForPlay(bool isRunningPlay, bool ignoreInjuries) const;

    // Ratings: what he does at his position, and all in all from 50 to 99.
    int GetPassingRating() const;
    int GetLongPassingRating() const;
    int getReceivingRating() const;
    int GetLongReceivingRating() const;
    int getRunningRating() const;
    int getSacksRating() const;
    int getOffenseRating() const;
    int getDefenseRating() const;
    int getFieldGoalRating() const;
    int getPuntRating() const;
    int GetPlayerRating() const override;
    int GetPlayerRatingAdjusted() const { return IsInjured() ? GetPlayerRating() * 8 / 10 : GetPlayerRating(); }
    int GetPlayerRatingForTrade() const override;   // against who else plays there
    int GetDraftRating() const override;
    float GetBasePrice() const override;
    int GetPlayerPrice() const override;

    bool IsMvp() const override;
    bool IsReadyForRetirement() const override { return (Age >= 32 && PlayedGames() >= 32) || PlayerLevel == PLAYER_LEVEL_ROOKIE; }
    bool ShouldRetireBecauseOfPerformance() const override { return GetPlayerRating() <= 50; }
    bool IsHot() const override { return false; }
    bool IsCold() const override { return false; }

    // Training: what he does first, then distance or the pass, and running.
    using SportsPlayer::GetNextTrainingLevelPrice;
    int CountTrainings() const;
    bool CanTrain(SportsTrainingType type) const override { return type < CountTrainings() && SportsPlayer::CanTrain(type); }
    bool CanTrainForClub() const override { return GetGeneralTrainingLevel() < GameConsts::TRAINING_MAX_LEVEL; }
    bool HasReceivedSixthStarTraining() const override { return TrainingBonus > GameConsts::TRAINING_MAX_LEVEL; }
    int GetGeneralTrainingLevel() const override;
    int GetNextTrainingLevelPrice() const override;

    void FinishGame(bool, bool, int) override {}
    void FinishGame(bool hasTeamWon, const FootballGameStats& game);
    void UpdatePlayerAfterSeason(bool fromPreSeason) override;
    void EvolvePlayerIfNeeded() override;
    void CheckForTitles() override {}
    void AddTitle(int title) override;
    void BecomesAllStar() override;

    double GetSeasonMerit() const override { return SeasonGamescore; }
    double GetMeritOfWeek() const override { return lastGameScore; }
    void StartNewWeek() override;
    double GetMeritAtPosition() const;              // for whoever compares him with others of his kind

    using SportsPlayer::UpdateFromFranchisePlayer;
    void UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int stat5) override;

private:
    void GenerateLineRatings(int& passing, int& running) const;
    int RateLine(int rating, int training, bool ignoreInjuries) const;
    void MoveRating(int goal, int step);
    void GrowOld();
};
