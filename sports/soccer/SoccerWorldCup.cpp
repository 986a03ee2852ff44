#include "SoccerWorldCup.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "ScoutingMetadata.h"
#include "SoccerGame.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "SoccerTeamData.h"

#include <numeric>

SAVED(SoccerWorldCup, ListTeams, listGameDays)

namespace {

using PlayerList = SoccerTeam::PlayerList;
using PositionType = SoccerPlayer::PositionType;

constexpr std::pair<PositionType, int> SQUAD[] = {
    {SoccerPlayer::Goalkeeper, SoccerWorldCup::KEEPERS}, {SoccerPlayer::Defense, 6}, {SoccerPlayer::Middle, 6}, {SoccerPlayer::Attack, 4}};

int Rating(const std::shared_ptr<SoccerPlayer>& player) { return player->GetPlayerRating(); }

double AverageRating(const PlayerList& players) {
    return std::accumulate(players.begin(), players.end(), 0.0, [](double sum, auto& player) { return sum + Rating(player); }) /
           std::max<int>(1, int(players.size()));
}

std::shared_ptr<SoccerPlayer> Copy(const SoccerPlayer& player) { return std::make_shared<SoccerPlayer>(DeepCopy(player)); }

// An international nobody in the league knows, about as good as is asked.
std::shared_ptr<SoccerPlayer> Invent(const Continent& from, PositionType position, int rating, int gender) {
    const auto player = SoccerPlayer::GeneratePlayer(ListExtensions::Sample(from.ListNames), position, SportsPlayer::PLAYER_LEVEL_NORMAL, 1, nullptr);
    player->Name = ListExtensions::Sample(from.ListNames);
    player->OriginCity = from.ListCities.empty() ? QString() : ListExtensions::Sample(from.ListCities);
    player->ContinentId = from.Id == WorldCup::US_CONTINENT_ID ? -1 : from.Id;
    player->Gender = gender;
    for (int step = 0; step < 99 && Rating(player) != rating; ++step) {
        const int change = Rating(player) < rating ? 1 : -1;
        for (int* skill : {&player->ShootingRating, &player->PassingRating, &player->TechnicityRating, &player->DefenseRating, &player->GoalkeeperRating})
            *skill = std::clamp(*skill + change, 1, 99);
    }
    return player;
}

// The league's own country, as a continent of its own.
Continent GetHome(const Season& season) {
    auto& container = DataContainer::Instance();
    const auto& countries = dynamic_cast<const SoccerTeamData&>(container.GetTeamData()).ListCountries;
    const auto country = std::ranges::find(countries, dynamic_cast<const SoccerSeasonConfig&>(*season.SeasonConfig).CountryId, &SoccerCountry::Id);
    Continent home{.Id = WorldCup::US_CONTINENT_ID, .ListNames = container.GetListLastNames(), .WorldCupTeamLogo = "eagle", .WorldCupTeamColor = "#3b3b6d"};
    if (country == countries.end()) return home;
    home.Name = home.WorldCupTeamName = country->Name;
    for (auto& city : country->ListCities) home.ListCities.push_back(city.name);
    return home;
}

}

void SoccerWorldCup::GenerateTeams(const Season& season, const ScoutingMetadata& metadata) {
    constexpr int ORDINARY = 50, MAX_GAP = 2;
    auto nations = metadata.ListContinents;
    nations.resize(US_CONTINENT_ID);
    nations.push_back(GetHome(season));
    const auto known = CastList<SoccerPlayer>(season.GetAllListPlayers());

    for (auto& nation : nations) {
        const auto team = std::make_shared<SoccerTeam>("", nation.WorldCupTeamName, nation.WorldCupTeamColor);
        team->Logo = nation.WorldCupTeamLogo;
        team->CoachName = ListExtensions::Sample(nation.ListNames);
        for (auto [position, count] : SQUAD) {
            PlayerList candidates;
            std::ranges::copy_if(known, std::back_inserter(candidates), [&](auto& player) {
                return player->Position == position && player->ContinentId == (nation.Id == US_CONTINENT_ID ? -1 : nation.Id) && !player->IsInjured();
            });
            std::ranges::stable_sort(candidates, std::greater(), Rating);
            for (int i = 0; i < count; ++i)
                team->ListPlayers.push_back(i < int(candidates.size()) ? Copy(*candidates[i]) : Invent(nation, position, ORDINARY, season.GetPlayersGender()));
        }
        ListTeams.push_back(team);
    }

    const auto average = [](auto& team) { return AverageRating(team->ListPlayers); };
    const double best = average(*std::ranges::max_element(ListTeams, {}, average));
    for (std::size_t i = 0; i < ListTeams.size(); ++i) {
        auto& players = ListTeams[i]->ListPlayers;
        for (std::size_t newcomers = 0; newcomers < players.size() && AverageRating(players) < best - MAX_GAP; ++newcomers) {
            auto& weakest = *std::ranges::min_element(players, {}, Rating);
            weakest = Invent(nations[i], weakest->Position, int(best), season.GetPlayersGender());
        }
        ListTeams[i]->ApplyEnergyBonus(100);
        ListTeams[i]->OrganizePositions();
    }
}

WorldCup::TeamList SoccerWorldCup::GetListTeams() const { return CastList<SportsTeam>(ListTeams); }
std::vector<std::shared_ptr<GameDay>> SoccerWorldCup::GetListGameDays() const { return CastList<GameDay>(listGameDays); }
std::shared_ptr<GameDay> SoccerWorldCup::AddGameDay() { return listGameDays.emplace_back(std::make_shared<SoccerGameDay>()); }

void SoccerWorldCup::PlayGame(GameScore& score) const {
    const auto home = FindById(ListTeams, score.homeTeamId), visitor = FindById(ListTeams, score.visitorTeamId);
    home->OrganizePositions();
    visitor->OrganizePositions();
    SoccerGame game(home, visitor);
    game.GameConfig.IsEliminationGame = true;
    while (!game.IsFinished()) game.PlayNextAction();
    dynamic_cast<SoccerGameScore&>(score).InitFromGame(game);
}

bool SoccerWorldCup::AddPlayer(const SportsPlayer& player) {
    const auto team = std::dynamic_pointer_cast<SoccerTeam>(GetCoachTeam());
    if (!team || team->ListPlayers.size() >= MAX_SQUAD || !CanPlayForCoach(player)) return false;
    team->AddNewPlayer(Copy(dynamic_cast<const SoccerPlayer&>(player)), true);
    return true;
}

bool SoccerWorldCup::RemovePlayer(const QString& playerId) {
    const auto team = std::dynamic_pointer_cast<SoccerTeam>(GetCoachTeam());
    const auto player = team ? team->GetPlayerById(playerId) : nullptr;
    if (!player || team->ListPlayers.size() <= MIN_SQUAD || (player->IsGoalie() && team->GetGoaliePlayers().size() <= KEEPERS)) return false;
    team->RemovePlayerById(playerId);
    team->OrganizePositions();
    return true;
}
