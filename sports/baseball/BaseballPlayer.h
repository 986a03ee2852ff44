#pragma once
#include "SportsPlayer.h"

// What batters and pitchers share: the hand, the glove, four trainings, and a career whose seasons are added up.
class BaseballPlayer : public SportsPlayer {
public:
    static constexpr int HAND_RIGHT = 0, HAND_LEFT = 1;

    // The honours of batters and pitchers, the greatest last.
    enum Title : int { TITLE_PLAYER_WEEK = 1, TITLE_PLAYER_MONTH, TITLE_POWER_CONTEST, TITLE_PITCHING_CONTEST, TITLE_COLLEGE_FRESHMAN_YEAR, TITLE_JEUX_PARIS,
                       TITLE_INTERNATIONAL_PLAYER, TITLE_MIP, TITLE_ROOKIE_YEAR, TITLE_SAVES_TITLE, TITLE_WINS_TITLE, TITLE_K_TITLE, TITLE_ERA_TITLE,
                       TITLE_BATTING_TITLE, TITLE_RBI_TITLE, TITLE_HR_TITLE, TITLE_POSITION_YEAR, TITLE_DEFENDER_YEAR, TITLE_CLOSER_YEAR,
                       TITLE_ALL_STAR, TITLE_MVP_CANDIDATE, TITLE_WORLD_CUP, TITLE_NO_HITTER, TITLE_PERFECT_GAME, TITLE_CUP_MVP, TITLE_MVP };

    enum PlayerArchetype : int { None, PowerPlayer, ContactHitter, Leadoff, FiveTools, Defender, ControlPitcher };

    // The trainings: contact or a pitcher's stuff, then power, then speed or command. The glove is trained once, by a course.
    static constexpr SportsTrainingType MainTraining = Stat1, Power = Stat2, SpeedOrCommand = Stat3;

    int hand = HAND_RIGHT;
    double BonusHits = 0;                   // what the main training is worth, in thousandths of average
    int DefenseRating;
    bool HasTrainedDefense = false;
    int PotentialBonus = 0;                 // years in which he grew, less those in which he declined
    int SeasonErrors = 0;
    int MaxHits = 0, MaxRuns = 0, MaxHomeruns = 0;      // in one season
    int LastGameScore = 0;                  // his best since the last vote

    BaseballPlayer();

    virtual bool IsPitcher() const = 0;
    virtual QString GetPositionLetter() const = 0;
    virtual PlayerArchetype GetPlayerArchetype() const = 0;
    virtual QString GetNotableFactsAboutPlayer() const = 0;         // his season in a line
    virtual double GetSeasonWar(double leagueAverage) const = 0;    // runs per out for a batter, per nine innings for a pitcher
    virtual double GetSeasonQuickWar() const = 0;
    virtual double GetCareerQuickWar() const = 0;
    double GetBestWorldScore() const;                               // this season and the two before

    bool IsPlayingAtPosition(const QString& position) const override { return GetPositionLetter() == position; }
    int GetInternationalPrice() const;
    double GetProjectedWar() const override;
    using SportsPlayer::SaveSeasonWar;
    void SaveSeasonWar(double leagueAverage) { ListSeasonWars.push_back(GetSeasonWar(leagueAverage)); }
    double GetSeasonMerit() const override { return GetSeasonQuickWar(); }
    double GetMeritOfWeek() const override { return LastGameScore; }
    void StartNewWeek() override { LastGameScore = 0; }
    void AddGameScore(int gameScore) { LastGameScore = std::max(LastGameScore, gameScore); }

    bool HasTitle(std::initializer_list<Title> titles) const;
    bool IsMvp() const override { return HasTitle({TITLE_MVP}); }
    void AddTitle(int title) override;
    void BecomesAllStar() override;
    void CheckForTitles() override {}

    int TrainingPowerLevel() const { return TrainingBonusStats2; }
    int TrainingSpeedOrCommandLevel() const { return TrainingBonusStats3; }
    using SportsPlayer::GetNextTrainingLevelPrice;
    using SportsPlayer::TrainPlayer;
    void TrainPlayer() override;
    int GetNextTrainingLevelPrice() const override;
    int GetGeneralTrainingLevel() const override;
    bool HasReceivedSixthStarTraining() const override { return TrainingPowerLevel() > 5; }
    void UpgradeSixthStarTraining() override { TrainingBonusStats2 = TrainingBonusStats3 = 6; }
    void TrainDefense(bool forceTraining);
    int GetDefenseTrainingPrice() const;
    void AddOrRemoveHitsBonus(double bonus);

    void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore) override;
    void UpdatePlayerAfterSeason(bool fromPreSeason) override;

    using SportsPlayer::UpdateFromFranchisePlayer;
    void UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int stat5) override;

protected:
    static double About();                          // 1, or up to a tenth more or less
};
