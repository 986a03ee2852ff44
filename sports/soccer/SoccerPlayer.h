/*
 * Describes a soccer player on top of the general SportsPlayer: raw ratings, counters for the
 * season and the career, potential and training. Games arrive through the FinishGame that takes
 * SoccerGameStats and fill the season counters; the end of a season moves them to the career, and
 * the short getters such as Goals add both. Code that wants a skill should use the rating getters,
 * as the fields lack training and injuries.
 */
#pragma once
#include "SportsPlayer.h"

struct SoccerBadges;
struct SoccerGameStats;

// A soccer player: five ratings, a place on the pitch, what he did this season and before, and how he grows and declines.
class SoccerPlayer : public SportsPlayer {
public:
    // ReadyToShoot is a place of the ball, never a player's.
    enum PositionType : int { Goalkeeper, Defense, Middle, Attack, ReadyToShoot };
    // A side of the pitch, coarser than WingPosition. PlaysOnWing maps one to the other.
    enum PreferredWingType : int { PreferredLeft, PreferredCenter, PreferredRight };
    // The order matters: PlaysOnWing compares ranges and relies on None coming after Right.
    enum WingPosition : int { Left, CenterLeft, PureCenter, CenterRight, Right, None };     // None: not on the pitch
    // Serves as the index of the points per win in the reserves' training, so the order must stay.
    enum PotentialLearningSpeed : int { Slow, Medium, Fast };
    enum BadgeType : int {
        LONG_RANGE_SHOOT, LONG_RANGE_STOP, AGGRESSIVE_DEFENDER, ROULETTE_MAN, OFFENSIVE_MID, LONG_PASSER, CLUTCH_SHOOTER,
        FREE_KICK_SPECIALIST
    };
    // Which of these a player may use depends on his position; see GetApplicableStrategies.
    enum IndividualStrategy : int {
        NONE, DEFENSE_PLAY_SAFE, DEFENSE_PLAY_AGGRESSIVE, MIDDLE_MOVE_OFFENSE, MIDDLE_DEFENSE, OFFENSE_PASS, OFFENSE_SHOT
    };
    // Index of the arrays in GetTrainingLevel and TrainPlayer. A new value needs an entry in both.
    enum TrainingType : int { TrainShooting, TrainPassing, TrainTechnicity, TrainDefense };

    // Values found in ListTitles. All-star and MVP also raise the player's price, and all-star
    // sets his level after a season.
    static constexpr int TITLE_PLAYER_WEEK = 2, TITLE_PLAYER_MONTH = 4, TITLE_GOAL_YEAR = 6, TITLE_ROOKIE_YEAR = 8, TITLE_ALL_STAR = 10,
                         TITLE_CUP_MVP = 12, TITLE_POSITION_YEAR = 14, TITLE_SCORING_TITLE = 15, TITLE_BEST_DEFENDER = 16,
                         TITLE_ASSISTS_TITLE = 17, TITLE_MVP = 20;

    int LegendaryTiers = 0;
    PositionType Position = Goalkeeper;
    PreferredWingType PreferredWing = PreferredLeft;
    // The place in the line-up, apart from his natural Position. Both are equal when he is
    // generated.
    PositionType CurrentLineupPosition = Goalkeeper;
    WingPosition CurrentLineupWing = None;
    // Raw values, without training or injury.
    int ShootingRating = 0, PassingRating = 0, TechnicityRating = 0, DefenseRating = 0, GoalkeeperRating = 0;

    // For who stood in goal, goals are those let in.
    int SeasonGoals = 0, SeasonShots = 0, SeasonShotsOnTarget = 0, SeasonAssists = 0, SeasonPassesAttempts = 0, SeasonPassesMade = 0,
        SeasonPenaltyKicksMade = 0, SeasonPenaltyKicksAttempts = 0, SeasonFouls = 0, SeasonYellowCards = 0, SeasonRedCards = 0,
        SeasonStops = 0;
    double SeasonXg = 0;
    int SeasonInterceptions = 0;
    int GoalieSeasonWins = 0, GoalieSeasonDraws = 0, GoalieSeasonLoses = 0, GoalieSeasonCleanSheets = 0;

    // Of finished seasons.
    int CareerStartedGames = 0;
    // Without the running season, which the getters further down add.
    int CareerGoals = 0, CareerShots = 0, CareerShotsOnTarget = 0, CareerAssists = 0, CareerPassesAttempts = 0, CareerPassesMade = 0,
        CareerPenaltyKicksMade = 0, CareerPenaltyKicksAttempts = 0, CareerFouls = 0, CareerYellowCards = 0, CareerRedCards = 0,
        CareerStops = 0;
    double CareerXg = 0;
    int GoalieCareerWins = 0, GoalieCareerDraws = 0, GoalieCareerLoses = 0, GoalieCareerCleanSheets = 0;

    // Points he can still gain.
    int PotentialShooting = 0, PotentialPassing = 0, PotentialTechnicity = 0, PotentialDefense = 0, PotentialGoalkeeping = 0;
    PotentialLearningSpeed PotentialSpeed = Medium;
    // Shooting and goalkeeping have no level here, since they use the inherited TrainingBonus.
    int TrainingTechnicityLevel = 0, TrainingAssistsLevel = 0, TrainingDefenseLevel = 0;
    int PotentialBonus = 0;         // on every test he takes: grows while he does, falls with age
    int BestRecentGameScore = 0, LastGameScore = 0;
    std::vector<BadgeType> ListBadges;
    // Sum of the ratings of this season's games, not an average.
    double TotalSeasonRating = 0;
    IndividualStrategy Strategy = NONE;

    static std::shared_ptr<SoccerPlayer> GeneratePlayer(const QString& name, PositionType position, int level, double initialCoeff,
                                                        const SoccerBadges* badges);
    // Gives 0 to 90, with the top made rare.
    static int GenerateRatingFromCoeff(double coeff);
    void GeneratePotential() override;
    void OnPlayerGenerated() override;
    // Caps the ratings at 30 and takes away any special level.
    void ForcePlayerToBeBad();
    void ForcePlayerToBeSound();
    void ApplyPotentialTraining();
    static int ApplyAgingMalus(int rating);

    QString ToString() const override;
    static const char* PositionName(PositionType position);     // "Goalkeeper", "Defense", "Middle", "Attack"
    bool IsGoalie() const { return Position == Goalkeeper; }
    // Depends on the wing alone; CurrentLineupPosition says nothing about being on the pitch.
    bool IsOnPitch() const { return CurrentLineupWing != None; }
    bool IsPlayingAtPosition(const QString& position) const override;
    bool PlaysOnWing(PreferredWingType wingType) const;
    bool HasBadge(BadgeType badge) const;
    std::vector<IndividualStrategy> GetApplicableStrategies() const;

    // Ratings with their training, from 1 to 99.
    int GetShootingRating(bool shouldIncludeInjuryMalus) const;
    int GetPassingRating(bool shouldIncludeInjuryMalus) const;
    int GetTechnicityRating(bool shouldIncludeInjuryMalus) const;
    int GetDefenseRating(bool shouldIncludeInjuryMalus) const;
    int GetGoalKeepingRating(bool shouldIncludeInjuryMalus) const;
    QList<int> GetSkills() const;           // shooting (a goalkeeper: goalkeeping), passing, technique, defence
    int GetInjuryMalus() const;
    int GetPlayerRating() const override;
    // A rating of 70 counts as 56 in the draft.
    int GetDraftRating() const override { return int(GetPlayerRating() * 0.8); }
    int GetPlayerRatingWithPotential() const;
    bool HasPotentialToTrain() const override;

    int GetPlayerPrice() const override;
    double GetTransferPrice() const override;
    int GetYearsWantedForContract() const override;

    bool IsMvp() const override;
    // True from 35 on.
    bool IsReadyForRetirement() const override { return Age > 34; }
    bool ShouldRetireBecauseOfPerformance() const override { return GetPlayerRating() < 25; }
    bool IsHot() const override { return false; }
    bool IsCold() const override { return false; }

    using SportsPlayer::TrainPlayer;
    using SportsPlayer::GetTrainingLevel;
    // The using lines above keep the inherited overloads visible, which these declarations would
    // otherwise hide.
    int GetTrainingLevel(TrainingType type) const;
    bool CanBeTrained(TrainingType type) const { return GetTrainingLevel(type) < GameConsts::TRAINING_MAX_LEVEL; }
    int GetGeneralTrainingLevel() const override;
    bool CanBeTrainedInGeneral() const { return GetGeneralTrainingLevel() < GameConsts::TRAINING_MAX_LEVEL; }
    void TrainPlayer(TrainingType type);
    int GetNextTrainingLevelPriceAt(int currentLevel) const override;
    // Prices the next step from the present level of that one skill.
    int GetNextTrainingLevelPriceOf(TrainingType type) const { return GetNextTrainingLevelPriceAt(GetTrainingLevel(type)); }
    bool HasReceivedSixthStarTraining() const override { return TrainingBonus > 5; }

    // The general form does nothing in soccer. A result has to go through the overload with
    // SoccerGameStats, or no counter moves.
    void FinishGame(bool, bool, int) override {}
    void FinishGame(bool hasTeamWon, bool isTie, bool isCleanSheet, const SoccerGameStats& gameStats);
    void EvolvePlayerIfNeeded() override;
    void CheckForTitles() override {}
    void UpdatePlayerAfterSeason(bool fromPreSeason) override;
    void BecomesAllStar() override;
    void GetAnInjury(bool isHardcoreInjury, int days) override;
    void LevelUpFavoritePlayer(int level);
    using SportsPlayer::UpdateFromFranchisePlayer;
    void UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int stat5) override;

    // This season and all before.
    int Goals() const { return SeasonGoals + CareerGoals; }
    int Shots() const { return SeasonShots + CareerShots; }
    int Assists() const { return SeasonAssists + CareerAssists; }
    int YellowCards() const { return SeasonYellowCards + CareerYellowCards; }
    int RedCards() const { return SeasonRedCards + CareerRedCards; }
    int Fouls() const { return SeasonFouls + CareerFouls; }
    int Stops() const { return SeasonStops + CareerStops; }
    int GoalieWins() const { return GoalieSeasonWins + GoalieCareerWins; }
    int GoalieDraws() const { return GoalieSeasonDraws + GoalieCareerDraws; }
    int GoalieLoses() const { return GoalieSeasonLoses + GoalieCareerLoses; }
    int GoalieCleanSheets() const { return GoalieSeasonCleanSheets + GoalieCareerCleanSheets; }
    double GetSeasonPassingCompletion() const;
    double GetCareerPassingCompletion() const;
    double GetSeasonShootingPercentage() const;
    double GetCareerShootingPercentage() const;
    double GetSeasonXg() const { return SeasonXg; }
    double GetxG() const { return SeasonXg + CareerXg; }
    double GetSeasonInterceptionsPerGame() const;
    double GetAverageGameRating() const;
    // For goalkeepers: SeasonGoals are then goals let in. For an outfield player the sum would mix
    // in goals he scored.
    int GetGoalieSeasonShotsOnTarget() const { return SeasonStops + SeasonGoals; }
    int GetGoalieShotsOnTarget() const { return Stops() + Goals(); }
    double GetSeasonSavePercentage() const;
    double GetSavePercentage() const;
    double GetSeasonCleanSheetPercentage() const;
    double GetCleanSheetPercentage() const;
    int GetSeasonGameScore() const;
    double GetSeasonMerit() const override { return GetSeasonGameScore(); }
    double GetMeritOfWeek() const override { return LastGameScore; }
    // Clears what GetMeritOfWeek reads, so a week without a game counts as 0.
    void StartNewWeek() override { LastGameScore = 0; }

    // Wins above replacement.
    double GetSeasonWar(int games) const;
    void SaveSeasonWar() override;
    double GetBestPlayerWorldScore() const;
};
