/*
 * Fills the yearly draft class and tells how clubs and scouts look at it. GeneratePlayers deals
 * positions from a deck, shuffles the rookies and may add a son of a hall-of-fame player at the
 * end. The draft engine lowers the value of quarterbacks for clubs that have a good one, the same
 * test that decides how many quarterbacks are generated.
 */
#include "FootballDraftClass.h"
#include "DataContainer.h"
#include "DraftScouts.h"
#include "FootballDataContainer.h"
#include "FootballSeason.h"
#include "FootballTeam.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "Season.h"

SAVED(FootballDraftClass, ListPlayers)

namespace {

int CountClubsWithoutQuarterback() {
    const auto season = FootballDataContainer::Instance().GetSeason();
    // Without a football season nobody is missing a quarterback, so the class gets its basic
    // number.
    return season ? int(std::ranges::count_if(season->ListTeams, [](auto& team) { return !team->HasGoodQuarterback(); })) : 0;
}

}

// So few quarterbacks come that luck alone would leave a league without good ones for years: where clubs miss one, more learn to be one.
void FootballDraftClass::GeneratePlayers(bool) {
    constexpr int QUARTERBACKS = 3;
    std::vector<int> places;            // as many of each other position as a squad needs
    for (int position = FootballPlayer::Halfback; position < FootballPlayer::POSITIONS; ++position)
        places.insert(places.end(), FootballTeam::GetRequireNumberOfPlayersAtPosition(position), position);
    // The first deck holds nothing but quarterbacks: with four clubs in need there are 3 + 4 = 7.
    // Later decks are made of places, which has none, so this number is final.
    std::vector<int> deck(QUARTERBACKS + CountClubsWithoutQuarterback(), FootballPlayer::Quarterback);
    while (ListPlayers.size() < PLAYERS_COUNT) {
        const QString name = ListExtensions::Sample(DataContainer::Instance().GetListLastNames());
        // An empty deck is replaced by a shuffled copy of places. Positions thus come in the
        // proportions of a squad, and the last deck is cut off at PLAYERS_COUNT.
        if (deck.empty()) ListExtensions::Shuffle(deck = places);
        const auto position = FootballPlayer::PositionType(deck.back());
        deck.pop_back();
        ListPlayers.push_back(FootballPlayer::GeneratePlayer(name, position, SportsPlayer::PLAYER_LEVEL_ROOKIE));
    }
    // Without this the quarterbacks would all stand at the front of the class.
    ListExtensions::Shuffle(ListPlayers);
    // Runs after the loop, so a son comes on top of PLAYERS_COUNT and takes no rookie's place.
    AddProspectsFromHallOfFame();
}

// Only one man throws: whoever has him leaves the next one to others.
int FootballDraftEngine::GetValue(const SportsPlayer& prospect, const SportsTeam& team) const {
    const bool isQuarterback = dynamic_cast<const FootballPlayer&>(prospect).playerPosition == FootballPlayer::Quarterback;
    return isQuarterback && dynamic_cast<const FootballTeam&>(team).HasGoodQuarterback() ? 0 : prospect.GetDraftRating();
}

// He plays where his father did.
void FootballDraftClass::AddProspectsFromHallOfFame() {
    constexpr int CHANCE = 19;
    auto& container = DataContainer::Instance();
    const auto season = container.GetSeason();
    // The roll comes last, so without a season or honoured players no random number is used up.
    if (!season || season->MapHallOfFame.empty() || RandomExtension::RollD100() > CHANCE) return;
    const auto& clubs = season->MapHallOfFame.values_container();
    // An entry of the map is drawn first and then a man from it, so a man from a short list comes
    // up more easily.
    const auto father = std::dynamic_pointer_cast<FootballPlayer>(ListExtensions::Sample(ListExtensions::Sample(clubs).second));
    if (!father) return;
    // A father who is a junior himself passes his name on unchanged, so the ending is not doubled.
    const QString name = father->Name.endsWith(" Jr.") ? father->Name : father->Name + " Jr.";
    ListPlayers.push_back(FootballPlayer::GeneratePlayer(name, father->playerPosition, SportsPlayer::PLAYER_LEVEL_ROOKIE));
    container.GetPostmanEngine().SendDraftHofChildMessage(*father, *ListPlayers.back());
}

// A round later is worth as much as ten points of rating: rating 50 in round 2 gives 40 + 100 -
// 120 = 20.
int FootballDraftClass::GetDraftPickQuality(const SportsPlayer& player, int draftRound) const { return 20 * draftRound + 2 * player.GetPlayerRating() - 120; }
int FootballDraftClass::ChanceToRevealProspect() const { return 15 + GetChanceOfScouts(); }

// Kickers are anybody's guess.
DraftScout* FootballDraftClass::GetScoutOf(DraftScouts& scouts, const SportsPlayer& prospect) const {
    const auto& player = dynamic_cast<const FootballPlayer&>(prospect);
    // Attack and defence borrow two scouts by the names they have in the shared DraftScouts, which
    // goes on owning them. The special teams get null.
    return player.isOffensive() ? scouts.BattingScout.get() : player.isDefensive() ? scouts.PitchingScout.get() : nullptr;
}

// Fewer passes for as many completions, more yards, fewer balls dropped, a better line.
void FootballDraftClass::ApplySpecialty(SportsPlayer& prospect, int specialty) const {
    auto& player = dynamic_cast<FootballPlayer&>(prospect);
    FootballFigures& ability = player.CareerFigures;
    // Attempts never fall below successes, so no percentage passes 1: 100 attempts with 60 made
    // become 75, but 70 with 60 made become 60.
    const auto spare = [](int& attempts, int spared, int successes) { attempts = std::max(successes, attempts - spared); };
    if (player.isOffensive()) {
        if (specialty == Passing && ability.PassingAttempts > 0) spare(ability.PassingAttempts, 25, ability.PassingMade);
        if (specialty == Running) ability.RushingYards += 50;
        if (specialty == Receiving) spare(ability.ReceivingTargets, 10, ability.Receptions);
    } else if (player.isDefensive() && specialty == Defense) {
        player.defensiveLinePassingRating += 5;
        player.defensiveLineRunningRating += 5;
    }
}
