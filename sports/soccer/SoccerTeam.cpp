/*
 * Builds and keeps a soccer club's squad, and looks after its transfer money and match strategies.
 * GenerateTeam takes existing players or draws random ones, fills lines that are short, and then
 * works out money, rebuilding and line-up, since these depend on the finished squad. AddNewPlayer
 * puts a newcomer on the bench; the helpers here pass it false for the line-up, so
 * OrganizePositions has to follow once a batch is in. Lines are counted by a player's own
 * Position, not by where he stands in the line-up.
 */
#include "SoccerTeam.h"
#include "DataContainer.h"
#include "LeagueRules.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "Saved.h"
#include "SeasonConfig.h"
#include "SoccerDataContainer.h"
#include "SoccerGenerator.h"
#include "SoccerTeamStats.h"

#include <numeric>

// The list has each data member that SoccerTeam itself declares, next to some from its bases, so a
// new member needs an entry here to be treated like them.
SAVED(SoccerTeam, ListPlayers, PointsAllowed, PointsScored, MvpCount, RookieYearCount, TeamCaptainId, TransferMoney,
      MoneyPayrollToTransferBalance, CurrentFormation, Mentality, strategies)

namespace {

constexpr int FIRST_SQUAD = 16;

// How strong a position is. The first choices count threefold; a line that is full needs nobody.
double ValueOfPosition(const SoccerTeam::PlayerList& players, SoccerPlayer::PositionType position) {
    // An empty line has to be caught first: its weights would add up to 0 and the division below
    // would have no value.
    if (players.empty()) return 2;
    const bool isGoal = position == SoccerPlayer::Goalkeeper;
    if (players.size() >= (isGoal ? 2 : SoccerTeam::FULL_LINE)) return 0;
    // One keeper rated 66 gives 3 * 66 / 3 / 99 = 0.67. Four defenders at 66 followed by a fifth
    // at 33 give (12 * 66 + 33) / 13 / 99, about 0.64.
    const std::size_t firstChoices = isGoal ? 1 : 4;
    double sum = 0, weights = 0;
    for (std::size_t i = 0; i < players.size(); ++i) {
        const int weight = i < firstChoices ? 3 : 1;
        sum += weight * players[i]->GetPlayerRating();
        weights += weight;
    }
    return std::min(2.5, sum / weights / 99);
}

}

SoccerTeam::SoccerTeam(const QString& city, const QString& teamName, const QString& color) {
    City = city;
    Name = teamName;
    Color = color;
    // Within a constructor the virtual call lands in this class's version. A team made by the
    // default constructor starts without strategies instead.
    ChangeStrategy();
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

void SoccerTeam::AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool organizesLineup) {
    const auto player = std::dynamic_pointer_cast<SoccerPlayer>(newPlayer);
    // A null pointer or a player of another sport ends here silently, and the squad stays as it
    // was.
    if (!player) return;
    // Wing None means the bench. Without the reset a player could bring along the place he had in
    // another club's line-up.
    player->CurrentLineupWing = SoccerPlayer::None;
    player->CurrentLineupPosition = player->Position;
    SportsTeam::AddNewPlayer(player, organizesLineup);
}

// Only who starts over lets his first eleven go.
bool SoccerTeam::IsForSale(const SportsPlayer& player, const LeagueRules&) const {
    // The cast throws std::bad_cast for anybody who is not a SoccerPlayer; a rebuilding club
    // doesn't get that far.
    return EconomyIsRebuilding || !dynamic_cast<const SoccerPlayer&>(player).IsOnPitch();
}

// After a trade every line can still be staffed.
int SoccerTeam::CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const {
    constexpr int MIN_PLAYERS = 13;
    // Position is the index, so the entries must stand in the order of the enum's values.
    constexpr int MIN_AT_POSITION[] = {2, 4, 3, 3, 0};      // goalkeepers, defenders, midfielders, attackers; nobody else
    int players[std::size(MIN_AT_POSITION)] = {};
    for (auto& player : ListPlayers) ++players[player->Position];
    for (auto& player : CastList<SoccerPlayer>(received)) ++players[player->Position];
    for (auto& player : CastList<SoccerPlayer>(sent)) --players[player->Position];
    int missing = 0;
    // Too many in one line don't make up for too few in another, hence the max with 0 for each.
    for (std::size_t position = 0; position < std::size(players); ++position) missing += std::max(0, MIN_AT_POSITION[position] - players[position]);
    // The larger shortage counts, not the sum of both. With 1 goalkeeper, 4 defenders, 3
    // midfielders and 3 attackers left, one is missing by line but 13 - 11 = 2 by head count, so
    // the answer is 2. The minima add up to 12, so a squad with exactly those is still one short.
    return std::max(missing, MIN_PLAYERS - std::accumulate(std::begin(players), std::end(players), 0));
}

bool SoccerTeam::HasRoomFor(const SportsPlayer& player) const {
    // Eight others in his position leave room for him, nine don't.
    return GetListPlayersAtPosition(dynamic_cast<const SoccerPlayer&>(player).Position).size() < FULL_LINE;
}

// Youngsters join each year, so a line keeps its first choices and their reserves: others may find a place elsewhere.
bool SoccerTeam::IsPlayerWorthyOfExtension(const SportsPlayer& sportsPlayer, const LeagueRules& rules) const {
    constexpr int KEPT_IN_LINE = 6;
    const auto& player = dynamic_cast<const SoccerPlayer&>(sportsPlayer);
    // Strictly better: rivals with the same rating don't count, and the player can't count against
    // himself.
    const auto isBetter = [&](auto& rival) { return rival->Position == player.Position && rival->GetPlayerRating() > player.GetPlayerRating(); };
    if (std::ranges::count_if(ListPlayers, isBetter) >= KEPT_IN_LINE) return false;
    // A keeper needs potential left as well as a sum over 50. At rating 80 with potential 0 he
    // isn't promising, and the general rule of the base class decides.
    const bool isPromising = player.IsGoalie() ? player.PotentialGoalkeeping > 0 && player.PotentialGoalkeeping + player.GoalkeeperRating > 50
                                               : player.GetPlayerRatingWithPotential() > 50;
    return (player.Age <= 24 && isPromising) || SportsTeam::IsPlayerWorthyOfExtension(player, rules);
}

void SoccerTeam::GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) {
    constexpr double MIN_MONEY = 40, MONEY_ABOVE_PAYROLL = 5, TRANSFER_SHARE = 0.25, SOUND_KEEPER = 0.75;
    const auto& lastNames = DataContainer::Instance().GetListLastNames();
    const SoccerBadges* badges = IsFreeAgentsTeam() ? nullptr : &SoccerDataContainer::Instance().SoccerBadges;
    if (Name != SPECIAL_TEAM_NAME && !config.IsUsingRandomRosters) AddExistingPlayersToTeam(existingPlayers);
    // Taken before anybody is drawn: a short list of existing players is merely filled up and gets
    // no extra goalkeeper at this point.
    const bool isRandom = ListPlayers.empty();
    if (isRandom && !IsFreeAgentsTeam()) AddRandomPlayer(lastNames, SoccerPlayer::Goalkeeper, SOUND_KEEPER, badges);    // chance seldom gives one
    while (ListPlayers.size() < FIRST_SQUAD) AddRandomPlayer(lastNames, badges);
    // Comes after the loop because sixteen players may still lack, say, a second goalkeeper. The
    // squad can grow past sixteen here.
    FillEmptyPlayerSpots(lastNames);
    // Contracts must be in place by now, as the payroll sets the budget: 30 gives max(35, 40) =
    // 40, and 50 gives 55.
    SetTeamMoney(std::max(currentPayroll() + MONEY_ABOVE_PAYROLL, MIN_MONEY));

    const int ratings = std::accumulate(ListPlayers.begin(), ListPlayers.end(), 0, [](int sum, auto& player) { return sum + player->GetPlayerRating(); });
    // Integer division drops the fraction, so the mean has to reach 56: with sixteen players a sum
    // of 895 gives 55 and fails, 896 gives 56 and passes. The loop above leaves at least sixteen,
    // so the divisor isn't 0.
    const bool isGood = ratings / int(ListPlayers.size()) > 55;
    const bool hasStar = std::ranges::any_of(ListPlayers, [](auto& player) { return player->GetPlayerRating() > 90; });
    EconomyIsRebuilding = !isGood && !hasStar;
    TransferMoney = TeamMoney() * TRANSFER_SHARE;
    OrganizePositions();
}

std::shared_ptr<SoccerPlayer> SoccerTeam::AddRandomPlayer(const std::vector<QString>& lastNames, const SoccerBadges* badges) {
    const auto outfield = PositionType(RandomExtension::NextInt(SoccerPlayer::Defense, SoccerPlayer::Attack));
    // A roll of 95 or more makes a goalkeeper, whatever outfield line was drawn before.
    return AddRandomPlayer(lastNames, RandomExtension::RollD100() < 95 ? outfield : SoccerPlayer::Goalkeeper, 0, badges);
}

std::shared_ptr<SoccerPlayer> SoccerTeam::AddRandomPlayer(const std::vector<QString>& lastNames, PositionType position, double coeff,
                                                          const SoccerBadges* badges) {
    const auto player =
        SoccerPlayer::GeneratePlayer(ListExtensions::Sample(lastNames), position, SportsPlayer::GetRandomPlayerLevel(), coeff, badges);
    // The first player in the squad sets the gender of those drawn later; an empty squad starts
    // with a man.
    player->Gender = ListPlayers.empty() ? SportsPlayer::GENDER_MALE : ListPlayers[0]->Gender;
    AddContractToPlayerAtTeamGen(*player);
    AddNewPlayer(player, false);
    return player;
}

std::shared_ptr<SoccerPlayer> SoccerTeam::AddStopGap(const std::vector<QString>& lastNames, PositionType position) {
    const auto player = AddRandomPlayer(lastNames, position, SportsPlayer::ROOKIE_LEVEL_COEFF, nullptr);
    // Takes the place of the contract that AddRandomPlayer has just given him, so it has to come
    // afterwards.
    player->CurrentContract = std::make_shared<SportsContract>(1, 0, false, false);
    return player;
}

// Journeymen, so that no club plays a whole season with schoolboys.
void SoccerTeam::FindSoundPlayers(const std::vector<QString>& lastNames) {
    struct Line { PositionType position; int places, soundRating; };
    constexpr Line LINES[] = {{SoccerPlayer::Goalkeeper, 1, 67}, {SoccerPlayer::Defense, 4, 53}, {SoccerPlayer::Middle, 3, 53}, {SoccerPlayer::Attack, 3, 62}};
    for (auto& line : LINES) {
        const auto players = GetListPlayersAtPosition(line.position);
        const auto sound = std::ranges::count_if(players, [&](auto& player) { return player->GetPlayerRating() >= line.soundRating; });
        // Nobody is removed: with defenders at 60, 55, 53 and 40 three are sound, and one new man
        // joins as the fifth.
        for (auto found = sound; found < line.places; ++found) AddStopGap(lastNames, line.position)->ForcePlayerToBeSound();
    }
    OrganizePositions();
}

// So that every line can be staffed, however badly.
void SoccerTeam::FillEmptyPlayerSpots(const std::vector<QString>& lastNames) {
    constexpr std::pair<PositionType, int> LINES[] = {
        {SoccerPlayer::Goalkeeper, 2}, {SoccerPlayer::Defense, 4}, {SoccerPlayer::Middle, 3}, {SoccerPlayer::Attack, 3}};
    bool hasAdded = false;
    for (auto [position, needed] : LINES)
        for (int count = int(GetListPlayersAtPosition(position).size()); count < needed; ++count) {
            AddStopGap(lastNames, position)->ForcePlayerToBeBad();
            hasAdded = true;
        }
    // A squad that needed nobody keeps the line-up it had.
    if (hasAdded) OrganizePositions();
}

// The youth team that clubs run by the computer don't have. All ten are returned; the best of them have joined,
// and none whose line is crowded already.
SoccerTeam::PlayerList SoccerTeam::AddFakeMinorPlayers(const SeasonConfig& seasonConfig, int playersToTake, bool includesGoalie) {
    constexpr int SOUND_KEEPER = 60;
    // Higher than FULL_LINE, so youngsters may still join a line for which HasRoomFor already says
    // no.
    constexpr std::size_t CROWDED_LINE = 11;
    // Joining doesn't touch the line-up; the caller has to organise it before a youngster can
    // play.
    const auto join = [&](const std::shared_ptr<SoccerPlayer>& player) {
        player->CurrentContract = std::make_shared<SportsContract>(2, 0, false, false);
        AddNewPlayer(player, false);
    };
    const PlayerList generated = SoccerGenerator::GenerateListPlayers(10, SportsPlayer::PLAYER_LEVEL_ROOKIE, seasonConfig.IsWomenLeague);
    for (auto& player : generated)
        for (int trainings = RandomExtension::NextInt(1, 3); trainings > 0; --trainings) player->ApplyPotentialTraining();
    // Sorting a copy leaves the returned list in the order of generation. Each candidate's line is
    // counted anew, with those who have just joined, and one who finds it crowded uses up none of
    // playersToTake.
    PlayerList best = generated;
    std::ranges::stable_sort(best, std::greater(), [](auto& player) { return player->GetPlayerRatingWithPotential(); });
    for (auto& player : best)
        if (playersToTake > 0 && GetListPlayersAtPosition(player->Position).size() < CROWDED_LINE) join(player), --playersToTake;

    const auto keepers = GetListPlayersAtPositionSortedByRating(SoccerPlayer::Goalkeeper);
    // Looks at the squad after the youngsters have joined, so a sound keeper among them spares the
    // extra one.
    if (!includesGoalie || (!keepers.empty() && keepers[0]->GetPlayerRating() >= SOUND_KEEPER)) return generated;
    const auto keeper = SoccerPlayer::GeneratePlayer(ListExtensions::Sample(DataContainer::Instance().GetListLastNames()), SoccerPlayer::Goalkeeper,
                                                     SportsPlayer::PLAYER_LEVEL_ROOKIE, 0, &SoccerDataContainer::Instance().SoccerBadges);
    keeper->Gender = seasonConfig.IsWomenLeague ? SportsPlayer::GENDER_FEMALE : SportsPlayer::GENDER_MALE;
    keeper->GeneratePotential();
    // He joins even if playersToTake is used up, and he is not in the returned list.
    join(keeper);
    Logger::Log(QString("We generate a minor goalie named %1 with rating %2").arg(keeper->Name).arg(keeper->GetPlayerRating()));
    return generated;
}

void SoccerTeam::AddMoneyFromPayrollToTransferMoney(double amount) {
    // With 8 free and 10 asked for, 8 are moved. If either is zero or less, nothing changes.
    const double moved = std::min(moneyForFreeAgents(), amount);
    if (moved <= 0) return;
    TransferMoney += moved;
    // currentPayroll() adds this balance, so the sum still weighs on the payroll after it has gone
    // to transfers.
    MoneyPayrollToTransferBalance += moved;
}

SoccerGameStrategies& SoccerTeam::GetStrategies() {
    // The reference returned belongs to the current object. SetStrategies puts a new object in its
    // place, and an older reference doesn't follow.
    if (!strategies) ChangeStrategy();
    return *strategies;
}

void SoccerTeam::SetStrategies(const SoccerGameStrategies& newStrategies) { strategies = std::make_shared<SoccerGameStrategies>(newStrategies); }

void SoccerTeam::ChangeStrategy() {
    SoccerGameStrategies drawn;
    // Drawn into a local, so the team keeps its old strategies until the new ones are complete.
    drawn.SetStrategiesFromTeam(*this);
    SetStrategies(drawn);
}

void SoccerTeam::UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason) {
    SportsTeam::UpgradeTeamAfterSeason(reinitStatsForNewSeason, shouldChangeStrategy, isPreseason);
    // Runs after the base class, which still finds the balance in currentPayroll(). A preseason
    // call leaves it standing.
    if (!isPreseason) ResetTransferMoney();
}

void SoccerTeam::ConsiderRebuildAtMidSeason(const SoccerTeamStats& teamStats) {
    // At exactly 20 points the club carries on as before.
    if (teamStats.GetSeasonPoints() < 20) StartRebuilding();
}
