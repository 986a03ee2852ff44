/*
 * Keeps a player's condition, contracts, training, injuries and forecast. Offers gather in
 * ListOfferedContract, EvaluateListOffers picks one by price, years and luck, and AcceptContract
 * makes it the running or the next contract and drops the rest. Each year addOneYearToContract
 * counts the running one down and lets the next one follow. Answers that depend on luck go through
 * Accepts, so the same offer may be refused once and taken the next time.
 */
#include "SportsPlayer.h"
#include "LeagueRules.h"
#include "MyFranchisePlayer.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "Season.h"
#include "Sport.h"

#include <typeinfo>

SAVED(SportsPlayer, Id, FirstName, Name, Nickname, Age, PlayerLevel, UniqueId, IsShiny, EventId, Morale, Energy, Potential, TrainingBonus,
      TrainingBonusStats2, TrainingBonusStats3, TrainingBonusStats4, TrainingBonusStats5, InitialGames, SeasonGames, SeasonsCount,
      Personality, Greedyness, MinAskedPriceForContract, CurrentContract, NextContract, ListOfferedContract, ListTitles, DraftRound,
      DraftTeamId, DraftPick, DraftYear, UniversityId, LastTeamId, Popularity, JerseyNumber, Gender, InjuryDays, CupTitles, ContinentId,
      OriginCity, IsCoverAthlete, IsBestPlayerOfAllTime, IsMyFranchisePlayer, IsNeter, PastRatings)

namespace {

constexpr int ANY_LENGTH = 10;      // an offer for ten years suits everybody
constexpr int HARD_MALUS = 35;
constexpr int MAX_PRICE_FOR_TRADE = 40;

// Popular clubs are capped at 25, reached from a factor of 27 on: the default of 50 gives 25, 10
// gives 8, and below 2 it turns into a malus.
int FansBonus(int fanFactor) { return std::min(25, fanFactor - 2); }

// A chance in percent, and the player's answer.
bool Accepts(double chance, const SeasonConfig& config) {
    // Outside the regular difficulty a chance of 60 shrinks to 25. At 0 or below the answer is no,
    // whatever is rolled.
    const int percent = int(std::max(chance, -1000.0)) - (config.IsRegularDifficulty() ? 0 : HARD_MALUS);
    return RandomExtension::NextInt(0, 100) < std::clamp(percent, 0, 100);
}

// Extensions are a little harder to agree on.
double ExtensionFactor(bool isExtension, const SeasonConfig& config) {
    // Multiplies the refusal, not the chance: 40 becomes something from 40 to 44.
    return isExtension && config.IsRegularDifficulty() ? RandomExtension::NextDouble(1.0, 1.1) : 1.0;
}

// What an offer far below his price costs it.
int LowBallPenalty(double money, double price, const SeasonConfig& config) {
    const LeagueRules& rules = Sport::Current().GetRules(config);
    if (money >= rules.InsultingShare * price) return 0;
    // Outside the regular difficulty 100 is a certain no: even with no refusal at all, 100 + 25
    // for the fans - 100 - 35 ends below 0.
    return config.IsRegularDifficulty() ? rules.InsultPenalty : 100;
}

}

SportsPlayer::SportsPlayer()
    : Age(RandomExtension::NextInt(20, 32)), Greedyness(RandomExtension::NextDouble(0.8, 1.2)) {
    GenerateNewId();
    UniversityId = RandomExtension::NextInt(0, 15);
}

void SportsPlayer::GenerateNewId() { Id = RandomExtension::GenerateId(); }

bool SportsPlayer::operator==(const SportsPlayer& other) const {
    // Equal ids are not enough, the exact types must match too. Nothing else is compared, so a
    // copy that has trained since is still equal.
    return this == &other || (typeid(*this) == typeid(other) && Id == other.Id);
}

QString SportsPlayer::ToString() const {
    return QString("SportsPlayer{id='%1', name='%2', rating='%3'}").arg(Id, Name).arg(GetPlayerRating());
}

QString SportsPlayer::GetGenderQualifier() const { return Gender == GENDER_MALE ? "him" : "her"; }
QString SportsPlayer::GetGenderArticle() const { return Gender == GENDER_MALE ? "he" : "she"; }
QString SportsPlayer::GetGenderOwning() const { return Gender == GENDER_MALE ? "his" : "her"; }

QString SportsPlayer::GetTitleLabel(const QStringList& titles) const {
    // The highest title counts, and numbers start from 1: a best title of 3 shows titles[2]. A
    // number without a label gives an empty string.
    return ListTitles.empty() ? QString() : titles.value(std::ranges::max(ListTitles) - 1);
}

void SportsPlayer::changeMorale(int newMoral) { Morale = std::clamp(newMoral, 0, 100); }
void SportsPlayer::changeEnergy(int newEnergy) { Energy = std::clamp(newEnergy, 0, 100); }
void SportsPlayer::AddPopularity(int bonus) { Popularity = std::clamp(Popularity + bonus, 0, 20); }
// Raises the level only; a lower one is ignored.
void SportsPlayer::upgradePlayerLevel(int newLevel) { PlayerLevel = std::max(PlayerLevel, newLevel); }
void SportsPlayer::setPlayerPotential(int newPotential) { Potential = std::clamp(newPotential, 0, 5); }

void SportsPlayer::BecomesBestPlayerOfAllTime() {
    IsBestPlayerOfAllTime = true;
    AddPopularity(3);
}

int SportsPlayer::GetRandomPlayerLevel() {
    // Each bound includes the ones before it, so 5 to 19 makes a rookie and 20 to 29 an elite
    // player.
    const int roll = RandomExtension::RollD100();
    if (roll < 5) return PLAYER_LEVEL_ALL_STAR;
    if (roll < 20) return PLAYER_LEVEL_ROOKIE;
    if (roll < 30) return PLAYER_LEVEL_ELITE;
    return PLAYER_LEVEL_NORMAL;
}

// Nobody knows what a rookie will be worth.
double SportsPlayer::GetCoeffByLevel() const {
    if (PlayerLevel == PLAYER_LEVEL_ELITE) return ELITE_LEVEL_COEFF;
    if (PlayerLevel == PLAYER_LEVEL_ALL_STAR) return ALL_STAR_LEVEL_COEFF;
    if (PlayerLevel != PLAYER_LEVEL_ROOKIE) return 1;

    // Rolled anew with each call, so two calls for the same rookie can differ. Whoever needs one
    // value throughout has to keep it.
    const int roll = RandomExtension::NextInt(0, 100);
    if (roll < 20) return ROOKIE_LEVEL_COEFF;
    if (roll < 40) return RandomExtension::NextDouble(ROOKIE_LEVEL_COEFF, ELITE_LEVEL_COEFF);
    if (roll < 70) return 1;
    return roll < 95 ? ELITE_LEVEL_COEFF : ALL_STAR_LEVEL_COEFF;
}

// A rookie is priced by his potential, up to 5; the others start from a flat 1.5.
float SportsPlayer::GetBasePrice() const { return PlayerLevel == PLAYER_LEVEL_ROOKIE ? float(std::min(5, Potential)) : 1.5f; }

void SportsPlayer::GeneratePotential() {
    const int roll = RandomExtension::RollD100();
    Potential = roll < 15 ? 1 : roll < 30 ? 2 : roll < 60 ? 3 : roll < 90 ? 4 : 5;
}

int SportsPlayer::GetPlayerPriceForTrade() const {
    // The fraction is cut before the cap applies: an all-star at 24 costs 28, and one at 38 would
    // cost 45 and is held at 40.
    const double price = GetPlayerPrice() * (PlayerLevel == PLAYER_LEVEL_ALL_STAR ? 1.2 : 1.0);
    return std::min(MAX_PRICE_FOR_TRADE, int(price));
}

// Whoever has had several offers and taken none has named his price. Nobody plays for nothing.
double SportsPlayer::GetAskedSalary() const { return std::max(1.0, MinAskedPriceForContract > 0 ? MinAskedPriceForContract : GetPlayerPriceForTrade()); }

void SportsPlayer::UpdatePlayerAfterSeason(bool fromPreSeason) {
    Morale = 80;
    Energy = 100;
    // A preseason brings only rest and new counters. After a real season the age goes up first, so
    // the player evolves at his new age.
    if (!fromPreSeason) {
        ++SeasonsCount;
        ++Age;
        EvolvePlayerIfNeeded();
    }
    // The games must be added to the earlier ones before the season's count is cleared, or they
    // would be lost.
    InitialGames += SeasonGames;
    SeasonGames = 0;
    InjuryDays = 0;
}

void SportsPlayer::AddTitle(int title) {
    if (title >= 0) ListTitles.push_back(title);
}

// A rookie has to prove himself first.
void SportsPlayer::BecomesAllStar() {
    if (PlayerLevel != PLAYER_LEVEL_ROOKIE) PlayerLevel = PLAYER_LEVEL_ALL_STAR;
    AddPopularity(1);
}

void SportsPlayer::BecomesCoverAthlete() {
    IsCoverAthlete = true;
    AddPopularity(1);
}

// The oldest are asked first, so the first match decides: he wants 1 year at 37, 5 at 33, 3 at 29
// and 1 at 25.
int SportsPlayer::GetYearsWantedForContract() const {
    if (Age > 36) return 1;
    if (Age > 32) return 5;
    if (Age > 30) return 4;
    if (Age > 28) return 3;
    return Age > 25 ? 2 : 1;
}

void SportsPlayer::GoesToFreeAgency() {
    AddPopularity(-2);
    ListOfferedContract.clear();
}

bool SportsPlayer::isEligibleForExtension() const { return !NextContract && CurrentContract && CurrentContract->remainingDuration == 1; }
// A minor team contract is left out because the next year only turns it into a counting one and
// takes nothing off.
bool SportsPlayer::IsContractSoonExpiring() const { return isEligibleForExtension() && !CurrentContract->isMinorTeam; }

double SportsPlayer::getNextYearMoneyContract() const {
    if (!CurrentContract) return 0;
    // In its last year the running contract pays nothing for the year to come, so the next one
    // counts, or 0 without any.
    if (CurrentContract->remainingDuration != 1) return CurrentContract->money;
    return NextContract ? NextContract->money : 0;
}

std::shared_ptr<SportsContract> SportsPlayer::getContractOfferedByTeam(const QString& teamId) const {
    const auto offer = std::ranges::find(ListOfferedContract, teamId, &SportsContract::teamId);
    return offer == ListOfferedContract.end() ? nullptr : *offer;
}

// With 2 years left, the first call leaves 1, and the second reaches 0 and lets the next contract
// follow. If there is none, he is without a contract; if he had none before, the next one starts
// at once.
void SportsPlayer::addOneYearToContract() {
    if (CurrentContract && CurrentContract->isMinorTeam) {
        CurrentContract->isMinorTeam = false;       // it counts from now on
        return;
    }
    if (CurrentContract) {
        CurrentContract->addOneYear();
        if (CurrentContract->remainingDuration > 0) return;
    }
    // The exchange empties NextContract, so one contract is never both running and waiting.
    CurrentContract = std::exchange(NextContract, nullptr);
    if (CurrentContract) CurrentContract->isExtension = false;
}

void SportsPlayer::AcceptContract(const std::shared_ptr<SportsContract>& contract, bool isFreeAgent) {
    if (contract->isExtension) NextContract = contract;
    else {
        CurrentContract = contract;
        CurrentContract->IsRestrictedByFa = isFreeAgent;
        // A new running contract also drops an extension agreed on before.
        NextContract = nullptr;
    }
    // If the argument refers to an entry of this list, it is gone after this line, so it must not
    // be used below.
    ListOfferedContract.clear();
    // The price he had named is void, and GetAskedSalary goes by his trade price again.
    MinAskedPriceForContract = 0;
    addOrRemoveMorale(25);
}

// An offer worth his price is taken at once; of several he takes the best paid. Lower ones may be refused.
std::shared_ptr<SportsContract> SportsPlayer::EvaluateListOffers(bool isFreeAgent, bool isOffseason, const SeasonConfig& config) {
    const double price = GetPlayerPriceForTrade();
    std::shared_ptr<SportsContract> chosen;
    for (auto& offer : ListOfferedContract) {
        const bool isWorthHisPrice = offer->money > 0 && offer->money >= price;
        // Once an offer is chosen, a later one only has to pay more and needs no luck. At a price
        // of 10, after a lucky 8 a 9 is taken without a roll; of two offers at 12 the later one
        // wins.
        if (chosen ? offer->money > chosen->money || (isWorthHisPrice && offer->money == chosen->money)
                   : isWorthHisPrice || EvaluateContractOffer(*offer, isFreeAgent, isOffseason, config))
            chosen = offer;
    }
    // Two or more refused offers make him name a price: greed 1.15 and a price of 30 give 34. The
    // first offer tells whether these are extensions, which leave it as it is.
    if (!chosen && ListOfferedContract.size() > 1 && !ListOfferedContract[0]->isExtension)
        MinAskedPriceForContract = std::floor(Greedyness * price);
    return chosen;
}

// An offer far below his price, or for the wrong number of years, is likely refused; loyal fans help.
bool SportsPlayer::EvaluateContractOffer(const SportsContract& offer, bool isFreeAgent, bool isOffseason, const SeasonConfig& config) const {
    // Has to come first, as the money is a divisor below.
    if (offer.money == 0) return false;

    const double price = GetPlayerPriceForTrade();
    // An extension is judged with a greed of at least 1, so a modest player gives no discount on
    // it.
    const double greed = offer.isExtension ? std::max(Greedyness, 1.0) : Greedyness;
    // Half his price at greed 1 gives 20 * 25 / 10 = 50, and one year too few adds 24. With 25 for
    // the fans the chance is 100 - 74 + 25 = 51, before a penalty for a low offer.
    double refusal = price * 25 / offer.money * greed;
    const bool isStudent = config.IsCollegeMode();     // he stays until he has finished
    if (offer.duration != ANY_LENGTH && !isStudent) refusal += 24 * std::abs(GetYearsWantedForContract() - offer.duration);
    refusal *= ExtensionFactor(offer.isExtension, config);

    // A tiny offer makes the refusal huge; the lower bound keeps it within what an int can hold.
    int chance = int(std::max(100 - refusal + FansBonus(offer.fanFactor), -1000.0));
    if (isFreeAgent && !isOffseason && config.IsRegularDifficulty()) chance += 5;
    return Accepts(chance - LowBallPenalty(offer.money, price, config), config);
}

bool SportsPlayer::EvaluateContractOfferYears(const Season& season, int years, bool isExtension, int fansContractFactor) const {
    const int wanted = GetYearsWantedForContract();
    // The wanted length is accepted without a roll. Otherwise two years off cost 54, so with 25
    // for the fans 71 percent remain, or 36 outside the regular difficulty.
    if (years == wanted) return true;

    const SeasonConfig& config = *season.SeasonConfig;
    double penalty = years == ANY_LENGTH || season.IsCollegeMode() ? 0 : 27 * std::abs(wanted - years);
    penalty *= ExtensionFactor(isExtension, config);
    return Accepts(100 - penalty + FansBonus(fansContractFactor), config);
}

bool SportsPlayer::EvaluateExtensionContractOfferMoney(const Season& season, double money, int years, bool isExtension,
                                                       int fansContractFactor, bool hasNoTradeClause, bool hasPlayerOption) const {
    const double price = GetPlayerPriceForTrade();
    // Luck only matters between 60 percent of his price and the full price. That also keeps the
    // base of the refusal below at 45 or less.
    if (money == 0 || money < 0.6 * price) return false;
    if (money >= price) return true;

    const SeasonConfig& config = *season.SeasonConfig;
    const double greed = isExtension ? std::max(Greedyness, 1.0) : Greedyness;
    // For 15 against a price of 20 at greed 1 this is 36, which leaves 100 - 36 + 25 = 89 percent.
    const double refusal = price * 27 / money * greed * ExtensionFactor(isExtension, config);

    int chance = int(100 - refusal + FansBonus(fansContractFactor));
    // The years only size these bonuses, as EvaluateContractOfferYears judges the length. A
    // no-trade clause is worth nothing in a contract of one year.
    if (hasNoTradeClause && years >= 2) chance += std::min(5, years);
    if (hasPlayerOption) chance += std::min(3, years);
    return Accepts(chance, config);
}

// For legendary players a limit of their own replaces the age passed in.
bool SportsPlayer::ShouldRetireBecauseOfAge(int ageToRetire) const {
    return Age >= (IsLegendary() ? GameConsts::AGE_TO_RETIRE_FOR_GOOD_LEGENDARY : ageToRetire);
}

bool SportsPlayer::WillSoonRetireBecauseOfAge() const {
    return Age + 1 >= (IsLegendary() ? GameConsts::AGE_TO_RETIRE_FOR_GOOD_LEGENDARY : GameConsts::AGE_TO_RETIRE_FOR_GOOD);
}

int SportsPlayer::GetTrainingLevel(SportsTrainingType type) const {
    switch (type) {
    case Stat2: return TrainingBonusStats2;
    case Stat3: return TrainingBonusStats3;
    case Stat4: return TrainingBonusStats4;
    case Stat5: return TrainingBonusStats5;
    default: return TrainingBonus;
    }
}

// Only counts up; points are neither checked nor taken here.
void SportsPlayer::TrainPlayer() { ++TrainingBonus; }

void SportsPlayer::TrainPlayer(SportsTrainingType type) {
    switch (type) {
    case Stat2: ++TrainingBonusStats2; break;
    case Stat3: ++TrainingBonusStats3; break;
    case Stat4: ++TrainingBonusStats4; break;
    case Stat5: ++TrainingBonusStats5; break;
    default: TrainPlayer();
    }
}

// Level 2 with 3 trainings costs (2 + 3) * 50 + 50 = 300, while the price by type weighs the level
// more: 2 * 75 + 3 * 50 + 50 = 350. Negative trainings cost as much as positive ones.
int SportsPlayer::GetNextTrainingLevelPrice() const { return (PlayerLevel + std::abs(GetGeneralTrainingLevel())) * 50 + 50; }
int SportsPlayer::GetNextTrainingLevelPrice(SportsTrainingType type) const { return GetNextTrainingLevelPriceAt(GetTrainingLevel(type)); }
int SportsPlayer::GetNextTrainingLevelPriceAt(int currentLevel) const { return PlayerLevel * 75 + std::abs(currentLevel) * 50 + 50; }
// Gets cheaper with age: 2000 at 25, 1900 at 30.
int SportsPlayer::GetSixthStarTrainingPrice() const { return 2500 - 20 * Age; }

bool SportsPlayer::CanReceiveSixthStarTraining() const {
    return GetGeneralTrainingLevel() == GameConsts::TRAINING_MAX_LEVEL && PlayerLevel == PLAYER_LEVEL_ALL_STAR && !HasReceivedSixthStarTraining();
}

void SportsPlayer::UpgradeSixthStarTraining() { TrainingBonus = 6; }

void SportsPlayer::GetAnInjury(bool isHardCoreInjury, int days) {
    // Without a given length it is drawn, and only a drawn one is doubled for a hard injury.
    if (days <= 0) days = RandomExtension::NextInt(1, 7) * (isHardCoreInjury ? 2 : 1);
    // Injuries don't add up, the longer one counts: 3 new days leave 5 old ones at 5.
    InjuryDays = std::max(InjuryDays, days);
}

// Who plays on heals slowly.
void SportsPlayer::RestForInjury(bool isTrying) {
    if (isTrying && RandomExtension::RollD100() < 50) return;
    InjuryDays = std::max(0, InjuryDays - 1);
}

// Expects the latest season last, where it weighs most. Wars of 1, 2 and 3 at 28 give 0.2 + (0.1 +
// 0.6 + 1.8) * 0.8 = 2.2. Past 30 the age takes away instead of adding.
double SportsPlayer::GetWeightedWarFromWars(const std::vector<double>& wars, int age) {
    return wars.size() < 3 ? 0 : (30 - age) * 0.1 + (0.1 * wars[0] + 0.3 * wars[1] + 0.6 * wars[2]) * 0.8;
}

double SportsPlayer::GetProjectedWar() const {
    return ListSeasonWars.size() < 3 ? 0 : GetWeightedWarFromWars({ListSeasonWars.end() - 3, ListSeasonWars.end()}, Age);
}

// What he did, then what this season promises, then each year from the three before it.
double SportsPlayer::GetWarForAge(int age) const {
    const double projected = GetProjectedWar();
    // Fewer than three seasons project 0, and without a projection there is nothing to build later
    // years on.
    if (projected == 0) return 0;
    std::vector<double> wars = ListSeasonWars;
    wars.push_back(projected);
    // Each added year becomes part of the base for the next, at the age he will have then.
    for (int later = Age + 1; later <= age; ++later) wars.push_back(GetWeightedWarFromWars({wars.end() - 3, wars.end()}, later));
    // With 5 seasons behind him at 30, age 29 gives index 4, his last season, 30 gives 5, the
    // projection, and 32 gives 7, the second year added above. Ages before his first season fall
    // below 0 and yield 0.
    const int index = int(ListSeasonWars.size()) + age - Age;
    return index >= 0 ? wars[index] : 0;
}

void SportsPlayer::UpdateFromFranchisePlayer(const MyFranchisePlayer& player) {
    UpdateFromFranchisePlayer(player.GetTotalRating(0), player.GetTotalRating(1), player.GetTotalRating(2),
                              player.GetTotalRating(3), player.GetTotalRating(4));
}

// Ignores the ratings, so for a plain SportsPlayer the overload above changes nothing.
void SportsPlayer::UpdateFromFranchisePlayer(int, int, int, int, int) {}
