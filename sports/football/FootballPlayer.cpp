/*
 * Draws players, rates and prices them, and takes them through games, weeks and seasons. Most
 * skills come from CareerFigures: averages and shares, raised by potential and training, become
 * ratings, while linemen and defenders lean on stored line ratings. GetPlayerRating blends these
 * by position, and trade value, draft rating and price build on it. FinishGame adds to the
 * season's figures, StartNewWeek books the game score, and UpdatePlayerAfterSeason clears both and
 * lets him grow or age.
 */
#include "FootballPlayer.h"
#include "FootballGameConsts.h"
#include "FootballGameStats.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(FootballPlayer, playerPosition, SeasonFigures, CareerFigures, CareerGames, offensiveLinePassingRating, offensiveLineRunningRating,
      defensiveLinePassingRating, defensiveLineRunningRating, PotentialBonus, lastGameScore, SeasonGamescore)
UNSAVED(FootballPlayer, ListSeasonWars)

using namespace FootballGameConsts;
using NumberExtensions::Ratio;
using NumberExtensions::Remap;

namespace {

constexpr int LEGEND_RATING = 93, BEST_RATING = 94;         // the second without training

double Around(double average) { return average * RandomExtension::NextDouble(0.85, 1.15); }

}

// What he is able to do, drawn around an average man's season: the better he is, the more of it.
std::shared_ptr<FootballPlayer> FootballPlayer::GeneratePlayer(const QString& name, PositionType position, int level, double initialCoeff) {
    const auto player = std::make_shared<FootballPlayer>();
    player->Name = name;
    player->PlayerLevel = level;
    player->playerPosition = position;

    // A positive initialCoeff replaces the one that goes with his level.
    const double coeff = initialCoeff > 0 ? initialCoeff : player->GetCoeffByLevel();
    // Every call rolls anew, so a man can be strong in one figure and weak in another. The result
    // is cut to a whole number.
    const auto drawn = [&](double average) { return int(coeff * Around(average)); };
    // Level 2 gives an average of 36 games, so between 30.6 and 41.4 before the coefficient. The
    // games must be set before the defenders' figures below, which are drawn from them.
    player->InitialGames = player->CareerGames = drawn((level + 1) * 12);
    FootballFigures& career = player->CareerFigures;
    if (position == Quarterback) {
        career.PassingAttempts = drawn(AVERAGE_PASSING_ATTEMPTS);
        // A share of the attempts just drawn, without the coefficient: that raises attempts and
        // completions alike, not the accuracy.
        career.PassingMade = int(career.PassingAttempts * AVERAGE_PASSING_SHARE * RandomExtension::NextDouble(0.9, 1.1));
        career.PassingYards = drawn(AVERAGE_PASSING_YARDS);
        career.PassingSacks = drawn(AVERAGE_SACKS_TAKEN);
    }
    if (player->IsRunner() || position == WideReceiver || position == TightEnd) {
        career.ReceivingTargets = drawn(AVERAGE_TARGETS);
        career.Receptions = int(Around(AVERAGE_RECEPTIONS_SHARE) * career.ReceivingTargets);
        career.ReceivingYards = drawn(AVERAGE_RECEIVING_YARDS);
    }
    if (player->isOffensive()) {
        career.RushingAttempts = drawn(AVERAGE_RUSHING_ATTEMPTS);
        career.RushingYards = drawn(AVERAGE_RUSHING_YARDS);
        player->GenerateLineRatings(player->offensiveLinePassingRating, player->offensiveLineRunningRating);
    }
    if (player->isDefensive()) {
        // CareerGames already holds the coefficient and drawn applies it again, so a better
        // defender has more interceptions and sacks per game, not just more games.
        career.DefenseInterceptions = drawn(player->CareerGames * INTERCEPTIONS_A_GAME);
        career.DefenseSacks = drawn(player->CareerGames * SACKS_A_GAME);
        player->GenerateLineRatings(player->defensiveLinePassingRating, player->defensiveLineRunningRating);
    }
    if (position == Kicker) {
        career.FgAttempts = drawn(AVERAGE_FG_ATTEMPTS);
        career.FgMade = int(Around(AVERAGE_FG_SHARE) * career.FgAttempts);
        career.FgYards = drawn(AVERAGE_FG_YARDS);
    }
    if (position == KickoffReturner) {
        career.PuntsMade = drawn(AVERAGE_PUNTS);
        career.PuntsYards = drawn(AVERAGE_PUNTS_YARDS);
    }
    if (level == PLAYER_LEVEL_ROOKIE) player->GeneratePotential();
    return player;
}

// Whom clubs keep after some years is better than who comes. So that the first season is like the later ones, nobody weaker starts in it.
std::shared_ptr<FootballPlayer> FootballPlayer::GenerateStarter(const QString& name, PositionType position, int level) {
    // Indexed by PositionType, so the order must follow that enum. GetPlayerRating never goes
    // below 50, so a floor of 51 turns away only the very lowest.
    constexpr int LOWEST[POSITIONS] = {72, 76, 77, 51, 51, 51, 87, 80, 51, 51, 51, 51, 51, 77, 77};
    // He is drawn again until he reaches the floor, with no limit on the tries: a floor must stay
    // within reach of every level that is passed in.
    auto player = GeneratePlayer(name, position, level);
    while (player->GetPlayerRating() < LOWEST[position]) player = GeneratePlayer(name, position, level);
    return player;
}

void FootballPlayer::GenerateLineRatings(int& passing, int& running) const {
    constexpr int HIGHEST = 99, ALL_STAR = 85;
    for (int* rating : {&passing, &running}) {
        *rating = std::min(HIGHEST, RandomExtension::RollGaussianD100() + RandomExtension::RollD20());
        if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) *rating = std::max(*rating, ALL_STAR);
    }
}

void FootballPlayer::MakeReallyBad() { MoveRating(60, -10); }
void FootballPlayer::MakeElitePlayer() { MoveRating(90, 10); }

// More or fewer catches, runs and passes, and these longer or shorter, until he is as good as he should be.
void FootballPlayer::MoveRating(int goal, int step) {
    // The goal may be out of reach, as completions and yards have their own ceilings below, so the
    // steps are limited.
    constexpr int MAX_STEPS = 50;
    // Legends have a floor under their rating, linemen are rated by their line ratings, and the
    // rest who leave here aren't rated by catches, runs or passes: moving these figures wouldn't
    // get them to the goal.
    if (IsLegendary() || !isOffensive() || IsLineman()) return;
    FootballFigures& career = CareerFigures;
    // Kept as a fraction outside the loop, so that cutting PassingYards to whole yards doesn't add
    // up from step to step.
    double yardsPerPass = career.YardsPerPass();
    // With 150 made of 155 attempts a step of 10 stops at 155. A figure that is already above its
    // ceiling isn't pulled down to it, only kept from rising.
    const auto move = [&](int& figure, int most) { figure = std::clamp(figure + step, 0, std::max(figure, most)); };
    for (int i = 0; i < MAX_STEPS && (step < 0 ? GetPlayerRating() > goal : GetPlayerRating() < goal); ++i) {
        if (playerPosition == Quarterback) {
            move(career.PassingMade, career.PassingAttempts);
            yardsPerPass += step / 20.0;
            // Has to follow the change of PassingMade, since the yards are the average times the
            // new count. Each step moves that average by half a yard.
            career.PassingYards = int(yardsPerPass * career.PassingMade);
        } else {
            move(career.Receptions, career.ReceivingTargets);
            move(career.RushingYards, 10 * career.RushingAttempts);
        }
    }
}

// A share of 1, not a percentage: 0.62 with a PotentialBonus of 5 and a TrainingBonus of 3 gives
// 0.62 + 0.02 + 0.03 = 0.67. Without a completed pass it's 0, whatever the bonuses.
double FootballPlayer::GetPassingPercentage() const {
    return CareerFigures.PassingMade == 0 ? 0 : CareerFigures.PassingPercentage() + PotentialBonus / 250.0 + TrainingBonus / 100.0;
}
// Distance is raised by the second training, one percent a point; potential has no part in it.
double FootballPlayer::getPassingYardsAverage() const { return CareerFigures.YardsPerPass() * (1 + TrainingBonusStats2 / 100.0); }
double FootballPlayer::getReceivingPercentage() const {
    return CareerFigures.ReceivingTargets == 0 ? 0 : CareerFigures.ReceivingPercentage() + PotentialBonus / 200.0 + TrainingBonus / 100.0;
}
double FootballPlayer::getReceivingAverageYards() const { return CareerFigures.YardsPerReception() * (1 + TrainingBonusStats2 / 100.0); }
// Here potential and the third training are percentages of the average: 4 yards with a
// PotentialBonus of 10 and 5 of training become 4 * 1.1 = 4.4.
double FootballPlayer::getRushingYardsAverage() const {
    return CareerFigures.YardsPerRush() * (1 + PotentialBonus / 200.0 + TrainingBonusStats3 / 100.0);
}
double FootballPlayer::getFieldGoalSuccessPercentage() const {
    return CareerFigures.FieldGoalPercentage() + PotentialBonus / 200.0 + TrainingBonus / 100.0;
}
double FootballPlayer::getPuntYardsAverage() const {
    return CareerFigures.PuntsYards == 0 ? 0 : CareerFigures.YardsPerPunt() + PotentialBonus * 0.5 + TrainingBonus * 0.5;
}
// For a quarterback these are the sacks he took, for anybody else those he made.
double FootballPlayer::GetSacksPerGame() const {
    return Ratio(playerPosition == Quarterback ? CareerFigures.PassingSacks : CareerFigures.DefenseSacks, CareerGames);
}
double FootballPlayer::GetInterceptionsPerGame() const { return Ratio(CareerFigures.DefenseInterceptions, CareerGames); }

// 80 with 4 of training and a PotentialBonus of 6 makes 87, or 43 when he is injured and that
// counts. A legend never falls below 90, not even injured. PotentialBonus can be negative in old
// age, hence the floor of 0.
int FootballPlayer::RateLine(int rating, int training, bool ignoreInjuries) const {
    constexpr int LEGEND = 90;
    int rated = rating + training + PotentialBonus / 2;
    if (IsInjured() && !ignoreInjuries) rated /= 2;
    return IsLegendary() ? std::max(LEGEND, rated) : std::max(0, rated);
}

// The first training helps the run and the second the pass, for defenders as well.
int FootballPlayer::GetOffensiveRatingForPlay(bool isRunningPlay, bool ignoreInjuries) const {
    return isRunningPlay ? RateLine(offensiveLineRunningRating, TrainingBonus, ignoreInjuries)
                         : RateLine(offensiveLinePassingRating, TrainingBonusStats2, ignoreInjuries);
}

int FootballPlayer::GetDefensiveRatingForPlay(bool isRunningPlay, bool ignoreInjuries) const {
    return isRunningPlay ? RateLine(defensiveLineRunningRating, TrainingBonus, ignoreInjuries)
                         : RateLine(defensiveLinePassingRating, TrainingBonusStats2, ignoreInjuries);
}

// A share of 0.67 gives 87 * 0.8, so 69, and 0.80 gives 80. This scale, on which 80 stands for
// 100, is why GetPlayerRating multiplies by 100 / 80.
int FootballPlayer::GetPassingRating() const { return int((GetPassingPercentage() * 100 + 20) * 0.8); }

// Accuracy counts in four steps, distance by ten points for each yard above 13. A share of 0.67 at
// 15 yards gives 59 + 20 = 79; an average below 13 takes points away.
int FootballPlayer::GetLongPassingRating() const {
    const int percent = int(GetPassingPercentage() * 100);
    const int accuracy = percent < 60 ? 19 : percent < 64 ? 39 : percent < 68 ? 59 : 79;
    return accuracy + int((getPassingYardsAverage() - 13) * 10);
}

int FootballPlayer::getReceivingRating() const { return int((getReceivingPercentage() * 100 + 15) * 0.8); }
int FootballPlayer::GetLongReceivingRating() const { return getReceivingRating() + int((getReceivingAverageYards() - 10.7) * 5); }

// By whole yards; what he has learnt since counts in full.
int FootballPlayer::getRunningRating() const {
    const int yards = int(CareerFigures.YardsPerRush());
    // 4.8 yards count as 4, so 48; bonuses of ten percent make it 52. The tiny addend keeps a
    // product that should be whole from being cut to the number below it.
    return yards == 0 ? 0 : int(yards * 12 * getRushingYardsAverage() / CareerFigures.YardsPerRush() + 1e-9);
}

int FootballPlayer::getSacksRating() const {
    const double sacks = GetSacksPerGame();
    return sacks < 1 ? 0 : sacks < 1.5 ? 20 : sacks < 2 ? 40 : sacks < 2.5 ? 60 : 80;
}

// Each half is cut by itself, so 85 and 85 give 84. Injuries are left out, as a rating tells what
// he can do when fit.
int FootballPlayer::getOffenseRating() const { return GetOffensiveRatingForPlay(true, true) / 2 + GetOffensiveRatingForPlay(false, true) / 2; }
int FootballPlayer::getDefenseRating() const { return GetDefensiveRatingForPlay(true, true) / 2 + GetDefensiveRatingForPlay(false, true) / 2; }
int FootballPlayer::getFieldGoalRating() const { return int(getFieldGoalSuccessPercentage() * 100 * 0.8); }
int FootballPlayer::getPuntRating() const { return int(getPuntYardsAverage() * 2.8); }

int FootballPlayer::GetPlayerRating() const {
    int rating = 0;
    switch (playerPosition) {
    // The 69 and 79 of the examples above give 86 and 79, so 82.
    case Quarterback: rating = (GetPassingRating() * 100 / 80 + GetLongPassingRating()) / 2; break;
    case Halfback:
    case Fullback:
    case TightEnd: rating = (getReceivingRating() + getRunningRating()) / 2 * 100 / 80; break;
    case WideReceiver: rating = getReceivingRating() * 100 / 80; break;
    case Center:
    case Guard:
    case Tackle: rating = getOffenseRating(); break;
    case DefensiveEnd:
    case DefensiveTackle:
        // Pass and run weigh one and a half parts each, sacks one, hence the division by 4. With
        // 80 against the pass, 70 against the run and 1.7 sacks a game it's (120 + 105 + 50) / 4 =
        // 68.
        rating = int(GetDefensiveRatingForPlay(false, true) * 1.5 + GetDefensiveRatingForPlay(true, true) * 1.5 + getSacksRating() * 100 / 80) / 4;
        break;
    case Linebacker:
    case CornerBack:
    case Safety: rating = getDefenseRating(); break;
    case Kicker: rating = getFieldGoalRating() * 100 / 80; break;
    case KickoffReturner: rating = getPuntRating() * 100 / 80; break;
    }
    // Without training nobody but a legend gets past 94, and a legend has at least 93. Training
    // comes on top after that, so it can still lift a man to 99.
    if (!IsLegendary()) rating = std::min(rating, BEST_RATING);
    else if (rating <= BEST_RATING) rating = LEGEND_RATING;
    return std::clamp(rating + GetGeneralTrainingLevel(), 50, 99);
}

// A lineman of 72 is rare, a receiver of 72 sits on the bench: what a man is worth is told by those who start where he does.
int FootballPlayer::GetPlayerRatingForTrade() const {
    // Where starters stand at 85, a man of 80 is worth 67; where they stand at 65, he's worth 87.
    // The order of the table must follow PositionType.
    constexpr int STARTERS[POSITIONS] = {70, 80, 80, 65, 65, 65, 85, 80, 65, 65, 65, 65, 65, 80, 72}, AVERAGE = 72;
    return std::clamp(GetPlayerRating() - STARTERS[playerPosition] + AVERAGE, 0, 99);
}

int FootballPlayer::GetDraftRating() const { return std::max(1, int(Remap(float(GetPlayerRatingForTrade()), 50, 99, 1, 80))); }

float FootballPlayer::GetBasePrice() const { return PlayerLevel == PLAYER_LEVEL_ROOKIE ? float(std::min(5, Potential / 2)) : 1.5f; }

int FootballPlayer::GetPlayerPrice() const {
    constexpr float CHEAP = 12;
    const float rating = float(GetPlayerRating());
    // An elite man of 80 with a base price of 1.5 comes to about 4.2, one of 90 to about 8.4. The
    // curve is lowest near 57, where it dips below zero, so weaker players need the floor in the
    // next line.
    float price = (GetBasePrice() + (rating * rating * 0.0148f - 1.6738f * rating + 46)) * 0.5f;
    if (PlayerLevel > PLAYER_LEVEL_ROOKIE) price = std::max(price, 1.0f);
    if (IsLegendary()) price += 3;
    if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) price += 1;
    if (IsMvp()) price += 1;
    if (playerPosition == Quarterback) price *= 1.5f;
    // The order matters: the cap comes after the quarterback's factor, so no rookie costs more
    // than 12, but before the cuts by position, so a rookie guard costs at most 4.
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE || (CurrentContract && CurrentContract->isMinorTeam)) price = std::min(price, CHEAP);
    if (playerPosition == Guard || playerPosition == Tackle) price /= 3;
    if (playerPosition == KickoffReturner) price /= 5;
    if (playerPosition == Kicker) price *= 0.25f;
    return int(NumberExtensions::RoundHalfToEven(std::max(price, 1.0f)));
}

bool FootballPlayer::IsMvp() const { return std::ranges::count(ListTitles, TITLE_PLAYER_MVP) > 0; }

// As many kinds of training as his ratings make use of.
int FootballPlayer::CountTrainings() const { return isInSpecialTeam() ? 1 : isDefensive() || IsLineman() ? 2 : 3; }

int FootballPlayer::GetGeneralTrainingLevel() const {
    int levels = 0;
    // The number is cast to the enum, so a position with fewer trainings uses the first ones of
    // SportsTrainingType.
    for (int training = 0; training < CountTrainings(); ++training) levels += GetTrainingLevel(SportsTrainingType(training));
    // The average is cut: levels 3, 2 and 2 count as 2.
    return levels / CountTrainings();
}

// A further level of TrainingBonus makes the next one dearer by 55 for a rookie, by 85 for others
// and by 135 for an all-star.
int FootballPlayer::GetNextTrainingLevelPrice() const {
    const int level = std::abs(TrainingBonus);
    const int price = (PlayerLevel + level + 1) * (PlayerLevel == PLAYER_LEVEL_ROOKIE ? 55 : 85);
    return PlayerLevel == PLAYER_LEVEL_ALL_STAR ? price + 50 * level + 1 : price;
}

void FootballPlayer::FinishGame(bool hasTeamWon, const FootballGameStats& game) {
    // Comes before the return, so that a game he sat out counts for his recovery as well.
    RestForInjury(game.HasPlayed);
    if (!game.HasPlayed) return;
    ++SeasonGames;
    addOrRemoveMorale(hasTeamWon ? 10 : -7);
    SeasonFigures += game;
    // Added rather than set, because a negative score may still be waiting from an earlier week.
    lastGameScore += game.GameScore;
}

void FootballPlayer::StartNewWeek() {
    // After -3 nothing is booked and the -3 stays; with 5 in the next game the sum is 2, and that
    // goes to the season. SeasonGamescore therefore never falls here.
    if (lastGameScore > 0) SeasonGamescore += std::exchange(lastGameScore, 0);      // a bad week is made up for first
}

// Who throws, runs and catches is told by what he gained, defenders by what they stopped too, and nobody counts what a lineman does.
double FootballPlayer::GetMeritAtPosition() const {
    if (isDefensive()) return GetPlayerRating() + SeasonFigures.DefenseSacks + 2 * SeasonFigures.DefenseInterceptions;
    return isInSpecialTeam() || IsLineman() ? GetPlayerRating() : SeasonGamescore;
}

void FootballPlayer::UpdatePlayerAfterSeason(bool fromPreSeason) {
    SportsPlayer::UpdatePlayerAfterSeason(fromPreSeason);
    SeasonFigures = {};
    lastGameScore = SeasonGamescore = 0;
    if (!fromPreSeason) {
        // Each year one point of potential becomes ability. As long as some is left he doesn't
        // age, even when he is over 30.
        if (Potential > 0) --Potential, ++PotentialBonus;
        else if (Age > 30) GrowOld();
    }
    if (std::ranges::count(ListTitles, TITLE_PLAYER_ALL_STAR)) PlayerLevel = PLAYER_LEVEL_ALL_STAR;
}

// From 31 on a little each year, from 35 on faster.
void FootballPlayer::GrowOld() {
    PotentialBonus -= Age >= 35 ? 3 : 1;
    // Below 34 a legend keeps his line ratings, and others lose only on a roll of 49 or less. From
    // 34 on everybody loses 5 in all four, while PotentialBonus has gone down in any case.
    if (Age < 34 && (IsLegendary() || RandomExtension::RollD100() > 49)) return;
    for (int* rating : {&offensiveLinePassingRating, &offensiveLineRunningRating, &defensiveLinePassingRating, &defensiveLineRunningRating})
        *rating = std::max(0, *rating - 5);
}

void FootballPlayer::EvolvePlayerIfNeeded() {
    // With fewer than 9 games he stays at his level. One call lifts him by one level at most, so a
    // rookie of 90 becomes normal first.
    if (SeasonGames < 9) return;
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE) PlayerLevel = PLAYER_LEVEL_NORMAL;
    else if (PlayerLevel == PLAYER_LEVEL_NORMAL && GetPlayerRating() >= 86) PlayerLevel = PLAYER_LEVEL_ELITE;
}

void FootballPlayer::AddTitle(int title) {
    SportsPlayer::AddTitle(title);
    // Being a candidate for MVP is enough for the all-star level; other titles are only passed to
    // the base class.
    if (title != TITLE_PLAYER_MVP && title != TITLE_PLAYER_MVP_CANDIDATE) return;
    PlayerLevel = PLAYER_LEVEL_ALL_STAR;
    AddPopularity(2);
}

void FootballPlayer::BecomesAllStar() {
    SportsPlayer::BecomesAllStar();
    // AddTitle doesn't raise the level for this title. UpdatePlayerAfterSeason does so when it
    // finds it in ListTitles.
    AddTitle(TITLE_PLAYER_ALL_STAR);
}

// Passing, distance, running, and how seldom he is caught.
void FootballPlayer::UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int) {
    const auto map = [](int stat, float lowest, float highest) { return Remap(float(stat), 1, 100, lowest, highest); };
    // Attempts and games stay, and the rest is worked out from them. PassingMade comes first,
    // since the yards in the next line are multiplied by it.
    CareerFigures.PassingMade = int(map(stat1, 0.6f, 0.7f) * float(CareerFigures.PassingAttempts));
    CareerFigures.PassingYards = int(map(stat2, 11, 18) * float(CareerFigures.PassingMade));
    CareerFigures.RushingYards = int(map(stat3, 2, 9) * float(CareerFigures.RushingAttempts));
    // Turned round, as a high stat4 means few sacks: 99 gives one a game, 0 gives five.
    CareerFigures.PassingSacks = int(CareerGames * map(100 - stat4, 1, 5));
}
