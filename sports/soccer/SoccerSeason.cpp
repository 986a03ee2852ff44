#include "SoccerSeason.h"
#include "AiDirector.h"
#include "DataContainer.h"
#include "INeverendingEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ITavrelEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "MinorTeam.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "ScoutingEngine.h"
#include "SharedList.h"
#include "SoccerAwarder.h"
#include "SoccerGameConsts.h"
#include "SoccerGameScore.h"
#include "SoccerPlayoffsEngine.h"
#include "StandingsCalculator.h"

SAVED(SoccerSeason, ListTeams, ListTeamsStats, freeAgentsTeam, ListPlayoffsWildcardTeamIds, ListPlayoffsFirstRoundTeamIds,
      ListPlayoffsSecondRoundTeamIds, CurrentPlayoffsStep, IsEasyMode, IsAcceptingTradeNotifications, MvpPlayerId, RotyPlayerId,
      GoalYearPlayerId)
UNSAVED(SoccerSeason, listGamedays, changedGamedays)

using namespace SoccerGameConsts;

namespace {

constexpr int MAX_LOADED_DAYS = 7;

}

bool SoccerSeason::IsManagedByComputer(const QString& teamId, const QString& playerTeamId) const {
    return teamId != playerTeamId || SeasonConfig->IsMyFranchisePlayerMode || HasAssistant;
}

void SoccerSeason::AddNewTeam(const std::shared_ptr<SportsTeam>& newTeam) {
    ListTeams.push_back(std::dynamic_pointer_cast<SoccerTeam>(newTeam));
    ListTeamsStats.emplace_back(newTeam->Id);
}

std::shared_ptr<SoccerTeam> SoccerSeason::getTeamById(const QString& teamId) const { return FindById(ListTeams, teamId); }

SoccerTeamStats* SoccerSeason::getTeamStatsById(const QString& teamId) {
    const auto stats = std::ranges::find(ListTeamsStats, teamId, &SoccerTeamStats::TeamId);
    return stats == ListTeamsStats.end() ? nullptr : &*stats;
}

std::shared_ptr<SoccerTeam> SoccerSeason::getPlayerTeamById(const QString& playerId) const {
    const auto team = std::ranges::find_if(ListTeams, [&](auto& team) { return team->GetSoccerPlayerById(playerId) != nullptr; });
    return team == ListTeams.end() ? nullptr : *team;
}

std::shared_ptr<SoccerPlayer> SoccerSeason::getPlayerById(const QString& playerId) {
    if (const auto team = getPlayerTeamById(playerId)) return team->GetSoccerPlayerById(playerId);
    if (const auto player = GetFreeAgentsTeam()->GetSoccerPlayerById(playerId)) return player;
    for (auto& [teamId, players] : MapHallOfFame)
        if (const auto player = FindById(players, playerId)) return std::dynamic_pointer_cast<SoccerPlayer>(player);
    return nullptr;
}

std::vector<std::shared_ptr<SportsTeam>> SoccerSeason::GetListTeams() const { return CastList<SportsTeam>(ListTeams); }

std::vector<const SportsTeamStats*> SoccerSeason::GetListTeamsStats() const {
    std::vector<const SportsTeamStats*> stats;
    for (auto& record : ListTeamsStats) stats.push_back(&record);
    return stats;
}

SoccerSeason::PlayerList SoccerSeason::GetAllListPlayers() const { return CastList<SportsPlayer>(GetAllSoccerPlayers()); }

SoccerSeason::SoccerPlayerList SoccerSeason::GetAllSoccerPlayers() const {
    SoccerPlayerList players;
    for (auto& team : ListTeams) players.insert(players.end(), team->ListPlayers.begin(), team->ListPlayers.end());
    return players;
}

std::shared_ptr<SoccerTeam> SoccerSeason::GetFreeAgentsTeam() {
    if (!freeAgentsTeam) GenerateNewFreeAgentsTeam();
    return freeAgentsTeam;
}

std::vector<SoccerTeamStats> SoccerSeason::GetSortedListTeamStats() const {
    auto stats = ListTeamsStats;
    std::ranges::stable_sort(stats, std::greater(), &SoccerTeamStats::GetSeasonPoints);
    return stats;
}

int SoccerSeason::GetTeamPlayoffsRanking(const QString& teamId) const {
    const int ranking = Season::GetTeamPlayoffsRanking(teamId);
    return ranking == 3 ? -1 : ranking;     // only the final gives a place
}

SoccerSeason::TeamList SoccerSeason::GetStandings() const {
    return CastList<SoccerTeam>(StandingsCalculator(GetListTeams(), GetListTeamsStats()).listTeams);
}

// Days are kept as records of their own; a few are in memory. The one asked for and those with results that aren't saved yet
// stay there.
std::shared_ptr<SoccerGameDay> SoccerSeason::GetGameDay(int day) {
    if (day < 0 || day >= int(ListGamedaysIds.size())) return nullptr;
    const QString& id = ListGamedaysIds[day];
    if (listGamedays.size() > MAX_LOADED_DAYS)
        listGamedays.removeIf([&](auto loaded) { return loaded.key() != id && !changedGamedays.contains(loaded.key()); });
    return GetGameDayById(id);
}

std::shared_ptr<SoccerGameDay> SoccerSeason::GetGameDayById(const QString& gameDayId) {
    const auto loaded = listGamedays.constFind(gameDayId);
    if (loaded != listGamedays.cend()) return *loaded;
    return listGamedays[gameDayId] = std::dynamic_pointer_cast<SoccerGameDay>(DataContainer::Instance().GetGameDay(gameDayId));
}

std::shared_ptr<SoccerGameScore> SoccerSeason::GetTodayTeamGameScore(const QString& teamId) {
    const auto today = CurrentGameDay();
    return today ? today->GetGameScoreByTeamId(teamId) : nullptr;
}

void SoccerSeason::AddGameDay(const std::shared_ptr<SoccerGameDay>& gameDay) {
    listGamedays[gameDay->id] = gameDay;
    ListGamedaysIds.push_back(gameDay->id);
    DataContainer::Instance().saveGameDay(*gameDay);
}

void SoccerSeason::AddNewGameDay(const std::shared_ptr<GameDay>& gameDay) {
    if (const auto soccerDay = std::dynamic_pointer_cast<SoccerGameDay>(gameDay)) AddGameDay(soccerDay);
}

// Everybody plays every day, against whom is drawn.
void SoccerSeason::GenerateGameDayForDay(int) {
    TeamList teams = ListTeams;
    ListExtensions::Shuffle(teams);
    const auto gameDay = std::make_shared<SoccerGameDay>();
    for (std::size_t i = 0; i + 1 < teams.size(); i += 2) {
        const auto game = std::make_shared<SoccerGameScore>();
        game->homeTeamId = teams[i]->Id;
        game->visitorTeamId = teams[i + 1]->Id;
        gameDay->AddGameScore(game);
    }
    AddGameDay(gameDay);
}

void SoccerSeason::GenerateDaysForSeason(int count) {
    for (int day = 0; day < count; ++day) GenerateGameDayForDay(day);
}

void SoccerSeason::DeleteAllGameDays() {
    listGamedays.clear();
    changedGamedays.clear();
    for (auto& id : std::exchange(ListGamedaysIds, {})) Guarded([&] { DataContainer::Instance().DeleteGameDay(id); });
}

void SoccerSeason::SaveGamedays() {
    for (auto& id : std::exchange(changedGamedays, {}))
        if (const auto gameDay = listGamedays.value(id)) DataContainer::Instance().saveGameDay(*gameDay);
}

bool SoccerSeason::IsSeasonComplete() const { return IsInPlayoffs() ? arePlayoffsFinished : CurrentDay > DAYS_IN_SEASON; }

void SoccerSeason::FinishCurrentGameDay(const IStringProvider& strings, const QString& playerTeamId, IPersonaEngine& personaEngine,
                                        ITavrelEngine& tavrelEngine, IPostmanEngine& postmanEngine, IAnalyticsSender& analyticsSender,
                                        INeverendingEngine& neverendingEngine) {
    Logger::Log("finishCurrentGameDay " + QString::number(CurrentDay));
    const auto player = DataContainer::Instance().GetPlayer();
    const auto playerTeam = getTeamById(playerTeamId);
    if (!playerTeam) throw std::runtime_error("The user's club is not in the league");

    GenerateGamesForCurrentDay(player.get(), *playerTeam, analyticsSender, postmanEngine, neverendingEngine);
    Guarded([&] {
        ManageContractOffers(playerTeamId, postmanEngine);
        SendNewsMessages(personaEngine, tavrelEngine, postmanEngine, *playerTeam);
        ManageInjuries(postmanEngine, playerTeamId);
        if (!IsPreseason) {
            ManageRebuildingState();
            if (AreTradesOpen() && !IsOffseason) GenerateTradeOffers(playerTeamId, postmanEngine);
            else if (!DataContainer::Instance().getListTradeOffers().empty()) DataContainer::Instance().saveTradeOffers({});
            const auto rival = getTeamById(playerTeam->RivalTeamId);
            if (player) neverendingEngine.OnSeasonDayPassed(*player, *playerTeam, rival.get(), CurrentDay, IsInPlayoffs(), postmanEngine);
        }
        if (SeasonConfig->IsDynamicDifficultyOn) AiDirector::OnSeasonDayEnded(*this, playerTeamId);
        if (SeasonConfig->IsMyFranchisePlayerMode) FinishFranchisePlayerDay(*playerTeam);
    });
    Logger::Log("Gamescores are safe");
    ++CurrentDay;
    HasToFinishDay = false;

    if (IsInPlayoffs()) {
        ++PlayoffsDay;
        if (CurrentPlayoffsStep == Finished && !arePlayoffsFinished) FinishPlayoffs(player.get(), playerTeam.get());
        else SoccerPlayoffsEngine::CheckIfPlayoffsDayIsNeeded(*this);
    } else if (IsPreseason) {
        if (CurrentDay >= PRESEASON_DAYS) EndSpringTraining(playerTeamId, personaEngine, postmanEngine);
    } else if (CurrentDay >= DAYS_IN_SEASON) {
        StartPlayoffs();
        if (const auto minorTeam = DataContainer::Instance().GetMinorTeam()) postmanEngine.SendMinorTeamReportMessage(*playerTeam, *minorTeam);
    }

    ManageAwardsForPlayers(strings, tavrelEngine, postmanEngine, playerTeamId);
    if (IsInternationalScoutingOpen())
        Guarded([&] { ScoutingEngine::GetInstance().GenerateScoutingDay(*playerTeam, postmanEngine, CurrentDay, DAYS_IN_SEASON); });
}

void SoccerSeason::GenerateGamesForCurrentDay(PlayerProfile* player, SoccerTeam& playerTeam, IAnalyticsSender& analyticsSender,
                                              IPostmanEngine& postmanEngine, INeverendingEngine& neverendingEngine) {
    const auto today = CurrentGameDay();
    if (!today) return;
    changedGamedays.insert(today->id);
    for (auto& game : today->listGameScores) {
        // A match that fails stays unplayed; the others go on.
        if (!game->HasBeenPlayed()) Guarded([&] { GenerateScoreForGameScore(*game, playerTeam.Id, analyticsSender, postmanEngine); });

        // Who humiliates the user becomes his rival; the later in the year, the less it takes.
        const int margin = game->GetWinnerScore() - game->GetLoserScore();
        const bool hasLost = margin > 0 && game->GetLoserTeamId() == playerTeam.Id;
        if (player && hasLost && playerTeam.RivalTeamId.isEmpty() && CurrentDay >= 4 && margin >= 5 - CurrentDay / 10)
            neverendingEngine.CreateNewRival(*player, playerTeam, *getTeamById(game->GetWinnerTeamId()), postmanEngine);
    }
}

void SoccerSeason::StartSpringTraining(const QString& playerTeamId, IPersonaEngine&, IPostmanEngine& postmanEngine) {
    Logger::Log("isPreseason = true");
    IsPreseason = true;
    DeleteAllGameDays();
    GenerateDaysForSeason(PRESEASON_DAYS);
    for (auto& team : ListTeams)
        if (IsManagedByComputer(team->Id, playerTeamId)) team->OrganizePositions();
    postmanEngine.SendSpringTrainingBeginningMessage();
}

void SoccerSeason::EndSpringTraining(const QString& playerTeamId, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine) {
    Logger::Log("This is the end of spring training");
    IsPreseason = false;
    personaEngine.CreateNewSeasonMessage();
    DeleteAllGameDays();
    CurrentDay = 0;
    GenerateDaysForSeason(DAYS_IN_SEASON);
    UpgradeTeamsAfterSeason(playerTeamId, true);
    postmanEngine.SendSpringTrainingEndMessage();
    for (auto& team : ListTeams) {
        team->FillEmptyPlayerSpots(DataContainer::Instance().GetListLastNames());
        if (IsManagedByComputer(team->Id, playerTeamId)) team->OrganizePositions();
    }
}

void SoccerSeason::StartPlayoffs() {
    SoccerAwarder::VoteForTripleCrown(*this);
    SetDraftOrder();
    Logger::Log("Starting the Playoffs");
    arePlayoffsFinished = false;
    PlayoffsChampionTeamId = QString();
    seasonType = SEASON_TYPE_PLAYOFFS;
    PlayoffsDay = currentPlayoffsStep = 1;
    CurrentPlayoffsStep = Wildcard;
    SoccerPlayoffsEngine::StartPlayoffs(*this);
}

void SoccerSeason::StartNextPlayoffsStep() { CurrentPlayoffsStep = PlayoffsStep(++currentPlayoffsStep); }

void SoccerSeason::FinishPlayoffs(PlayerProfile* player, SoccerTeam* playerTeam) {
    Logger::Log("Finishing playoffs");
    const auto wins = [&](const QString& teamId) {
        const auto* stats = getTeamStatsById(teamId);
        return stats ? stats->PlayoffsWins : 0;
    };
    const auto& finalists = ListPlayoffsFinaleTeamIds;
    if (finalists.size() < 2) throw std::runtime_error("A knockout without a final");
    PlayoffsChampionTeamId = wins(finalists[1]) >= wins(finalists[0]) ? finalists[1] : finalists[0];
    arePlayoffsFinished = true;

    const auto* stats = playerTeam ? getTeamStatsById(playerTeam->Id) : nullptr;
    if (player && stats)
        player->UpdateCareerModeReputation(playerTeam->Id == PlayoffsChampionTeamId,
                                           std::ranges::count(ListPlayoffsSecondRoundTeamIds, playerTeam->Id) > 0, stats->Percentage());
    DataContainer::Instance().GetPostmanEngine().SendCupChampionMessage(*getTeamById(PlayoffsChampionTeamId));
}

void SoccerSeason::SendNewsMessages(IPersonaEngine& personaEngine, ITavrelEngine& tavrelEngine, IPostmanEngine& postmanEngine,
                                    SoccerTeam& playerTeam) {
    const int day = CurrentDay;
    if (IsOffseason) return;
    if (IsPreseason) {
        if (day == 4) SendCoverAthleteMessage(postmanEngine, playerTeam);
        return;
    }
    if (day >= 1 && day <= 37 && day % 7 == 0) {
        TeamList ranking = ListTeams;
        std::ranges::stable_sort(ranking, std::greater(), [](auto& team) { return team->Elo; });
        const auto teams = CastList<SportsTeam>(ranking);
        const QString article = tavrelEngine.CreateArticleAboutPowerRankings(personaEngine.GetRandomReporter(), teams, playerTeam.Id);
        postmanEngine.SendPowerRankingsMessage(teams, article);
        for (int rank = 1; auto& team : ranking) team->PreviousPowerRanking = rank++;
    }
    if (day == 5 || day == 23) postmanEngine.SendTradeDeadlineMessages(playerTeam);
    if (day == 27)
        for (auto& player : playerTeam.ListPlayers)
            if (player->WillSoonRetireBecauseOfAge()) postmanEngine.SendSoonRetiringPlayerMessage(playerTeam, *player);
    if (day == DAYS_IN_SEASON - 1) {
        postmanEngine.SendPlayoffsMessage();
        if (const auto player = DataContainer::Instance().GetPlayer()) SoccerAwarder::VoteForCoachOfTheYear(*this, *player, postmanEngine);
    }
    if (SeasonConfig->IsMyFranchisePlayerMode) return;

    if (day % 7 == 0 && day >= 20 && !IsInPlayoffs()) playerTeam.SendMessagesForExpiringContract(postmanEngine);
    if (day >= 20 && day % 9 == 0 && !IsInPlayoffs()) {
        if (RandomExtension::NextDouble() < 0.1) postmanEngine.SendHappyPlayerMessage(playerTeam);
    } else if (day >= 1 && day <= 18 && day % 8 == 0) {
        if (RandomExtension::NextDouble() < 0.1) postmanEngine.SendAngryPlayerMessage(playerTeam);
    }
    if (day == 30) GiveNicknameToAllStars(personaEngine, postmanEngine, playerTeam);
}

// The day has already moved on: day 38 elects the season's best player before the last two rounds.
void SoccerSeason::ManageAwardsForPlayers(const IStringProvider& strings, ITavrelEngine& tavrelEngine, IPostmanEngine& postmanEngine,
                                          const QString& playerTeamId) {
    const int day = CurrentDay;
    if (IsInPlayoffs() || IsPreseason || day == 0) return;
    IPersonaEngine& personaEngine = DataContainer::Instance().GetPersonaEngine();
    Guarded([&] {
        if (day <= 37 && day % 10 == 0) SoccerAwarder::VoteForPlayerOfMonth(*this, personaEngine, playerTeamId, postmanEngine);
        else if (day <= 37 && day % 4 == 0) SoccerAwarder::VoteForPlayersOfWeek(*this, personaEngine, playerTeamId, postmanEngine);
        if (day == 19) SoccerAwarder::VoteForAllStarPlayers(strings, *this, personaEngine, tavrelEngine, postmanEngine, playerTeamId);
        if (day == 38) SoccerAwarder::VoteForMvpPlayer(*this, personaEngine, playerTeamId, postmanEngine);
        if (day == 37) {
            SoccerAwarder::VoteForRookieOfYear(*this, personaEngine, playerTeamId, postmanEngine);
            SoccerAwarder::VoteForGoalOfYear(*this, personaEngine, playerTeamId, postmanEngine);
        }
        if (day == 36)
            SoccerAwarder::VoteForPositionPlayersOfTheYear(*this, personaEngine, postmanEngine, tavrelEngine, playerTeamId);
        if (day == 8 || day == 31) SoccerAwarder::SendBestPlayersWorldRanking(*this, postmanEngine);
    });
}
