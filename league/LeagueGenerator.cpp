/*
 * Founds a league around the user's club. Towns, names and rosters are drawn for the other clubs
 * first, and the season is made only when there are enough of them. The clubs then join, the
 * user's before the others, and the calendar is generated. Minor team, universities, stadiums,
 * challenge and tutorial message come last; several of them are given the season or its clubs, so
 * they need a league that is complete. Much of the result lies in the engines and the data
 * container, not just in the season returned.
 */
#include "LeagueGenerator.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "LeagueRules.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "PlayerProfile.h"
#include "Scenario.h"
#include "Season.h"
#include "Sport.h"
#include "StadiumEngine.h"
#include "TimeUtils.h"
#include "UniversityEngine.h"

namespace {

// A club in a city of the user's own has no roster in the data: it gets one that is left over.
void AddRosterOfForeignCity(SportsTeam::Rosters& rosters, const QString& city, const std::vector<City>& unusedCities) {
    if (rosters.contains(city)) return;
    // The first leftover town with a roster lends it. It is copied under the new name, and if none
    // has one, the city stays without.
    for (auto& unused : unusedCities)
        if (const auto roster = rosters.find(unused.name); roster != rosters.end()) {
            rosters.insert({city, roster->second});
            return;
        }
}

std::vector<City> GetShuffledListCities(std::vector<City> cities, const SportsTeam& playerTeam) {
    // Nobody else may play in the user's city.
    std::erase_if(cities, [&](const City& city) { return city.name == playerTeam.City; });
    ListExtensions::Shuffle(cities);
    return cities;
}

// Those of the other clubs first: as many in each conference, the user's included. A town that the league's scenario speaks of has one of them,
// and one that brings a roster comes before one that doesn't.
std::vector<City> ChooseCities(std::vector<City> cities, const SportsTeam& playerTeam, const LeagueRules& rules, const SportsTeam::Rosters& rosters,
                               const Scenario* scenario) {
    // With 30 clubs in 2 conferences each has 15 places, and the user's club takes one of its own,
    // leaving 14 and 15. A conference number out of range throws at the next line.
    std::vector<int> places(rules.Conferences, rules.Clubs / rules.Conferences);
    --places.at(playerTeam.Conference);
    std::ranges::stable_partition(cities, [&](const City& city) { return rosters.contains(city.name); });
    // The later partition weighs more, and being stable it keeps the earlier order inside both
    // halves: scenario towns with a roster, scenario towns without, then the rest with and
    // without.
    if (scenario) std::ranges::stable_partition(cities, [&](const City& city) {
        return std::ranges::count(scenario->ListVictoryConditions, city.name, &VictoryCondition::ConditionStringValue) > 0;
    });
    std::vector<City> chosen, others;
    // Once the places of a conference are used up, its count goes below 0 and its further towns
    // are put with the others.
    for (auto& city : cities) (places.at(city.conference)-- > 0 ? chosen : others).push_back(city);
    std::ranges::stable_sort(chosen, {}, &City::conference);
    // The rest stay in the list, for the caller takes the clubs from the front and treats what
    // follows as unused. They also fill in when a conference has too few towns.
    chosen.insert(chosen.end(), others.begin(), others.end());
    return chosen;
}

}

std::shared_ptr<Season> LeagueGenerator::CreateNewSeason(const std::shared_ptr<SportsTeam>& playerTeam, const std::shared_ptr<SeasonConfig>& config) {
    auto& container = DataContainer::Instance();
    const Sport& sport = Sport::Current();
    const LeagueRules& rules = sport.GetRules(*config);
    const std::size_t otherClubs = rules.Clubs - 1;
    const auto& lastNames = container.GetListLastNames();
    const auto& teamData = container.GetTeamData();

    const bool areUniversities = config->IsCollegeMode();
    auto towns = GetShuffledListCities(sport.GetCities(*config), *playerTeam);
    auto names = areUniversities ? teamData.ListUniversityNames : teamData.getListTeamNames();
    std::erase(names, playerTeam->Name);
    ListExtensions::Shuffle(names);
    // His crest is nobody else's. Universities have their town's, other clubs their name's.
    std::ranges::stable_partition(towns, [&](auto& town) { return !areUniversities || town.logo != playerTeam->Logo; });
    // Names with his crest move to the end instead of being erased, so a club gets one only when
    // the other names run out.
    std::ranges::stable_partition(names, [&](auto& name) { return teamData.getLogoFromTeamName(name) != playerTeam->Logo; });
    // The indices and iterators up to otherClubs below rely on this check.
    if (towns.size() < otherClubs || names.size() < otherClubs) throw std::runtime_error("Too few cities or club names for a league");

    auto rosters = config->IsUsingRandomRosters ? SportsTeam::Rosters() : sport.ReadRosters(*config);
    const auto cities = ChooseCities(towns, *playerTeam, rules, rosters, container.ScenarioMetadatas->GetScenarioById(config->ScenarioId));
    AddRosterOfForeignCity(rosters, playerTeam->City, {cities.begin() + otherClubs, cities.end()});

    const auto season = sport.MakeSeason();
    season->SetConfig(config);
    season->StartSeason();
    // The id is settled before the team is added; afterwards the search would find the team itself
    // and never end. GenerateTeam gets the rosters, so the borrowed one must be in there by now.
    const auto addClub = [&](const std::shared_ptr<SportsTeam>& team) {
        while (season->GetTeamById(team->Id)) team->Id = RandomExtension::GenerateShortId();
        team->GenerateTeam(rosters, *config);
        season->AddNewTeam(team);
    };
    // Goes first, so that a clash of ids with a later club is solved by changing the other one's.
    addClub(playerTeam);
    for (std::size_t i = 0; i < otherClubs; ++i) {
        const auto team = sport.MakeTeam(cities[i].name, names[i], cities[i].color);
        team->Logo = areUniversities ? cities[i].logo : teamData.getLogoFromTeamName(names[i]);
        team->Conference = cities[i].conference;
        // Searched by the town's name as the data has it, so City may be replaced only afterwards.
        // Crest and conference stay those of the town.
        if (const auto* university = areUniversities ? teamData.GetUniversityOverrideByCity(team->City) : nullptr) {
            if (!university->OverrideCity.isEmpty()) team->City = university->OverrideCity;
            team->Name = university->OverrideName;
        }
        addClub(team);
        // Set after GenerateTeam has run, so this name is the one that stays.
        team->CoachName = ListExtensions::Sample(lastNames);
    }
    season->LegendsContestCity = ListExtensions::Sample(season->GetListTeams())->City;
    season->GetFreeAgentsTeam();
    // Waits until all clubs have joined, so that their players are covered as well.
    for (auto& player : season->GetAllListPlayers()) player->Gender = season->GetPlayersGender();
    season->OnFounded(*playerTeam);
    // Raises the money to the sum of the rules but never lowers it.
    if (config->IsGodMode) playerTeam->SetTeamMoney(std::max(playerTeam->TeamMoney(), rules.GodModeMoney));
    season->GenerateDaysForSeason(season->DaysInSeason());      // the first year has no preseason

    if (const auto minorTeam = container.GetMinorTeam()) {
        const auto clubs = season->GetListTeams();
        const bool isNameTaken = std::ranges::any_of(clubs, [&](auto& club) { return club->Name == minorTeam->Name; });
        // The clubs were dealt names 0 to otherClubs - 1, so this is the first one left over. If
        // there is none, the minor team keeps its name.
        if (isNameTaken && names.size() > otherClubs) minorTeam->Name = names[otherClubs], minorTeam->Logo = teamData.getLogoFromTeamName(names[otherClubs]);
        minorTeam->GenerateTeam(*config);
        container.SaveMinorTeam();
    }
    auto& universities = UniversityEngine::GetInstance();
    universities.GenerateUniversitiesForTeams(*season, lastNames);
    // Must come before the user's university is asked for in the next line.
    if (areUniversities) universities.JoinMyUniversityInCollegeMode(*playerTeam, container.GetPersonaEngine());
    if (auto* university = areUniversities ? universities.GetMyUniversity() : nullptr) {
        // Ranks count from 0, so the last of 30 is 29. It is changed after the universities were
        // generated, hence the extra save.
        university->SetRanking(rules.Clubs - 1);        // at the bottom
        universities.SaveListUniversities();
    }
    StadiumEngine::GetInstance().GenerateStadiumsForTeams(*season);
    ChallengesEngine::GetInstance().InitFirstStarterChallenge(areUniversities);
    container.GetPostmanEngine().SendTutorialMessage(*playerTeam, lastNames);
    if (const auto player = container.GetPlayer()) player->LastDailyBonus = TimeUtils::GetCurrentTimestamp();
    return season;
}
