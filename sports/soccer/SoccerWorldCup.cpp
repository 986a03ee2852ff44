/*
 * Builds the national squads of a soccer world cup, plays its games and lets the coach change his
 * own squad. The healthy players of the league are sorted by rating and handed to SelectionsOf,
 * together with a rule for who belongs to which nation and a way to invent a player. A nation is
 * known by its index, which must mean the same in the list of nations, in those two functions and
 * in the resulting squads. The games then find their teams in ListTeams, so GenerateTeams has to
 * come first.
 */
#include "SoccerWorldCup.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "ScoutingMetadata.h"
#include "SelectionsOf.h"
#include "SoccerGame.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "SoccerTeamData.h"

SAVED(SoccerWorldCup, ListTeams, listGameDays)

namespace {

using PlayerList = SoccerTeam::PlayerList;
using PositionType = SoccerPlayer::PositionType;

// Together 18 men, 2 + 6 + 6 + 4, which leaves the coach room in both directions between MIN_SQUAD
// and MAX_SQUAD.
constexpr std::pair<PositionType, int> SQUAD[] = {
    {SoccerPlayer::Goalkeeper, SoccerWorldCup::KEEPERS}, {SoccerPlayer::Defense, 6}, {SoccerPlayer::Middle, 6}, {SoccerPlayer::Attack, 4}};

// Players of the league's own country carry -1, while its continent has an id of its own.
// Comparing the ids directly would find nobody for the home team.
int PlayersContinentId(const Continent& nation) { return nation.Id == WorldCup::US_CONTINENT_ID ? -1 : nation.Id; }

std::shared_ptr<SoccerPlayer> Copy(const SoccerPlayer& player) { return std::make_shared<SoccerPlayer>(DeepCopy(player)); }

// An international nobody in the league knows, as good as somebody it does know.
std::shared_ptr<SoccerPlayer> Invent(const Continent& from, const SoccerPlayer& model) {
    // What makes him as good as his model. The list is copied field by field after he is
    // generated, so the random values in these fields don't matter; a new skill has to be added
    // here too.
    constexpr int SoccerPlayer::*SKILLS[] = {
        &SoccerPlayer::ShootingRating, &SoccerPlayer::PassingRating, &SoccerPlayer::TechnicityRating, &SoccerPlayer::DefenseRating,
        &SoccerPlayer::GoalkeeperRating, &SoccerPlayer::TrainingBonus, &SoccerPlayer::TrainingTechnicityLevel, &SoccerPlayer::TrainingAssistsLevel,
        &SoccerPlayer::TrainingDefenseLevel, &SoccerPlayer::PotentialBonus};
    const auto player = SoccerPlayer::GeneratePlayer({}, model.Position, SportsPlayer::PLAYER_LEVEL_NORMAL, 1, nullptr);
    player->Name = ListExtensions::Sample(from.ListNames);
    // A nation may come without cities, and then his origin stays empty. Names are needed in any
    // case.
    player->OriginCity = from.ListCities.empty() ? QString() : ListExtensions::Sample(from.ListCities);
    player->ContinentId = PlayersContinentId(from);
    player->Gender = model.Gender;
    for (auto skill : SKILLS) (*player).*skill = model.*skill;
    return player;
}

// The league's own country, as a continent of its own.
Continent GetHome(const Season& season) {
    auto& container = DataContainer::Instance();
    const auto& countries = dynamic_cast<const SoccerTeamData&>(container.GetTeamData()).ListCountries;
    const auto country = std::ranges::find(countries, dynamic_cast<const SoccerSeasonConfig&>(*season.SeasonConfig).CountryId, &SoccerCountry::Id);
    Continent home{.Id = WorldCup::US_CONTINENT_ID, .ListNames = container.GetListLastNames(), .WorldCupTeamLogo = "eagle", .WorldCupTeamColor = "#3b3b6d"};
    // If the country isn't found, the home team has no name and no cities, but it still has last
    // names, so players can be invented for it.
    if (country == countries.end()) return home;
    home.Name = home.WorldCupTeamName = country->Name;
    for (auto& city : country->ListCities) home.ListCities.push_back(city.name);
    return home;
}

}

void SoccerWorldCup::GenerateTeams(const Season& season, const ScoutingMetadata& metadata) {
    auto nations = metadata.ListContinents;
    // Cutting the list to this length puts the home country exactly at the index US_CONTINENT_ID.
    // With an id of 5, the others would be 0 to 4 and home 5.
    nations.resize(US_CONTINENT_ID);
    nations.push_back(GetHome(season));
    auto known = CastList<SoccerPlayer>(season.GetAllListPlayers());
    std::erase_if(known, [](auto& player) { return player->IsInjured(); });
    // Best first, after the injured are gone, so that the choice below meets the strongest players
    // of each nation before the weaker ones.
    std::ranges::stable_sort(known, std::greater(), [](auto& player) { return player->GetPlayerRating(); });

    // Both functions hold the nations by reference and take the index of a squad, so the list must
    // not change until Choose has returned.
    const SelectionsOf<SoccerPlayer> selections{[&](auto& player, int i) { return player.ContinentId == PlayersContinentId(nations[i]); },
                                                [&](auto& model, int i) { return Invent(nations[i], model); }};
    std::vector<SelectionsOf<SoccerPlayer>::Line> lines;
    // The position is captured by value, because the loop variable is gone when the line is used.
    for (auto [position, count] : SQUAD) lines.push_back({[position](auto& player) { return player.Position == position; }, count});
    const auto squads = selections.Choose(known, int(nations.size()), lines);
    for (std::size_t i = 0; i < nations.size(); ++i) {
        const auto& nation = nations[i];
        const auto team = ListTeams.emplace_back(std::make_shared<SoccerTeam>("", nation.WorldCupTeamName, nation.WorldCupTeamColor));
        team->Logo = nation.WorldCupTeamLogo;
        team->CoachName = ListExtensions::Sample(nation.ListNames);
        team->ListPlayers = squads[i];
        // Shirts are numbered anew from 1 in the order of the squad, so nobody shares a number, as
        // men from different clubs otherwise could.
        for (int number = 0; auto& player : team->ListPlayers) player->JerseyNumber = ++number;
        team->ApplyEnergyBonus(100);
        team->OrganizePositions();
    }
}

void SoccerWorldCup::PlayGame(GameScore& score) const {
    const auto home = FindById(ListTeams, score.homeTeamId), visitor = FindById(ListTeams, score.visitorTeamId);
    // Squads can change between games, so the line-ups are made afresh. Both ids must belong to
    // teams of this cup.
    home->OrganizePositions();
    visitor->OrganizePositions();
    SoccerGame game(home, visitor);
    // Set for every game played here, whatever the round.
    game.GameConfig.IsEliminationGame = true;
    while (!game.IsFinished()) game.PlayNextAction();
    dynamic_cast<SoccerGameScore&>(score).InitFromGame(game);
}

bool SoccerWorldCup::AddPlayer(const SportsPlayer& player) {
    const auto team = std::dynamic_pointer_cast<SoccerTeam>(GetCoachTeam());
    // The limit is tested before adding: with 22 men one more may come, with 23 none.
    if (!team || team->ListPlayers.size() >= MAX_SQUAD || !CanPlayForCoach(player)) return false;
    // The cup gets a copy, so that a new number or tiredness there doesn't reach the player in his
    // club.
    team->AddNewPlayer(Copy(dynamic_cast<const SoccerPlayer&>(player)), true);
    return true;
}

bool SoccerWorldCup::RemovePlayer(const QString& playerId) {
    const auto team = std::dynamic_pointer_cast<SoccerTeam>(GetCoachTeam());
    const auto player = team ? team->GetPlayerById(playerId) : nullptr;
    // With 17 men one may go, with 16 none. A goalkeeper also stays while there are only KEEPERS
    // of them, however large the squad is.
    if (!player || team->ListPlayers.size() <= MIN_SQUAD || (player->IsGoalie() && team->GetGoaliePlayers().size() <= KEEPERS)) return false;
    team->RemovePlayerById(playerId);
    // The man who left may have had a place on the pitch, which has to be filled again.
    team->OrganizePositions();
    return true;
}
