/*
 * Keeps a football club's squad, its depth chart and its coach's plays. Everything about the squad
 * works on ListPlayers, whose order decides who plays: OrganizePositions sorts it, SwapPlaces
 * changes it by hand, and GetPlayersOnField reads the first men of each position from it.
 * GenerateTeam builds a club in a fixed order: existing players, starters under contract,
 * stop-gaps, money, then the sorting. The per-position tables SQUAD and ON_FIELD set the targets
 * for generation, selection and the count of missing men.
 */
#include "FootballTeam.h"
#include "DataContainer.h"
#include "FootballGameConsts.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "SeasonConfig.h"

#include <array>

SAVED(FootballTeam, ListPlayers, ListCustomStrategies, PointsScored, PointsAllowed, CoachingOffenseStrategy, CoachingDefenseStrategy, MvpCount,
      RookieYearCount, StrategyLearner)

using Player = FootballPlayer;

namespace {

// Indexed by position, like ON_FIELD, so both must follow the order of the positions. The entries
// add up to 34 men, and none is below its ON_FIELD counterpart.
constexpr int SQUAD[Player::POSITIONS] = {1, 1, 1, 1, 3, 3, 3, 2, 3, 3, 5, 3, 3, 1, 1};
// The first eight entries add up to 11, the next five to 11 again, and the last two to 2. A change
// to one entry has to be balanced within its side, or that side no longer fields eleven.
constexpr int ON_FIELD[Player::POSITIONS] = {1, 1, 1, 1, 2, 2, 2, 1, 2, 2, 3, 2, 2, 1, 1};

}

FootballTeam::FootballTeam(const QString& city, const QString& teamName, const QString& color) {
    City = city;
    Name = teamName;
    Color = color;
    ChangeStrategy();
}

// The position indexes the table unchecked, so it must lie between 0 and POSITIONS - 1.
int FootballTeam::GetRequireNumberOfPlayersAtPosition(int position) { return SQUAD[position]; }
int FootballTeam::GetRequireNumberOfPlayersAtPositionOnField(int position) { return ON_FIELD[position]; }

// Copying keeps the order of ListPlayers, so the result is itself in depth chart order;
// GetPlayersOnField relies on this.
FootballTeam::PlayerList FootballTeam::GetListPlayersAtPosition(int position) const {
    PlayerList players;
    std::ranges::copy_if(ListPlayers, std::back_inserter(players), [&](auto& player) { return player->playerPosition == position; });
    return players;
}

FootballTeam::PlayerList FootballTeam::GetListPlayersOnOffense() const { return GetPlayersOnField(Player::Quarterback, Player::TightEnd); }
FootballTeam::PlayerList FootballTeam::GetListPlayersOnDefense() const { return GetPlayersOnField(Player::DefensiveEnd, Player::Safety); }

// The first ones of each position; where one is missing somebody else of the same side plays.
FootballTeam::PlayerList FootballTeam::GetPlayersOnField(int firstPosition, int lastPosition) const {
    PlayerList field, bench;
    for (int position = firstPosition; position <= lastPosition; ++position) {
        const auto players = GetListPlayersAtPosition(position);
        // Where ON_FIELD is 2 and three men are listed, the first two go to the field and the
        // third to the bench.
        for (std::size_t i = 0; i < players.size(); ++i) (int(i) < ON_FIELD[position] ? field : bench).push_back(players[i]);
    }
    // The bench was filled position by position, so the gaps go to spare men of the earliest
    // positions, whatever their rating. They are appended at the end, so a place in the result
    // doesn't tell the position. A side with too few men comes back short.
    for (auto& player : bench)
        if (field.size() < FootballGameConsts::PLAYERS_PER_SQUAD) field.push_back(player);
    return field;
}

bool FootballTeam::HasGoodQuarterback() const {
    constexpr int GOOD = 66;
    // The user's own player counts as good at any rating; others need 66 or more.
    return std::ranges::any_of(ListPlayers, [](auto& player) {
        return player->playerPosition == Player::Quarterback && (player->IsMyFranchisePlayer || player->GetPlayerRating() >= GOOD);
    });
}

// By how much the men of a position add up to.
std::vector<SportsTeam::Need> FootballTeam::listTeamNeeds() const {
    // A need is the shortfall in rating points divided by 100. Two men rated 70 and 60 leave (200
    // - 130) / 100 = 0.7, and three rated 80 give -0.4, a surplus. A position with nobody gets 2
    // outright.
    constexpr double NOBODY = 2, HIGHEST = 2.5;
    constexpr int ENOUGH = 200, ENOUGH_KICKERS = 140;
    std::array<int, Player::POSITIONS> ratings{};
    // The user's own player counts as 200 whatever his rating, so he alone brings the need at his
    // position to zero or below.
    for (auto& player : ListPlayers) ratings[player->playerPosition] += player->IsMyFranchisePlayer ? ENOUGH : player->GetPlayerRating();
    std::vector<Need> needs;
    for (int position = 0; position < Player::POSITIONS; ++position) {
        const int enough = position >= Player::Kicker ? ENOUGH_KICKERS : ENOUGH;
        needs.push_back({QString::number(position), ratings[position] == 0 ? NOBODY : std::min(HIGHEST, (enough - ratings[position]) / 100.0)});
    }
    return needs;
}

// Every place on the field can be staffed, and each side has a man on the bench.
int FootballTeam::CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const {
    // Counts the squad as it would be after the trade, without touching ListPlayers. Passing two
    // empty lists checks the squad as it stands.
    std::array<int, Player::POSITIONS> men{};
    for (auto& player : ListPlayers) ++men[player->playerPosition];
    for (auto& player : CastList<Player>(received)) ++men[player->playerPosition];
    for (auto& player : CastList<Player>(sent)) --men[player->playerPosition];
    int offense = 0, defense = 0, missing = 0;
    for (int position = 0; position < Player::POSITIONS; ++position) {
        // A surplus at one position can't make up for a gap at another, hence the floor at zero
        // for each position.
        missing += std::max(0, ON_FIELD[position] - men[position]);
        if (position < Player::DefensiveEnd) offense += men[position];
        else if (position < Player::Kicker) defense += men[position];
    }
    // Added on top of the gaps by position, so one absence can count twice. With eleven to a side,
    // an offense of eleven that has no quarterback but a spare man elsewhere is missing 1 for the
    // position and 1 for the bench. Kickers belong to neither side.
    for (const int side : {offense, defense}) missing += std::max(0, FootballGameConsts::PLAYERS_PER_SQUAD + 1 - side);
    return missing;
}

void FootballTeam::AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool) {
    const auto player = std::dynamic_pointer_cast<Player>(newPlayer);
    // A player of another sport casts to null and is dropped silently, as is one who is already
    // here. The caller's wish to organize the lineup is ignored, so newcomers don't upset the
    // depth chart.
    if (player && !HasPlayer(*player)) SportsTeam::AddNewPlayer(player, false);
}

void FootballTeam::GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) {
    constexpr double MONEY_ABOVE_PAYROLL = 5;
    const auto& lastNames = DataContainer::Instance().GetListLastNames();
    if (!config.IsUsingRandomRosters) AddExistingPlayersToTeam(existingPlayers);
    // The second draw stands even if it is a rookie again, so rookies become rarer but don't
    // vanish: a chance of 0.5 would become 0.25.
    const auto drawLevel = [] {         // a second chance for rookies
        const int level = SportsPlayer::GetRandomPlayerLevel();
        return level == SportsPlayer::PLAYER_LEVEL_ROOKIE ? SportsPlayer::GetRandomPlayerLevel() : level;
    };
    // Counting starts from the men already here, so existing players are kept and only the gaps on
    // the field are filled.
    for (int position = 0; position < Player::POSITIONS; ++position)
        for (int count = int(GetListPlayersAtPosition(position).size()); count < ON_FIELD[position]; ++count)
            AddContractToPlayerAtTeamGen(*Enter(Player::GenerateStarter(ListExtensions::Sample(lastNames), PositionType(position), drawLevel())));
    // Has to follow the starters: run first, it would fill their places with stop-gaps. From an
    // empty squad there are 24 starters by now, and this adds the other 10.
    FillEmptyPlayerSpots(lastNames);
    // Set once the squad is complete, so that the payroll covers everybody.
    SetTeamMoney(currentPayroll() + MONEY_ABOVE_PAYROLL);
    OrganizePositions();
}

// Stop-gaps, who cost nothing and won't get any better.
void FootballTeam::FillEmptyPlayerSpots(const std::vector<QString>& lastNames) {
    constexpr double COEFF = 0.85;
    constexpr int BEST_LINE = 50;
    for (int position = 0; position < Player::POSITIONS; ++position)
        for (int count = int(GetListPlayersAtPosition(position).size()); count < SQUAD[position]; ++count) {
            const auto player = Enter(Player::GeneratePlayer(ListExtensions::Sample(lastNames), PositionType(position), SportsPlayer::PLAYER_LEVEL_ROOKIE, COEFF));
            player->MakeReallyBad();
            // The man is generated as a rookie and only then given the normal level; this has to
            // come after generation.
            player->PlayerLevel = SportsPlayer::PLAYER_LEVEL_NORMAL;
            player->Potential = 0;
            // Caps the four line ratings without raising any: 62 becomes 50, 41 stays 41.
            for (int* rating : {&player->offensiveLinePassingRating, &player->offensiveLineRunningRating, &player->defensiveLinePassingRating,
                                &player->defensiveLineRunningRating})
                *rating = std::min(*rating, BEST_LINE);
            player->CurrentContract = std::make_shared<SportsContract>(1, 0, false, false);
        }
}

std::shared_ptr<Player> FootballTeam::Enter(const std::shared_ptr<Player>& player) {
    // Everybody generated takes the gender of the first man listed, so a club stays uniform; an
    // empty club starts out male.
    player->Gender = ListPlayers.empty() ? SportsPlayer::GENDER_MALE : ListPlayers[0]->Gender;
    AddNewPlayer(player, false);
    return player;
}

// The user's own player starts, whatever he can do.
void FootballTeam::OrganizePositions() {
    // The pair compares its flag before the rating, so the user's own player at 50 stands ahead of
    // a man at 80. Once injured he loses the flag and is ranked by rating like the others.
    std::ranges::stable_sort(ListPlayers, std::greater(),
                             [](auto& player) { return std::pair(player->IsMyFranchisePlayer && !player->IsInjured(), player->GetPlayerRatingAdjusted()); });
    // Must be stable: it groups the men by position while keeping the order of the first sort
    // within each. Together the two sorts undo what SwapPlaces arranged by hand.
    std::ranges::stable_sort(ListPlayers, {}, [](auto& player) { return player->playerPosition; });
}

void FootballTeam::SwapPlaces(const Player& one, const Player& other) {
    // Looks the men up by Id, because the list holds pointers and the arguments are plain
    // references.
    const auto place = [&](const Player& player) { return std::ranges::find(ListPlayers, player.Id, [](auto& listed) -> auto& { return listed->Id; }); };
    const auto first = place(one), second = place(other);
    // Does nothing if either man isn't in the club or their positions differ, since such a swap
    // would break the grouping by position.
    if (first != ListPlayers.end() && second != ListPlayers.end() && one.playerPosition == other.playerPosition) std::swap(*first, *second);
}

// Another coach, other plays: what has been learnt goes with the old one.
void FootballTeam::ChangeStrategy() {
    StrategyLearner.Reset();
    // Both are drawn independently, so they may coincide, or repeat the previous choice.
    CoachingOffenseStrategy = RandomExtension::NextInt(0, FootballGameStrategy::MediumPass);
    CoachingDefenseStrategy = RandomExtension::NextInt(0, FootballGameStrategy::MediumPass);
}

void FootballTeam::RemoveCustomStrategyById(const QString& id) {
    const auto strategy = std::ranges::find(ListCustomStrategies, id, &FootballGameStrategy::id);
    if (strategy == ListCustomStrategies.end()) return;
    // Has to come before the erase below, which invalidates the iterator and would also destroy id
    // if the caller passed the strategy's own.
    if (strategy->IsOffense) StrategyLearner.mapOffenseStrategyIdAndNode.erase(id);
    ListCustomStrategies.erase(strategy);
}
