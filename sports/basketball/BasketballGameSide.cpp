/*
 * Keeps one side's parallel lists in step: Squad, Players and Ratings share an index, and OnFloor
 * holds such indices by place. The constructor fills them from a club's roster. A side read from
 * its record has no Players or Ratings yet, so Bind must succeed before GetBench is called.
 */
#include "BasketGameConsts.h"
#include "BasketballGame.h"
#include "Saved.h"

SAVED(BasketballGameSide, TeamId, Score, Squad, OnFloor)
UNSAVED(BasketballGameSide, Team, Players, Ratings)

using BasketGameConsts::STARTERS_COUNT;

BasketballGameSide::BasketballGameSide(const std::shared_ptr<BasketballTeam>& team, bool isStreetGame)
    : TeamId(team->Id), Team(team), Players(team->ListPlayers) {
    for (auto& player : Players) {
        auto& line = Squad.emplace_back();
        line.PlayerId = player->Id;
        line.IsBlacktopMode = isStreetGame;
        line.GameEnergy = player->GetFirstGameEnergy();
        // The line is already in Squad, so the size counts this man too: the first STARTERS_COUNT
        // of the roster start, each at index size less one.
        line.IsStarter = Squad.size() <= STARTERS_COUNT;
        if (line.IsStarter) OnFloor.push_back(int(Squad.size()) - 1);
    }
    Know();
}

// The players of the league, in the order of the squad that was read. Whoever has left since leaves no match to go on with.
bool BasketballGameSide::Bind(const std::shared_ptr<BasketballTeam>& team) {
    if (!team) return false;
    Team = team;
    Players.clear();
    for (auto& line : Squad) Players.push_back(team->GetPlayerById(line.PlayerId));
    const auto isOfSquad = [&](int player) { return player >= 0 && player < int(Players.size()); };
    // Has to come before Know, which dereferences every player. On false, Team and Players have
    // already been replaced.
    if (std::ranges::count(Players, nullptr) || OnFloor.size() != STARTERS_COUNT || !std::ranges::all_of(OnFloor, isOfSquad)) return false;
    Know();
    return true;
}

// Nobody gets better while he plays.
void BasketballGameSide::Know() {
    Ratings.clear();
    for (auto& player : Players) Ratings.push_back(player->GetPlayerRating());
}

std::vector<int> BasketballGameSide::GetBench() const {
    std::vector<int> bench;
    for (int player = 0; player < int(Squad.size()); ++player)
        if (!IsOnFloor(player)) bench.push_back(player);
    // Tuples compare from left to right and false sorts before true, so a fit man with 40 energy
    // precedes an injured one with 90. The minus signs put high values first.
    std::ranges::stable_sort(bench, {}, [&](int player) { return std::tuple(Players[player]->IsInjured(), -Squad[player].GameEnergy, -Ratings[player]); });
    return bench;
}

void BasketballGameSide::SwapPlayers(int player, int replacement) {
    const auto place = std::ranges::find(OnFloor, player);
    // Does nothing if the one is not on the floor or the other already is, so nobody can stand
    // there twice.
    if (place != OnFloor.end() && replacement >= 0 && replacement < int(Squad.size()) && !IsOnFloor(replacement)) *place = replacement;
}

int BasketballGameSide::Count(int BasketballFigures::*figure) const {
    int sum = 0;
    for (auto& line : Squad) sum += line.*figure;
    return sum;
}
