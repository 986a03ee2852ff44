/*
 * Follows a player from his creation to his decline. At the centre are his base rates per match:
 * GeneratePlayer rolls them, CalculateBaseStats derives them from career totals, and
 * UpdateFromFranchisePlayer works them out backwards from trained skills. The skill ratings, the
 * overall rating and through it the price are computed from them on each call. FinishGame adds a
 * match to the season's figures, and UpdatePlayerAfterSeason moves those into the career and ages
 * him.
 */
#include "BasketballPlayer.h"
#include "BasketGameStats.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "Saved.h"

#include <array>

SAVED(BasketballPlayer, Position, SeasonStartedGames, SeasonFigures, CareerFigures, BasePointsPerGame, BaseFieldGoalPercentage,
      Base3FieldGoalPercentage, BaseFreeThrowsPercentage, BaseOffenseReboundsPerGame, BaseDefenseReboundsPerGame, BaseAssistsPerGame,
      BaseStealsPerGame, BaseBlocksPerGame, BaseTurnoversPerGame, DefenseRating, PotentialBonus, HasTrainedDefense, LastGameScore)
UNSAVED(BasketballPlayer, ListSeasonWars)

using NumberExtensions::Ratio;

namespace {

// An average man's, in a match.
constexpr float LEAGUE_ASSISTS = 1.7142857f, LEAGUE_REBOUNDS = 3.125f, LEAGUE_STEALS = 0.6f, LEAGUE_BLOCKS = 0.3f, LEAGUE_TURNOVERS = 1.1f,
                LEAGUE_FREE_THROWS = 0.755f;
constexpr float LEAST_VARIATION = 0.9f, MOST_VARIATION = 1.1f, ROOKIE_COEFF = 0.85f, ELITE_COEFF = 1.1f;
constexpr float CENTRES_THREES = 0.6f;
constexpr double FEWEST_ASSISTS = 0.1;
constexpr int LEGEND_RATING = 98, MAX_RATING = 96, ALL_STAR_RATING = 80;

// What a rate is worth as a skill.
double RatePoints(double points) { return 5.3196 * points - 0.0709 * points * points + 0.5612; }
// Rises over its whole range, which FindRate relies on; 10 rebounds a match give 78. RatePoints
// rises only up to about 37.5 points, so a search in it must not begin higher.
double RateRebounds(double rebounds) { return 0.011 * rebounds * rebounds * rebounds - 0.6421 * rebounds * rebounds + 13.455 * rebounds - 2.931; }

// And the other way round: the rate that shows as this skill.
double FindRate(int skill, double most, double (*rate)(double)) {
    // Halves the interval forty times. What lies at low is always too little; high is either
    // enough or still the given maximum, which is the answer when no rate reaches the skill.
    double low = 0, high = most;
    for (int step = 0; step < 40; ++step) {
        // Aims half a point above the skill, because the ratings cut off their fractions: aiming
        // at 78 itself could come back as 77.
        const double middle = (low + high) / 2;
        (rate(middle) < skill + 0.5 ? low : high) = middle;
    }
    return high;
}

// Point guards steal, big men block.
double UsualSteals(int position) { return (position == BasketballPlayer::PointGuard ? 2 : 1) * LEAGUE_STEALS; }
// That is 1.5 for a power forward, 2.1 for a centre and 0.3 for the rest.
double UsualBlocks(int position) { return LEAGUE_BLOCKS * (position == BasketballPlayer::PowerForward ? 5 : position == BasketballPlayer::Center ? 7 : 1); }

double About() { return RandomExtension::NextDouble(LEAST_VARIATION, MOST_VARIATION); }

}

BasketballPlayer::BasketballPlayer() : DefenseRating(RandomExtension::NextInt(10, 60)) {}

// Nobody knows what a rookie will be worth.
double BasketballPlayer::GetCoeffByLevel() const {
    if (PlayerLevel == PLAYER_LEVEL_ELITE) return ELITE_COEFF;
    if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) return 1.15;
    if (PlayerLevel != PLAYER_LEVEL_ROOKIE) return 1;
    // Rolled anew on each call, so a caller has to keep the result: GeneratePlayer takes it once
    // and applies it to all of a man's rates.
    const int roll = RandomExtension::NextInt(0, 100);
    if (roll < 20) return ROOKIE_COEFF;
    if (roll < 40) return RandomExtension::NextDouble(ROOKIE_COEFF, ELITE_COEFF);
    return roll < 70 ? 1 : roll < 90 ? 1.1 : 1.15;
}

// Small men pass and steal, tall ones take rebounds and block.
std::shared_ptr<BasketballPlayer> BasketballPlayer::GeneratePlayer(const QString& name, PositionType position, int level, double initialCoeff) {
    const auto player = std::make_shared<BasketballPlayer>();
    player->Name = name;
    player->PlayerLevel = level;
    player->Position = position;
    // Anything below 0.1, such as 0, asks for a coefficient by level. PlayerLevel must be set by
    // now, as GetCoeffByLevel reads it.
    const double coeff = initialCoeff < 0.1 ? player->GetCoeffByLevel() : initialCoeff;
    // Level 2 with both factors at 1 has 180 matches behind him. The career totals below are all
    // built on this number.
    const double games = player->InitialGames = std::trunc((level + 1) * 60 * coeff * About());
    const double shots = About();

    player->BaseFieldGoalPercentage = coeff * About() * LEAGUE_TWO_POINTS;
    player->Base3FieldGoalPercentage = coeff * About() * LEAGUE_THREE_POINTS;
    // With both factors at 1, position 2 gets (4 - 2) * 1.714 = 3.43 assists; position 4 comes to
    // 0 and is lifted to the minimum.
    player->BaseAssistsPerGame = std::max(FEWEST_ASSISTS, (coeff * About() * 4 - int(position)) * LEAGUE_ASSISTS + (position == PointGuard ? 0.5 : 0));
    // The defensive share is rolled once, so that the two parts below add up to the whole. With
    // both factors at 1, position 4 takes 12.5 rebounds.
    const double rebounds = coeff * About() * (position == PointGuard ? 0.5 : int(position)) * LEAGUE_REBOUNDS, defensive = RandomExtension::NextDouble(0.6, 0.9);
    player->BaseOffenseReboundsPerGame = rebounds * (1 - defensive);
    player->BaseDefenseReboundsPerGame = rebounds * defensive;
    player->BaseStealsPerGame = coeff * About() * UsualSteals(position);
    player->BaseBlocksPerGame = coeff * About() * UsualBlocks(position);
    player->BaseTurnoversPerGame = coeff * About() * LEAGUE_TURNOVERS;
    const double hands = position == ShootingGuard ? 1.05 : position == Center ? 0.9 : 1;
    player->BaseFreeThrowsPercentage = std::min(0.95, hands * coeff * About() * LEAGUE_FREE_THROWS);

    BasketballFigures& career = player->CareerFigures;
    // From here on the career is made to fit the rates, not the other way round. Field goals are
    // twos only, threes are counted apart. 180 matches with both factors at 1 give 2160 attempts.
    career.FieldGoalsAttempts = int(coeff * 12 * shots * games);
    career.FieldGoalsMade = int(player->BaseFieldGoalPercentage * career.FieldGoalsAttempts);
    // Position 1 starts from 2.8 attempts a match, position 4 from 0.7, before the rolls.
    double threes = (5 - position) * 0.7 * About();
    if (position <= ShootingGuard) threes *= RandomExtension::NextDouble(1, 2);
    career.ThreePointersAttempts = int(threes * games);
    career.ThreePointersMade = int(player->Base3FieldGoalPercentage * career.ThreePointersAttempts);
    career.OffensiveRebounds = int(games * player->BaseOffenseReboundsPerGame);
    career.DefensiveRebounds = int(games * player->BaseDefenseReboundsPerGame);
    career.Assists = int(games * player->BaseAssistsPerGame);
    career.Steals = int(games * player->BaseStealsPerGame);
    career.Blocks = int(games * player->BaseBlocksPerGame);
    career.Turnovers = int(games * player->BaseTurnoversPerGame);
    career.FreeThrowsAttempts = int(RandomExtension::NextDouble(0.15, 0.25) * career.FieldGoalsAttempts);
    career.FreeThrowsMade = int(player->BaseFreeThrowsPercentage * career.FreeThrowsAttempts);
    // These two come last: the defence bonus needs steals and blocks, and the points per match are
    // taken from the career figures just filled in.
    player->InitDefenseRating();
    player->BasePointsPerGame = player->GetCareerPtsPerGame();
    return player;
}

void BasketballPlayer::InitDefenseRating() {
    const auto bonus = [](double rate) { return rate >= 2 ? 20 : rate > 1 ? 10 : 0; };
    // Adds to the rating as it stands, so a second call would give the bonuses again. A man at 45
    // with 2.1 blocks and 0.6 steals ends at 65; a rate of exactly 1 earns nothing.
    DefenseRating = std::min(99, DefenseRating + bonus(BaseStealsPerGame) + bonus(BaseBlocksPerGame));
}

void BasketballPlayer::CalculateBaseStats() {
    // CareerFigures and InitialGames must both be set beforehand and cover the same matches.
    const auto perGame = [&](int figure) { return Ratio(figure, InitialGames); };
    BasePointsPerGame = GetCareerPtsPerGame();
    BaseFieldGoalPercentage = CareerFigures.FieldGoalPercentage();
    Base3FieldGoalPercentage = CareerFigures.ThreePointersPercentage();
    BaseFreeThrowsPercentage = CareerFigures.FreeThrowsPercentage();
    BaseAssistsPerGame = perGame(CareerFigures.Assists);
    BaseStealsPerGame = perGame(CareerFigures.Steals);
    BaseBlocksPerGame = perGame(CareerFigures.Blocks);
    BaseOffenseReboundsPerGame = perGame(CareerFigures.OffensiveRebounds);
    BaseDefenseReboundsPerGame = perGame(CareerFigures.DefensiveRebounds);
    BaseTurnoversPerGame = perGame(CareerFigures.Turnovers);
    InitDefenseRating();
}

// 20 points a match give 78.
int BasketballPlayer::GetShootingRating() const { return int(std::min(99.0, RatePoints(BasePointsPerGame))); }

// A centre who hits threes is rated for it, but not as highly as those who live by them.
int BasketballPlayer::Get3PtsShootingRating() const {
    // An average shooter gets 70, and each percentage point above that is worth 3 more. Five
    // points above make about 85, of which a centre keeps 51.
    const int rating = int((Base3FieldGoalPercentage - LEAGUE_THREE_POINTS) * 300 + 70);
    return std::min(99, Position == Center ? int(rating * CENTRES_THREES) : rating);
}

int BasketballPlayer::GetReboundsRating() const {
    return std::min(99, int(RateRebounds(BaseOffenseReboundsPerGame + BaseDefenseReboundsPerGame)));
}

// 5 assists a match give 70, and from 7.9 on it is 99.
int BasketballPlayer::GetPassingRating() const { return int(std::min(99.0, 10 * BaseAssistsPerGame + 20)); }

// His best three skills count, defence a little; what he has yet to learn takes a point each.
int BasketballPlayer::GetPlayerRating() const {
    std::array skills = {GetShootingRating(), Get3PtsShootingRating(), GetPassingRating(), GetReboundsRating()};
    std::ranges::sort(skills, std::greater());
    // The weakest of the four skills is dropped. Skills of 80, 70, 60 and 40 with a defence of 50
    // make 71.5, then 28.6 + 55, and so 83.
    double rating = std::floor((0.5 * skills[0] + 0.25 * skills[1] + 0.15 * skills[2] + 0.1 * GetDefenseRating()) * 0.4 + 55);
    rating += BasePointsPerGame > 30 ? 5 : BasePointsPerGame > 25 ? 3 : BasePointsPerGame > 20 ? 2 : 0;
    // Legends get at least 98, others at most 96 at this point.
    rating = IsLegendary() ? std::max<double>(LEGEND_RATING, rating) : std::min<double>(MAX_RATING, rating);
    if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) rating = std::max<double>(ALL_STAR_RATING, rating);
    // Training comes after those limits, so it can carry even an ordinary man past 96. An 86 with
    // 2 trained and 6 to learn shows as 82.
    return std::clamp(int(rating) + TrainingBonus - Potential, 60, 99);
}

bool BasketballPlayer::HasOneOf(std::initializer_list<int> titles) const {
    return std::ranges::find_first_of(ListTitles, titles) != ListTitles.end();
}

int BasketballPlayer::GetPlayerPrice() const {
    constexpr float MAX_PRICE_OF_THE_YOUNG = 20;
    const double rating = GetPlayerRating();
    // The curve is lowest near 59 and ratings begin at 60, so a better man always costs more: on
    // top of the base price, 80 adds about 9 and 90 about 22.
    float price = float(GetBasePrice() + 0.0251 * rating * rating - 2.9802 * rating + 86.774);
    if (PlayerLevel > PLAYER_LEVEL_ROOKIE) price = std::max(price, 1.0f);
    // Only the best group of titles counts; they are not added up.
    price += IsMvp() ? 5 : HasOneOf({TITLE_MVP_CANDIDATE, TITLE_ALL_STAR, TITLE_ROOKIE_YEAR}) ? 3 : HasOneOf({TITLE_DEFENDER_YEAR, TITLE_POSITION_YEAR}) ? 2 : 0;
    if (IsLegendary()) price += 2;
    // The cap comes after the extras, so no title lifts a rookie or a minor league contract above
    // it.
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE || (CurrentContract && CurrentContract->isMinorTeam)) price = std::min(price, MAX_PRICE_OF_THE_YOUNG);
    return int(NumberExtensions::RoundHalfToEven(std::max(0.0f, price)));
}

int BasketballPlayer::GetNextTrainingLevelPrice() const {
    const int level = std::abs(TrainingBonus);
    // Level 2 with a bonus of 3 pays 220 + 300 + 100 = 620 before the surcharges below. The bonus
    // counts by its size, whatever its sign.
    int price = 110 * PlayerLevel + 100 * level + 100;
    if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) price += 150 * level + 1;
    if (IsLegendary()) price += 100 * level + 1;
    return price;
}

void BasketballPlayer::TrainDefense(bool force) {
    // Without force it works once: the exchange sets the mark and tells whether it was there
    // already. A forced training neither reads nor sets it.
    if (!force && std::exchange(HasTrainedDefense, true)) return;
    DefenseRating += 10;
}

// Goes by whole tens: up to 49 the floor of 300 holds, 50 costs 343, 80 costs 6661, and from 90 on
// it is 7000.
int BasketballPlayer::GetDefenseTrainingPrice() const { return std::clamp(int(std::pow(3, std::clamp(DefenseRating / 10, 0, 10))) + 100, 300, 7000); }

// Who has scored before in his life begins with a little more.
int BasketballPlayer::GetFirstGameEnergy() const {
    // An Energy of 60 begins a match with 90 if the maximum allows it. The extra 10 is added after
    // that limit and may exceed it.
    return std::min(GetMostGameEnergy(), int(1.5 * Energy)) + (CareerFigures.Points() > 20 ? 10 : 0);
}

void BasketballPlayer::FinishGame(bool hasTeamWon, const BasketGameStats& game) {
    constexpr int TIRED = 40, FRESH = 80;
    const bool hasPlayed = game.HasPlayed();
    addOrRemoveMorale(hasTeamWon ? 10 : -10);
    if (hasPlayed) {
        ++SeasonGames;
        // Between 40 and 80 at the end a match costs nothing; a man who stayed on the bench
        // recovers 25.
        addOrRemoveEnergy(game.GameEnergy < TIRED ? -3 : game.GameEnergy > FRESH ? 2 : 0);
    } else addOrRemoveEnergy(25);
    RestForInjury(hasPlayed);
    SeasonStartedGames += game.IsStarter;
    // Holds the best game of the season, not the latest, until UpdatePlayerAfterSeason sets it
    // back to 0.
    LastGameScore = std::max(LastGameScore, game.GameSuccess);
    SeasonFigures += game;
}

// Each year the young turn some of their potential into progress; from 31 on everybody loses a step.
void BasketballPlayer::UpdatePlayerAfterSeason(bool fromPreSeason) {
    SportsPlayer::UpdatePlayerAfterSeason(fromPreSeason);
    SeasonStartedGames = LastGameScore = 0;
    // Moves and empties the season in one step, so its figures cannot enter the career twice.
    CareerFigures += std::exchange(SeasonFigures, {});
    BaseAssistsPerGame = std::max(FEWEST_ASSISTS, BaseAssistsPerGame);
    // Potential is used up first, even by a man over 30; his rates begin to fall only when none is
    // left.
    if (Potential >= 1) {
        --Potential;
        ++PotentialBonus;
    } else if (Age > 30) {
        BaseFieldGoalPercentage -= 0.01;
        Base3FieldGoalPercentage -= 0.01;
        DefenseRating -= 5;
    }
}

void BasketballPlayer::EvolvePlayerIfNeeded() {
    // Counts the running season, so it has to be called before UpdatePlayerAfterSeason empties the
    // figures. A rookie with 26 matches moves up one step only, however well he played, because
    // the test for the elite is in the other branch.
    if (SeasonGames < 26) return;
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE) PlayerLevel = PLAYER_LEVEL_NORMAL;
    else if (SeasonGames >= 61 && (GetSeasonPtsPerGame() > 20 || GetSeasonReboundsPerGame() > 10 || GetSeasonAssistsPerGame() > 8))
        upgradePlayerLevel(PLAYER_LEVEL_ELITE);
}

void BasketballPlayer::AddTitle(int title) {
    SportsPlayer::AddTitle(title);
    if (title == TITLE_MVP) Popularity += 2;
    else if (title == TITLE_CUP_MVP || title == TITLE_MVP_CANDIDATE) ++Popularity;
}

void BasketballPlayer::BecomesAllStar() {
    SportsPlayer::BecomesAllStar();
    AddTitle(TITLE_ALL_STAR);
}

// What he has trained makes his rates, so that everybody sees him as he is. From 31 on his legs take a shot in a hundred each year.
void BasketballPlayer::UpdateFromFranchisePlayer(int shooting, int threes, int rebounds, int passing, int defense) {
    constexpr int GOOD = 75, BEST = 99, MOST_POINTS = 37, MOST_REBOUNDS = 25, YOUNG = 30, OLD = 32;
    constexpr double PER_POINT = 0.003, OFFENSIVE = 0.25;
    const int lostWithAge = 2 * std::max(0, Age - OLD);
    // Cut to 99 before age is taken off: at 35 everybody loses 6, so even a 120 ends at 93. The
    // floor of 1 keeps the formulas below on positive skills.
    for (int* skill : {&shooting, &threes, &rebounds, &passing, &defense}) *skill = std::max(1, std::min(BEST, *skill) - lostWithAge);
    BasePointsPerGame = FindRate(shooting, MOST_POINTS, RatePoints);
    // A shooting skill of 85 adds 0.03 to the average; at 33 age takes the same 0.03 away again.
    BaseFieldGoalPercentage = LEAGUE_TWO_POINTS + PER_POINT * (shooting - GOOD) - 0.01 * std::max(0, Age - YOUNG);
    BaseFreeThrowsPercentage = LEAGUE_FREE_THROWS + PER_POINT * (shooting - GOOD);
    // The reverse of Get3PtsShootingRating. A centre's rating is cut to a whole number twice
    // there, which can cost him more than half a point, hence 0.7: a 60 becomes 101.17, is cut to
    // 101, and times 0.6 shows as 60 again.
    Base3FieldGoalPercentage = LEAGUE_THREE_POINTS + ((threes + 0.7) / (Position == Center ? CENTRES_THREES : 1) - 70) / 300;
    const double caught = FindRate(rebounds, MOST_REBOUNDS, RateRebounds);
    BaseOffenseReboundsPerGame = OFFENSIVE * caught;
    BaseDefenseReboundsPerGame = caught - BaseOffenseReboundsPerGame;
    // The reverse of GetPassingRating: 70 becomes 5.05 assists, which shows as 70.
    BaseAssistsPerGame = (passing + 0.5 - 20) / 10;
    // A defence of 75 gives the usual rate of his position, 90 gives 1.2 times as much.
    BaseStealsPerGame = UsualSteals(Position) * defense / GOOD;
    BaseBlocksPerGame = UsualBlocks(Position) * defense / GOOD;
    DefenseRating = defense - 20;
}

double BasketballPlayer::GetSeasonPerGame(int figure) const { return Ratio(figure, SeasonGames); }
double BasketballPlayer::GetPerGame(int figure) const { return Ratio(figure, PlayedGames()); }

double BasketballPlayer::GetSeasonEfficiency() const {
    const auto& f = SeasonFigures;
    // Each attempt is taken off again at the end, so a made three nets 3, a two 2, a free throw 1,
    // and a miss costs 1.
    return GetSeasonPerGame(f.Rebounds() + 4 * f.ThreePointersMade + 2 * f.FreeThrowsMade + 3 * f.FieldGoalsMade + f.Assists + f.Steals + f.Blocks -
                            f.Shots() - f.FreeThrowsAttempts - f.Turnovers);
}

double BasketballPlayer::GetMvpEfficiency() const {
    const auto& f = SeasonFigures;
    const int missed = f.Shots() - f.FieldGoalsMade - f.ThreePointersMade + f.FreeThrowsAttempts - f.FreeThrowsMade;
    // Misses cost a point here too, but a rebound counts only half: 8 of them are worth 4.
    return Ratio(0.5 * f.Rebounds() + f.Points() + f.Assists + f.Steals + f.Blocks - missed - f.Turnovers, SeasonGames);
}
