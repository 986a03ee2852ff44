/*
 * Holds a pitcher's figures and the short sums over them. Most questions come in two forms, for
 * this season and for everything so far, and the latter adds the season to the career at each
 * call. A third form, ending in ForRating, takes the given skills where there are some and falls
 * back to the figures where the value is 0.
 */
#pragma once
#include "BaseballFigures.h"
#include "BaseballPlayer.h"

// A pitcher: five of them start in turn, the others wait in the bullpen.
class BaseballPitcher : public BaseballPlayer {
public:
    static constexpr const char *STARTER_POSITION_LETTERS = "SP", *RELIEVER_POSITION_LETTERS = "RP";
    static constexpr int QUALITY_START_TRESHOLD = 60;
    static constexpr double RUNS_PER_HIT = 0.41;        // of a career that is given to him

    bool IsStarter = true;                          // by trade
    bool IsSetAsReliever = false;                   // a starter whom his coach has sent to the bullpen
    bool IsSetAsCloser = false;
    PitcherFigures SeasonFigures, CareerFigures;    // the career without this season
    std::vector<int> ListSeasonGameScores;          // of this season's starts
    int MaxKs = 0, MaxIps = 0, MaxWins = 0, MaxSaves = 0, MaxGamescore = 0;

    // Of a player whose skills are given, in place of what his career says; else 0. The first is everybody's, from when he came.
    double BaseCareerEra = 0, BaseCareerWhip = 0, BaseCareerStrikeoutsPerPa = 0, BaseCareerWalksPerPa = 0;

    static std::shared_ptr<BaseballPitcher> GeneratePitcher(const QString& name, int level, bool isStarter, double initialCoeff = 0);
    // Keeps a value that is already there, so calling it again later doesn't replace the ERA he
    // came with.
    void OnPlayerGenerated() override { if (BaseCareerEra == 0) BaseCareerEra = Era(); }
    // Changes the career ERA but not BaseCareerEra, so EraForRating doesn't follow once that is
    // set.
    void MakeReallyBad() { CareerFigures.Runs = int(CareerFigures.Runs * 1.5); }

    bool IsPitcher() const override { return true; }
    // Trade and present role are separate, so a starter can wait in the bullpen and still be
    // priced and rated as a starter.
    bool IsInRotation() const { return IsStarter && !IsSetAsReliever; }
    bool IsCloser() const;
    QString GetPositionLetter() const override { return IsStarter ? STARTER_POSITION_LETTERS : RELIEVER_POSITION_LETTERS; }

    // This season and all before.
    PitcherFigures AllFigures() const { return CareerFigures + SeasonFigures; }
    // A single out this season is enough to leave the career aside.
    PitcherFigures GetRecentFigures() const { return SeasonFigures.Outs > 0 ? SeasonFigures : CareerFigures; }
    double inningsPlayed() const { return AllFigures().Innings(); }
    double SeasonInningsPlayed() const { return SeasonFigures.Innings(); }
    // After 11 games he needs more than 14 innings; after the first, any out will do.
    bool HasPlayedFor(int games) const override { return SeasonInningsPlayed() > 1.4 * (games - 1); }      // a starter isn't there every day
    double SeasonEra() const { return SeasonFigures.Era(); }
    double Era() const { return AllFigures().Era(); }
    // Ratings thus stay with the ERA he came with, while Era moves with each game.
    double EraForRating() const { return BaseCareerEra > 0 ? BaseCareerEra : Era(); }
    double SeasonWhip() const { return SeasonFigures.Whip(); }
    double Whip() const { return AllFigures().Whip(); }
    double WalksPerNineForRating() const { return BaseCareerWalksPerPa > 0 ? BaseCareerWalksPerPa * 27 : AllFigures().Bb9(); }
    double StrikeoutsPerNineForRating() const { return BaseCareerStrikeoutsPerPa > 0 ? BaseCareerStrikeoutsPerPa * 27 : AllFigures().K9(); }
    double GetMyPlayerOppAvg() const;
    double CareerVorp() const;
    double GetSeasonVorp(double leagueAverageRa9) const;

    int GetPlayerRating() const override { return GetRating(99); }
    // The higher limit keeps the very best apart in a trade, where 99 would make them equal.
    int GetPlayerRatingForTrade() const override { return GetRating(120); }
    int GetDraftRating() const override;
    int GetPlayerPrice() const override;
    PlayerArchetype GetPlayerArchetype() const override;
    QString GetNotableFactsAboutPlayer() const override;
    // Ten runs count as one win.
    double GetSeasonWar(double leagueAverageRa9) const override { return GetSeasonVorp(leagueAverageRa9) / 10; }
    double GetSeasonQuickWar() const override { return GetQuickWar(SeasonFigures); }
    double GetCareerQuickWar() const override;

    // Both conditions must hold: at 32 he goes on however much he has pitched.
    bool IsReadyForRetirement() const override { return inningsPlayed() > (IsStarter ? 600 : 160) && Age > 32; }
    bool ShouldRetireBecauseOfPerformance() const override { return Era() > 5.5; }
    bool IsHot() const override { return false; }
    bool IsCold() const override { return false; }

    using BaseballPlayer::FinishGame;
    void FinishGame(bool hasTeamWon, bool wasPlaying, const PitcherFigures& game);
    void AddStart(int gameScore);
    void EvolvePlayerIfNeeded() override;
    void UpdatePlayerAfterSeason(bool fromPreSeason) override;

    using BaseballPlayer::UpdateFromFranchisePlayer;
    void UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int stat5) override;

private:
    int GetRating(int highest) const;
    // Runs are whole numbers, so the division drops the rest: 300 innings with 128 runs give 17.4
    // - 12 = 5.4.
    static double GetQuickWar(const PitcherFigures& figures) { return figures.Innings() * 0.058 - figures.Runs / 10; }
};
