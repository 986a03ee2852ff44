/*
 * Makes up a batter's past, turns his figures into ratings and a price, and carries him through
 * games and seasons. A finished game goes into SeasonFigures, and the end of the season moves
 * these into CareerFigures; the two together feed the career averages and ratings. A player with
 * given skills also has the Base fields, which the rating methods use in place of his own figures
 * and which grow with each game. At the end of a game and of a season the order of the steps
 * matters.
 */
#include "BaseballBatter.h"
#include "BaseballGameConsts.h"
#include "BaseballRatingHelper.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(BaseballBatter, preferedPosition, currentPosition, IsSwitchHitter, HasChangedPosition, SeasonFigures, CareerFigures,
      SeasonStealsAgainstAttempts, SeasonStealsAgainstMade, MaxRbi, MaxSteals, BaseCareerOps, BaseBattingAverage, BaseHits, BaseDoubles, BaseTriples,
      BaseHomeruns, BaseSteals)

using NumberExtensions::Ratio;

// A career for him to look back on: the better he is, the longer and the richer.
std::shared_ptr<BaseballBatter> BaseballBatter::GenerateBatter(const QString& name, PositionType position, int level, double initialCoeff) {
    constexpr int AVG_AT_BAT = 225, AT_BATS_PER_GAME = 4;
    constexpr double AVG_AVG = 0.248, DOUBLES = 0.18, TRIPLES = 0.018, HOMERUNS = 0.13, WALKS_PER_GAME = 0.25, STRIKEOUTS = 0.2;
    const auto batter = std::make_shared<BaseballBatter>();
    batter->Name = name;
    batter->PlayerLevel = level;
    batter->preferedPosition = position;
    // A coefficient handed in wins over that of his level, and then the rookies' cut to 95 in 100
    // doesn't apply either.
    const double coeff = initialCoeff > 0 ? initialCoeff : batter->GetCoeffByLevel() * (level == PLAYER_LEVEL_ROOKIE ? 0.95 : 1);

    BatterFigures& career = batter->CareerFigures;
    // The coefficient goes into the at-bats and again into the hits, so a better batter gains
    // twice. If About() gave 1, a coefficient of 1 would make 225 at-bats, 56 games, 55 hits and 7
    // home runs, as int drops what is behind the point; 1.2 would make 270 at-bats and 80 hits.
    career.AtBat = int(coeff * AVG_AT_BAT * About());
    const int games = career.AtBat / AT_BATS_PER_GAME;
    batter->InitialGames = games;
    career.Hits = int(coeff * AVG_AVG * About() * career.AtBat);
    career.Runs = int(About() * career.Hits / 2.5);
    career.DoubleHits = int(DOUBLES * career.Hits);
    career.TripleHits = int(TRIPLES * career.Hits);
    career.Homeruns = int(HOMERUNS * career.Hits * About());
    career.Rbi = int(About() * (career.Hits / 2));
    career.Walks = int(WALKS_PER_GAME * games * About());
    career.StealsAttempts = int(coeff * games * BaseballGameConsts::LEAGUE_STEALS_ATTEMPTS * About());
    career.Steals = int(coeff * About() * career.StealsAttempts * BaseballGameConsts::LEAGUE_STEALS_SUCCESS);
    // A high coefficient could give more steals than attempts, hence the cap. Who still succeeds
    // more than 95 times in 100 then loses a tenth: 20 of 20 become 18.
    career.Steals = std::min(career.Steals, career.StealsAttempts);
    if (career.StealPercentage() > 0.95) career.Steals = int(0.9 * career.Steals);
    const int withoutHit = career.AtBat - career.Hits - career.DoubleHits - career.TripleHits - career.Homeruns;
    // The factor (2 - coeff) turns the scale round, so that better batters strike out less: 1.2
    // leaves 0.8.
    career.Strikeouts = int((2 - coeff) * withoutHit * STRIKEOUTS * About());

    if (RandomExtension::NextInt(0, 10) <= 3) batter->hand = HAND_LEFT;
    if (level == PLAYER_LEVEL_ROOKIE) {
        batter->GeneratePotential();
        if (coeff == 1) batter->Potential = std::min(batter->Potential + 1, 4);
        if (coeff > 1) batter->Potential = std::min(batter->Potential + 2, 5);
    }
    // A few lose the position that was asked for. A caller who needs it exactly sets
    // preferedPosition again afterwards, as the custom roster does.
    if (RandomExtension::NextInt(0, 100) <= 6) batter->preferedPosition = DesignatedHitter;
    batter->IsSwitchHitter = RandomExtension::RollD100() < 2;
    // Has to come after the figures are filled in, since it stores the OPS they make as
    // BaseCareerOps.
    batter->OnPlayerGenerated();
    return batter;
}

void BaseballBatter::ChangePosition(PositionType position) {
    // The exchange sets the flag and gives back its old value in one go, so a second call changes
    // neither the position nor the glove.
    if (std::exchange(HasChangedPosition, true)) return;
    preferedPosition = position;
    DefenseRating = std::max(10, DefenseRating - 10);
}

int BaseballBatter::GetRealDefenseRating(PositionType position) const {
    if (position == Catcher && preferedPosition != Catcher) return 0;       // nobody learns that in a day
    // Out of position he has 70 in 100 of his glove, rounded down: 85 becomes 59.
    if (preferedPosition != position) return int(0.7 * DefenseRating);
    // At home, a designated hitter's glove counts for 5 at most, however good it is.
    return position == DesignatedHitter ? std::min(5, DefenseRating) : DefenseRating;
}

double BaseballBatter::GetCareerVorp() const { return AllFigures().GetVorp(BaseballGameConsts::LEAGUE_RUNS_PER_OUT); }

int BaseballBatter::GetSeasonPowerSpeed() const {
    const int homeruns = SeasonFigures.Homeruns, steals = SeasonFigures.Steals;
    // Twice the product over the sum rewards having both: 30 home runs and 10 steals make 600 / 40
    // = 15, but 30 and 0 make 0. With neither, the check avoids a division by zero.
    return homeruns + steals == 0 ? 0 : 2 * homeruns * steals / (homeruns + steals);
}

double BaseballBatter::ObpForRating() const {
    const BatterFigures all = AllFigures();
    // A BaseBattingAverage above 0 marks a player with given skills. His hits are worked back from
    // it: 0.300 over 400 at-bats with 40 walks puts 160 above the line.
    return BaseBattingAverage > 0 ? Ratio(BaseBattingAverage * all.AtBat + all.Walks, all.PlateAppearances()) : all.Obp();
}

double BaseballBatter::SluggingAverageForRating() const {
    const BatterFigures all = AllFigures();
    // BaseHits counts each hit once, so a double adds one more base, a triple two and a home run
    // three. With 100 hits, 20 doubles, 5 triples and 10 home runs that is 160 bases, or 0.400
    // over 400 at-bats.
    return BaseBattingAverage > 0 ? Ratio(BaseHits + BaseDoubles + 2 * BaseTriples + 3 * BaseHomeruns, all.AtBat) : all.SluggingAverage();
}

double BaseballBatter::StealPercentageForRating() const {
    const BatterFigures all = AllFigures();
    // This asks for BaseSteals, not for BaseBattingAverage: who was given skills before he had
    // tried to steal has no given steals, and goes by his own figures.
    return BaseSteals > 0 ? Ratio(BaseSteals, all.StealsAttempts) : all.StealPercentage();
}

double BaseballBatter::GetTrueStealPercentage() const {
    return StealPercentageForRating() + TrainingSpeedOrCommandLevel() / 100.0;
}

// The user's own is what he has learnt, whatever he has done with it so far.
int BaseballBatter::GetRating(int highest) const {
    // AllFigures returns a copy, so the given hits can be written over it without touching his
    // real career.
    BatterFigures figures = AllFigures();
    if (IsMyFranchisePlayer && BaseHits > 0) {
        figures.Hits = int(BaseHits), figures.DoubleHits = int(BaseDoubles), figures.TripleHits = int(BaseTriples);
        figures.Homeruns = int(BaseHomeruns);
    }
    // A wOBA of 0.320 makes 79. One of 0.440 makes 109, which is cut to 99 as his rating but
    // counts in full for a trade, where the limit is 120.
    return int(std::min<double>(highest, figures.Woba() * 250 - 1));
}
int BaseballBatter::GetDraftRating() const { return BaseballRatingHelper::GetDraftRating(*this); }

int BaseballBatter::GetPlayerPrice() const {
    // International contracts have a price of their own, and nothing below applies to them.
    if (CurrentContract && CurrentContract->isInternational) return GetInternationalPrice();
    const float rating = float(GetPlayerRating());
    // The curve gets steep at the top: it adds about 6.8 to the base price for a rating of 80, and
    // about 15.2 for 90.
    float price = GetBasePrice() + 0.0148f * rating * rating - 1.6738f * rating + 46;
    // Raised to 1 before the extras, so that these come on top of it.
    if (PlayerLevel > PLAYER_LEVEL_ROOKIE) price = std::max(price, 1.0f);
    // Only the best group of titles counts, they don't add up: an MVP who also has the home run
    // title gets 5, not 7.
    price += IsMvp() ? 5 : HasTitle({TITLE_MVP_CANDIDATE, TITLE_ALL_STAR, TITLE_ROOKIE_YEAR}) ? 3 : HasTitle({TITLE_HR_TITLE, TITLE_RBI_TITLE, TITLE_BATTING_TITLE}) ? 2 : 0;
    if (IsLegendary()) price += 2;
    price += DefenseRating >= 90 ? 5 : DefenseRating >= 80 ? 2.5f : DefenseRating > 70 ? 1 : 0;
    // After all the extras, or titles and a glove could lift a rookie above 20.
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE || (CurrentContract && CurrentContract->isMinorTeam)) price = std::min(price, 20.0f);
    // Rookies have skipped the floor of 1, so their price may still be below zero here. Halves go
    // to the even number: 6.5 becomes 6, and 7.5 becomes 8.
    return int(NumberExtensions::RoundHalfToEven(std::max(0.0f, price)));
}

BaseballPlayer::PlayerArchetype BaseballBatter::GetPlayerArchetype() const {
    using namespace BaseballRatingHelper;
    const bool isStrong = IsHigh(GetPowerRating(*this)), isFast = IsHigh(GetSpeedRating(*this)), hits = IsHigh(GetHittingRating(*this)),
               defends = IsHigh(BaseballRatingHelper::GetDefenseRating(*this));
    // Power is asked first and hides the rest, unless he has all four. Speed alone makes no
    // archetype: it only tells a leadoff from a contact hitter.
    if (isStrong) return isFast && hits && defends ? FiveTools : PowerPlayer;
    if (hits) return isFast ? Leadoff : ContactHitter;
    return defends ? Defender : None;
}

QString BaseballBatter::GetNotableFactsAboutPlayer() const {
    const BatterFigures& season = SeasonFigures;
    const auto rate = [](double value) { return NumberExtensions::ToPercentageString(value); };
    QString facts = rate(SeasonAverage()) + " AVG ";
    // Home runs are named when there is more than one in three games, and runs take the place of
    // hits above two in three. After 50 games that means 17 home runs and 34 runs.
    if (season.Homeruns > SeasonGames / 3) facts += QString::number(season.Homeruns) + "HR ";
    facts += 3 * season.Runs > 2 * SeasonGames ? QString::number(season.Runs) + "R " : QString::number(season.Hits) + "H ";
    if (SeasonOps() > 0.9) facts += rate(SeasonOps()) + " OPS";
    return facts.trimmed() + (IsMvp() ? " - MVP" : "");
}

// A rate and no sum: what he is worth per game played, stretched to the length of a season.
double BaseballBatter::GetCareerQuickWar() const { return Ratio(AllFigures().QuickWar(), PlayedGames()) * BaseballGameConsts::SEASON_LENGTH; }

// Given skills are stored as figures of his career, and grow with it: nobody loses them by playing.
void BaseballBatter::KeepGivenSkills(const BatterFigures& game) {
    if (BaseBattingAverage <= 0) return;
    // These must be the figures without this game, so FinishGame calls this before it adds the
    // game to the season.
    const BatterFigures before = AllFigures();
    // Hits and at-bats grow by the same share, so the average stays: 120 given hits over 400
    // at-bats become 121.2 over 404, still 0.300. Without earlier at-bats there is nothing to
    // divide by.
    if (before.AtBat > 0)
        for (double* figure : {&BaseHits, &BaseDoubles, &BaseTriples, &BaseHomeruns}) *figure *= 1 + double(game.AtBat) / before.AtBat;
    if (before.StealsAttempts > 0) BaseSteals *= 1 + double(game.StealsAttempts) / before.StealsAttempts;
}

// Each hit lifts him, an extra base more, and a strikeout hurts.
void BaseballBatter::FinishGame(bool hasTeamWon, bool wasPlaying, const BatterFigures& game) {
    BaseballPlayer::FinishGame(hasTeamWon, wasPlaying, 0);
    KeepGivenSkills(game);
    SeasonFigures += game;
    // Hits counts the long ones too, so a home run with nobody on base brings 1 + 10 + 2 + 1 = 14.
    addOrRemoveMorale(game.Hits + 3 * game.DoubleHits + 5 * game.TripleHits + 10 * game.Homeruns + 2 * game.Runs + game.Rbi - 2 * game.Strikeouts);
    // Playing tires him and ends the method here; who sat out rests, but likes it a little less.
    if (wasPlaying) return addOrRemoveEnergy(-3);
    addOrRemoveEnergy(20);
    addOrRemoveMorale(-1);
}

void BaseballBatter::EvolvePlayerIfNeeded() {
    constexpr int ENOUGH_AT_BATS = 160;
    constexpr double ELITE_OPS = 0.766;
    // Reads the running season, so it has to be called before UpdatePlayerAfterSeason empties it.
    // A call lifts him by one level at most: a rookie with an elite OPS becomes normal first.
    if (SeasonFigures.AtBat <= ENOUGH_AT_BATS) return;
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE) PlayerLevel = PLAYER_LEVEL_NORMAL;
    else if (PlayerLevel == PLAYER_LEVEL_NORMAL && SeasonOps() > ELITE_OPS) PlayerLevel = PLAYER_LEVEL_ELITE;
}

void BaseballBatter::UpdatePlayerAfterSeason(bool fromPreSeason) {
    BaseballPlayer::UpdatePlayerAfterSeason(fromPreSeason);
    // Taken out and cleared in one step, then added to the career: AllFigures gives the same sum
    // before and after, and nothing is counted twice.
    const BatterFigures season = std::exchange(SeasonFigures, {});
    CareerFigures += season;
    SeasonStealsAgainstAttempts = SeasonStealsAgainstMade = 0;
    // A preseason's figures have gone into the career like others, but set no personal records.
    if (fromPreSeason) return;
    MaxHits = std::max(MaxHits, season.Hits);
    MaxRuns = std::max(MaxRuns, season.Runs);
    MaxHomeruns = std::max(MaxHomeruns, season.Homeruns);
    MaxRbi = std::max(MaxRbi, season.Rbi);
    MaxSteals = std::max(MaxSteals, season.Steals);
}

// Contact, power, speed and glove, as somebody's own player has them.
void BaseballBatter::UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int stat5) {
    BaseballPlayer::UpdateFromFranchisePlayer(stat1, stat2, stat3, stat4, stat5);
    const BatterFigures all = AllFigures();
    // From 0.230 upwards: a stat1 of 70 makes 0.300. The hits follow from the at-bats he already
    // has, so his career must have been generated before.
    BaseBattingAverage = stat1 / 1000.0 + 0.23;
    BaseHits = int(BaseBattingAverage * all.AtBat);
    // A stat2 of 30 makes this 0 and leaves the shares of long hits that GenerateBatter uses; 50
    // adds two in a hundred to each.
    const double power = stat2 / 1000.0 - 0.03;
    BaseDoubles = int((power + 0.18) * all.Hits);
    BaseTriples = int((power + 0.018) * all.Hits);
    BaseHomeruns = int((power + 0.13) * all.Hits);
    // Dividing by 101 keeps even a 99 below certainty, at about 98 in 100.
    BaseSteals = stat3 / 101.0 * all.StealsAttempts;
    // Comes last because it is worked out from the Base fields set above, and replaces the OPS
    // stored when he was generated.
    BaseCareerOps = CareerOpsForRating();
}
