#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SportsTeam.h"
#include "UniversityEngine.h"
#include "WillEngine.h"

// The university league: who comes, who leaves, and its divisions.

// A student signs for as long as he still has to study.
int Season::GetYearsForContract(const SportsPlayer& player) const {
    return IsCollegeMode() ? std::max(1, COLLEGE_MAX_AGE - player.Age) : player.GetYearsWantedForContract();
}

// The user's place counts from the top of the first division, wherever he plays.
void Season::FinishCollegeSeason(SportsTeam& coachTeam) {
    auto teams = GetStandings();
    std::ranges::stable_sort(teams, {}, &SportsTeam::StandingsGroup);
    const int ranking = int(std::ranges::find(teams, coachTeam.Id, &SportsTeam::Id) - teams.begin());
    UniversityEngine::GetInstance().OnCollegeSeasonFinished(coachTeam, ranking, std::ranges::count(ListPlayoffsTeamIds, coachTeam.Id) > 0,
                                                            coachTeam.Id == PlayoffsChampionTeamId, DataContainer::Instance().GetPostmanEngine());
}

void Season::ChangeStudents(const LeagueServices& services) {
    for (auto& team : GetListTeams()) ExpiredPlayersGoToFreeAgency(*team, team->GetListAllPlayers(), team->Id);
    if (const auto team = GetTeamById(services.PlayerTeamId)) OrganizeDraftInCollegeMode(*team, services.Postman);
    InviteFreshmen();
}

Season::PlayerList Season::GetListEarlyDraftees() const {
    PlayerList players = GetAllListPlayers();
    std::erase_if(players, [](auto& player) { return player->Age < 20 || player->GetPlayerRating() <= 90; });
    return players;
}

// Those who have finished their studies leave, the best of them for the professionals, and so do the best who don't want to wait.
void Season::OrganizeDraftInCollegeMode(SportsTeam& coachTeam, IPostmanEngine& postmanEngine) {
    constexpr std::size_t DRAFTED_PLAYERS = 60;
    const auto freeAgents = GetFreeAgentsTeam();
    const PlayerList earlyDraftees = GetListEarlyDraftees();
    PlayerList graduates = freeAgents->GetListAllPlayers();
    std::erase_if(graduates, [](auto& player) { return player->Age < COLLEGE_MAX_AGE; });
    Logger::Log(QString("We're sending %1 to the draft, plus %2 early draftees").arg(graduates.size()).arg(earlyDraftees.size()));
    freeAgents->RemoveGivenPlayers(graduates);

    std::vector<std::pair<double, std::shared_ptr<SportsPlayer>>> pool;
    for (auto* list : {&std::as_const(graduates), &earlyDraftees})
        for (auto& player : *list) pool.push_back({player->GetPlayerRating() * RandomExtension::NextDouble(0.9, 1.1), player});
    std::ranges::stable_sort(pool, std::greater(), [](auto& entry) { return entry.first; });
    pool.resize(std::min(pool.size(), DRAFTED_PLAYERS));

    PlayerList drafted;
    ITavrelEngine::TeamsAndPlayers teamsAndPlayers;
    for (auto& [value, player] : pool) {
        if (const auto team = GetPlayerTeamById(player->Id)) {
            player->LastTeamId = team->Id;
            team->RemovePlayerById(player->Id);
            Logger::Log("An early draftee has left " + team->City);
        }
        drafted.push_back(player);
        teamsAndPlayers.push_back({GetTeamById(player->LastTeamId), player});
    }

    // Whom nobody has called leaves all the same, and his coach should know it.
    const auto isFromCoachTeam = [&](auto& player) { return player->LastTeamId == coachTeam.Id; };
    PlayerList leaving;
    std::ranges::copy_if(drafted, std::back_inserter(leaving), isFromCoachTeam);
    UniversityEngine::GetInstance().OnCollegeModeDraftPlayed(int(leaving.size()));
    std::ranges::copy_if(graduates, std::back_inserter(leaving), [&](auto& player) { return isFromCoachTeam(player) && !std::ranges::count(drafted, player); });
    if (!leaving.empty()) postmanEngine.SendCollegeCoachTeamDraftedPlayersMessage(coachTeam, drafted, leaving);
    for (auto* list : {&std::as_const(graduates), &std::as_const(drafted)})
        for (auto& player : *list) WillEngine::GetInstance().OnPlayerRetired(*player);

    auto& container = DataContainer::Instance();
    container.GetTavrelEngine().CreateCollegeArticleForDraftSummary(teamsAndPlayers, coachTeam.Id, container.GetPersonaEngine(), postmanEngine);
}

// Between two divisions the two last of the upper and the two best of the lower change places.
int Season::GetDivisionNextYear(const SportsTeam& team) const {
    constexpr int MOVING = 2;
    TeamList table = GetStandings();
    std::erase_if(table, [&](auto& other) { return other->Conference != team.Conference; });
    const int place = int(std::ranges::find(table, team.Id, &SportsTeam::Id) - table.begin());
    if (place < MOVING) return std::max(team.Conference - 1, 0);
    return std::min(team.Conference + (place >= std::ssize(table) - MOVING), Rules().Conferences - 1);
}

void Season::CollegeChangeDivisions() {
    std::vector<int> divisions;
    for (auto& team : GetListTeams()) divisions.push_back(GetDivisionNextYear(*team));
    for (std::size_t i = 0; auto& team : GetListTeams()) team->Conference = divisions[i++];
}
