#include "SoccerTeam.h"
#include "DataContainer.h"
#include "GameConsts.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "MinorTeam.h"
#include "Saved.h"
#include "SharedList.h"
#include "SoccerDataContainer.h"
#include "SoccerGenerator.h"
#include "SoccerSeason.h"
#include "StringExtensions.h"

#include <numeric>

SAVED(SoccerTeam, ListPlayers, PointsAllowed, PointsScored, MvpCount, RookieYearCount, TeamCaptainId, TransferMoney,
      MoneyPayrollToTransferBalance, CurrentFormation, Mentality, strategies)

namespace {

constexpr int FIRST_SQUAD = 16;

// The user's club pays its minor team too.
std::shared_ptr<MinorTeam> MinorTeamOf(const SoccerTeam& team) {
    auto& container = DataContainer::Instance();
    return container.DataSaver && team.Id == container.getPlayerTeamId() ? container.GetMinorTeam() : nullptr;
}

// How strong a position is. The first choices count threefold; a line that is full needs nobody.
double ValueOfPosition(const SoccerTeam::PlayerList& players, SoccerPlayer::PositionType position) {
    if (players.empty()) return 2;
    const bool isGoal = position == SoccerPlayer::Goalkeeper;
    if (players.size() >= (isGoal ? 2 : SoccerTeam::FULL_LINE)) return 0;
    const std::size_t firstChoices = isGoal ? 1 : 4;
    double sum = 0, weights = 0;
    for (std::size_t i = 0; i < players.size(); ++i) {
        const int weight = i < firstChoices ? 3 : 1;
        sum += weight * players[i]->GetPlayerRating();
        weights += weight;
    }
    return std::min(2.5, sum / weights / 99);
}

bool IsPlayerWorthyOfExtension(const SoccerPlayer& player) {
    const bool isPromising = player.IsGoalie() ? player.PotentialGoalkeeping > 0 && player.PotentialGoalkeeping + player.GoalkeeperRating > 50
                                               : player.GetPlayerRatingWithPotential() > 50;
    return (player.Age <= 24 && isPromising) || player.GetPlayerRating() >= 50;
}

}

SoccerTeam::SoccerTeam(const QString& city, const QString& teamName, const QString& color) {
    City = city;
    Name = teamName;
    Color = color;
    ChangeStrategy();
}

QString SoccerTeam::getTeamCompleteName(bool startsWithLowerCase) const {
    return StringExtensions::Format(startsWithLowerCase ? TEAM_NAME_LOWER_FORMATTER : TEAM_NAME_FORMATTER, City, Name);
}

std::vector<std::shared_ptr<SportsPlayer>> SoccerTeam::GetListAllPlayers() const { return CastList<SportsPlayer>(ListPlayers); }

std::shared_ptr<SportsPlayer> SoccerTeam::GetBestPlayer() const {
    const auto best = std::ranges::max_element(ListPlayers, {}, [](auto& player) { return player->GetPlayerRating(); });
    return best == ListPlayers.end() ? nullptr : *best;
}

std::shared_ptr<SoccerPlayer> SoccerTeam::GetSoccerPlayerById(const QString& playerId) const { return FindById(ListPlayers, playerId); }

std::shared_ptr<SportsPlayer> SoccerTeam::getPlayerByName(const QString& playerName) const {
    const auto player = std::ranges::find(ListPlayers, playerName, [](auto& player) -> auto& { return player->Name; });
    return player == ListPlayers.end() ? nullptr : *player;
}

SoccerTeam::PlayerList SoccerTeam::GetListPlayersAtPosition(PositionType position) const {
    PlayerList players;
    std::ranges::copy_if(ListPlayers, std::back_inserter(players), [&](auto& player) { return player->Position == position; });
    return players;
}

SoccerTeam::PlayerList SoccerTeam::GetListPlayersAtPositionSortedByRating(PositionType position) const {
    PlayerList players = GetListPlayersAtPosition(position);
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
    return players;
}

std::vector<SportsTeam::Need> SoccerTeam::listTeamNeeds() const {
    std::vector<Need> needs;
    for (const auto position : {SoccerPlayer::Goalkeeper, SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack})
        needs.push_back({SoccerPlayer::PositionName(position), ValueOfPosition(GetListPlayersAtPosition(position), position)});
    return needs;
}

void SoccerTeam::AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool reorganizePitchingStaff) {
    constexpr int HIGHEST_NUMBER = 98;
    const auto player = std::dynamic_pointer_cast<SoccerPlayer>(newPlayer);
    if (!player) return;
    player->CurrentLineupWing = SoccerPlayer::None;
    player->CurrentLineupPosition = player->Position;
    ListPlayers.push_back(player);
    if (reorganizePitchingStaff) OrganizePositions();

    // A number that nobody wears, and not the one he comes with.
    std::vector<int> free;
    for (int number = 1; number <= HIGHEST_NUMBER; ++number)
        if (std::ranges::none_of(ListPlayers, [&](auto& other) { return other->JerseyNumber == number; })) free.push_back(number);
    if (!free.empty()) player->JerseyNumber = ListExtensions::Sample(free);
}

void SoccerTeam::RemovePlayerById(const QString& playerId) {
    // The id is copied: it may be that of the player who is let go here.
    std::erase_if(ListPlayers, [playerId](auto& player) { return player->Id == playerId; });
}

void SoccerTeam::RemoveGivenPlayers(const std::vector<std::shared_ptr<SportsPlayer>>& players) {
    std::erase_if(ListPlayers, [&](auto& player) { return Contains(players, *player); });
}

void SoccerTeam::ApplyMoraleBonus(int bonus) {
    for (auto& player : ListPlayers) player->addOrRemoveMorale(bonus);
}

void SoccerTeam::ApplyEnergyBonus(int bonus) {
    for (auto& player : ListPlayers) player->addOrRemoveEnergy(bonus);
}

void SoccerTeam::ApplyStadiumBonus(int bonus) {
    ApplyEnergyBonus(bonus);
    ApplyMoraleBonus(bonus);
}

void SoccerTeam::GenerateTeam(const std::vector<QString>& lastNames, const Rosters& existingPlayers, bool useRandomRoster, const SoccerBadges* badges) {
    constexpr double MIN_MONEY = 40, MONEY_ABOVE_PAYROLL = 5, TRANSFER_SHARE = 0.25, SOUND_KEEPER = 0.75;
    if (!IsFreeAgentsTeam() && Name != SPECIAL_TEAM_NAME && !useRandomRoster) AddExistingPlayersToTeam(existingPlayers);
    const bool isRandom = ListPlayers.empty();
    if (isRandom && !IsFreeAgentsTeam()) AddRandomPlayer(lastNames, SoccerPlayer::Goalkeeper, SOUND_KEEPER, badges);    // chance seldom gives one
    while (ListPlayers.size() < FIRST_SQUAD) AddRandomPlayer(lastNames, badges);
    FillEmptyPlayerSpots(lastNames);
    SetTeamMoney(std::max(currentPayroll() + MONEY_ABOVE_PAYROLL, MIN_MONEY));

    const int ratings = std::accumulate(ListPlayers.begin(), ListPlayers.end(), 0, [](int sum, auto& player) { return sum + player->GetPlayerRating(); });
    const bool isGood = ratings / int(ListPlayers.size()) > 55;
    const bool hasStar = std::ranges::any_of(ListPlayers, [](auto& player) { return player->GetPlayerRating() > 90; });
    EconomyIsRebuilding = !isGood && !hasStar;
    TransferMoney = TeamMoney() * TRANSFER_SHARE;
    OrganizePositions();
}

void SoccerTeam::AddExistingPlayersToTeam(const Rosters& existingPlayers) {
    const auto roster = existingPlayers.find(City);
    if (roster == existingPlayers.end() || IsFreeAgentsTeam()) return;
    for (auto& player : DeepCopy(roster->second)) {
        if (player->Name.isEmpty()) continue;
        player->GenerateNewId();
        if (player->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE) player->GeneratePotential();
        player->OnPlayerGenerated();
        AddContractToPlayerAtTeamGen(*player);
        AddNewPlayer(player, false);
    }
}

std::shared_ptr<SoccerPlayer> SoccerTeam::AddRandomPlayer(const std::vector<QString>& lastNames, const SoccerBadges* badges) {
    const auto outfield = PositionType(RandomExtension::NextInt(SoccerPlayer::Defense, SoccerPlayer::Attack));
    return AddRandomPlayer(lastNames, RandomExtension::RollD100() < 95 ? outfield : SoccerPlayer::Goalkeeper, 0, badges);
}

std::shared_ptr<SoccerPlayer> SoccerTeam::AddRandomPlayer(const std::vector<QString>& lastNames, PositionType position, double coeff,
                                                          const SoccerBadges* badges) {
    const auto player =
        SoccerPlayer::GeneratePlayer(ListExtensions::Sample(lastNames), position, SportsPlayer::GetRandomPlayerLevel(), coeff, badges);
    player->Gender = ListPlayers.empty() ? SportsPlayer::GENDER_MALE : ListPlayers[0]->Gender;
    AddContractToPlayerAtTeamGen(*player);
    AddNewPlayer(player, false);
    return player;
}

// A journeyman, so that no club plays a whole season with a schoolboy in goal.
void SoccerTeam::FindSoundKeeper(const std::vector<QString>& lastNames) {
    constexpr int SOUND = 50;
    constexpr double JOURNEYMAN = 0.6;
    const auto keepers = GetGoaliePlayers();
    if (std::ranges::any_of(keepers, [](auto& keeper) { return keeper->GetPlayerRating() >= SOUND; })) return;
    const auto journeyman = AddRandomPlayer(lastNames, SoccerPlayer::Goalkeeper, JOURNEYMAN, nullptr);
    journeyman->CurrentContract = std::make_shared<SportsContract>(1, 0, false, false);
    OrganizePositions();
}

// Stop-gaps, so that every line can be staffed.
void SoccerTeam::FillEmptyPlayerSpots(const std::vector<QString>& lastNames) {
    constexpr std::pair<PositionType, int> LINES[] = {
        {SoccerPlayer::Goalkeeper, 2}, {SoccerPlayer::Defense, 4}, {SoccerPlayer::Middle, 3}, {SoccerPlayer::Attack, 3}};
    bool hasAdded = false;
    for (auto [position, needed] : LINES)
        for (int count = int(GetListPlayersAtPosition(position).size()); count < needed; ++count) {
            const auto player = AddRandomPlayer(lastNames, position, SportsPlayer::ROOKIE_LEVEL_COEFF, nullptr);
            player->ForcePlayerToBeBad();
            player->CurrentContract = std::make_shared<SportsContract>(1, 0, false, false);
            hasAdded = true;
        }
    if (hasAdded) OrganizePositions();
}

void SoccerTeam::AddContractToPlayerAtTeamGen(SoccerPlayer& player) {
    AddContractToPlayerAtTeamGen(player, player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE ? 0 : std::min(player.GetPlayerPrice(), 25));
}

void SoccerTeam::AddContractToPlayerAtTeamGen(SoccerPlayer& player, double contractPrice) {
    const int years = player.PlayerLevel >= SportsPlayer::PLAYER_LEVEL_ELITE ? player.PlayerLevel : 1;
    player.CurrentContract = std::make_shared<SportsContract>(years + (RandomExtension::GetRandomBool() ? 1 : 0), contractPrice, false, false);
}

// The youth team that clubs run by the computer don't have. All ten are returned; the best of them have joined.
SoccerTeam::PlayerList SoccerTeam::AddFakeMinorPlayers(const SeasonConfig& seasonConfig, int playersToTake, bool includesGoalie) {
    constexpr int SOUND_KEEPER = 60;
    const auto join = [&](const std::shared_ptr<SoccerPlayer>& player) {
        player->CurrentContract = std::make_shared<SportsContract>(2, 0, false, false);
        AddNewPlayer(player, false);
    };
    const PlayerList generated = SoccerGenerator::GenerateListPlayers(10, SportsPlayer::PLAYER_LEVEL_ROOKIE, seasonConfig.IsWomenLeague);
    for (auto& player : generated)
        for (int trainings = RandomExtension::NextInt(1, 3); trainings > 0; --trainings) player->ApplyPotentialTraining();
    PlayerList best = generated;
    std::ranges::stable_sort(best, std::greater(), [](auto& player) { return player->GetPlayerRatingWithPotential(); });
    for (int i = 0; i < playersToTake; ++i) join(best[i]);

    const auto keepers = GetListPlayersAtPositionSortedByRating(SoccerPlayer::Goalkeeper);
    if (!includesGoalie || (!keepers.empty() && keepers[0]->GetPlayerRating() >= SOUND_KEEPER)) return generated;
    const auto keeper = SoccerPlayer::GeneratePlayer(ListExtensions::Sample(DataContainer::Instance().GetListLastNames()), SoccerPlayer::Goalkeeper,
                                                     SportsPlayer::PLAYER_LEVEL_ROOKIE, 0, &SoccerDataContainer::Instance().SoccerBadges);
    keeper->Gender = seasonConfig.IsWomenLeague ? SportsPlayer::GENDER_FEMALE : SportsPlayer::GENDER_MALE;
    keeper->GeneratePotential();
    join(keeper);
    Logger::Log(QString("We generate a minor goalie named %1 with rating %2").arg(keeper->Name).arg(keeper->GetPlayerRating()));
    return generated;
}

double SoccerTeam::currentPayroll() const {
    const auto minorTeam = MinorTeamOf(*this);
    double payroll = MoneyPayrollToTransferBalance + (minorTeam ? minorTeam->GetCurrentPayroll() : 0);
    for (auto& player : ListPlayers) payroll += player->ContractFormatted();
    return payroll;
}

double SoccerTeam::nextYearPayroll() const {
    const auto minorTeam = MinorTeamOf(*this);
    double payroll = minorTeam ? minorTeam->GetNextYearPayroll() : 0;
    for (auto& player : ListPlayers) payroll += player->getNextYearMoneyContract();
    return payroll;
}

double SoccerTeam::GetRemainingMoney(SoccerSeason& season, bool isExtensionContract) const {
    const double money = isExtensionContract ? moneyForExtension() : moneyForFreeAgents();
    return money - GetMoneyEngagedInContractsForTeam(*this) - GetMoneyEngagedInContractsForTeam(*season.GetFreeAgentsTeam());
}

double SoccerTeam::GetMoneyEngagedInContractsForTeam(const SoccerTeam& team) const {
    double money = 0;
    for (auto& player : team.ListPlayers)
        if (const auto offer = player->getContractOfferedByTeam(Id)) money += offer->money;
    return money;
}

void SoccerTeam::AddMoneyFromPayrollToTransferMoney(double amount) {
    const double moved = std::min(moneyForFreeAgents(), amount);
    if (moved <= 0) return;
    TransferMoney += moved;
    MoneyPayrollToTransferBalance += moved;
}

SoccerGameStrategies& SoccerTeam::GetStrategies() {
    if (!strategies) ChangeStrategy();
    return *strategies;
}

void SoccerTeam::SetStrategies(const SoccerGameStrategies& newStrategies) { strategies = std::make_shared<SoccerGameStrategies>(newStrategies); }

void SoccerTeam::ChangeStrategy() {
    SoccerGameStrategies drawn;
    drawn.SetStrategiesFromTeam(*this);
    SetStrategies(drawn);
}

void SoccerTeam::UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason) {
    if (!isPreseason) SaveSeasonWar();
    for (auto& player : ListPlayers) {
        if (reinitStatsForNewSeason) player->UpdatePlayerAfterSeason(isPreseason);
        else player->EvolvePlayerIfNeeded();
    }
    reinitElo();
    if (shouldChangeStrategy) ChangeStrategy();
    if (!isPreseason) MoneyPayrollToTransferBalance = 0;
}

void SoccerTeam::SaveSeasonWar() {
    for (auto& player : ListPlayers) player->SaveSeasonWar();
}

void SoccerTeam::AddChampionTitleToPlayers() {
    for (auto& player : ListPlayers) player->AddCupTitle();
}

SoccerTeam::PlayerList SoccerTeam::RetireOldPlayers(bool isPlayerTeam) {
    const int age = isPlayerTeam ? GameConsts::AGE_TO_RETIRE_FOR_GOOD : GameConsts::AGE_TO_RETIRE_FOR_GOOD_AI;
    PlayerList retiring;
    std::ranges::copy_if(ListPlayers, std::back_inserter(retiring), [&](auto& player) { return player->ShouldRetireBecauseOfAge(age); });
    RemoveGivenPlayers(CastList<SportsPlayer>(retiring));
    return retiring;
}

void SoccerTeam::OffersExtensionToBestPlayers() {
    constexpr double MAX_SHARE = 0.4;
    double budget = moneyForExtension();
    for (auto& player : ListPlayers) {
        if (budget <= 0) return;
        if (!player->IsContractSoonExpiring() || !IsPlayerWorthyOfExtension(*player)) continue;
        const double price = std::min<double>(player->GetPlayerPriceForTrade(), moneyForExtension() * MAX_SHARE);
        if (budget <= price) continue;
        const auto offer = std::make_shared<SportsContract>(player->GetYearsWantedForContract(), std::trunc(price), true, false, Id, Popularity());
        player->ListOfferedContract.push_back(offer);
        Logger::Log(City + " is offering a contract to " + player->Name);
        budget -= offer->money;
    }
}

// He asks for talks, so he must be willing to have them.
void SoccerTeam::SendMessagesForExpiringContract(IPostmanEngine& postmanEngine) {
    constexpr int LOST_MORALE = 16;
    for (auto& player : ListPlayers) {
        if (player->Morale - LOST_MORALE < SportsPlayer::LOW_MORALE_NEGOTIATION_STOP) continue;
        if (!player->IsContractSoonExpiring() || player->Age >= 40 || player->SeasonGames <= 10) continue;
        if (RandomExtension::NextDouble() >= 0.1) continue;
        postmanEngine.SendContractExpiringMessage(*this, *player);
        player->addOrRemoveMorale(-LOST_MORALE);
        return;
    }
}

void SoccerTeam::ConsiderRebuildAtMidSeason(const SoccerTeamStats& teamStats) {
    if (teamStats.GetSeasonPoints() < 20) StartRebuilding();
}
