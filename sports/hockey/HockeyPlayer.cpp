/*
 * Makes a player, rates and prices him, and keeps his record from match to match and year to year.
 * GeneratePlayer invents a career, CalculateBaseStats turns it into rates, and ratings, price and
 * archetype are worked out anew at each call. FinishGame adds to SeasonFigures, and
 * UpdatePlayerAfterSeason moves them into CareerFigures and lets Potential or age do its work.
 * What is read from the season alone, such as SaveSeasonWar, therefore has to come before that
 * move.
 */
#include "HockeyPlayer.h"
#include "HockeyGameConsts.h"
#include "HockeyGameStats.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(HockeyPlayer, Position, LineupPlace, SeasonFigures, CareerFigures, BaseFieldGoalPercentage, BaseGoalieSavesPercentage, BaseAssistsPerGame,
      BaseHitsPerGame, BaseBlocksPerGame, goalieDurability, DefenseRating, HasTrainedDefense, MaxGoals, MaxAssists, MaxBlocks, MaxSaves,
      LastGameScore, ListSeasonWars)

using namespace HockeyGameConsts;
using NumberExtensions::Ratio;

namespace {

constexpr int LEGEND_RATING = 92;

int Skill(double rating) { return int(std::clamp(rating, 0.0, 99.0)); }

}

HockeyPlayer::HockeyPlayer() : goalieDurability(RandomExtension::RollGaussianD100()), DefenseRating(RandomExtension::NextInt(20, 99)) {}

// A career for him to look back on: the better he is, the longer and the richer.
std::shared_ptr<HockeyPlayer> HockeyPlayer::GeneratePlayer(const QString& name, PositionType position, int level, double initialCoeff) {
    const auto player = std::make_shared<HockeyPlayer>();
    player->Name = name;
    player->PlayerLevel = level;
    player->Position = position;

    const auto about = [] { return RandomExtension::NextDouble(0.9, 1.1); };
    const auto talent = [] { return RandomExtension::RollGaussianD100() / 50.0; };
    const double coeff = initialCoeff > 0 ? initialCoeff : player->GetCoeffByLevel();
    const double games = std::trunc((level + 1) * 120 * coeff * about());
    // coeff counts twice, in games and here: at 1.2 a man has 1.2 times the matches and 1.44 times
    // the total, hence 1.2 times the rate per match.
    const auto counted = [&](double perSeason, double share) { return int(games * coeff * share * perSeason / DAYS_IN_SEASON * about()); };
    player->InitialGames = games;

    HockeyFigures& career = player->CareerFigures;
    if (player->IsGoalie()) {
        const int shots = int(games * GOALIE_AVERAGE_SHOTS_AGAINST / DAYS_IN_SEASON * about());
        career.Saves = int(RandomExtension::NextDouble(0.87, 0.94) * shots);
        career.GoalsAgainst = shots - career.Saves;
        career.Wins = int(coeff * GOALIE_AVERAGE_WINS_PERCENTAGE * games);
        career.Loses = int(games) - career.Wins;
    } else if (player->IsDefensivePlayer()) {
        career.Goals = counted(DEFENSE_AVERAGE_GOALS, 1);
        career.Assists = counted(DEFENSE_AVERAGE_ASSISTS, talent());
        career.Shots = counted(DEFENSE_AVERAGE_SHOTS, 1);
        career.Blocks = counted(DEFENSE_AVERAGE_BLOCKS, talent());
        career.Hits = counted(DEFENSE_AVERAGE_HITS, 1);
    } else {
        career.Goals = counted(OFFENSE_AVERAGE_GOALS, talent());
        career.Assists = counted(OFFENSE_AVERAGE_ASSISTS, talent());
        // Goals and shots have separate talent rolls; without this floor a lucky scorer with few
        // shots could have more goals than shots.
        career.Shots = std::max(counted(OFFENSE_AVERAGE_SHOTS, talent()), SHOTS_PER_GOAL * career.Goals);
        career.Blocks = counted(OFFENSE_AVERAGE_BLOCKS, talent());
        career.Hits = counted(OFFENSE_AVERAGE_HITS, 1);
        const double faceoffs = coeff * OFFENSE_FACEOFF_NUMBER / DAYS_IN_SEASON * games;
        career.FaceoffWins = int(coeff * faceoffs * OFFENSE_FACEOFF_CENTER_PERCENTAGE);
        // A high coeff can push the wins above all faceoffs taken, and losses must not turn
        // negative.
        career.FaceoffLosses = std::max(0, int(faceoffs) - career.FaceoffWins);
    }
    career.PenaltiesTime = RandomExtension::RollGaussianD100();
    player->CalculateBaseStats();
    return player;
}

// Who never shot is taken for an average man.
void HockeyPlayer::CalculateBaseStats() {
    // A later call works the rates out from the figures again and so wipes out what GrowOld and
    // TrainDefense have changed.
    const HockeyFigures all = AllFigures();
    BaseFieldGoalPercentage = all.Shots == 0 ? AVERAGE_SHOOTING_PERCENTAGE : all.ShootingPercentage();
    BaseAssistsPerGame = GetPerGame(&HockeyFigures::Assists);
    BaseHitsPerGame = GetPerGame(&HockeyFigures::Hits);
    BaseBlocksPerGame = GetPerGame(&HockeyFigures::Blocks);
    if (IsGoalie()) BaseGoalieSavesPercentage = all.SavePercentage();
    if (IsLegendary()) DefenseRating = RandomExtension::NextInt(80, 99);
}

// An average shooter gets 50, and each hundredth above the average adds 5.
int HockeyPlayer::GetShootingRating() const { return Skill((BaseFieldGoalPercentage - AVERAGE_SHOOTING_PERCENTAGE) * 500 + 50); }
int HockeyPlayer::GetAssistsRating() const { return Skill(BaseAssistsPerGame * 160); }
int HockeyPlayer::GetBlocksRating() const { return Skill(BaseBlocksPerGame * 80); }
int HockeyPlayer::GetHitsRating() const { return Skill(BaseHitsPerGame * 45); }

int HockeyPlayer::GetDefenseRating() const {
    // Hits count only where they exceed blocks: 1 block and 2 hits a match make 0.8 + 0.4 = 1.2, 1
    // block and no hits make 1.
    const double x = (BaseBlocksPerGame * 0.8 + std::max(BaseBlocksPerGame, BaseHitsPerGame) * 0.2) * DAYS_IN_SEASON;
    // x = 100 gives 94.88 - 24 + 0.79, cut to 71. The curve is highest near x = 198, at 94.
    const int rating = Skill(0.9488 * x - 0.0024 * x * x + 0.7901);
    return IsLegendary() ? std::max(rating, LEGEND_RATING) : rating;
}

int HockeyPlayer::GetGoalieSavesRating() const {
    const double percent = BaseGoalieSavesPercentage * 100;
    return Skill((0.1781 * percent * percent - 28.374 * percent + 1193.6) * 0.8);
}

// Defencemen for what they block, goalkeepers for what they stop, forwards for their points. A prospect has yet to show it.
int HockeyPlayer::GetDraftRating() const {
    constexpr int BEST = 80;
    const double rating = IsGoalie() ? (0.8 * GetGoalieDurabilityRating() + GetGoalieSavesRating()) * 0.5
                                     : (GetShootingRating() + GetBlocksRating() + GetAssistsRating() + GetDefenseDraftRating()) / 4 * 1.1;
    return std::min(BEST, int(rating));
}

int HockeyPlayer::GetPlayerRating() const {
    constexpr int POTENTIAL_TAKES = 2;
    double rating = 0;
    if (IsDefensivePlayer()) {
        rating = 0.15 * GetDefenseRating() + 36 + 20 * BaseBlocksPerGame + 0.1 * GetShootingRating();
    } else if (IsGoalie()) {
        rating = (0.9 * GetGoalieSavesRating() + 0.1 * GetGoalieDurabilityRating()) * 1.25;
    } else {
        // Guards the division below; a forward without a match is the one case that leaves the
        // range of 60 to 99.
        if (PlayedGames() == 0) return 0;
        const double points = (SeasonFigures.Points() + CareerFigures.Points()) / PlayedGames() * DAYS_IN_SEASON;
        rating = 0.2845 * points + 0.0008 * points * points + 61;
    }
    rating -= POTENTIAL_TAKES * Potential;
    // Comes after the deduction, so that Potential can't press a legend below 92.
    if (IsLegendary()) rating = std::max<double>(rating, LEGEND_RATING);
    return int(std::clamp(rating, 60.0, 99.0));
}

HockeyPlayer::PlayerType HockeyPlayer::GetPlayerArchetype() const {
    if (Age <= 21 && GetPlayerRating() > 80) return YoungTalent;
    const int shooting = GetShootingRating(), assists = GetAssistsRating(), defence = GetDefenseDraftRating();
    if (IsOffensivePlayer()) {
        // The order decides: a forward with 80 for shooting and 70 for assists ends here and not
        // as EliteShooter.
        if (shooting > 75) return SharpShooter;
        if (shooting > 55 && assists > 55) return EliteShooter;
        if (assists > 65) return ShotCreator;
        if (defence > 60) return DefendingForward;
    }
    if (GetBlocksRating() > 60) return DefendingForward;
    if (!IsDefensivePlayer()) return NoType;
    return defence > 60 ? EliteDefender : shooting > 60 ? WildcardDefender : NoType;
}

int HockeyPlayer::GetPlayerPrice() const {
    const auto holds = [&](std::initializer_list<int> titles) { return std::ranges::find_first_of(ListTitles, titles) != ListTitles.end(); };
    const double rating = GetPlayerRating();
    // A rating of 90 gives 119.88 - 150.64 + 46 = 15.24 before the base price; one of 60 gives
    // -1.15, hence the floor of 0 at the end.
    double price = 0.0148 * rating * rating - 1.6738 * rating + 46 + GetBasePrice();
    if (PlayerLevel > PLAYER_LEVEL_ROOKIE) price = std::max(price, 1.0);
    // Only the highest title pays: an MVP who is also an all-star adds 5, not 8.
    price += IsMvp() ? 5 : holds({TITLE_MVP_CANDIDATE, TITLE_ALL_STAR, TITLE_ROOKIE_YEAR}) ? 3 : holds({TITLE_POSITION_YEAR}) ? 2 : 0;
    if (IsLegendary()) price += 2;
    if (IsGoalie()) price *= 0.5;
    else if (IsDefensivePlayer() && price > 24) price *= 0.8;
    return int(NumberExtensions::RoundHalfToEven(std::max(0.0, price)));
}

bool HockeyPlayer::IsMvp() const { return std::ranges::count(ListTitles, TITLE_MVP) > 0; }

int HockeyPlayer::GetGeneralTrainingLevel() const {
    return IsGoalie() ? TrainingBonus : (TrainingBonus + TrainingBonusStats2 + TrainingBonusStats3 + TrainingBonusStats4) / 4;
}

int HockeyPlayer::GetNextTrainingLevelPrice() const {
    const int level = std::abs(TrainingBonus);
    int price = (PlayerLevel + level) * 100 + 100;
    if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) price += 60 * level + 1;
    if (IsLegendary()) price += 75 * level + 1;
    return price;
}

void HockeyPlayer::TrainDefense(bool forceTraining) {
    constexpr double BLOCKS_LEARNT = 0.2;
    // exchange sets the mark and tells whether it was set before. Forced training never gets that
    // far, so it can be repeated and leaves the voluntary course open.
    if (!forceTraining && std::exchange(HasTrainedDefense, true)) return;
    DefenseRating += 10;
    BaseBlocksPerGame += BLOCKS_LEARNT;
}

// 45 gives 81 + 100 = 181, raised to 300; 75 gives 2287; from 90 on it is 7000.
int HockeyPlayer::GetDefenseTrainingPrice() const { return std::clamp(int(std::pow(3, std::clamp(DefenseRating / 10, 0, 10))) + 100, 300, 7000); }

void HockeyPlayer::FinishGame(bool hasTeamWon, const HockeyGameStats& game) {
    addOrRemoveMorale(hasTeamWon ? 10 : -10);
    RestForInjury(game.HasPlayed);
    if (IsGoalie()) changeEnergy(goalieDurability);
    // The bench shares morale and injury time but rests, and nothing below counts for it.
    if (!game.HasPlayed) return addOrRemoveEnergy(15);

    ++SeasonGames;
    addOrRemoveMorale(game.GetGameSuccess());
    addOrRemoveEnergy(IsGoalie() ? goalieDurability / 10 - 10 : -1);
    // Comes before CountGoalieGame, which compares tonight with a season that already includes it.
    SeasonFigures += game;
    if (game.Goals >= 3) ++SeasonFigures.HatTricks;
    if (IsGoalie()) CountGoalieGame(hasTeamWon, game);
    const auto keepBest = [](int& best, int now) { best = std::max(best, now); };
    // Keeps the maximum since the last reset to 0, so a score below zero leaves no trace.
    keepBest(LastGameScore, game.GetGameScore());
    keepBest(MaxGoals, game.Goals);
    keepBest(MaxAssists, game.Assists);
    keepBest(MaxBlocks, game.Blocks);
    keepBest(MaxSaves, game.Saves);
}

void HockeyPlayer::CountGoalieGame(bool hasTeamWon, const HockeyGameStats& game) {
    constexpr int QUIET_NIGHT = 20;
    ++(hasTeamWon ? SeasonFigures.Wins : SeasonFigures.Loses);
    if (game.GoalsAgainst == 0) ++SeasonFigures.Shutouts;
    const double stopped = game.GoalsAgainst == 0 ? 1 : game.SavePercentage();
    // In his first match of a season 27 of 30 is no quality start, as the season rate is the same
    // 0.9; 17 of 19 is, being above 0.885 on fewer than 20 shots.
    if (stopped > SeasonFigures.SavePercentage() || (game.ShotsAgainst() < QUIET_NIGHT && stopped > 0.885)) ++SeasonFigures.QualityStarts;
    else if (stopped < 0.85) ++SeasonFigures.ReallyBadStarts;
}

void HockeyPlayer::UpdatePlayerAfterSeason(bool fromPreSeason) {
    SportsPlayer::UpdatePlayerAfterSeason(fromPreSeason);
    // exchange empties the season as it is added, so that AllFigures counts nothing twice.
    CareerFigures += std::exchange(SeasonFigures, {});
    LastGameScore = 0;
    if (!fromPreSeason) {
        // One point a year, worth 2 in GetPlayerRating; until it is used up, age takes nothing
        // from him.
        if (Potential > 0) --Potential;
        else if (Age > 30) GrowOld();
    }
    if (std::ranges::count(ListTitles, TITLE_ALL_STAR)) PlayerLevel = PLAYER_LEVEL_ALL_STAR;
}

// Hands and legs get slower from 31 on, faster so from 35 on.
void HockeyPlayer::GrowOld() {
    const bool isVeteran = Age > 34;
    const auto lose = [](double& rate, double loss) { rate = std::max(0.0, rate - loss); };
    // 0.02 is 10 points of shooting rating, and 0.3 blocks are 24 points of blocks rating.
    lose(BaseFieldGoalPercentage, isVeteran ? 0.02 : 0.01);
    lose(BaseGoalieSavesPercentage, isVeteran ? 0.02 : 0.01);
    lose(BaseBlocksPerGame, isVeteran ? 0.3 : 0.2);
    // Below 34 a legend is spared, and the others lose in about half the years.
    if (Age > 33 || (!IsLegendary() && RandomExtension::RollD100() < 50)) DefenseRating -= 5;
    DefenseRating = std::max(10, DefenseRating);
}

void HockeyPlayer::EvolvePlayerIfNeeded() {
    if (SeasonGames < 26) return;
    // A rookie only gets to normal in this call, however good he was; elite takes another.
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE) PlayerLevel = PLAYER_LEVEL_NORMAL;
    else if (SeasonGames >= 33 && GetSeasonPs() > 5) PlayerLevel = PLAYER_LEVEL_ELITE;
}

void HockeyPlayer::BecomesAllStar() {
    SportsPlayer::BecomesAllStar();
    // PlayerLevel follows only in UpdatePlayerAfterSeason, which looks for this title.
    AddTitle(TITLE_ALL_STAR);
}

double HockeyPlayer::GetPerGame(int HockeyFigures::*figure) const { return Ratio(SeasonFigures.*figure + CareerFigures.*figure, PlayedGames()); }

double HockeyPlayer::GetOps(const HockeyFigures& figures) {
    constexpr double GOALS_CREATED = 0.5329341317365269;
    return (figures.Goals + 0.5 * figures.Assists) * GOALS_CREATED / 5;
}

// What his club usually lets in, and what it let in while he was on the ice.
double HockeyPlayer::GetDps(const HockeyFigures& figures, double games) const {
    constexpr double GOALS_AGAINST_A_GAME = 194.35 / DAYS_IN_SEASON, SHARE = 5 / 7.0, GOALS_PER_POINT = 3.89;
    const double goalsAgainst = games * GOALS_AGAINST_A_GAME, duty = (IsOffensivePlayer() ? 1 : 2) / 24.0;
    // A full season at +10 gives a forward 4.13 - 2.28 = 1.85 goals, so 1.42 points; a
    // defenceman's double duty gives 5.98 goals and 4.61 points.
    const double prevented = goalsAgainst * SHARE * duty * 5 / 7 + SHARE / 7 * (figures.PlusMinus() - goalsAgainst / 6);
    return std::max(0.0, prevented / GOALS_PER_POINT * 3);
}

// Goals that an average man would have let in, and he didn't.
double HockeyPlayer::GetGps(const HockeyFigures& figures) {
    constexpr double GOALS_PER_SHOT = 19 / 12.0 / 0.4494 * 0.0421, GOALS_PER_POINT = 3.89;
    // 1000 shots and 90 goals give (148.3 - 90) / 3.89 / 9, about 1.67. Unlike GetDps this may go
    // below zero.
    return (figures.ShotsAgainst() * GOALS_PER_SHOT - figures.GoalsAgainst) / GOALS_PER_POINT / 9;
}

double HockeyPlayer::GetPs(const HockeyFigures& figures, double games) const {
    return IsGoalie() ? GetGps(figures) : GetOps(figures) + GetDps(figures, games);
}

double HockeyPlayer::GetSeasonWar(int games) const {
    constexpr double REPLACEMENT = 2.73 / DAYS_IN_SEASON * 0.8;
    return (GetSeasonPs() - games * REPLACEMENT) * 0.5;
}

// Measured against a full season even for a man who missed matches, so absence lowers the value.
void HockeyPlayer::SaveSeasonWar() { ListSeasonWars.push_back(GetSeasonWar(DAYS_IN_SEASON)); }
