#include "Season.h"
#include "ChroniclerEngine.h"
#include "DataContainer.h"
#include "EpicEngine.h"
#include "GameConsts.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "Logger.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "StandingsCalculator.h"
#include "UniversityEngine.h"

SAVED(Season, Id, CurrentDay, seasonType, HasToFinishDay, PlayoffsDay, currentPlayoffsStep, arePlayoffsFinished, PlayoffsChampionTeamId,
      ListPlayoffsTeamIds, ListPlayoffsFinaleTeamIds, TradeBlock, DdaLevel, ListGamedaysIds, HasDraftedPlayers, IsOffseason, OffseasonDay,
      IsPreseason, AreInjuriesEnabled, LegendsContestCity, MapHallOfFame, SeasonConfig, CreationMetaId, SeasonsBeforeWorldCup,
      SeasonsBeforeAlumniCup, listMadeTradeOffers, FansTrend, CoachYearTeamId, CupMvpPlayerId, hasPickedInternationalProspect)

namespace {

constexpr int DRAFT_LENGTH = 4, FIRST_SCOUTING_DAY = 46;

// The best player who can still learn; the earlier one on a tie.
std::shared_ptr<SportsPlayer> BestToTrain(const SportsTeam& team) {
    std::shared_ptr<SportsPlayer> best;
    for (auto& player : team.GetListAllPlayers()) {
        if (player->GetGeneralTrainingLevel() >= GameConsts::TRAINING_MAX_LEVEL) continue;
        if (!best || player->GetPlayerRating() > best->GetPlayerRating()) best = player;
    }
    return best;
}

}

void Season::StartSeason() {
    Id = RandomExtension::GenerateId();
    CurrentDay = 0;
}

void Season::RestartSeason() {
    seasonType = SEASON_TYPE_LEAGUE;
    arePlayoffsFinished = false;
    PlayoffsChampionTeamId = QString();
    PlayoffsDay = currentPlayoffsStep = 1;
    ListPlayoffsTeamIds.clear();
    ListPlayoffsFinaleTeamIds.clear();
    CurrentDay = OffseasonDay = 0;
    HasDraftedPlayers = IsOffseason = false;
    listMadeTradeOffers.clear();
    --SeasonsBeforeWorldCup;
    --SeasonsBeforeAlumniCup;
    FansTrend = RandomExtension::NextInt(FANS_TREND_NEUTRAL, FANS_TREND_DEFENSE);
    hasPickedInternationalProspect = false;
}

bool Season::IsDraftOpen() const {
    const int day = CurrentDay - DraftDay();
    return !HasDraftedPlayers && day >= 0 && day < DRAFT_LENGTH;
}

bool Season::IsInternationalScoutingOpen() const {
    return !IsPreseason && !IsOffseason && !IsInPlayoffs() && CurrentDay >= FIRST_SCOUTING_DAY && !IsCollegeMode();
}

bool Season::AreTradesOpen() const {
    return CurrentDay < GameConsts::TRADE_PERIOD_END_DAY && (!IsOffseason || OffseasonDay > GameConsts::OFFSEASON_FREE_AGENCY_DAY);
}

int Season::GetTeamPlayoffsRanking(const QString& teamId) const {
    if (!std::ranges::count(ListPlayoffsTeamIds, teamId)) return -1;
    if (!std::ranges::count(ListPlayoffsFinaleTeamIds, teamId)) return 3;
    return teamId == PlayoffsChampionTeamId ? 1 : 2;
}

void Season::SetCoachYearForHistory(const SportsTeam& team) { CoachYearTeamId = team.Id; }
bool Season::CanKeepTeamInCareerMode(const PlayerProfile& player) const { return player.OwnerReputation > 0; }

bool Season::AreSkillsEnabled() const {
    return IsEpicMode() || IsCollegeMode() || SeasonConfig->IsMyFranchisePlayerMode || SeasonConfig->AreSkillsForcedEnabled;
}

void Season::ChangeDdaLevel(int bonus) {
    const int lowest = IsEpicMode() ? 0 : -5, highest = IsEpicMode() ? EpicEngine::GetInstance().EpicTiersMetadata.MaxLevel : 10;
    DdaLevel = std::clamp(DdaLevel + bonus, lowest, highest);
}

// The weakest club picks first.
void Season::SetDraftOrder() {
    auto stats = GetListTeamsStats();
    std::ranges::stable_sort(stats, {}, &SportsTeamStats::Wins);
    int order = 0;
    for (auto* record : stats)
        if (const auto team = GetTeamById(record->TeamId)) team->DraftOrder = order++;
}

bool Season::IsWorldCupAvailable() const { return SeasonsBeforeWorldCup <= 0 && IsPreseason && !IsOffseason && !IsCollegeMode(); }
bool Season::IsAlumniCupAvailable() const { return SeasonsBeforeAlumniCup <= 0 && IsPreseason && !IsOffseason && !IsCollegeMode(); }

// Not both cups in one year.
void Season::OnWorldCupPlayed() {
    if (SeasonsBeforeAlumniCup == 0) SeasonsBeforeAlumniCup = 2;
    SeasonsBeforeWorldCup = 4;
}

void Season::TrainPlayer(SportsPlayer& player, SportsTeam& team) {
    team.AddTrainingPoints(-player.GetNextTrainingLevelPrice());
    player.TrainPlayer();
}

void Season::TrainPlayerFromTeam(SportsPlayer& player, SportsTeam& team, SportsPlayer::SportsTrainingType type) {
    team.AddTrainingPoints(-player.GetNextTrainingLevelPrice(type));
    player.TrainPlayer(type);
}

void Season::TrainPlayer(const std::vector<std::shared_ptr<SportsTeam>>& teams, SportsPlayer& player, SportsTeam& team,
                         SportsPlayer::SportsTrainingType type) {
    TrainPlayerFromTeam(player, team, type);
    for (auto& other : teams)
        if (const auto best = other->Id == team.Id ? nullptr : BestToTrain(*other)) TrainPlayerFromTeam(*best, *other, type);

    if (RandomExtension::RollD100() <= 5) DataContainer::Instance().GetPersonaEngine().AddTrainingMessage(player, team);
    if (RandomExtension::RollD100() <= 9)
        ChroniclerEngine::GetInstance().AddChronicle(ChroniclerEngine::Training, player.Id, team.Id);
}

void Season::AddPlayerToHallOfFame(const QString& teamId, const std::shared_ptr<SportsPlayer>& player) {
    MapHallOfFame[teamId].push_back(player);
}

void Season::AddPlayerToHallOfFame(SportsTeam& team, SportsTeam*, const std::shared_ptr<SportsPlayer>& player,
                                   IPostmanEngine& postmanEngine, bool sendMessage) {
    AddPlayerToHallOfFame(team.Id, player);
    if (sendMessage) postmanEngine.SendHofMessage(team, *player);
}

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
    const auto freeAgents = GetFreeAgentsTeamAsSportsTeam();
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
