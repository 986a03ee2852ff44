/*
 * Loads the street teams and turns one of them into a playable side. ListCandidates collects who
 * may play, according to the team's type; CreateBlacktopTeam picks up to five of them, puts them
 * in order and copies them. Until then the lists share their players with the season, so nothing
 * before the copy may change a player.
 */
#include "BlacktopTeams.h"
#include "BasketGameConsts.h"
#include "BasketballSeason.h"
#include "BasketballSport.h"
#include "JsonConverter.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(BlacktopTeam, Id, Name, City, Description, Type, Image, ListLegendIds, TeamColor)
SAVED(BlacktopTeams, ListTeams)

using BasketGameConsts::STARTERS_COUNT;

namespace {

using PlayerList = BlacktopTeams::PlayerList;

PlayerList ListOthers(const BasketballSeason& season, const BasketballTeam& coachTeam) {
    PlayerList players;
    for (auto& team : season.ListTeams)
        if (*team != coachTeam) std::ranges::copy(team->ListPlayers, std::back_inserter(players));
    return players;
}

// Where few are called stars, the best of the others come along.
PlayerList ListStars(const BasketballSeason& season, const BasketballTeam& coachTeam) {
    const auto isStar = [](auto& player) { return player->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR; };
    PlayerList players = ListOthers(season, coachTeam);
    // Greater puts true before false, so stars lead and ratings decide within each group.
    std::ranges::stable_sort(players, std::greater(), [&](auto& player) { return std::pair(isStar(player), player->GetPlayerRating()); });
    // Three stars leave five players, the three and the two best others; eight stars leave all
    // eight. The outer minimum keeps resize from adding null players when the league has fewer.
    players.resize(std::min(players.size(), std::max<std::size_t>(STARTERS_COUNT, std::ranges::count_if(players, isStar))));
    return players;
}

PlayerList ListLegends(const std::vector<QString>& ids) {
    PlayerList legends;
    // The legends come in the order of the sport's own list, not of the ids, and an id that
    // matches nobody is passed over.
    for (auto& player : BasketballSport().GetLegends())
        if (std::ranges::count(ids, player->UniqueId)) legends.push_back(std::dynamic_pointer_cast<BasketballPlayer>(player));
    return legends;
}

}

const BlacktopTeams& BlacktopTeams::Get() {
    // Read on the first call and kept until the program ends, so pointers from GetTeamById into
    // this list stay valid.
    static const auto teams = JsonConverter::FromResFile<BlacktopTeams>("Data/basketball/BlacktopTeams");
    return teams;
}

const BlacktopTeam* BlacktopTeams::GetTeamById(int id) const {
    const auto team = std::ranges::find(ListTeams, id, &BlacktopTeam::Id);
    return team == ListTeams.end() ? nullptr : &*team;
}

PlayerList BlacktopTeams::ListCandidates(const BasketballSeason& season, const BasketballTeam& coachTeam, const BlacktopTeam& opponent) {
    switch (opponent.Type) {
    // Counts the actual starters, so a squad of four gives an empty bench rather than a start past
    // its end.
    case BlacktopTeam::Bench: return {coachTeam.ListPlayers.begin() + coachTeam.GetStarters().size(), coachTeam.ListPlayers.end()};
    case BlacktopTeam::Random: return ListOthers(season, coachTeam);
    case BlacktopTeam::RandomStars: return ListStars(season, coachTeam);
    case BlacktopTeam::Legends: return ListLegends(opponent.ListLegendIds);
    }
    return {};
}

std::shared_ptr<BasketballTeam> BlacktopTeams::CreateBlacktopTeam(const BasketballSeason& season, const BasketballTeam& coachTeam,
                                                                  const BlacktopTeam& opponent) {
    const bool isBench = opponent.Type == BlacktopTeam::Bench;
    auto players = ListCandidates(season, coachTeam, opponent);
    if (opponent.Type == BlacktopTeam::Random || opponent.Type == BlacktopTeam::RandomStars) ListExtensions::Shuffle(players);
    // Cut before sorting: the other way round, a long list would yield five point guards.
    // Positions 4, 0, 2, 2, 1 end up as 0, 1, 2, 2, 4, so a position may be double or absent.
    players.resize(std::min<std::size_t>(players.size(), STARTERS_COUNT));
    std::ranges::stable_sort(players, {}, [](auto& player) { return player->Position; });

    const auto team = std::make_shared<BasketballTeam>(opponent.City, opponent.Name, isBench ? coachTeam.Color : opponent.TeamColor);
    team->Logo = coachTeam.Logo;
    for (auto& player : players) {
        // Added straight to the list, which keeps the sorted order as the line-up.
        team->ListPlayers.push_back(std::make_shared<BasketballPlayer>(DeepCopy(*player)));
        // The size already includes him, so the numbers run from 1 to 5.
        if (player->IsLegendary()) team->ListPlayers.back()->JerseyNumber = int(team->ListPlayers.size());     // no club has given him one
    }
    return team;
}
