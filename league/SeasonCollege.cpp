#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "Logger.h"
#include "RandomExtension.h"
#include "Season.h"
#include "StandingsCalculator.h"
#include "UniversityEngine.h"

// The university league: who leaves it, and its divisions.

void Season::FinishCollegeSeason(SportsTeam& coachTeam) {
    const StandingsCalculator standings(GetListTeams(), GetListTeamsStats());
    const int ranking = int(std::ranges::find(standings.listTeams, coachTeam.Id, &SportsTeam::Id) - standings.listTeams.begin());
    UniversityEngine::GetInstance().OnCollegeSeasonFinished(coachTeam, ranking, std::ranges::count(ListPlayoffsTeamIds, coachTeam.Id) > 0,
                                                            coachTeam.Id == PlayoffsChampionTeamId);
}

Season::PlayerList Season::GetListEarlyDraftees() const {
    PlayerList players = GetAllListPlayers();
    std::erase_if(players, [](auto& player) { return player->Age < 20 || player->GetPlayerRating() <= 90; });
    return players;
}

// Those who finish their studies and the best who don't want to wait leave for the professionals.
void Season::OrganizeDraftInCollegeMode(SportsTeam& coachTeam, IPostmanEngine& postmanEngine) {
    constexpr int DRAFTED_PLAYERS = 60;
    const auto freeAgents = GetFreeAgentsTeam();
    const PlayerList earlyDraftees = GetListEarlyDraftees();
    PlayerList graduates = freeAgents->GetListAllPlayers();
    std::erase_if(graduates, [](auto& player) { return player->Age <= 21; });
    Logger::Log(QString("We're sending %1 to the draft, plus %2 early draftees").arg(graduates.size()).arg(earlyDraftees.size()));
    freeAgents->RemoveGivenPlayers(graduates);

    std::vector<std::pair<double, std::shared_ptr<SportsPlayer>>> pool;
    for (auto* list : {&std::as_const(graduates), &earlyDraftees})
        for (auto& player : *list) pool.push_back({player->GetPlayerRating() * RandomExtension::NextDouble(0.9, 1.1), player});
    std::ranges::stable_sort(pool, std::greater(), [](auto& entry) { return entry.first; });
    pool.resize(std::min<std::size_t>(pool.size(), DRAFTED_PLAYERS));

    PlayerList drafted, fromCoachTeam;
    std::vector<std::pair<std::shared_ptr<SportsTeam>, std::shared_ptr<SportsPlayer>>> teamsAndPlayers;
    for (auto& [value, player] : pool) {
        drafted.push_back(player);
        if (player->LastTeamId == coachTeam.Id || coachTeam.HasPlayer(*player)) fromCoachTeam.push_back(player);
    }
    UniversityEngine::GetInstance().OnCollegeModeDraftPlayed(int(fromCoachTeam.size()));
    if (!fromCoachTeam.empty()) postmanEngine.SendCollegeCoachTeamDraftedPlayersMessage(coachTeam, drafted, fromCoachTeam);

    for (auto& player : drafted) {
        const auto team = GetTeamById(player->LastTeamId);
        teamsAndPlayers.push_back({team, player});
        if (!team || !std::ranges::count(earlyDraftees, player)) continue;
        team->RemovePlayerById(player->Id);
        Logger::Log("Early drafteed has been removed from " + team->City);
    }
    auto& container = DataContainer::Instance();
    container.GetTavrelEngine().CreateCollegeArticleForDraftSummary(teamsAndPlayers, coachTeam.Id, container.GetPersonaEngine(), postmanEngine);
}

// The two last of the first division and the two best of the second change places.
void Season::CollegeChangeDivisions() {
    const auto pickTwo = [&](int conference, auto isBetter) {
        auto teams = GetListTeams();
        std::erase_if(teams, [&](auto& team) { return team->Conference != conference; });
        std::ranges::stable_sort(teams, isBetter, [&](auto& team) {
            const auto* stats = GetTeamStatsById(team->Id);
            return stats ? stats->Percentage() : 0;
        });
        teams.resize(std::min<std::size_t>(teams.size(), 2));
        return teams;
    };
    const auto relegated = pickTwo(0, std::less()), promoted = pickTwo(1, std::greater());
    for (auto& team : relegated) team->Conference = 1;
    for (auto& team : promoted) team->Conference = 0;
}
