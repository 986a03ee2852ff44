/*
 * Builds a basketball squad, keeps it in line-up order and chooses its strategies. ListPlayers is
 * the state nearly everything here shares: its first five places are the positions 0 to 4, and
 * whoever stands behind them is on the bench. GenerateTeam fills the squad, sets the money, then
 * orders the line-up and picks strategies. Later changes of the squad go through
 * SetListAllPlayers, which repairs just the gaps among the starters, while OrganizePositions
 * orders everybody anew. Both fill a place with TakeFor.
 */
#include "BasketballTeam.h"
#include "BasketGameConsts.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "SeasonConfig.h"

SAVED(BasketballTeam, ListPlayers, PointsScored, PointsAllowed, MvpCount, RookieYearCount, MainOffenseStrategy, SecondaryOffenseStrategy,
      MainDefenseStrategy, SecondaryDefenseStrategy, FirstQuarterRotationStrategy, SecondQuarterRotationStrategy, ThirdQuarterRotationStrategy,
      FourthQuarterRotationStrategy, HasManualSubsEnabled)

using namespace BasketGameConsts;

namespace {

constexpr int SQUAD = 12;
constexpr float STOP_GAP = 0.85f;

using PlayerList = BasketballTeam::PlayerList;

int AnyOffense() { return RandomExtension::NextInt(1, BasketballGameStrategies::OFFENSES); }
int AnyDefense() { return RandomExtension::NextInt(1, BasketballGameStrategies::DEFENSES); }

// Takes out who should play there: a fit man before an injured one, one of that position before a neighbour, then the first.
std::shared_ptr<BasketballPlayer> TakeFor(int position, PlayerList& players) {
    // Pairs compare from the left, so an injury weighs more than any distance. The distance stops
    // at 2: for position 4, men of position 0 and 2 both count 2, and the earlier in the list is
    // taken. The callers' order therefore decides ties. The list must not be empty, as the result
    // is dereferenced at once.
    const auto fits = [&](auto& player) { return std::pair(player->IsInjured(), std::min(std::abs(player->Position - position), 2)); };
    const auto found = std::ranges::min_element(players, {}, fits);
    // Holds the player himself before erase makes the iterator invalid.
    const auto player = *found;
    players.erase(found);
    return player;
}

}

BasketballTeam::BasketballTeam()
    : MainOffenseStrategy(AnyOffense()), SecondaryOffenseStrategy(AnyOffense()), MainDefenseStrategy(AnyDefense()), SecondaryDefenseStrategy(AnyDefense()) {}

BasketballTeam::BasketballTeam(const QString& city, const QString& teamName, const QString& color) : BasketballTeam() {
    City = city;
    Name = teamName;
    Color = color;
}

BasketballTeam::PlayerList BasketballTeam::GetStarters() const {
    // Without the minimum, a squad of three would be read past its end; it gives three starters
    // instead.
    return {ListPlayers.begin(), ListPlayers.begin() + std::min<std::size_t>(ListPlayers.size(), STARTERS_COUNT)};
}

BasketballTeam::RotationStrategy BasketballTeam::GetRotationStrategyForQuarter(int quarter) const {
    switch (quarter) {
    case 2: return SecondQuarterRotationStrategy;
    case 3: return ThirdQuarterRotationStrategy;
    case 4: return FourthQuarterRotationStrategy;
    default: return FirstQuarterRotationStrategy;           // and in overtime
    }
}

// Two good men for a position are enough.
std::vector<SportsTeam::Need> BasketballTeam::listTeamNeeds() const {
    // ENOUGH is a double, so the division keeps its fraction. Ratings of 80 and 70 sum to 150 and
    // give a need of 0.5, while three men of 80 give -0.4, a surplus. With positive ratings a
    // filled position stays below 2, so an empty one is the most urgent.
    constexpr double NOBODY = 2, HIGHEST = 2.5, ENOUGH = 200;
    std::vector<Need> needs;
    for (int position = 0; position < BasketballPlayer::POSITIONS; ++position) {
        int sum = 0;
        for (auto& player : ListPlayers)
            if (player->Position == position) sum += player->GetPlayerRating();
        needs.push_back({QString::number(position), sum == 0 ? NOBODY : std::min(HIGHEST, (ENOUGH - sum) / 100)});
    }
    return needs;
}

int BasketballTeam::CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const {
    // The sizes become int before the subtraction; unsigned, a surplus would wrap to a huge number
    // instead of being raised to 0. A squad exactly at the minimum that sends three and receives
    // one lacks two.
    return std::max(0, int(MIN_PLAYERS_COUNT + sent.size()) - int(ListPlayers.size() + received.size()));
}

// A starter who leaves is replaced in his place, and nobody else moves.
void BasketballTeam::SetListAllPlayers(const SportsTeam::PlayerList& players) {
    // Must be copied before the base class replaces the list, or nobody would know who started.
    const PlayerList before = GetStarters();
    TeamOf::SetListAllPlayers(players);
    // Free agents have no line-up, an incomplete five has no places to keep, and in a new squad of
    // five or fewer there is no bench to choose from.
    if (IsFreeAgentsTeam() || before.size() < STARTERS_COUNT || ListPlayers.size() <= STARTERS_COUNT) return;
    // Compares pointers, not ids: a copy of a starter would count as a man who has left.
    const auto stays = [&](auto& player) { return std::ranges::count(ListPlayers, player) > 0; };
    if (std::ranges::all_of(before, stays)) return;

    PlayerList bench = ListPlayers, lineup;
    std::erase_if(bench, [&](auto& player) { return std::ranges::count(before, player) > 0; });
    // The place number is also the position wanted, so a gap at place 4 looks for a centre. The
    // bench can't run out: with six players and three starters staying, three remain for two gaps.
    for (int place = 0; place < STARTERS_COUNT; ++place) lineup.push_back(stays(before[place]) ? before[place] : TakeFor(place, bench));
    std::ranges::copy(bench, std::back_inserter(lineup));
    ListPlayers = lineup;
}

void BasketballTeam::AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool) {
    if (!HasPlayer(*newPlayer)) SportsTeam::AddNewPlayer(newPlayer, false);
}

void BasketballTeam::GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) {
    constexpr double MONEY_ABOVE_PAYROLL = 5;
    const auto& lastNames = DataContainer::Instance().GetListLastNames();
    // Known players come first, and random ones just fill up to SQUAD. A roster that already has
    // more is not cut.
    if (!config.IsUsingRandomRosters) AddExistingPlayersToTeam(existingPlayers);
    while (ListPlayers.size() < SQUAD) AddRandomPlayer(lastNames, SportsPlayer::GetRandomPlayerLevel());
    // Needs the complete squad, since each random player brings a contract that counts in the
    // payroll.
    SetTeamMoney(currentPayroll() + MONEY_ABOVE_PAYROLL);
    OriginalTeamMoney = TeamMoney();
    OrganizePositions();
    ChangeStrategy();
}

// Stop-gaps, who won't get any better.
void BasketballTeam::FillEmptyPlayerSpots(const std::vector<QString>& lastNames) {
    while (ListPlayers.size() < MIN_PLAYERS_COUNT) AddRandomPlayer(lastNames, SportsPlayer::PLAYER_LEVEL_ROOKIE, STOP_GAP);
}

std::shared_ptr<BasketballPlayer> BasketballTeam::AddRandomPlayer(const std::vector<QString>& lastNames, int level, double coeff) {
    const auto position = PositionType(RandomExtension::NextInt(BasketballPlayer::PointGuard, BasketballPlayer::Center));
    const auto player = BasketballPlayer::GeneratePlayer(ListExtensions::Sample(lastNames), position, level, coeff);
    // The first man in the squad sets the gender for those who follow, so this has to be read
    // before the new player is added.
    player->Gender = ListPlayers.empty() ? SportsPlayer::GENDER_MALE : ListPlayers[0]->Gender;
    AddContractToPlayerAtTeamGen(*player);
    AddNewPlayer(player, false);
    return player;
}

// The best of each position start. A star on the bench takes the place of a weaker man one position below his own.
void BasketballTeam::OrganizePositions() {
    constexpr int STAR = 90;
    if (ListPlayers.size() < STARTERS_COUNT) return;
    std::vector<std::pair<int, std::shared_ptr<BasketballPlayer>>> rated;
    for (auto& player : ListPlayers) rated.emplace_back(player->GetPlayerRating(), player);
    // Puts fit men before injured ones, then sorts by position, with the best rating first because
    // it is negated. TakeFor takes the first among equals, so of two fit men for place 2, rated 80
    // and 75, it gets the 80. Without this order it would ignore ratings.
    std::ranges::stable_sort(rated, {}, [](auto& entry) { return std::tuple(entry.second->IsInjured(), entry.second->Position, -entry.first); });

    PlayerList bench, lineup;
    for (auto& [rating, player] : rated) bench.push_back(player);
    for (int place = 0; place < STARTERS_COUNT; ++place) lineup.push_back(TakeFor(place, bench));
    const auto star = std::ranges::find_if(bench, [](auto& player) { return !player->IsInjured() && player->GetPlayerRating() > STAR; });
    // Looks at the first star on the bench only. A centre of 92 goes to place 3 if the man there
    // is rated lower, and that man takes his spot on the bench, so nobody is lost. A point guard
    // has no place below his own.
    if (star != bench.end() && (*star)->Position > BasketballPlayer::PointGuard)
        if (auto& starter = lineup[(*star)->Position - 1]; starter->GetPlayerRating() < (*star)->GetPlayerRating()) std::swap(starter, *star);
    // Whom the user plays starts unless he is hurt.
    const auto own = std::ranges::find_if(bench, [](auto& player) { return player->IsMyFranchisePlayer && !player->IsInjured(); });
    // Comes after the star's swap, so that a star who has just pushed the user's player out gives
    // the place back.
    if (own != bench.end()) std::swap(lineup[(*own)->Position], *own);
    std::ranges::copy(bench, std::back_inserter(lineup));
    ListPlayers = lineup;
}

void BasketballTeam::SwapPlayers(const BasketballPlayer& one, const BasketballPlayer& other) {
    // Searches by id, so the arguments may be copies of the squad's players. If either is absent,
    // nothing moves.
    const auto find = [&](const BasketballPlayer& player) { return std::ranges::find(ListPlayers, player.Id, [](auto& p) { return p->Id; }); };
    const auto first = find(one), second = find(other);
    if (first != ListPlayers.end() && second != ListPlayers.end()) std::iter_swap(first, second);
}

// A star gets the ball.
void BasketballTeam::ChangeStrategy() {
    constexpr int STAR = 90, BIG_MEN = 4, GUARDS = 6, SMALL_FORWARD = 7;
    // The cast passes a null on, and the check below then falls back to a random offence.
    const auto best = std::dynamic_pointer_cast<BasketballPlayer>(GetBestPlayer());
    if (!best || best->GetPlayerRating() < STAR) MainOffenseStrategy = AnyOffense();
    else MainOffenseStrategy = best->IsBigMan() ? BIG_MEN : best->Position == BasketballPlayer::SmallForward ? SMALL_FORWARD : GUARDS;
    SecondaryOffenseStrategy = AnyOffense();
    MainDefenseStrategy = AnyDefense();
    SecondaryDefenseStrategy = AnyDefense();
}
