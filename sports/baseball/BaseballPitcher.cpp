/*
 * Makes up pitchers with a past, rates and prices them, and carries them from game to game and
 * season to season. The current season's figures stand apart from the career's: FinishGame adds a
 * game to the former, UpdatePlayerAfterSeason moves them into the latter, and career sums read
 * both through AllFigures. Rating and archetype are worked out afresh at each call.
 * UpdateFromFranchisePlayer goes the other way and turns given skills into the Base values, which
 * the methods ending in ForRating prefer to the career.
 */
#include "BaseballPitcher.h"
#include "BaseballRatingHelper.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(BaseballPitcher, IsStarter, IsSetAsReliever, IsSetAsCloser, SeasonFigures, CareerFigures, ListSeasonGameScores, MaxKs, MaxIps, MaxWins, MaxSaves,
      MaxGamescore, BaseCareerEra, BaseCareerWhip, BaseCareerStrikeoutsPerPa, BaseCareerWalksPerPa)

using NumberExtensions::Ratio;
using NumberExtensions::Remap;

namespace {

constexpr double REPLACEMENT_STARTER = 5.231f, REPLACEMENT_RELIEVER = 5.04f;        // runs in nine innings

}

// A career for him to look back on: the better he is, the longer, and the fewer got on base.
std::shared_ptr<BaseballPitcher> BaseballPitcher::GeneratePitcher(const QString& name, int level, bool isStarter, double initialCoeff) {
    // The level is the index here, so it must lie between 0 and 3.
    constexpr int INNINGS_BY_LEVEL[] = {110, 220, 660, 770};
    constexpr double WALKS = 0.0737f;
    const auto pitcher = std::make_shared<BaseballPitcher>();
    pitcher->Name = name;
    pitcher->PlayerLevel = level;
    pitcher->IsStarter = isStarter;
    const double talent = initialCoeff > 0 ? initialCoeff : pitcher->GetCoeffByLevel();
    // This runs against talent because it multiplies the hits: talent 0.9 gives 1.0, talent 1.1
    // gives 0.8.
    const double coeff = 1.9 - talent + (initialCoeff == ROOKIE_LEVEL_COEFF ? 0.25 : 0);

    PitcherFigures& career = pitcher->CareerFigures;
    double innings = INNINGS_BY_LEVEL[level] * About();
    if (isStarter) {
        const double games = innings / 7 * About();
        pitcher->InitialGames = int(games);
        career.Wins = int(About() * coeff * games * 0.5);
        career.Loses = int(games) - career.Wins;
    } else {
        // A bullpen career is shorter: 660 innings become 363, which make 181 games and, with the
        // random factor at 1, 90 leads to save.
        innings *= 0.55;
        pitcher->InitialGames = int(innings * 0.5);
        career.SavesAttempts = int(innings * 0.5 * 0.5 * About());
        career.Saves = std::min(career.SavesAttempts, int(About() * coeff * (career.SavesAttempts / 2)));
    }
    career.Outs = int(innings * 3);
    career.Hits = int(coeff * innings * About());
    career.Walks = int(About() * innings * 3 * WALKS);
    career.Runs = int(About() * career.Hits * RUNS_PER_HIT);
    career.Homeruns = int(About() * career.Hits * 0.09);
    // Added after runs and homeruns were derived from the hits, so that these ten hits don't raise
    // the two again.
    if (level == PLAYER_LEVEL_ALL_STAR) {
        career.Homeruns += 15;
        career.Hits += 10;
        career.Runs += 10;
    }
    career.Strikeouts = int(talent * innings * About());

    if (level == PLAYER_LEVEL_ROOKIE) {
        pitcher->GeneratePotential();
        if (coeff == 1) pitcher->Potential = std::min(pitcher->Potential + 1, 4);
        if (coeff > 1) pitcher->Potential = std::min(pitcher->Potential + 2, 5);
    }
    if (RandomExtension::NextInt(0, 10) <= 3) pitcher->hand = HAND_LEFT;
    // Comes last, since OnPlayerGenerated stores the ERA he came with, and outs and runs must be
    // final by then.
    pitcher->OnPlayerGenerated();
    return pitcher;
}

// Whom his coach has named, or who has held four leads of five.
bool BaseballPitcher::IsCloser() const {
    constexpr int FEW = 5;
    // Goes by trade: a starter whom his coach has sent to the bullpen stops here as well, whatever
    // else is set.
    if (IsStarter) return false;
    if (IsSetAsCloser) return true;
    // Up to five attempts this season are too few to judge by, so the career is counted in. From
    // the sixth on the season stands alone: five saves of six are enough.
    const PitcherFigures figures = SeasonFigures.SavesAttempts > FEW ? SeasonFigures : AllFigures();
    return Ratio(figures.Saves, figures.SavesAttempts) > 0.8;
}

double BaseballPitcher::GetMyPlayerOppAvg() const {
    const PitcherFigures all = AllFigures();
    const double hits = BaseCareerWhip * all.Innings();
    return Ratio(hits, all.Walks + all.Outs + hits);
}

double BaseballPitcher::CareerVorp() const { return inningsPlayed() * ((IsStarter ? REPLACEMENT_STARTER : REPLACEMENT_RELIEVER) - Era()) / 9; }

double BaseballPitcher::GetSeasonVorp(double leagueAverageRa9) const {
    if (leagueAverageRa9 == 0 || SeasonFigures.Outs == 0) return 0;
    // The replacement moves with the league: at an average of 4.5 a starter is measured against
    // 5.505 and a reliever against 5.38.
    const double replacement = IsStarter ? 1.37 * leagueAverageRa9 - 0.66 : 1.7 * leagueAverageRa9 - 2.27;
    return SeasonInningsPlayed() * (replacement - SeasonEra()) / 9;
}

// The user's own is what he has learnt.
int BaseballPitcher::GetRating(int highest) const {
    const double era = IsMyFranchisePlayer ? EraForRating() : Era();
    // Each run less in the ERA raises the rating by about a fifth: 3.00 gives 83 and 2.00 gives
    // 98. At 1.00 it would be 117, which counts in full only under the higher limit for trades.
    return int(std::min<double>(highest, 25.177 * std::exp(0.1708 * (10 - era))));
}
int BaseballPitcher::GetDraftRating() const { return BaseballRatingHelper::GetDraftRating(*this); }

int BaseballPitcher::GetPlayerPrice() const {
    if (CurrentContract && CurrentContract->isInternational) return GetInternationalPrice();
    float price = GetBasePrice() + float(CareerVorp() * 0.0625 / SeasonsCount * 0.5 * 4.2);
    if (PlayerLevel > PLAYER_LEVEL_ROOKIE) price = std::max(price, 1.0f);
    if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) price += 1;
    // Only the best group of honours counts: an MVP who also has an ERA title gets 5, not 7.
    price += HasTitle({TITLE_MVP, TITLE_CLOSER_YEAR, TITLE_PERFECT_GAME}) ? 5
             : HasTitle({TITLE_MVP_CANDIDATE, TITLE_ALL_STAR, TITLE_NO_HITTER, TITLE_ROOKIE_YEAR}) ? 3
             : HasTitle({TITLE_ERA_TITLE, TITLE_K_TITLE, TITLE_WINS_TITLE}) ? 2 : 0;
    if (!IsStarter) price *= 0.75f;
    if (IsLegendary()) price += 2;
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE || (CurrentContract && CurrentContract->isMinorTeam)) price = std::min(price, 20.0f);

    const double era = Era();
    // This floor is applied last, so it also overrides the reliever's discount: with an ERA of
    // 2.50 he costs at least 4.
    const float least = IsStarter ? (era < 2 ? 20 : era < 3 ? 14 : era < 3.5 ? 10 : era < 4 ? 7 : 0) : era < 2 ? 7 : era < 3 ? 4 : era < 3.5 ? 2 : 0;
    return int(NumberExtensions::RoundHalfToEven(std::max(least, price)));
}

BaseballPlayer::PlayerArchetype BaseballPitcher::GetPlayerArchetype() const {
    using namespace BaseballRatingHelper;
    const bool holdsRuns = IsHigh(GetEraRating(*this)), strikesOut = IsHigh(GetStrikeoutsRating(*this)), commands = IsHigh(GetCommandRating(*this)),
               defends = IsHigh(BaseballRatingHelper::GetDefenseRating(*this));
    // Low ERA is asked first and hides the rest unless he is high in all four. High means 50,
    // which an ERA of 3.1 reaches with 51 and one of 3.2 misses with 48.
    if (holdsRuns) return strikesOut && commands && defends ? FiveTools : ContactHitter;
    return strikesOut ? PowerPlayer : commands ? ControlPitcher : defends ? Defender : None;
}

QString BaseballPitcher::GetNotableFactsAboutPlayer() const {
    const PitcherFigures& season = SeasonFigures;
    const QString record = IsStarter ? QString("%1–%2 ").arg(season.Wins).arg(season.Loses) : QString("%1/%2 SV ").arg(season.Saves).arg(season.SavesAttempts);
    return record + QString::number(season.Strikeouts) + "K " + NumberExtensions::ToPercentageString(SeasonEra()) + "ERA" + (IsMvp() ? " - MVP" : "");
}

// Worth per inning, scaled to 80 innings for a starter or 30 for a reliever, so that long and
// short careers compare.
double BaseballPitcher::GetCareerQuickWar() const { return Ratio(GetQuickWar(AllFigures()), inningsPlayed()) * (IsStarter ? 80 : 30); }

void BaseballPitcher::FinishGame(bool hasTeamWon, bool wasPlaying, const PitcherFigures& game) {
    BaseballPlayer::FinishGame(hasTeamWon, wasPlaying, 0);
    SeasonFigures += game;
    // Seven strikeouts, two runs and a homerun make 14 - 4 - 4 = 6, on top of what the base class
    // gave for the result.
    addOrRemoveMorale(2 * game.Strikeouts - game.NotEarnedRuns - 4 * game.Homeruns - 2 * game.Runs);
}

void BaseballPitcher::AddStart(int gameScore) {
    AddGameScore(gameScore);
    ListSeasonGameScores.push_back(gameScore);
    if (gameScore >= QUALITY_START_TRESHOLD) ++SeasonFigures.QualityStarts;
}

void BaseballPitcher::EvolvePlayerIfNeeded() {
    const double innings = SeasonInningsPlayed();
    // One step at most in a call. The top level isn't reached here but through titles.
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE && (IsStarter ? innings >= 32 : innings > 16)) PlayerLevel = PLAYER_LEVEL_NORMAL;
    else if (PlayerLevel == PLAYER_LEVEL_NORMAL && SeasonEra() < 2.8 && (innings > (IsStarter ? 80 : 24) || SeasonFigures.Wins > 7)) PlayerLevel = PLAYER_LEVEL_ELITE;
}

void BaseballPitcher::UpdatePlayerAfterSeason(bool fromPreSeason) {
    BaseballPlayer::UpdatePlayerAfterSeason(fromPreSeason);
    // Taken out and emptied in one go, for AllFigures would count the season twice if it stayed
    // here once the career has it.
    const PitcherFigures season = std::exchange(SeasonFigures, {});
    const std::vector<int> gameScores = std::exchange(ListSeasonGameScores, {});
    CareerFigures += season;
    // Pre-season figures have joined the career by now, but they set no records.
    if (fromPreSeason) return;
    MaxHits = std::max(MaxHits, season.Hits);
    MaxRuns = std::max(MaxRuns, season.Runs);
    MaxHomeruns = std::max(MaxHomeruns, season.Homeruns);
    MaxIps = std::max(MaxIps, season.Outs / 3);
    MaxKs = std::max(MaxKs, season.Strikeouts);
    MaxWins = std::max(MaxWins, season.Wins);
    MaxSaves = std::max(MaxSaves, season.Saves);
    if (!gameScores.empty()) MaxGamescore = std::max(MaxGamescore, std::ranges::max(gameScores));
}

// Stuff, command, strikeouts and glove, as somebody's own player has them. The user's own can get as far as the league's best.
void BaseballPitcher::UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int stat5) {
    BaseballPlayer::UpdateFromFranchisePlayer(stat1, stat2, stat3, stat4, stat5);
    BaseCareerWhip = Remap(100 - stat1, 1, 100, IsMyFranchisePlayer ? 0.6f : 0.8f, 1.39f);
    // Needs the WHIP from the line above, so stat1 counts twice. At 99 the user's own player gets
    // about 1.98, anybody else's about 2.64.
    BaseCareerEra = std::max(BaseCareerWhip / Remap(stat1, 1, 100, 1.55f, 2.74f) * 9, 1.5);
    // Divided by the 27 outs of nine innings, because WalksPerNineForRating multiplies by 27
    // again; strikeouts go the same way.
    BaseCareerWalksPerPa = Remap(100 - stat2, 1, 100, 1.36f, 5.81f) / 27;
    BaseCareerStrikeoutsPerPa = Remap(stat3, 1, 100, 1, 13) / 27;
}
