#include "SoccerGenerator.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "SoccerDataContainer.h"
#include "SoccerGameConsts.h"
#include "SoccerMinorTeam.h"
#include "SoccerSeasonConfig.h"
#include "SoccerTeamData.h"
#include "StadiumEngine.h"
#include "TimeUtils.h"
#include "UniversityEngine.h"

namespace {

constexpr double GOD_MODE_MONEY = 300;

// A club in a city of the user's own has no roster in the data: it gets one that is left over.
void AddRosterOfForeignCity(SoccerTeam::Rosters& rosters, const QString& city, const std::vector<City>& unusedCities) {
    if (rosters.contains(city)) return;
    for (auto& unused : unusedCities)
        if (const auto roster = rosters.find(unused.name); roster != rosters.end()) {
            rosters.insert({city, roster->second});
            return;
        }
}

}

std::vector<City> SoccerGenerator::GetShuffledListCities(const std::vector<City>& cities, const SoccerTeam& playerTeam) {
    std::vector<City> shuffled = cities;
    std::erase_if(shuffled, [&](const City& city) { return city.name == playerTeam.City; });
    ListExtensions::Shuffle(shuffled);
    return shuffled;
}

std::shared_ptr<SoccerSeason> SoccerGenerator::CreateNewSeason(const std::shared_ptr<SoccerTeam>& playerTeam, const SoccerCountry& country,
                                                               const std::shared_ptr<SoccerSeasonConfig>& config) {
    constexpr std::size_t OTHER_CLUBS = SoccerGameConsts::TEAMS_IN_LEAGUE - 1;
    auto& container = DataContainer::Instance();
    auto& soccer = SoccerDataContainer::Instance();
    const auto& lastNames = container.GetListLastNames();
    const auto& teamData = container.GetTeamData();

    auto cities = GetShuffledListCities(country.ListCities, *playerTeam);
    auto names = teamData.getListTeamNames();
    std::erase(names, playerTeam->Name);
    ListExtensions::Shuffle(names);
    if (cities.size() < OTHER_CLUBS || names.size() < OTHER_CLUBS) throw std::runtime_error("Too few cities or club names for a league");

    auto rosters = config->IsUsingRandomRosters ? SoccerTeam::Rosters() : soccer.GetExistingPlayersFromCountry(country.Name);
    AddRosterOfForeignCity(rosters, playerTeam->City, {cities.begin() + OTHER_CLUBS, cities.end()});

    const auto season = std::make_shared<SoccerSeason>();
    season->SetConfig(config);
    season->StartSeason();
    const auto addClub = [&](const std::shared_ptr<SoccerTeam>& team) {
        while (season->getTeamById(team->Id)) team->Id = RandomExtension::GenerateShortId();
        team->GenerateTeam(lastNames, rosters, config->IsUsingRandomRosters, &soccer.SoccerBadges);
        season->AddNewTeam(team);
    };
    addClub(playerTeam);
    for (std::size_t i = 0; i < OTHER_CLUBS; ++i) {
        const auto team = std::make_shared<SoccerTeam>(cities[i].name, names[i], cities[i].color);
        team->Logo = teamData.getLogoFromTeamName(names[i]);
        team->Conference = cities[i].conference;
        addClub(team);
        team->CoachName = ListExtensions::Sample(lastNames);
    }
    season->LegendsContestCity = ListExtensions::Sample(season->ListTeams)->City;
    season->GetFreeAgentsTeam();
    for (auto& player : season->GetAllSoccerPlayers()) player->Gender = season->GetPlayersGender();
    if (config->IsGodMode) playerTeam->SetTeamMoney(std::max(playerTeam->TeamMoney(), GOD_MODE_MONEY));
    season->GenerateDaysForSeason(season->DaysInSeason());      // the first year has no preseason

    if (const auto minorTeam = std::dynamic_pointer_cast<SoccerMinorTeam>(container.GetMinorTeam())) {
        minorTeam->GenerateTeam(*config);
        container.SaveMinorTeam();
    }
    UniversityEngine::GetInstance().GenerateUniversitiesForTeams(lastNames);
    StadiumEngine::GetInstance().GenerateStadiumsForTeams(season->GetListTeams(), lastNames, {"{0} Stadium"});
    ChallengesEngine::GetInstance().InitFirstStarterChallenge();
    container.GetPostmanEngine().SendTutorialMessage(*playerTeam, lastNames);
    if (const auto player = container.GetPlayer()) player->LastDailyBonus = TimeUtils::GetCurrentTimestamp();
    return season;
}

std::vector<std::shared_ptr<SoccerPlayer>> SoccerGenerator::GenerateListPlayers(int count, int level, bool isWomenLeague) {
    std::vector<std::shared_ptr<SoccerPlayer>> players;
    for (int i = 0; i < count; ++i) {
        const QString name = ListExtensions::Sample(DataContainer::Instance().GetListLastNames());
        const auto outfield = SoccerPlayer::PositionType(RandomExtension::NextInt(SoccerPlayer::Defense, SoccerPlayer::Attack));
        const auto position = RandomExtension::RollD100() < 85 ? outfield : SoccerPlayer::Goalkeeper;
        const auto player = SoccerPlayer::GeneratePlayer(name, position, level, 0, &SoccerDataContainer::Instance().SoccerBadges);
        player->Gender = isWomenLeague ? SportsPlayer::GENDER_FEMALE : SportsPlayer::GENDER_MALE;
        if (level == SportsPlayer::PLAYER_LEVEL_ROOKIE) player->GeneratePotential();
        players.push_back(player);
    }
    return players;
}
