#include "HockeyDraftClass.h"
#include "DataContainer.h"
#include "DraftScouts.h"
#include "HockeyTeam.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(HockeyDraftClass, ListPlayers)

void HockeyDraftClass::GeneratePlayers(bool) {
    while (ListPlayers.size() < PLAYERS_COUNT) {
        const QString name = ListExtensions::Sample(DataContainer::Instance().GetListLastNames());
        const auto position = HockeyPlayer::PositionType(RandomExtension::NextInt(HockeyPlayer::LeftWing, HockeyPlayer::Goalie));
        const auto player = HockeyPlayer::GeneratePlayer(name, position, SportsPlayer::PLAYER_LEVEL_ROOKIE, 1);
        player->GeneratePotential();
        ListPlayers.push_back(player);
    }
}

// Nobody understands goalkeepers.
DraftScout* HockeyDraftClass::GetScoutOf(DraftScouts& scouts, const SportsPlayer& prospect) const {
    const auto& player = dynamic_cast<const HockeyPlayer&>(prospect);
    return player.IsOffensivePlayer() ? scouts.BattingScout.get() : player.IsDefensivePlayer() ? scouts.PitchingScout.get() : nullptr;
}

// A star is taken wherever he plays, unless he stands in goal.
std::shared_ptr<SportsPlayer> HockeyDraftEngine::ChoosePlayerToDraft(const DraftClass& draftClass, const SportsTeam& team) const {
    constexpr int STAR = 84;
    std::shared_ptr<HockeyPlayer> best;
    for (auto& player : dynamic_cast<const HockeyDraftClass&>(draftClass).ListPlayers)
        if (!player->IsGoalie() && player->GetPlayerRating() > (best ? best->GetPlayerRating() : STAR)) best = player;
    return best ? best : CommonDraftEngine::ChoosePlayerToDraft(draftClass, team);
}

// Only one man stands in goal, and all who do are rated higher than skaters.
int HockeyDraftEngine::GetValue(const SportsPlayer& prospect, const SportsTeam& team) const {
    constexpr int GOOD_KEEPER = 85, RATED_HIGHER = 17;
    const int rating = prospect.GetDraftRating();
    if (!dynamic_cast<const HockeyPlayer&>(prospect).IsGoalie()) return rating;
    const auto keepers = dynamic_cast<const HockeyTeam&>(team).GetGoaliePlayers();
    const bool hasGoodKeeper = std::ranges::any_of(keepers, [](auto& keeper) { return keeper->GetPlayerRating() >= GOOD_KEEPER; });
    return hasGoodKeeper ? 0 : rating - RATED_HIGHER;
}
