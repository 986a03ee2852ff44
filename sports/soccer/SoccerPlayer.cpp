/*
 * Creates soccer players and carries them through games, seasons, training and age. The stored
 * ratings are raw; the getters add training and, if asked, take off the injury malus, and the
 * overall rating and both prices are built on them. FinishGame adds one game to the season
 * counters, which UpdatePlayerAfterSeason moves to the career totals, so whatever judges a season
 * must run before that. Potential is rating held back at creation and given back point by point.
 */
#include "SoccerPlayer.h"
#include "ListExtensions.h"
#include "NumberExtensions.h"
#include "Saved.h"
#include "ScoutingEngine.h"
#include "SoccerBadges.h"
#include "SoccerGameConsts.h"
#include "SoccerGameStats.h"

SAVED(SoccerPlayer, LegendaryTiers, Position, PreferredWing, CurrentLineupPosition, CurrentLineupWing, ShootingRating, PassingRating,
      TechnicityRating, DefenseRating, GoalkeeperRating, SeasonGoals, SeasonShots, SeasonShotsOnTarget, SeasonAssists, SeasonPassesAttempts,
      SeasonPassesMade, SeasonPenaltyKicksMade, SeasonPenaltyKicksAttempts, SeasonFouls, SeasonYellowCards, SeasonRedCards, SeasonStops,
      SeasonXg, SeasonInterceptions, GoalieSeasonWins, GoalieSeasonDraws, GoalieSeasonLoses, GoalieSeasonCleanSheets, CareerStartedGames,
      CareerGoals, CareerShots, CareerShotsOnTarget, CareerAssists, CareerPassesAttempts, CareerPassesMade, CareerPenaltyKicksMade,
      CareerPenaltyKicksAttempts, CareerFouls, CareerYellowCards, CareerRedCards, CareerStops, CareerXg, GoalieCareerWins, GoalieCareerDraws,
      GoalieCareerLoses, GoalieCareerCleanSheets, PotentialShooting, PotentialPassing, PotentialTechnicity, PotentialDefense,
      PotentialGoalkeeping, PotentialSpeed, TrainingTechnicityLevel, TrainingAssistsLevel, TrainingDefenseLevel, PotentialBonus,
      BestRecentGameScore, LastGameScore, ListBadges, TotalSeasonRating, ListSeasonWars, Strategy)

using NumberExtensions::Ratio;

namespace {
// From 1 to 99. On the pitch an injury takes its part.
int InShape(const SoccerPlayer& player, int rating, bool hurts) { return std::clamp(rating - (hurts ? player.GetInjuryMalus() : 0), 1, 99); }
}

// The names must stay in the order of PositionType, which is the index. IsPlayingAtPosition
// compares with these same words.
const char* SoccerPlayer::PositionName(PositionType position) {
    static constexpr const char* NAMES[] = {"Goalkeeper", "Defense", "Middle", "Attack", "ReadyToShoot"};
    return NAMES[position];
}

std::shared_ptr<SoccerPlayer> SoccerPlayer::GeneratePlayer(const QString& name, PositionType position, int level, double initialCoeff,
                                                           const SoccerBadges* badges) {
    const auto player = std::make_shared<SoccerPlayer>();
    player->Name = name;
    player->PlayerLevel = level;
    player->Position = player->CurrentLineupPosition = position;
    // Other levels keep the age they already have.
    if (level == PLAYER_LEVEL_ROOKIE) player->Age = RandomExtension::NextInt(16, 21);

    // A coefficient below 0.1 stands for "none given", and the player's level decides.
    const double coeff = initialCoeff < 0.1 ? player->GetCoeffByLevel() : initialCoeff;
    for (int* rating : {&player->ShootingRating, &player->PassingRating, &player->TechnicityRating, &player->DefenseRating})
        *rating = GenerateRatingFromCoeff(coeff);
    player->PreferredWing = PreferredWingType(RandomExtension::NextInt(PreferredLeft, PreferredRight));

    // What each position is good at.
    struct Shape { double shooting, passing, technicity, defence; };
    // One row for each PositionType, in its order. An attacker who draws 80 for shooting gets 80 *
    // 1.2 = 96, capped to 90, and a drawn 50 for defence becomes 35.
    static constexpr Shape SHAPES[] = {{0.4, 0.4, 0.4, 0.4}, {0.7, 1, 1, 1.2}, {0.85, 1.2, 1, 0.85}, {1.2, 1, 1, 0.7}, {1, 1, 1, 1}};
    const Shape& shape = SHAPES[position];
    const auto shaped = [](int& rating, double factor) { rating = std::min(90, int(rating * factor)); };
    shaped(player->ShootingRating, shape.shooting);
    shaped(player->PassingRating, shape.passing);
    shaped(player->TechnicityRating, shape.technicity);
    shaped(player->DefenseRating, shape.defence);
    // A goalkeeper who draws 60 gets 50 + 30 = 80, so his rating lies between 50 and 90. Outfield
    // players have a flat 50.
    player->GoalkeeperRating = position == Goalkeeper ? std::min(90, 50 + GenerateRatingFromCoeff(coeff) / 2) : 50;     // they differ less than others

    const auto& continents = ScoutingEngine::GetInstance().ScoutingMetadata.ListContinents;
    // Without continents the index below would have no valid value. The player then keeps the name
    // he was given and gets no origin.
    if (!continents.empty()) {
        const Continent& continent = continents[RandomExtension::NextInt(int(continents.size()) - 1)];
        player->ContinentId = continent.Id;
        player->OriginCity = ListExtensions::Sample(continent.ListCities);
        // On a roll below 50 the name passed in gives way to one of the continent.
        if (RandomExtension::RollD100() < 50 && !continent.ListNames.empty()) player->Name = ListExtensions::Sample(continent.ListNames);
    }
    // The overall rating is read here because position has shaped the skills by now. Without
    // badges to choose from, a null pointer included, the player simply gets none.
    if (badges && player->GetPlayerRating() > badges->MinRatingToGetBadge && RandomExtension::RollD100() < badges->ProbabilityToGetBadge) {
        const auto available = badges->GetAvailableBadgesByPosition(position);
        if (!available.empty()) player->ListBadges.push_back(ListExtensions::Sample(available).BadgeType);
    }
    return player;
}

// Great ratings are rarer than the dice would have them.
int SoccerPlayer::GenerateRatingFromCoeff(double coeff) {
    // A coefficient above 1 can push a roll past the scale, so the clamp comes before the thinning
    // out below.
    int rating = std::clamp(int(RandomExtension::RollGaussianD100() * coeff), 0, 99);
    // Four in five of the results above 80 fall back to 80.
    if (rating > 80 && RandomExtension::RollD100() < 80) rating = 80;
    // Of those still at 90 or more, nine in ten are drawn again among the eighties. A 95 has to
    // survive both tests, and then ends as 90.
    if (rating >= 90 && RandomExtension::RollD100() < 90) rating = RandomExtension::NextInt(80, 89);
    return std::min(rating, 90);
}

// A prospect starts below what he can become.
void SoccerPlayer::GeneratePotential() {
    SportsPlayer::GeneratePotential();
    // One share for all skills, from 20 to 50 percent, so the balance between them is roughly
    // kept.
    const int tenths = RandomExtension::NextInt(2, 5);
    const auto holdBack = [&](int& rating, int& potential) {
        // Rating and potential still add up to the old rating: 50 with 4 tenths leaves 30 now and
        // 20 to gain. The potential must be computed first, as the next line lowers the rating.
        potential = int(rating * (tenths / 10.0));
        rating = std::max(0, rating - potential);
    };
    holdBack(ShootingRating, PotentialShooting);
    holdBack(PassingRating, PotentialPassing);
    holdBack(TechnicityRating, PotentialTechnicity);
    holdBack(DefenseRating, PotentialDefense);
    holdBack(GoalkeeperRating, PotentialGoalkeeping);
    PotentialSpeed = PotentialLearningSpeed(RandomExtension::NextInt(Slow, Fast));
}

// One step of growth: each skill with potential left gains a point and gives one up, so their sum
// stays the same. The reserves call this when training is complete, and UpdatePlayerAfterSeason
// calls it three times.
void SoccerPlayer::ApplyPotentialTraining() {
    const auto grow = [](int& rating, int& potential) {
        if (potential > 0) --potential, ++rating;
    };
    grow(ShootingRating, PotentialShooting);
    grow(PassingRating, PotentialPassing);
    grow(TechnicityRating, PotentialTechnicity);
    grow(DefenseRating, PotentialDefense);
    grow(GoalkeeperRating, PotentialGoalkeeping);
}

void SoccerPlayer::OnPlayerGenerated() {
    // A technicity of 0 counts as not set. The draw uses coefficient 1 and no factor for the
    // position.
    if (TechnicityRating == 0) TechnicityRating = GenerateRatingFromCoeff(1.0);
}

void SoccerPlayer::ForcePlayerToBeBad() {
    constexpr int BAD = 30;
    if (IsGoalie()) GoalkeeperRating = std::min(GoalkeeperRating, BAD);
    // Lowers but never raises: a 45 becomes 30 and a 20 stays.
    for (int* rating : {&ShootingRating, &PassingRating, &TechnicityRating, &DefenseRating}) *rating = std::min(*rating, BAD);
    PlayerLevel = PLAYER_LEVEL_NORMAL;
}

// As good as most founders of his position are, and no star.
void SoccerPlayer::ForcePlayerToBeSound() {
    constexpr int SPREAD = 4;
    struct Skills { int shooting, passing, technicity, defence; };
    // Rows are indexed by Position and end with Attack. ReadyToShoot has no row, so it must not be
    // the position of a player who comes here.
    static constexpr Skills USUAL[] = {{12, 42, 30, 24}, {43, 57, 55, 68}, {57, 67, 65, 57}, {67, 58, 65, 37}};
    constexpr int USUAL_KEEPER = 71;
    // Each skill is drawn on its own. An attacker's shooting lands between 63 and 71. Unlike
    // ForcePlayerToBeBad, this replaces the old ratings, so weak ones rise.
    const auto around = [](int usual) { return usual + RandomExtension::NextInt(-SPREAD, SPREAD); };
    const Skills& usual = USUAL[Position];
    ShootingRating = around(usual.shooting);
    PassingRating = around(usual.passing);
    TechnicityRating = around(usual.technicity);
    DefenseRating = around(usual.defence);
    if (IsGoalie()) GoalkeeperRating = around(USUAL_KEEPER);
    PlayerLevel = PLAYER_LEVEL_NORMAL;
}

QString SoccerPlayer::ToString() const {
    return QString("SportsPlayer{id='%1', name='%2', Position='%3', Shooting='%4', Passing='%5', Technicity='%6', Defense='%7', "
                   "GoalkeeperRating='%8', rating='%9'}")
        .arg(Id, Name, PositionName(Position)).arg(ShootingRating).arg(PassingRating).arg(TechnicityRating).arg(DefenseRating)
        .arg(GoalkeeperRating).arg(GetPlayerRating());
}

bool SoccerPlayer::IsPlayingAtPosition(const QString& position) const { return position == QLatin1String(PositionName(Position)); }

bool SoccerPlayer::PlaysOnWing(PreferredWingType wingType) const {
    // Left and CenterLeft come first in WingPosition, so one comparison finds both.
    if (wingType == PreferredLeft) return CurrentLineupWing <= CenterLeft;
    // Named one by one because None comes after Right, and a ">=" would count players who are off
    // the pitch.
    if (wingType == PreferredRight) return CurrentLineupWing == CenterRight || CurrentLineupWing == Right;
    // The two half-wings count for the centre as well as for their side, so a CenterLeft matches
    // both PreferredLeft and PreferredCenter.
    return CurrentLineupWing >= CenterLeft && CurrentLineupWing <= CenterRight;
}

bool SoccerPlayer::HasBadge(BadgeType badge) const { return std::ranges::count(ListBadges, badge) > 0; }

// NONE comes first for every position. A goalkeeper has nothing else to choose.
std::vector<SoccerPlayer::IndividualStrategy> SoccerPlayer::GetApplicableStrategies() const {
    switch (Position) {
    case Defense: return {NONE, DEFENSE_PLAY_SAFE, DEFENSE_PLAY_AGGRESSIVE};
    case Middle: return {NONE, MIDDLE_MOVE_OFFENSE, MIDDLE_DEFENSE};
    case Attack: return {NONE, OFFENSE_PASS, OFFENSE_SHOT};
    default: return {NONE};
    }
}

// Twice the days left, but at least 10: 3 days cost 10 points and 8 days cost 16.
int SoccerPlayer::GetInjuryMalus() const { return IsInjured() ? std::max(10, 2 * InjuryDays) : 0; }

// TrainingBonus serves both shooting and goalkeeping. With rating 60, training 5 and an injury of
// 12 days, the result is 65 - 24 = 41, or 65 when the injury isn't asked for.
int SoccerPlayer::GetShootingRating(bool hurts) const { return InShape(*this, ShootingRating + TrainingBonus, hurts); }
// Training for passing is kept in TrainingAssistsLevel.
int SoccerPlayer::GetPassingRating(bool hurts) const { return InShape(*this, PassingRating + TrainingAssistsLevel, hurts); }
int SoccerPlayer::GetTechnicityRating(bool hurts) const { return InShape(*this, TechnicityRating + TrainingTechnicityLevel, hurts); }
int SoccerPlayer::GetDefenseRating(bool hurts) const { return InShape(*this, DefenseRating + TrainingDefenseLevel, hurts); }
int SoccerPlayer::GetGoalKeepingRating(bool hurts) const { return InShape(*this, GoalkeeperRating + TrainingBonus, hurts); }

QList<int> SoccerPlayer::GetSkills() const {
    return {IsGoalie() ? GetGoalKeepingRating(false) : GetShootingRating(false), GetPassingRating(false), GetTechnicityRating(false), GetDefenseRating(false)};
}

// A specialist of his position is never rated below 85.
int SoccerPlayer::GetPlayerRating() const {
    // The threshold is compared with the raw rating of the main skill, so training alone doesn't
    // make a specialist.
    static constexpr int SPECIALIST = 81, SPECIALIST_RATING = 85;
    const int shooting = GetShootingRating(false), passing = GetPassingRating(false), technicity = GetTechnicityRating(false),
              defence = GetDefenseRating(false);
    // An attacker with raw shooting 82 whose weighted average is 66.8 is rated 85. With raw
    // shooting 80 he would get the truncated 66.
    const auto rated = [](float rating, int speciality) { return speciality >= SPECIALIST ? std::max(int(rating), SPECIALIST_RATING) : int(rating); };
    // In each case the weights add up to the divisor, which keeps the result on the scale of the
    // skills. Goalkeepers have no floor of 85: goalkeeping 80 and passing 40 give (720 + 40) / 10
    // = 76.
    switch (Position) {
    case Goalkeeper: return int(float(9 * GetGoalKeepingRating(false) + passing) / 10.0f);
    case Attack: return rated(float(3 * technicity + 4 * shooting + 2 * passing + defence) / 10.0f, ShootingRating);
    case Middle: return rated(float(shooting + technicity + 2 * passing + defence) / 5.0f, PassingRating);
    default: return rated(float(shooting + technicity + 2 * passing + 4 * defence) / 8.0f, DefenseRating);
    }
}

int SoccerPlayer::GetPlayerRatingWithPotential() const {
    // Potential counts in full, without the weights of the position: 10 points in each of these
    // four skills add 40.
    return GetPlayerRating() + PotentialShooting + PotentialPassing + PotentialTechnicity + PotentialDefense;
}

bool SoccerPlayer::HasPotentialToTrain() const {
    return PotentialShooting > 0 || PotentialPassing > 0 || PotentialTechnicity > 0 || PotentialDefense > 0 || PotentialGoalkeeping > 0;
}

int SoccerPlayer::GetPlayerPrice() const {
    const double r = GetPlayerRating();
    // A fitted curve. For a rating of 80 it gives about 10.75 with the final 1, so a player of
    // normal level without titles or badges costs 11.
    float price = float(7.3628e-6 * r * r * r * r - 0.001636 * r * r * r + 0.1321 * r * r - 4.371 * r + 50.046) + 1;
    if (PlayerLevel > PLAYER_LEVEL_ROOKIE) price = std::max(price, 0.5f);
    // The two titles don't add up: an MVP who is also an all-star gets 2, not 3.
    if (IsMvp()) price += 2;
    else if (std::ranges::count(ListTitles, TITLE_ALL_STAR)) price += 1;
    if (IsLegendary()) price += 2;
    const bool isYoung = PlayerLevel == PLAYER_LEVEL_ROOKIE || (CurrentContract && CurrentContract->isMinorTeam);
    // The cap comes before the badges, so a young player at 20 with two badges costs 22.
    if (isYoung) price = std::min(price, 20.0f);
    return int(NumberExtensions::RoundHalfToEven(std::max(1.0f, price + float(ListBadges.size()))));
}

double SoccerPlayer::GetTransferPrice() const {
    const double r = GetPlayerRating();
    // Rating 80 gives about 63.4, which the rounding to halves below turns into 63.5.
    double price = 6.687e-6 * r * r * r * r + 6.0812e-5 * r * r * r - 0.0885 * r * r + 4.99 * r - 74.4;
    if (r <= 50) price = std::max(price, 5.0);
    // Must follow the floor of 5, which also applies to these ratings and would otherwise win.
    if (r <= 30) price = 1;
    price += 5 * double(ListBadges.size());
    return std::max(0.5, NumberExtensions::RoundHalfAway(price * 2) / 2);
}

int SoccerPlayer::GetYearsWantedForContract() const {
    return std::min(SportsPlayer::GetYearsWantedForContract(), SoccerGameConsts::MAX_CONTRACT_DURATION);
}

bool SoccerPlayer::IsMvp() const { return std::ranges::count(ListTitles, TITLE_MVP) > 0; }

int SoccerPlayer::GetTrainingLevel(TrainingType type) const {
    // The order must match TrainingType, and the array in TrainPlayer must match it too, or one
    // skill would be read and another raised.
    const int levels[] = {TrainingBonus, TrainingAssistsLevel, TrainingTechnicityLevel, TrainingDefenseLevel};
    return levels[type];
}

int SoccerPlayer::GetGeneralTrainingLevel() const {
    // Whole division: levels 5, 5, 5 and 4 give 4.
    return (TrainingBonus + TrainingTechnicityLevel + TrainingAssistsLevel + TrainingDefenseLevel) / 4;
}

void SoccerPlayer::TrainPlayer(TrainingType type) {
    // Pointers, so that the step below changes the player himself. Shooting may rise to 10, the
    // others to the common maximum, and training at the limit changes nothing.
    int* const levels[] = {&TrainingBonus, &TrainingAssistsLevel, &TrainingTechnicityLevel, &TrainingDefenseLevel};
    *levels[type] = std::min(*levels[type] + 1, type == TrainShooting ? 10 : GameConsts::TRAINING_MAX_LEVEL);
}

int SoccerPlayer::GetNextTrainingLevelPriceAt(int currentLevel) const {
    // Someone aged 20 at level 2 pays (20 + 60) * 3 = 240, plus 85 times his PlayerLevel.
    int price = (Age + 60) * (std::abs(currentLevel) + 1) + 85 * PlayerLevel;
    // The surcharge for all-stars follows TrainingBonus, whichever training is being priced.
    if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) price += 32 * std::abs(TrainingBonus) + 1;
    if (IsLegendary()) price += 75 * currentLevel;
    return price;
}

void SoccerPlayer::FinishGame(bool hasTeamWon, bool isTie, bool isCleanSheet, const SoccerGameStats& game) {
    // The result moves the morale of those who didn't play as well. A draw leaves it alone.
    if (!isTie) addOrRemoveMorale(hasTeamWon ? 10 : -10);
    const bool hasPlayed = game.HasPlayed();
    if (hasPlayed && IsGoalie()) {
        // The chosen counter itself is incremented. A win is tested before a draw.
        ++(hasTeamWon ? GoalieSeasonWins : isTie ? GoalieSeasonDraws : GoalieSeasonLoses);
        if (isCleanSheet) ++GoalieSeasonCleanSheets;
    }
    if (hasPlayed) {
        const int score = game.GetGameScore();
        ++SeasonGames;
        // A second change of morale, this time for his own game; a negative score lowers it.
        addOrRemoveMorale(score);
        BestRecentGameScore = std::max(BestRecentGameScore, score);
        LastGameScore = score;
        // Must grow together with SeasonGames, since GetAverageGameRating divides one by the
        // other.
        TotalSeasonRating += game.GetGameScoreAsSoccerRating();
    }
    // Runs for those who sat out too, and is told whether he played.
    RestForInjury(hasPlayed);

    SeasonXg += game.XG;
    SeasonGoals += game.Goals;
    SeasonShots += game.Shots;
    SeasonShotsOnTarget += game.ShotsOnTarget;
    SeasonAssists += game.Assists;
    SeasonPassesAttempts += game.PassesAttempted;
    SeasonPassesMade += game.PassesCompleted;
    SeasonFouls += game.Fouls;
    SeasonYellowCards += game.YellowCards;
    SeasonRedCards += game.RedCards;
    SeasonStops += game.Stops;
    SeasonInterceptions += game.Interceptions;
}

int SoccerPlayer::GetSeasonGameScore() const {
    // Whoever has made a stop is judged as a goalkeeper, and his goals are those let in. 50 stops
    // and 10 goals give 10 * (5 - 7) = -20. The result never falls below -100.
    if (SeasonStops > 0) return std::max(-100, int(10 * (0.1 * SeasonStops - 0.7 * SeasonGoals)));
    // A completed pass is worth 0.03 - 0.01 = 0.02 before the factor of 10, and a failed one costs
    // 0.01. Ten goals and five assists alone give 10 * (6 + 1.75), cut to 77.
    return int(10 * (0.6 * SeasonGoals + 0.35 * SeasonAssists + 0.075 * SeasonShots + 0.05 * SeasonInterceptions + 0.03 * SeasonPassesMade -
                     0.01 * SeasonPassesAttempts - 0.1 * SeasonFouls - 0.2 * SeasonYellowCards - 0.9 * SeasonRedCards));
}

void SoccerPlayer::EvolvePlayerIfNeeded() {
    // At least 11 games are needed. The method reads season counters, so it must run before
    // UpdatePlayerAfterSeason empties them.
    if (SeasonGames <= 10) return;
    // One step for each call: a rookie becomes normal and can't reach elite at once, however good
    // his season was.
    if (PlayerLevel == PLAYER_LEVEL_ROOKIE) PlayerLevel = PLAYER_LEVEL_NORMAL;
    else if (PlayerLevel == PLAYER_LEVEL_NORMAL && SeasonGames > 20 && GetSeasonGameScore() > 200) PlayerLevel = PLAYER_LEVEL_ELITE;
}

int SoccerPlayer::ApplyAgingMalus(int rating) { return std::clamp(rating - RandomExtension::NextInt(3, 5), 1, 99); }

void SoccerPlayer::UpdatePlayerAfterSeason(bool fromPreSeason) {
    SportsPlayer::UpdatePlayerAfterSeason(fromPreSeason);
    // Adds the season to the career and sets it to zero in one go, so no counter is added twice.
    // It serves whole numbers and the fractional xG alike.
    const auto close = [](auto& career, auto& season) { career += std::exchange(season, 0); };
    close(CareerGoals, SeasonGoals);
    close(CareerShots, SeasonShots);
    close(CareerShotsOnTarget, SeasonShotsOnTarget);
    close(CareerAssists, SeasonAssists);
    close(CareerPassesAttempts, SeasonPassesAttempts);
    close(CareerPassesMade, SeasonPassesMade);
    close(CareerPenaltyKicksMade, SeasonPenaltyKicksMade);
    close(CareerPenaltyKicksAttempts, SeasonPenaltyKicksAttempts);
    close(CareerFouls, SeasonFouls);
    close(CareerYellowCards, SeasonYellowCards);
    close(CareerRedCards, SeasonRedCards);
    close(CareerStops, SeasonStops);
    close(CareerXg, SeasonXg);
    close(GoalieCareerWins, GoalieSeasonWins);
    close(GoalieCareerDraws, GoalieSeasonDraws);
    close(GoalieCareerLoses, GoalieSeasonLoses);
    close(GoalieCareerCleanSheets, GoalieSeasonCleanSheets);
    // These have no career total and are just dropped.
    SeasonInterceptions = LastGameScore = 0;
    TotalSeasonRating = 0;

    if (!fromPreSeason) {
        // Decline begins when he is over 30 and has no potential left.
        if (Potential <= 0 && Age > 30) {
            Potential = 0;
            PotentialBonus -= 2;
            // Legs and touch go; the eye for danger stays.
            if (Age > 32 || (!IsLegendary() && RandomExtension::RollD100() < 50)) {
                // Each skill draws its own loss of 3 to 5 points.
                for (int* rating : {&ShootingRating, &PassingRating, &TechnicityRating}) *rating = ApplyAgingMalus(*rating);
                // Goalkeeping has a higher floor than the rest: 42 with a loss of 4 gives 38,
                // which is lifted to 40.
                GoalkeeperRating = std::clamp(ApplyAgingMalus(GoalkeeperRating), 40, 99);
                DefenseRating = std::max(10, DefenseRating);
            }
            // Comes on top of the 2 above, so from 35 on a season costs 5.
            if (Age > 34) PotentialBonus -= 3;
        }
        // Can't follow the decline in the same season, because that branch leaves Potential at 0.
        if (Potential > 0 && Age > 20) {
            --Potential;
            ++PotentialBonus;
        }
        // Up to three points in each skill that still has potential.
        for (int i = 0; i < 3; ++i) ApplyPotentialTraining();
    }
    // Comes last, so that an all-star title in the list decides the level whatever happened above.
    if (std::ranges::count(ListTitles, TITLE_ALL_STAR)) PlayerLevel = PLAYER_LEVEL_ALL_STAR;
}

void SoccerPlayer::BecomesAllStar() {
    SportsPlayer::BecomesAllStar();
    AddTitle(TITLE_ALL_STAR);
}

void SoccerPlayer::GetAnInjury(bool isHardcoreInjury, int days) {
    // Zero days means that the length is drawn: 1 to 20, and up to 10 more for those over 32. A
    // length that is given passes unchanged.
    if (days == 0) days = RandomExtension::NextInt(1, 20) + (Age > 32 ? RandomExtension::NextInt(1, 10) : 0);
    SportsPlayer::GetAnInjury(isHardcoreInjury, days);
}

void SoccerPlayer::LevelUpFavoritePlayer(int level) {
    // The limit here is 99, not the 90 of new players: a defence of 95 with 10 points ends at 99.
    const auto add = [](int& rating, int points) { rating = std::min(99, rating + points); };
    if (level == 3)
        for (int* rating : {&ShootingRating, &PassingRating, &TechnicityRating, &DefenseRating}) add(*rating, 1);
    if (level == 2) add(DefenseRating, 10);
}

// The fifth number is ignored, and the goalkeeper rating stays as it is.
void SoccerPlayer::UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int) {
    ShootingRating = stat1;
    PassingRating = stat2;
    TechnicityRating = stat3;
    DefenseRating = stat4;
}

double SoccerPlayer::GetSeasonPassingCompletion() const { return Ratio(SeasonPassesMade, SeasonPassesAttempts); }
double SoccerPlayer::GetCareerPassingCompletion() const {
    // Career figures add the running season to the finished ones, which don't overlap because the
    // season is emptied when it is closed.
    return Ratio(SeasonPassesMade + CareerPassesMade, SeasonPassesAttempts + CareerPassesAttempts);
}
double SoccerPlayer::GetSeasonShootingPercentage() const { return Ratio(SeasonGoals, SeasonShots); }
double SoccerPlayer::GetCareerShootingPercentage() const { return Ratio(Goals(), Shots()); }
double SoccerPlayer::GetSeasonInterceptionsPerGame() const { return Ratio(SeasonInterceptions, SeasonGames); }
double SoccerPlayer::GetAverageGameRating() const { return Ratio(TotalSeasonRating, SeasonGames); }
// Shots faced are stops plus goals let in, so 30 stops and 10 goals make 40. This has a meaning
// for goalkeepers only.
double SoccerPlayer::GetSeasonSavePercentage() const { return Ratio(SeasonStops, GetGoalieSeasonShotsOnTarget()); }
double SoccerPlayer::GetSavePercentage() const { return Ratio(Stops(), GetGoalieShotsOnTarget()); }
double SoccerPlayer::GetSeasonCleanSheetPercentage() const { return Ratio(GoalieSeasonCleanSheets, SeasonGames); }
double SoccerPlayer::GetCleanSheetPercentage() const { return Ratio(GoalieCleanSheets(), PlayedGames()); }

double SoccerPlayer::GetSeasonWar(int games) const {
    if (games == 0 || SeasonGames == 0) return 0;
    const double replacement = Position == Defense ? 28.4 : Position == Middle ? 31.0 : 33.7;
    // The expected score is scaled to the games, cut by a fifth and truncated. For a defender over
    // a full season 28.4 * 0.8 = 22.72 becomes 22, so a score of 122 gives 100 * 0.05 = 5.
    return (GetSeasonGameScore() - int(replacement / SoccerGameConsts::DAYS_IN_SEASON * games * 0.8)) * 0.05;
}

// Must run before UpdatePlayerAfterSeason, which empties the counters behind the score.
void SoccerPlayer::SaveSeasonWar() { ListSeasonWars.push_back(GetSeasonWar(SoccerGameConsts::DAYS_IN_SEASON)); }

double SoccerPlayer::GetBestPlayerWorldScore() const {
    const auto& wars = ListSeasonWars;
    // Needs two saved seasons, otherwise the score is 0. With 4 now, 3 for the last saved and 2
    // for the one before, it is 1.8 + 1.05 + 0.4 = 3.25.
    return wars.size() < 2 ? 0 : 0.45 * GetSeasonWar(SeasonGames) + 0.35 * wars.back() + 0.2 * wars[wars.size() - 2];
}
