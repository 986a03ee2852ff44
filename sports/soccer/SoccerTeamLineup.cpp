/*
 * Chooses the eleven and answers who stands where. OrganizePositions clears the wings, ranks the
 * squad by health and today's rating, fills goal and the three lines of the formation, and then
 * corrects the result for injuries, the user's own player and empty places. No separate line-up
 * list exists: line and wing are written into the players, and the query methods read them back
 * from ListPlayers. The steps build on one another, so their order matters.
 */
#include "SoccerGameSide.h"
#include "SoccerTeam.h"

// The line-up: each player knows his line and his wing; who has no wing sits on the bench.

namespace {

constexpr int ELEVEN = 11;

struct Formation { int defence, middle, attack; };
// One row for each FormationPattern, in its order. A row adds up to ten; the keeper makes eleven.
constexpr Formation FORMATIONS[] = {{4, 3, 3}, {4, 2, 4}, {3, 4, 3}, {4, 4, 2}, {4, 5, 1}, {3, 5, 2}};

int RatingToday(const SoccerPlayer& player) { return player.GetPlayerRating() - player.GetInjuryMalus(); }

}

SoccerTeam::WingPosition SoccerTeam::GetWingFromLineCountAndIndex(int playersCount, int i) {
    using Player = SoccerPlayer;
    static constexpr WingPosition FOUR[] = {Player::Left, Player::CenterLeft, Player::CenterRight, Player::Right, Player::PureCenter};
    static constexpr WingPosition TWO[] = {Player::CenterLeft, Player::CenterRight, Player::PureCenter, Player::PureCenter, Player::PureCenter};
    static constexpr WingPosition OTHERS[] = {Player::Left, Player::PureCenter, Player::Right, Player::CenterLeft, Player::CenterRight};
    // Keeps i within the tables, which is why the shorter ones are padded to five entries with
    // PureCenter.
    if (i < 0 || i > 4) return Player::PureCenter;
    // Indexes count from 0: a line of three gets Left, PureCenter and Right, and a line of five
    // adds CenterLeft and CenterRight.
    return playersCount == 4 ? FOUR[i] : playersCount == 2 ? TWO[i] : OTHERS[i];
}

// Goal, defence, middle, attack, each with its best who are well; a line that is short takes the best who are left.
void SoccerTeam::OrganizePositions() {
    struct Candidate {
        SoccerPlayer* player;
        int rating;
    };
    std::vector<Candidate> bench;
    for (auto& player : ListPlayers) {
        // Everybody has to start without a wing, as the steps below take IsOnPitch() to mean
        // already placed.
        player->CurrentLineupWing = SoccerPlayer::None;
        bench.push_back({player.get(), RatingToday(*player)});
    }
    // Pairs compare health first, so a fit player at 50 comes before a hurt one at 80. The
    // searches below rely on this order.
    std::ranges::stable_sort(bench, std::greater(), [](auto& candidate) { return std::pair(!candidate.player->IsInjured(), candidate.rating); });
    const auto place = [](SoccerPlayer& player, PositionType line, WingPosition wing) {
        player.CurrentLineupPosition = line;
        player.CurrentLineupWing = wing;
    };

    // The first keeper in the ranking, so a hurt one plays only if no fit one is there.
    const auto keeper = std::ranges::find_if(bench, [](auto& candidate) { return candidate.player->IsGoalie(); });
    if (keeper != bench.end()) place(*keeper->player, SoccerPlayer::Goalkeeper, SoccerPlayer::PureCenter);

    const auto& [defence, middle, attack] = FORMATIONS[CurrentFormation >= 0 && CurrentFormation <= Formation352 ? CurrentFormation : 0];
    for (auto [line, count] : {std::pair(SoccerPlayer::Defense, defence), std::pair(SoccerPlayer::Middle, middle), std::pair(SoccerPlayer::Attack, attack)}) {
        int placed = 0;
        // First those whose own line it is, hurt ones included, then other outfield players. In
        // 4-4-2 with three defenders, the first round fills Left, CenterLeft and CenterRight, and
        // the second puts the best man left at Right. Defence chooses first, so he may be an
        // attacker who is then gone from the front.
        for (const bool isNatural : {true, false})
            for (auto& [player, rating] : bench) {
                if (placed == count) break;
                if (player->IsOnPitch() || player->IsGoalie() || (player->Position == line) != isNatural) continue;
                place(*player, line, GetWingFromLineCountAndIndex(count, placed++));
            }
    }

    // Whoever is hurt makes room, also for somebody from another line: first who is worth least today.
    for (auto& [hurt, rating] : std::views::reverse(bench)) {
        if (!hurt->IsInjured() || !hurt->IsOnPitch() || hurt->IsGoalie()) continue;
        const auto next = std::ranges::find_if(bench, [](auto& other) { return !other.player->IsOnPitch() && !other.player->IsGoalie(); });
        // The fit come first in the ranking, so finding a hurt man here means that no fit one is
        // left.
        if (next == bench.end() || next->player->IsInjured()) break;
        // The exchange hands over the wing and benches the hurt player in one step; otherwise two
        // men would share a place.
        place(*next->player, hurt->CurrentLineupPosition, std::exchange(hurt->CurrentLineupWing, SoccerPlayer::None));
    }

    // Whom the user plays is in the eleven unless he is hurt: the weakest of his line makes room.
    const auto star = std::ranges::find_if(ListPlayers, [](auto& player) { return player->IsMyFranchisePlayer; });
    if (star != ListPlayers.end() && !(*star)->IsOnPitch() && !(*star)->IsInjured()) {
        const auto inLine = GetListPlayingPlayersAtPosition((*star)->Position);
        const auto weakest = std::ranges::min_element(inLine, {}, [](auto& player) { return RatingToday(*player); });
        // With nobody playing in his line there is no wing to take over, and he stays on the
        // bench.
        if (weakest != inLine.end()) place(**star, (*star)->Position, std::exchange((*weakest)->CurrentLineupWing, SoccerPlayer::None));
    }
    // In midfield most balls go through the centre: where it has one, it is his.
    auto* centre = GetPlayerAtCoords(SoccerPlayer::PureCenter, SoccerPlayer::Middle);
    // Midfields of three or five have a PureCenter; those of two or four don't, and centre is
    // null. If he stands there already, the swap changes nothing.
    if (centre && star != ListPlayers.end() && (*star)->IsOnPitch() && (*star)->CurrentLineupPosition == SoccerPlayer::Middle)
        std::swap((*star)->CurrentLineupWing, centre->CurrentLineupWing);

    // Spare keepers fill what is still empty behind the attack.
    for (const auto line : {SoccerPlayer::Defense, SoccerPlayer::Middle})
        for (const auto wing : {SoccerPlayer::Left, SoccerPlayer::CenterLeft, SoccerPlayer::PureCenter, SoccerPlayer::CenterRight}) {
            // In 4-3-3 with seven outfield players and four keepers, eight are placed so far. The
            // spares go to PureCenter in defence, then CenterLeft and CenterRight in midfield,
            // which makes eleven.
            if (CountPlayingPlayers() >= ELEVEN) return;
            const auto spare = std::ranges::find_if(ListPlayers, [](auto& player) { return !player->IsOnPitch(); });
            if (spare == ListPlayers.end()) return;
            if (!GetPlayerAtCoords(wing, line)) place(**spare, line, wing);
        }
}

void SoccerTeam::CheckLineupSanity() {
    // A full eleven is left alone, so exchanges made with InsertAtPlayerPosition last.
    if (CountPlayingPlayers() < ELEVEN) OrganizePositions();
}

int SoccerTeam::CountPlayingPlayers() const { return int(std::ranges::count_if(ListPlayers, [](auto& player) { return player->IsOnPitch(); })); }

SoccerTeam::PlayerList SoccerTeam::GetListPlayingPlayers() const {
    PlayerList players;
    std::ranges::copy_if(ListPlayers, std::back_inserter(players), [](auto& player) { return player->IsOnPitch(); });
    return players;
}

SoccerPlayer* SoccerTeam::GetPlayingGoalie() const { return SoccerGameSide(*this).FindKeeper(); }

// The IsOnPitch() test keeps a search for wing None from returning somebody on the bench.
SoccerPlayer* SoccerTeam::GetPlayerAtCoords(WingPosition x, PositionType y) const {
    for (auto& player : ListPlayers)
        if (player->CurrentLineupWing == x && player->CurrentLineupPosition == y && player->IsOnPitch()) return player.get();
    return nullptr;
}

SoccerTeam::PlayerList SoccerTeam::GetListPlayingPlayersAtPosition(PositionType position) const {
    PlayerList players;
    std::ranges::copy_if(ListPlayers, std::back_inserter(players),
                         [&](auto& player) { return player->IsOnPitch() && player->CurrentLineupPosition == position; });
    return players;
}

void SoccerTeam::InsertAtPlayerPosition(const SoccerPlayer& from, const SoccerPlayer& to) {
    // Matched by Id, so from and to may be copies: the players in ListPlayers are the ones
    // changed. If either is not found, nothing is.
    const auto place = [&](const SoccerPlayer& player) { return std::ranges::find(ListPlayers, player.Id, [](auto& p) -> auto& { return p->Id; }); };
    const auto first = place(from), second = place(to);
    if (first == ListPlayers.end() || second == ListPlayers.end()) return;
    std::swap((*first)->CurrentLineupPosition, (*second)->CurrentLineupPosition);
    std::swap((*first)->CurrentLineupWing, (*second)->CurrentLineupWing);
    // List order counts too: the sorts are stable, so it decides between equal ratings.
    std::iter_swap(first, second);
}
