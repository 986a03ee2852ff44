/*
 * Takes a soccer league from the end of one season to the spring training of the next.
 * StartOffseason empties the old free agent pool and retires veterans. Each AdvanceOffseason call
 * is one day: computer clubs bid, players decide, and on EXPIRY_DAY expired contracts refill the
 * pool. EndOffseason plays the days that are left, places unsigned stars, fills the squads and
 * sets the day counters back to zero. These steps share OffseasonDay, IsOffseason and
 * freeAgentsTeam. UpgradeTeamsAfterSeason resets the club stats, so whatever needs last season's
 * results has to run before it.
 */
#include "AiDirector.h"
#include "DataContainer.h"
#include "FreeAgentFinder.h"
#include "GameConsts.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "MinorTeam.h"
#include "SharedList.h"
#include "SoccerGameConsts.h"
#include "SoccerSeason.h"

namespace {

// EXPIRY_DAY is the value OffseasonDay has to reach for contracts to run out; LAST_DAY is where
// EndOffseason stops advancing.
constexpr int LAST_DAY = GameConsts::OFFSEASON_MIN_DAYS, EXPIRY_DAY = GameConsts::OFFSEASON_FREE_AGENCY_DAY;
// Compared with <=, so a computer club with exactly 22 players still looks for free agents and one
// with 23 doesn't.
constexpr int FULL_SQUAD = 22;         // two for each place
// Both limits are inclusive: a player priced at 10 counts as big, and a club with 5 left may still
// sign one.
constexpr double BIG_PLAYER_PRICE = 10, BIG_CLUB_MONEY = 5;
constexpr double CUP_BONUS = 0.5, NEXT_TITLE_BONUS = 1;     // for a place in the cup, and for winning it again

}

// The two parts add up: a club in the cup that wins it again gets 0.5 + 1 = 1.5. The repeat is
// recognised by a cup award the club already holds, so this must run before the new award is
// given, or a first title would count as a second.
double SoccerSeason::GetPayrollBonus(const SoccerTeam& playerTeam) const {
    if (!SeasonConfig->IsRegularDifficulty() || !SeasonConfig->ArePayrollBonusEnabled) return 0;
    const bool isInCup = std::ranges::count(ListPlayoffsTeamIds, playerTeam.Id) > 0;
    const bool isChampionAgain = playerTeam.Id == PlayoffsChampionTeamId && playerTeam.hasAward(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION);
    return (isInCup ? CUP_BONUS : 0) + (isChampionAgain ? NEXT_TITLE_BONUS : 0);
}

void SoccerSeason::AddTeamTitlesAtSeasonEnd(SoccerTeam& playerTeam, IPostmanEngine& postmanEngine) {
    const bool isPlayerCoached = !SeasonConfig->IsMyFranchisePlayerMode;
    // AiDirector only has a say when dynamic difficulty is on; without it the bonus is paid
    // unconditionally.
    if (!SeasonConfig->IsDynamicDifficultyOn || AiDirector::CanReceivePayrollBonus(*this, playerTeam.Id))
        playerTeam.AddMoneyBonus(GetPayrollBonus(playerTeam));

    // This title goes to the leader of the standings, whatever happened in the playoffs. front()
    // needs at least one club there.
    GetStandings().front()->AddAwardTitle(SportsTeam::AWARD_CONFERENCE_CHAMPION);
    // The user's club is left out because its cup bonus is already part of GetPayrollBonus.
    if (SeasonConfig->IsDynamicDifficultyOn)
        for (auto& teamId : ListPlayoffsTeamIds)
            if (const auto team = getTeamById(teamId); team && teamId != playerTeam.Id) team->AddMoneyBonus(CUP_BONUS);

    // The playoffs must have set PlayoffsChampionTeamId to a club of this league before this
    // point.
    const auto champion = getTeamById(PlayoffsChampionTeamId);
    if (!champion) throw std::runtime_error("A season ends without a champion");
    const bool isPlayerChampion = champion->Id == playerTeam.Id;
    // What the champion already holds decides the extra award: no cup award gives nothing extra,
    // the cup award gives the Halvard, cup and Halvard give the Corwin, and all three give nothing
    // more. The new cup award is added below this check so that it doesn't count itself.
    if (champion->hasAward(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION)) {
        if (!champion->hasAward(SportsTeam::AWARD_HALVARD_AWARD)) {
            champion->AddAwardTitle(SportsTeam::AWARD_HALVARD_AWARD);
            if (isPlayerChampion && isPlayerCoached) postmanEngine.SendHalvardAwardMessage(*champion);
        } else if (!champion->hasAward(SportsTeam::AWARD_CORWIN_AWARD)) {
            champion->AddAwardTitle(SportsTeam::AWARD_CORWIN_AWARD);
            if (isPlayerChampion && isPlayerCoached) postmanEngine.SendCorwinAwardMessage(*champion);
        }
    }
    champion->AddAwardTitle(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION);
    champion->AddChampionTitleToPlayers();
    // Only a computer champion gets this, and only below the limit: with 49 it is given 5 more,
    // with 50 nothing.
    if (!isPlayerChampion && champion->TransferMoney < 50) champion->AddTransferMoney(5);
}

// With isPreseason set, no coach is replaced and no rebuilding ends, but the upgrade and the stats
// reset still happen. Each club needs an entry in the stats, as the lookup is dereferenced at
// once.
void SoccerSeason::UpgradeTeamsAfterSeason(const QString& playerTeamId, bool isPreseason) {
    constexpr int POINTS_TO_KEEP_COACH = 50, WINS_TO_STOP_REBUILDING = SoccerGameConsts::DAYS_IN_SEASON / 2;
    for (auto& team : ListTeams) {
        auto& stats = *getTeamStatsById(team->Id);
        // The user's club keeps its coach because the user is the coach; in franchise player mode
        // he isn't, so that club is treated like the others.
        const bool canLoseCoach = team->Id != playerTeamId || SeasonConfig->IsMyFranchisePlayerMode;
        // 50 points save the coach, 49 don't.
        const bool changesCoach = !isPreseason && canLoseCoach && stats.GetSeasonPoints() < POINTS_TO_KEEP_COACH;
        team->UpgradeTeamAfterSeason(true, changesCoach, isPreseason);
        if (changesCoach) team->ChangeCoach(ListExtensions::Sample(DataContainer::Instance().GetListLastNames()));
        if (!isPreseason && stats.Wins > WINS_TO_STOP_REBUILDING) team->StopRebuilding();
        // Has to stay last in the loop: the coach and rebuilding decisions above read the points
        // and wins this wipes.
        stats.ReinitStats();
    }
}

void SoccerSeason::RestartSeason() {
    Season::RestartSeason();
    // The guard keeps Sample from being dereferenced on a league without clubs.
    if (!ListTeams.empty()) LegendsContestCity = ListExtensions::Sample(ListTeams)->City;
    CurrentPlayoffsStep = None;
    ListPlayoffsWildcardTeamIds.clear();
    ListPlayoffsFirstRoundTeamIds.clear();
    ListPlayoffsSecondRoundTeamIds.clear();
    // Last year's winners aren't this year's.
    MvpPlayerId = RotyPlayerId = GoalYearPlayerId = CoachYearTeamId = CupMvpPlayerId = QString();
}

// Handles two groups in turn: free agents left over from last year, who all go, and then the
// veterans of each club. The pool has to be empty before AdvanceOffseason fills it with this
// year's expired contracts.
void SoccerSeason::StartOffseason(const QString& playerTeamId, IPostmanEngine& postmanEngine) {
    OffseasonDay = 0;
    IsOffseason = true;
    const auto playerTeam = getTeamById(playerTeamId);

    // Who found no club last year leaves the game, the great ones for their club's hall of fame.
    for (auto& player : GetFreeAgentsTeam()->ListPlayers) {
        // LastTeamId was set when his contract ran out. If it names no club of the league, there
        // is no hall of fame to put him in and he simply leaves.
        const auto lastTeam = getTeamById(player->LastTeamId);
        if (lastTeam && IsPlayerWorthyOfTheHall(*player))
            AddPlayerToHallOfFame(*lastTeam, playerTeam.get(), player, postmanEngine, lastTeam->Id == playerTeamId);
    }
    // Cleared after the walk, because the loop above reads this same list.
    freeAgentsTeam->ListPlayers.clear();

    for (auto& team : ListTeams) {
        const bool isPlayerTeam = team->Id == playerTeamId;
        // The extension offers made here aren't settled yet; ManageContractOffers lets the players
        // answer them on the first day of AdvanceOffseason.
        if (IsManagedByComputer(team->Id, playerTeamId)) {
            team->OffersExtensionToBestPlayers();
            team->AddFakeMinorPlayers(*SeasonConfig, 3, true);
        }
        // The retiring message covers the whole list at once, while the hall of fame test below
        // looks at each player separately.
        const auto retiring = team->RetireOldPlayers(isPlayerTeam);
        if (isPlayerTeam && !retiring.empty() && !SeasonConfig->IsMyFranchisePlayerMode)
            postmanEngine.SendRetiringPlayersMessage(*team, CastList<SportsPlayer>(retiring));
        for (auto& player : retiring)
            if (IsPlayerWorthyOfTheHall(*player)) AddPlayerToHallOfFame(*team, playerTeam.get(), player, postmanEngine, isPlayerTeam);
    }
}

bool SoccerSeason::IsPlayerWorthyOfTheHall(const SportsPlayer& player) const {
    const auto titles = [&](int title) { return std::ranges::count(player.ListTitles, title); };
    // Five all-star titles, two MVP titles or legend status are each enough alone, at any age.
    if (titles(SoccerPlayer::TITLE_ALL_STAR) > 4 || titles(SoccerPlayer::TITLE_MVP) > 1 || player.IsLegendary()) return true;
    // Without those titles he needs all of it together: age 28 or more, more than five seasons'
    // worth of games, a rating of at least 91 and the all-star level.
    const bool hasLongCareer = player.Age >= 28 && player.PlayedGames() > 5 * SoccerGameConsts::DAYS_IN_SEASON;
    return hasLongCareer && player.GetPlayerRating() >= 91 && player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR;
}

void SoccerSeason::AddPlayerToHallOfFame(SportsTeam& team, SportsTeam* coachTeam, const std::shared_ptr<SportsPlayer>& player,
                                         IPostmanEngine& postmanEngine, bool sendMessage) {
    Season::AddPlayerToHallOfFame(team, coachTeam, player, postmanEngine, sendMessage);
    // sendMessage also decides whether the user's minor team hears of the retirement. It is saved
    // only if OnPlayerRetires reports true.
    const auto minorTeam = sendMessage ? DataContainer::Instance().GetMinorTeam() : nullptr;
    if (minorTeam && minorTeam->OnPlayerRetires(*player)) DataContainer::Instance().SaveMinorTeam();
}

void SoccerSeason::RetireAndReleasePlayer(SportsTeam& team, SportsTeam& coachTeam, SportsPlayer& player, IPostmanEngine& postmanEngine,
                                          bool shouldSendMessage) {
    // The lookup yields the shared pointer that the hall of fame needs, and holding it keeps the
    // player alive while he is taken off the squad.
    const auto leaving = team.getPlayerById(player.Id);
    // Makes a second call for the same player harmless.
    if (!leaving) return;           // his age has been quicker
    if (IsPlayerWorthyOfTheHall(player)) AddPlayerToHallOfFame(team, &coachTeam, leaving, postmanEngine, shouldSendMessage);
    team.RemovePlayerById(player.Id);
}

void SoccerSeason::RetirePlayer(SoccerTeam& team, SoccerTeam* playerTeam, const std::shared_ptr<SoccerPlayer>& player,
                                IPostmanEngine& postmanEngine) {
    // The hall of fame comes before the release, while he still belongs to the club. The message
    // is always requested here, whichever club it is.
    if (IsPlayerWorthyOfTheHall(*player)) AddPlayerToHallOfFame(team, playerTeam, player, postmanEngine, true);
    team.ReleasePlayer(*player);
}

void SoccerSeason::AdvanceOffseason(const QString& playerTeamId, IPostmanEngine& postmanEngine) {
    constexpr double MIN_TRANSFER_MONEY = 5;
    Logger::Log("Advancing offseason");
    // Fetched once before the loop, so all clubs shop from the same list.
    const auto freeAgents = GetFreeAgentsTeam()->GetListAllPlayers();
    for (auto& team : ListTeams)
        if (IsManagedByComputer(team->Id, playerTeamId) && team->ListPlayers.size() <= FULL_SQUAD)
            FreeAgentFinder::SearchForPotentialFreeAgents(*team, freeAgents, OffseasonDay, false);
    // Follows the bidding, so offers made in the loop above can be answered the same day.
    ManageContractOffers(playerTeamId, postmanEngine);

    // The day is counted before the test, so contracts expire in the one call that moves the
    // counter onto EXPIRY_DAY. Computer clubs make their first bids for these new free agents on
    // the next call.
    if (++OffseasonDay != EXPIRY_DAY) return;
    const bool isPlayerCoached = !SeasonConfig->IsMyFranchisePlayerMode;
    for (auto& team : ListTeams) {
        const auto leaving = ExpiredPlayersGoToFreeAgency(*team);
        // A club that has nothing left for transfers takes a little from what the salaries leave.
        if (IsManagedByComputer(team->Id, playerTeamId)) team->AddMoneyFromPayrollToTransferMoney(MIN_TRANSFER_MONEY - team->TransferMoney);
        if (team->Id == playerTeamId && isPlayerCoached) postmanEngine.SendNewFreeAgentsMessage(*team, CastList<SportsPlayer>(leaving));
    }
    if (!isPlayerCoached) return;
    // A copy, so that sorting and shuffling it leaves the pool in its price order. It is taken
    // after the loop, when the expired players of all clubs have arrived.
    auto best = GetFreeAgentsTeam()->ListPlayers;
    std::ranges::stable_sort(best, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
    best.resize(std::min<std::size_t>(best.size(), 5));
    // The five best are shuffled so that their order in the message doesn't give away the ranking.
    ListExtensions::Shuffle(best);
    postmanEngine.SendFreeAgencyOpeningMessage(CastList<SportsPlayer>(best));
}

// A contract year passes. Who is left without one is free, if anybody could want him.
SoccerSeason::SoccerPlayerList SoccerSeason::ExpiredPlayersGoToFreeAgency(SoccerTeam& team) {
    // Everybody without a contract goes into leaving and quits the club; newFreeAgents holds those
    // who enter the pool. Rated 24 he is gone from both, rated 25 he can be signed again;
    // franchise player mode keeps them all.
    SoccerPlayerList leaving, newFreeAgents;
    for (auto& player : team.ListPlayers) {
        player->addOneYearToContract();
        if (player->CurrentContract) continue;
        player->LastTeamId = team.Id;
        player->GoesToFreeAgency();
        leaving.push_back(player);
        if (player->GetPlayerRating() > 24 || SeasonConfig->IsMyFranchisePlayerMode) newFreeAgents.push_back(player);
    }
    // Removed only now, because the loop above walks team.ListPlayers.
    team.RemoveGivenPlayers(CastList<SportsPlayer>(leaving));
    // AdvanceOffseason tops up from the amount this leaves: a club with 2 asks for 3 to reach 5.
    team.ResetTransferMoney();
    addPlayersToFreeAgency(newFreeAgents);
    return newFreeAgents;
}

void SoccerSeason::addPlayersToFreeAgency(const SoccerPlayerList& players) {
    const auto pool = GetFreeAgentsTeam();
    for (auto& player : players) pool->AddNewPlayer(player, false);
    // Dearest first, with earlier arrivals ahead at equal price. SignRemainingBigFreeAgents takes
    // players in pool order without sorting them again.
    std::ranges::stable_sort(pool->ListPlayers, std::greater(), [](auto& player) { return player->GetPlayerPrice(); });
}

void SoccerSeason::GenerateNewFreeAgentsTeam() {
    Logger::Log("Generating the free agent team!");
    freeAgentsTeam = std::make_shared<SoccerTeam>(SportsTeam::FREE_AGENTS_NAME, SportsTeam::FREE_AGENTS_NAME, "#b0120a");
    freeAgentsTeam->GenerateTeam(DataContainer::Instance().GetListLastNames(), {}, true, nullptr);
    for (auto& player : freeAgentsTeam->ListPlayers) {
        // A missing contract is what marks a player as free: ConsiderContract looks at it before
        // it lets him negotiate.
        player->CurrentContract = nullptr;
        player->Gender = GetPlayersGender();
    }
}

void SoccerSeason::EndOffseason(const QString& playerTeamId, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine) {
    while (OffseasonDay < LAST_DAY) AdvanceOffseason(playerTeamId, postmanEngine);
    // Comes before the squads are filled, because a star is only placed where his position still
    // has room.
    SignRemainingBigFreeAgents(playerTeamId);
    for (auto& team : ListTeams) {
        if (IsManagedByComputer(team->Id, playerTeamId)) team->FindSoundKeeper(DataContainer::Instance().GetListLastNames());
        team->FillEmptyPlayerSpots(DataContainer::Instance().GetListLastNames());
        for (auto& player : team->ListPlayers) player->Gender = GetPlayersGender();     // who joins an empty club has nobody to go by
    }
    IsOffseason = false;
    OffseasonDay = CurrentDay = 0;
    StartSpringTraining(playerTeamId, personaEngine, postmanEngine);
}

// No great player stays without a club while a rich one is there.
void SoccerSeason::SignRemainingBigFreeAgents(const QString& playerTeamId) {
    // A copy, since clubs are struck from it below and the league's own list must stay whole.
    TeamList rich = ListTeams;
    std::erase_if(rich, [&](auto& team) { return !IsManagedByComputer(team->Id, playerTeamId) || team->moneyForFreeAgents() < BIG_CLUB_MONEY; });
    // Sorting once is enough: a club leaves the list as soon as it signs somebody, so the money of
    // those remaining doesn't change.
    std::ranges::stable_sort(rich, std::greater(), [](auto& team) { return team->moneyForFreeAgents(); });
    // Also a copy, as the loop below removes signed players from the pool.
    SoccerPlayerList unsigned_ = GetFreeAgentsTeam()->ListPlayers;
    std::erase_if(unsigned_, [](auto& player) { return player->GetPlayerPrice() < BIG_PLAYER_PRICE; });

    for (auto& player : unsigned_) {
        const auto found = std::ranges::find_if(rich, [&](auto& team) {
            return team->GetListPlayersAtPosition(player->Position).size() < SoccerTeam::FULL_LINE;
        });
        if (found == rich.end()) continue;
        // The pointer is copied out first because the erase invalidates found. Erasing limits each
        // club to one such signing.
        const auto team = *found;
        rich.erase(found);
        // The salary never exceeds what the club has: a player priced 12 signs for 8 at a club
        // with 8 left, and for 12 at one with 20.
        const double money = std::min<double>(team->moneyForFreeAgents(), player->GetPlayerPrice());
        player->AcceptContract(std::make_shared<SportsContract>(1, money, false, false, team->Id), true);
        team->AddNewPlayer(player, true);
        freeAgentsTeam->RemovePlayerById(player->Id);
        Logger::Log(QString("%1 had no team, so he signed for %2 for %3").arg(player->Name, team->City).arg(money));
    }
}
