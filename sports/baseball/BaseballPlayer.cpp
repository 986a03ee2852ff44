/*
 * Carries what batters and pitchers have in common through games, trainings, honours and the turn
 * of the year. Titles drive the level: some make him a star at once, and the all-star title does
 * so again after each season. Subclasses supply the WAR figures and extend FinishGame and
 * UpdatePlayerAfterSeason, calling the versions here for energy, morale and ageing.
 */
#include "BaseballPlayer.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SouvenirEngine.h"

SAVED(BaseballPlayer, hand, BonusHits, DefenseRating, HasTrainedDefense, PotentialBonus, SeasonErrors, MaxHits, MaxRuns, MaxHomeruns, LastGameScore,
      ListSeasonWars)

BaseballPlayer::BaseballPlayer() : DefenseRating(RandomExtension::NextInt(20, 99)) { Personality = RandomExtension::NextInt(1, 6); }

double BaseballPlayer::About() { return RandomExtension::NextDouble(0.9, 1.1); }

// The list has the newest season last and not yet the current one, hence the separate call. With 6
// now, 4 last year and 5 before, the score is 2.7 + 1.4 + 1.0 = 5.1. Under two finished seasons it
// is 0.
double BaseballPlayer::GetBestWorldScore() const {
    const std::size_t seasons = ListSeasonWars.size();
    return seasons < 2 ? 0 : 0.45 * GetSeasonQuickWar() + 0.35 * ListSeasonWars[seasons - 1] + 0.2 * ListSeasonWars[seasons - 2];
}

int BaseballPlayer::GetInternationalPrice() const {
    constexpr int MOST = 8, LEAST = 2, STAR = 90;
    // A rating of 90 or more costs 8, 84 costs 6, and from 72 down it stays at 2.
    return std::max(LEAST, MOST - int(std::max(0, STAR - GetPlayerRating()) / 3.0));
}

double BaseballPlayer::GetProjectedWar() const {
    if (ListSeasonWars.size() >= 3) return SportsPlayer::GetProjectedWar();
    return PlayerLevel == PLAYER_LEVEL_ROOKIE ? 0 : GetCareerQuickWar();
}

bool BaseballPlayer::HasTitle(std::initializer_list<Title> titles) const {
    return std::ranges::any_of(titles, [&](int title) { return std::ranges::count(ListTitles, title) > 0; });
}

// Who is among the candidates for the league's best is a star from then on.
void BaseballPlayer::AddTitle(int title) {
    SportsPlayer::AddTitle(title);
    for (const auto& [honour, souvenir] : {std::pair(TITLE_MVP, Souvenir::MVP), std::pair(TITLE_ROOKIE_YEAR, Souvenir::ROY),
                                           std::pair(TITLE_POSITION_YEAR, Souvenir::POSITION_YEAR), std::pair(TITLE_DEFENDER_YEAR, Souvenir::DPOY)})
        if (title == honour) SouvenirEngine::GetInstance().OnPlayerHonoured(souvenir, *this);
    if (title != TITLE_MVP && title != TITLE_MVP_CANDIDATE) return;
    PlayerLevel = PLAYER_LEVEL_ALL_STAR;
    AddPopularity(2);
}

void BaseballPlayer::BecomesAllStar() {
    SportsPlayer::BecomesAllStar();
    // UpdatePlayerAfterSeason looks for this title to set the star's level again.
    AddTitle(TITLE_ALL_STAR);
}

void BaseballPlayer::TrainPlayer() {
    SportsPlayer::TrainPlayer();
    // Hits are good for a batter and bad for a pitcher, hence the sign.
    AddOrRemoveHitsBonus(IsPitcher() ? -1 : 1);
    if (TrainingBonus == GameConsts::TRAINING_MAX_LEVEL && Potential > 0) ++Potential;
}

void BaseballPlayer::AddOrRemoveHitsBonus(double bonus) {
    constexpr double MAX_BONUS_HITS = 5;
    BonusHits = std::clamp(BonusHits + bonus, -MAX_BONUS_HITS, MAX_BONUS_HITS);
}

int BaseballPlayer::GetNextTrainingLevelPrice() const {
    const int level = std::abs(TrainingBonus);
    int price = 85 * (PlayerLevel + level) + 85;
    if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) price += 60 * level + 1;
    if (IsLegendary()) price += 80 * level + 1;
    return price;
}

int BaseballPlayer::GetGeneralTrainingLevel() const {
    // The glove counts as 5 or nothing: trainings of 4, 3 and 4 with the course make 16 / 4 = 4.
    return (TrainingBonus + TrainingPowerLevel() + TrainingSpeedOrCommandLevel() + (HasTrainedDefense ? 5 : 0)) / 4;
}

void BaseballPlayer::TrainDefense(bool forceTraining) {
    // The first ordinary call sets the mark and trains, later ones return. A forced one skips the
    // test, so it neither needs nor sets the mark.
    if (!forceTraining && std::exchange(HasTrainedDefense, true)) return;
    DefenseRating += 10;
}

// The better the glove, the dearer what is still missing.
int BaseballPlayer::GetDefenseTrainingPrice() const {
    const int tens = std::clamp(DefenseRating / 10, 0, 10);
    // A glove of 70 costs 2187 + 1400 = 3587; from 80 on the limit of 8000 holds.
    return std::clamp(int(std::pow(3, tens)) + 200 * tens, 300, 8000);
}

void BaseballPlayer::FinishGame(bool hasTeamWon, bool wasPlaying, int) {
    RestForInjury(wasPlaying);
    if (!wasPlaying) return addOrRemoveEnergy(20);
    ++SeasonGames;
    addOrRemoveMorale(hasTeamWon ? 10 : -7);
}

// He grows while there is potential, then holds what he has, and declines from 31 on.
void BaseballPlayer::UpdatePlayerAfterSeason(bool fromPreSeason) {
    SportsPlayer::UpdatePlayerAfterSeason(fromPreSeason);
    SeasonErrors = LastGameScore = 0;
    if (HasTitle({TITLE_ALL_STAR})) PlayerLevel = PLAYER_LEVEL_ALL_STAR;
    if (fromPreSeason) return;
    // Asked before age, so even an older player grows until his potential is used up.
    if (Potential > 0) {
        --Potential;
        ++PotentialBonus;
        return;
    }
    if (Age <= 30) return;
    // One a year from 31 to 34, then three.
    PotentialBonus -= Age > 34 ? 3 : 1;
    // The glove surely suffers from 34 on; before that a legend is spared and others take their
    // chance.
    if (Age > 33 || (!IsLegendary() && RandomExtension::RollD100() < 50)) DefenseRating -= 5;
    DefenseRating = std::max(10, DefenseRating);
}

void BaseballPlayer::UpdateFromFranchisePlayer(int, int, int, int stat4, int) { DefenseRating = stat4; }
