/*
 * Runs a club's roster, contracts, money and results on top of a player list that the sport's
 * subclass keeps. Methods take a copy of the list from GetListAllPlayers; those that add or remove
 * somebody must hand it back through SetListAllPlayers, while changes to a player himself go
 * through the shared pointers and need no such step. Money left is worked out anew from teamMoney
 * and the contracts, and open offers are looked up on the players who received them.
 */
#include "SportsTeam.h"
#include "DataContainer.h"
#include "GameConsts.h"
#include "IPostmanEngine.h"
#include "LeagueRules.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "MinorTeam.h"
#include "NumberExtensions.h"
#include "Saved.h"
#include "Season.h"
#include "SharedList.h"
#include "Sport.h"
#include "StringExtensions.h"

SAVED(SportsTeam, Id, City, Name, Color, Logo, CustomLogoUrl, CustomBackgroundUrl, Conference, TrainingPoints, CoachName, CoachingStyle,
      teamMoney, OriginalTeamMoney, Streak, L10, ListTeamTitles, popularity, Elo, RivalTeamId, RivalryWins, RivalryLosses,
      HasRecentlyWonAgainstRival, OverallWins, OverallLosses, OverallPlayoffsWins, OverallPlayoffsLosses, OverallTies, DraftOrder,
      EconomyStrategy, EconomyIsRebuilding, PayrollBoostersUsed, PreviousPowerRanking, SkillPoints, JerseyMainColor, JerseySecondaryColor,
      JerseyAccentColor, JerseyPattern, IsFreeAgents, ListPicksGivenToId)

namespace {

// Gives null for any club but the user's, so callers test the result before they add the minor
// team. DataSaver is checked first, and without one the user's team id isn't asked for.
std::shared_ptr<MinorTeam> UsersMinorTeam(const SportsTeam& team) {
    auto& container = DataContainer::Instance();
    return container.DataSaver && team.Id == container.getPlayerTeamId() ? container.GetMinorTeam() : nullptr;
}

}

SportsTeam::SportsTeam() : Id(RandomExtension::GenerateShortId()) {}

QString SportsTeam::getTeamCompleteName(bool startsWithLowerCase) const {
    if (City.isEmpty()) return Name;
    return StringExtensions::Format(startsWithLowerCase ? TEAM_NAME_LOWER_FORMATTER : TEAM_NAME_FORMATTER, City, Name);
}

std::shared_ptr<SportsPlayer> SportsTeam::getPlayerByName(const QString& playerName) const {
    const auto players = GetListAllPlayers();
    const auto player = std::ranges::find(players, playerName, [](auto& player) -> auto& { return player->Name; });
    return player == players.end() ? nullptr : *player;
}

std::shared_ptr<SportsPlayer> SportsTeam::GetBestPlayer() const {
    const auto players = GetListAllPlayers();
    const auto best = std::ranges::max_element(players, {}, [](auto& player) { return player->GetPlayerRating(); });
    return best == players.end() ? nullptr : *best;
}

// Compares UniqueId and not Id, because GenerateNewId gives each copy from the rosters an id of
// its own. Pass only a player for whom IsLegendary holds: the others have no UniqueId and would
// all match one another.
bool SportsTeam::HasLegend(const SportsPlayer& legend) const {
    const auto minorTeam = UsersMinorTeam(*this);
    const auto has = [&](const PlayerList& players) { return std::ranges::count(players, legend.UniqueId, &SportsPlayer::UniqueId) > 0; };
    return has(GetListAllPlayers()) || (minorTeam && has(minorTeam->GetListPlayers()));
}

bool SportsTeam::IsForSale(const SportsPlayer& player, const LeagueRules& rules) const { return player.GetPlayerRating() <= rules.MaxRatingForTrade; }

// Two empty lists give the gap that exists today. A club that lacks 2 men may end the trade
// lacking 2 or fewer, but not 3.
bool SportsTeam::CanTrade(const PlayerList& sent, const PlayerList& received) const {
    return CountMissingPlayers(sent, received) <= CountMissingPlayers({}, {});
}

void SportsTeam::AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool organizesLineup) {
    constexpr int HIGHEST_NUMBER = 98;
    auto players = GetListAllPlayers();
    players.push_back(newPlayer);
    // The list goes back before OrganizePositions runs, or the line-up would be made without the
    // newcomer.
    SetListAllPlayers(players);
    if (organizesLineup) OrganizePositions();

    // A number that nobody wears, and not the one he comes with.
    std::vector<int> free;
    // The newcomer is already in players, so the number he arrives with counts as worn too.
    for (int number = 1; number <= HIGHEST_NUMBER; ++number)
        if (std::ranges::none_of(players, [&](auto& other) { return other->JerseyNumber == number; })) free.push_back(number);
    // When all 98 numbers are taken he keeps his own, even if he shares it.
    if (!free.empty()) newPlayer->JerseyNumber = ListExtensions::Sample(free);
}

void SportsTeam::RemovePlayerById(const QString& playerId) {
    auto players = GetListAllPlayers();
    // The list is written back only if somebody was removed, so an unknown id leaves the sport's
    // list untouched.
    if (std::erase_if(players, [&](auto& player) { return player->Id == playerId; }) > 0) SetListAllPlayers(players);
}

void SportsTeam::RemoveGivenPlayers(const PlayerList& given) {
    auto players = GetListAllPlayers();
    if (std::erase_if(players, [&](auto& player) { return Contains(given, *player); }) > 0) SetListAllPlayers(players);
}

void SportsTeam::AddExistingPlayersToTeam(const Rosters& existingPlayers) {
    const auto roster = existingPlayers.find(City);
    if (roster == existingPlayers.end() || IsFreeAgentsTeam()) return;
    // The rosters are a template: without the deep copy, the new id, potential and contract would
    // be written into it and show up the next time it is used.
    for (auto& player : DeepCopy(roster->second)) {
        if (player->Name.isEmpty()) continue;
        player->GenerateNewId();
        if (player->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE) player->GeneratePotential();
        player->OnPlayerGenerated();
        // The contract comes after OnPlayerGenerated has completed the player, because its price
        // is taken from GetPlayerPrice.
        AddContractToPlayerAtTeamGen(*player);
        // The line-up isn't arranged for each man, so the caller has to do that once the squad is
        // full.
        AddNewPlayer(player, false);
    }
}

void SportsTeam::AddContractToPlayerAtTeamGen(SportsPlayer& player) {
    constexpr int MAX_FIRST_PRICE = 25;
    // A rookie starts for nothing, and anybody else for his price up to 25: one priced at 31 gets
    // 25.
    const int price = player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE ? 0 : std::min(player.GetPlayerPrice(), MAX_FIRST_PRICE);
    // The level doubles as the number of years. An elite player (2) gets 2 or 3 years, an all-star
    // (3) gets 3 or 4, the others 1 or 2, and a rookie on trial exactly 1.
    const int years = player.PlayerLevel >= SportsPlayer::PLAYER_LEVEL_ELITE ? player.PlayerLevel : 1;
    const bool canStayLonger = player.PlayerLevel != SportsPlayer::PLAYER_LEVEL_ROOKIE || !AreRookiesOnTrial();
    player.CurrentContract = std::make_shared<SportsContract>(years + (canStayLonger && RandomExtension::GetRandomBool() ? 1 : 0), price, false, false);
}

void SportsTeam::ApplyMoraleBonus(int bonus) {
    for (auto& player : GetListAllPlayers()) player->addOrRemoveMorale(bonus);
}

void SportsTeam::ApplyEnergyBonus(int bonus) {
    for (auto& player : GetListAllPlayers()) player->addOrRemoveEnergy(bonus);
}

void SportsTeam::ApplyStadiumBonus(int bonus) {
    ApplyEnergyBonus(bonus);
    ApplyMoraleBonus(bonus);
}

void SportsTeam::UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason) {
    for (auto& player : GetListAllPlayers()) {
        // The season's figure is stored before the statistics are started afresh below. In
        // preseason no season has just ended, so there is nothing to store.
        if (!isPreseason) player->SaveSeasonWar();
        if (reinitStatsForNewSeason) player->UpdatePlayerAfterSeason(isPreseason);
        else player->EvolvePlayerIfNeeded();
    }
    // Elo and points start over whichever flags were passed.
    reinitElo();
    PointsScored = PointsAllowed = 0;
    if (shouldChangeStrategy) ChangeStrategy();
}

void SportsTeam::AddChampionTitleToPlayers() {
    for (auto& player : GetListAllPlayers()) player->AddCupTitle();
}

// Starts from the whole roster, strikes out those who stay, and removes the rest from the club.
// The result is the caller's way to learn who left, since the club no longer lists them.
SportsTeam::PlayerList SportsTeam::RetireOldPlayers(bool isPlayerTeam) {
    const int age = isPlayerTeam ? GameConsts::AGE_TO_RETIRE_FOR_GOOD : GameConsts::AGE_TO_RETIRE_FOR_GOOD_AI;
    PlayerList retiring = GetListAllPlayers();
    std::erase_if(retiring, [&](auto& player) { return !player->ShouldRetireBecauseOfAge(age); });
    RemoveGivenPlayers(retiring);
    return retiring;
}

bool SportsTeam::IsPlayerWorthyOfExtension(const SportsPlayer& player, const LeagueRules& rules) const {
    return player.GetPlayerRating() >= rules.ExtensionRating;
}

// Careful clubs have a limit of their own, however great somebody is.
double SportsTeam::GetHighestSalary() const {
    constexpr double HIGHEST = 40, CAREFUL = 32, VERY_CAREFUL = 24;
    return EconomyStrategy == ECONOMY_STRATEGY_RESTRICTIVE ? CAREFUL : EconomyStrategy == ECONOMY_STRATEGY_VERY_RESTRICTIVE ? VERY_CAREFUL : HIGHEST;
}

// What a club thinks that one of its own men should earn.
double SportsTeam::AdjustExtensionPrice(const SportsPlayer& player, double price) const {
    constexpr double HAGGLED = 0.8;
    if (EconomyStrategy == ECONOMY_STRATEGY_SABERMETRICS) return Sport::Current().GetPriceByFigures(player, price);
    // Only the last way looks at GetHighestSalary. A negotiating club turns a price of 22 into
    // 17.6 and rounds it to 18.
    if (EconomyStrategy == ECONOMY_STRATEGY_NEGOTIATE) return NumberExtensions::RoundHalfToEven(HAGGLED * price);
    return std::min(price, GetHighestSalary());
}

void SportsTeam::OffersExtensionToBestPlayers(const LeagueRules& rules) {
    constexpr int OLDEST_WHEN_REBUILDING = 29;      // so that nobody is tied for more than three years
    double budget = moneyForExtension();
    auto players = GetListAllPlayers();
    ListExtensions::Shuffle(players);           // squads are listed by position, and the last ones would go without each year
    for (auto& player : players) {
        // This also stops a club that is in the red from the start, whose share below would be
        // negative.
        if (budget <= 0) return;
        if (!player->IsContractSoonExpiring() || !IsPlayerWorthyOfExtension(*player, rules)) continue;
        if (rules.DoExtensionsFollowEconomy && EconomyIsRebuilding && player->Age > OLDEST_WHEN_REBUILDING) continue;
        // The ceiling is a share of moneyForExtension(), not of the shrinking budget. With 60 to
        // spend and a share of 0.5, the first man may get 30; a second at 30 is then passed over,
        // because the 30 left isn't more than his price.
        double price = std::min<double>(player->GetPlayerPriceForTrade(), moneyForExtension() * rules.ExtensionShare);
        if (rules.DoExtensionsFollowEconomy) price = AdjustExtensionPrice(*player, price);
        if (budget <= price) continue;
        // Cents are cut off, so 17.6 is offered as 17. The offer is only put on the player's list
        // here; accepting it is a separate step.
        const auto offer = std::make_shared<SportsContract>(player->GetYearsWantedForContract(), std::trunc(price), true, false, Id, Popularity());
        player->ListOfferedContract.push_back(offer);
        Logger::Log(City + " is offering a contract to " + player->Name);
        budget -= offer->money;
    }
}

// He asks for talks, so he must be willing to have them.
void SportsTeam::SendMessagesForExpiringContract(IPostmanEngine& postmanEngine, const LeagueRules& rules) {
    constexpr int LOST_MORALE = 16;
    for (auto& player : GetListAllPlayers()) {
        // Asking costs 16 morale, so he needs at least 41: that leaves 25, the lowest at which
        // talks go on, while 40 would leave 24.
        if (player->Morale - LOST_MORALE < SportsPlayer::LOW_MORALE_NEGOTIATION_STOP) continue;
        if (!player->IsContractSoonExpiring() || player->Age >= 40 || !player->HasPlayedFor(rules.GamesToAskForContract)) continue;
        // Each man who meets the conditions has one chance in ten at every call.
        if (RandomExtension::NextDouble() >= 0.1) continue;
        postmanEngine.SendContractExpiringMessage(*this, *player);
        player->addOrRemoveMorale(-LOST_MORALE);
        // Unless the rules let many ask, the first message ends the round, and those later in the
        // list aren't reached.
        if (!rules.CanManyAskForContracts) return;
    }
}

int SportsTeam::GetProjectedStrength() const {
    int sum = 0;
    const auto players = GetListAllPlayers();
    for (auto& player : players) sum += player->GetPlayerRating();
    // Integer division cuts the mean: 70, 71 and 71 give 70. An empty roster gives 0 instead of a
    // division by zero.
    return players.empty() ? 0 : sum / int(players.size());
}

double SportsTeam::currentPayroll() const {
    const auto minorTeam = UsersMinorTeam(*this);
    double payroll = minorTeam ? minorTeam->GetCurrentPayroll() : 0;
    for (auto& player : GetListAllPlayers()) payroll += player->ContractFormatted();
    return payroll;
}

double SportsTeam::nextYearPayroll() const {
    const auto minorTeam = UsersMinorTeam(*this);
    double payroll = minorTeam ? minorTeam->GetNextYearPayroll() : 0;
    for (auto& player : GetListAllPlayers()) payroll += player->getNextYearMoneyContract();
    return payroll;
}

// Open offers count as spent, both those to the club's own men and those to free agents, whichever
// kind of contract is asked about. With 30 left after payroll and offers of 8 and 12 out, 10
// remain.
double SportsTeam::GetRemainingMoney(Season& season, bool isExtensionContract) const {
    const double money = isExtensionContract ? moneyForExtension() : moneyForFreeAgents();
    return money - GetMoneyEngagedInContractsForTeam(*this) - GetMoneyEngagedInContractsForTeam(*season.GetFreeAgentsTeam());
}

double SportsTeam::GetMoneyEngagedInContractsForTeam(const SportsTeam& team) const {
    double money = 0;
    for (auto& player : team.GetListAllPlayers())
        if (const auto offer = player->getContractOfferedByTeam(Id)) money += offer->money;
    return money;
}

void SportsTeam::SetPopularity(int value) { popularity = std::clamp(value, 1, GameConsts::MAX_FANS_POPULARITY); }
// Taking more than there is leaves 0 without any signal, so whoever spends points must check the
// total first.
void SportsTeam::AddTrainingPoints(int points) { TrainingPoints = std::max(0, TrainingPoints + points); }
void SportsTeam::AddSkillPoints(int points) { SkillPoints = std::max(0, SkillPoints + points); }
// The sum is cut to a whole number: from 1200, a bonus of 7.9 gives 1207 and a loss of 7.9 gives
// 1192.
void SportsTeam::addElo(double bonus) { Elo = int(Elo + bonus); }

QString SportsTeam::PickOwnerId(int round) const {
    const bool isGiven = round < int(ListPicksGivenToId.size()) && !ListPicksGivenToId[round].isEmpty();
    return isGiven ? ListPicksGivenToId[round] : Id;
}

void SportsTeam::GivePick(int round, const QString& teamId) {
    // The list is only as long as the latest round given away. Giving round 2 first makes three
    // entries, and the empty ones for rounds 0 and 1 still read as the club's own in PickOwnerId.
    if (round >= int(ListPicksGivenToId.size())) ListPicksGivenToId.resize(round + 1);
    ListPicksGivenToId[round] = teamId;
}

int SportsTeam::GetAwardsCount(int award) const { return int(std::ranges::count(ListTeamTitles, award)); }

void SportsTeam::UpdateStreak(bool win, bool isPlayoffs, bool isTie) {
    // A tie neither breaks nor lengthens the streak, and L10 doesn't show it.
    if (isTie) {
        ++OverallTies;
        return;
    }
    ++(win ? OverallWins : OverallLosses);
    // Playoff games count in both totals, so the overall figures include them.
    if (isPlayoffs) ++(win ? OverallPlayoffsWins : OverallPlayoffsLosses);

    const QString result = win ? "W" : "L";
    // After "W3" a win gives "W4" and a loss "L1". The initial "/" matches neither letter, so the
    // first result starts at 1.
    const int length = Streak.startsWith(result) ? Streak.mid(1).toInt() : 0;
    Streak = result + QString::number(length + 1);
    // Each game takes two characters, so the last 20 hold ten games.
    L10 = (L10 + result + "#").right(2 * 10);
}

// What was won against another doesn't count.
void SportsTeam::createNewRival(const QString& teamId) {
    if (teamId != RivalTeamId) RivalryWins = RivalryLosses = 0;
    RivalTeamId = teamId;
}

// Call it with hasPlayed false to clear the flag, which then means neither won nor lost; hasWon is
// ignored in that case. Any game that wasn't won counts as a loss.
void SportsTeam::HasPlayedAgainstRival(bool hasPlayed, bool hasWon) {
    if (!hasPlayed) return HasRecentlyWonAgainstRival.reset();
    HasRecentlyWonAgainstRival = hasWon;
    ++(hasWon ? RivalryWins : RivalryLosses);
}

// A new coach brings his own idea of money, and starts over. One family never leaves its club.
void SportsTeam::ChangeCoach(const QString& newCoachName) {
    // A club that keeps its coach still draws a new economy below and starts rebuilding.
    if (!CoachName.contains("Morvane")) CoachName = newCoachName;
    const int roll = RandomExtension::RollD100();
    // The order matters, as each test relies on the ones above having failed: 95 and up is
    // restrictive, 86 to 94 very restrictive, 76 to 85 no long contract, 66 to 75 sabermetrics, 51
    // to 65 negotiate, and the rest regular.
    EconomyStrategy = roll >= 95 ? ECONOMY_STRATEGY_RESTRICTIVE
                      : roll > 85 ? ECONOMY_STRATEGY_VERY_RESTRICTIVE
                      : roll > 75 ? ECONOMY_STRATEGY_NO_LONG_CONTRACT
                      : roll > 65 ? ECONOMY_STRATEGY_SABERMETRICS
                      : roll > 50 ? ECONOMY_STRATEGY_NEGOTIATE
                                  : ECONOMY_STRATEGY_REGULAR;
    StartRebuilding();
}

int SportsTeam::ResetFaContracts() {
    // count_if doesn't stop early, so ExpiresFaStatus is called once for each man under contract;
    // the result is how many answered true.
    return int(std::ranges::count_if(GetListAllPlayers(), [](auto& player) {
        return player->CurrentContract && player->CurrentContract->ExpiresFaStatus();
    }));
}

void SportsTeam::EditJerseyColors(const QString& mainColor, const QString& secondaryColor, const QString& accentColor) {
    // Keeps the last six characters, so "#1a2b3c" and "#ff1a2b3c" both become "1A2B3C".
    const auto rgb = [](const QString& color) { return color.right(6).toUpper(); };
    JerseyMainColor = rgb(mainColor);
    JerseySecondaryColor = rgb(secondaryColor);
    JerseyAccentColor = rgb(accentColor);
}
