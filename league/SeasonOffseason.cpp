/*
 * Carries the league from the end of one season to the spring training of the next. StartOffseason
 * retires players and empties the free agents' pool, AdvanceOffseason plays one day and lets
 * contracts run out when free agency opens, and EndOffseason plays the days that are left, places
 * the last great free agents and fills the squads. Titles, club upgrades and RestartSeason are
 * separate steps, and the titles need PlayoffsChampionTeamId, which RestartSeason clears.
 * LastTeamId, set when a contract ends, tells a year later which club an unsigned player is to be
 * judged with.
 */
#include "AiDirector.h"
#include "Awarder.h"
#include "DataContainer.h"
#include "FreeAgentFinder.h"
#include "GameConsts.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "MinorTeam.h"
#include "ScoutingEngine.h"
#include "RetiredPlayer.h"
#include "Season.h"
#include "SouvenirEngine.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeamStats.h"
#include "WillEngine.h"

namespace {

constexpr double CUP_BONUS = 0.5, TITLE_BONUS = 1;     // for a place in the cup, and for winning it

// Fifty are remembered, and whose number nobody wears any more.
void Remember(const SportsPlayer& player, bool isHallOfFame) {
    constexpr std::size_t REMEMBERED = 50;
    const RandomExtension::Undisturbed dice;
    auto& container = DataContainer::Instance();
    auto players = container.GetListRetiredPlayers();
    players.emplace_back(player, isHallOfFame);
    // New players go to the end, so the first one whose number isn't retired is the oldest that
    // may be forgotten. If there is none, the list grows past fifty.
    const auto oldest = std::ranges::find(players, false, &RetiredPlayer::IsNumberRetired);
    if (players.size() > REMEMBERED && oldest != players.end()) players.erase(oldest);
    container.SaveListRetiredPlayers(players);
}

}

double Season::GetPayrollBonus(const SportsTeam& playerTeam) const {
    if (!SeasonConfig->IsRegularDifficulty() || !SeasonConfig->ArePayrollBonusEnabled || IsEpicMode() || IsCollegeMode()) return 0;
    const bool isInCup = std::ranges::count(ListPlayoffsTeamIds, playerTeam.Id) > 0;
    // Works only before the new cup is added to the club's awards. With one cup won before, this
    // makes 2, which pays if FirstCupThatPays is 2 or less and LastCupThatPays is 2 or more.
    const int cup = playerTeam.GetAwardsCount(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION) + 1;         // the one that it would be for the club
    const bool doesTitlePay = cup >= Rules().FirstCupThatPays && cup <= Rules().LastCupThatPays;
    // A champion from the cup gets 0.5 + 1 = 1.5 if his title pays, and 0.5 if it doesn't.
    return (isInCup ? CUP_BONUS : 0) + (playerTeam.Id == PlayoffsChampionTeamId && doesTitlePay ? TITLE_BONUS : 0);
}

void Season::AddTeamTitlesAtSeasonEnd(SportsTeam& playerTeam, IPostmanEngine& postmanEngine) {
    const bool isPlayerCoached = !SeasonConfig->IsMyFranchisePlayerMode;
    // The bonus is worked out here, ahead of the cup award further down, because GetPayrollBonus
    // counts the cups won so far.
    if (!SeasonConfig->IsDynamicDifficultyOn || AiDirector::CanReceivePayrollBonus(*this, playerTeam.Id))
        playerTeam.AddMoneyBonus(GetPayrollBonus(playerTeam));

    // The title goes to the first club of each group, so the standings must list a group's clubs
    // together with the best one first. Groups 0, 0, 1, 1 reward the first and the third club. The
    // -1 makes the very first club count as a change of group.
    for (int table = -1; auto& team : GetStandings())
        if (std::exchange(table, team->StandingsGroup()) != team->StandingsGroup()) team->AddAwardTitle(SportsTeam::AWARD_CONFERENCE_CHAMPION);
    // With dynamic difficulty the user's rivals in the cup get the same 0.5 that a place there is
    // worth to him.
    if (SeasonConfig->IsDynamicDifficultyOn)
        for (auto& teamId : ListPlayoffsTeamIds)
            if (const auto team = GetTeamById(teamId); team && teamId != playerTeam.Id) team->AddMoneyBonus(CUP_BONUS);

    const auto champion = GetTeamById(PlayoffsChampionTeamId);
    if (!champion) throw std::runtime_error("A season ends without a champion");
    const bool isPlayerChampion = champion->Id == playerTeam.Id;
    // This year's cup isn't among the awards yet, so the check means an earlier one. A second cup
    // brings the first of these two awards, a third cup the other, and later cups bring neither.
    // Adding the cup before this would give them a year too early.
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
}

void Season::UpgradeTeamsAfterSeason(const QString& playerTeamId, bool isPreseason) {
    if (IsCollegeMode() && !isPreseason) CollegeChangeDivisions();
    // Whole-number division: 161 days give 80, so a club stops rebuilding from 81 wins on.
    const int winsToStopRebuilding = DaysInSeason() / 2;
    for (auto& team : GetListTeams()) {
        auto& stats = *GetTeamStatsById(team->Id);
        // A user who coaches his club isn't dismissed; one who plays as a single player can see
        // his coach go.
        const bool canLoseCoach = team->Id != playerTeamId || SeasonConfig->IsMyFranchisePlayerMode;
        const bool isSpared = Rules().DoRebuildersKeepCoach && team->EconomyIsRebuilding;
        const bool changesCoach = !isPreseason && canLoseCoach && !isSpared && stats.GetSeasonPoints() < Rules().PointsToKeepCoach;
        // The second argument is also true where the rules ask for new tactics each year, though
        // the coach himself stays then.
        team->UpgradeTeamAfterSeason(true, changesCoach || (canLoseCoach && Rules().HasNewTacticsEachYear), isPreseason);
        if (IsCollegeMode())
            for (auto& player : team->GetListAllPlayers())
                if (player->Age > COLLEGE_MIN_AGE) player->upgradePlayerLevel(SportsPlayer::PLAYER_LEVEL_NORMAL);
        if (changesCoach) team->ChangeCoach(ListExtensions::Sample(DataContainer::Instance().GetListLastNames()));
        if (!isPreseason && stats.Wins > winsToStopRebuilding) team->StopRebuilding();
        // Reset last, because the coach and the rebuilding are decided on the points and wins of
        // the season just played.
        stats.ReinitStats();
    }
}

void Season::RestartSeason() {
    seasonType = SEASON_TYPE_LEAGUE;
    arePlayoffsFinished = false;
    PlayoffsChampionTeamId = QString();
    // Two fields differ only in the case of their first letter: currentPlayoffsStep starts at 1
    // and CurrentPlayoffsStep at 0.
    PlayoffsDay = currentPlayoffsStep = 1;
    CurrentPlayoffsStep = 0;
    ListPlayoffsTeamIds.clear();
    for (auto* round : GetPlayoffsRounds()) round->clear();
    CurrentDay = OffseasonDay = 0;
    HasDraftedPlayers = IsOffseason = false;
    listMadeTradeOffers.clear();
    TradeBlock.clear();
    // Counts one season down for each call, so RestartSeason must run just once a year.
    --SeasonsBeforeWorldCup;
    --SeasonsBeforeAlumniCup;
    FansTrend = RandomExtension::NextInt(FANS_TREND_NEUTRAL, FANS_TREND_DEFENSE);
    BalancePopularity();
    hasPickedInternationalProspect = false;
    if (const auto host = ListExtensions::Sample(GetListTeams())) LegendsContestCity = host->City;
    CoachYearTeamId = CupMvpPlayerId = QString();       // last year's winners aren't this year's
}

// A league keeps a hundred supporters a club at most. Each club gives up the same share, or the small ones would have nobody left.
void Season::BalancePopularity() {
    constexpr int MOST_ON_AVERAGE = 100;
    const auto teams = GetListTeams();
    int all = 0;
    for (auto& team : teams) all += team->Popularity();
    // With 30 clubs and 6000 supporters the share is 3000 / 6000 = 0.5, and a club of 50 keeps 25.
    // If nobody supports any club, the division by zero gives no number below 1 and nothing
    // changes.
    const double share = MOST_ON_AVERAGE * double(teams.size()) / all;
    // The share only ever takes away: a league below the average is left as it is. Fractions are
    // cut off, so the new total can't exceed the limit.
    if (share < 1)
        for (auto& team : teams) team->SetPopularity(int(share * team->Popularity()));
}

void Season::StartOffseason(const LeagueServices& services) {
    OffseasonDay = 0;
    IsOffseason = true;
    const auto playerTeam = GetTeamById(services.PlayerTeamId);
    // Filled by both loops below, so that the new members of the halls of fame are announced in
    // one message at the end.
    IPostmanEngine::PlayersOfClubs heroes;
    // A hero's hall of fame is the one FindClubOfHero picks, which may not be his last club's. The
    // farewell goes by the last club, so a player can be honoured elsewhere and still be seen off
    // by the user's.
    const auto honourIfWorthy = [&](const std::shared_ptr<SportsTeam>& lastTeam, const std::shared_ptr<SportsPlayer>& player) {
        const bool isHero = IsPlayerWorthyOfTheHall(*player);
        if (isHero) {
            const auto team = FindClubOfHero(*player, lastTeam);
            AddPlayerToHallOfFame(*team, playerTeam.get(), player, services.Postman, team == playerTeam);
            heroes.push_back({team, player});
        }
        if (lastTeam == playerTeam) SayGoodbye(*lastTeam, *player, isHero);
    };

    // Who found no club last year leaves the game, the great ones for their club's hall of fame.
    for (auto& player : GetFreeAgentsTeam()->GetListAllPlayers()) {
        // A player whose last club isn't found can't be honoured, but he retires all the same.
        if (const auto lastTeam = GetTeamById(player->LastTeamId)) honourIfWorthy(lastTeam, player);
        WillEngine::GetInstance().OnPlayerRetired(*player);
    }
    // Emptied now, so that the players whose contracts run out later in this offseason aren't
    // mixed with last year's.
    GetFreeAgentsTeam()->SetListAllPlayers({});

    for (auto& team : GetListTeams()) {
        const bool isPlayerTeam = team->Id == services.PlayerTeamId;
        if (IsManagedByComputer(team->Id, services.PlayerTeamId)) {
            if (!IsCollegeMode()) team->OffersExtensionToBestPlayers(Rules());
            OnOffseasonStarted(*team);
        }
        auto retiring = team->RetireOldPlayers(isPlayerTeam);
        // Reserves who retire join the same list, and so share the message, the hall of fame check
        // and the farewell with the first squad.
        if (const auto minorTeam = isPlayerTeam ? DataContainer::Instance().GetMinorTeam() : nullptr)
            std::ranges::move(minorTeam->RetireOldPlayers(), std::back_inserter(retiring));
        if (isPlayerTeam && !retiring.empty() && !SeasonConfig->IsMyFranchisePlayerMode)
            services.Postman.SendRetiringPlayersMessage(*team, retiring);
        for (auto& player : retiring) {
            honourIfWorthy(team, player);
            WillEngine::GetInstance().OnPlayerRetired(*player);
            if (isPlayerTeam && HasDraft() && !SeasonConfig->IsMyFranchisePlayerMode) ScoutingEngine::GetInstance().OnPlayerRetires(*player);
        }
    }
    if (!heroes.empty()) services.Postman.SendNewHofNewPlayersMessage(heroes);
}

void Season::AdvanceOffseason(const LeagueServices& services) {
    Logger::Log("Advancing offseason");
    const auto freeAgents = GetFreeAgentsTeam()->GetListAllPlayers();
    // Clubs above FullSquad don't look for players. One with exactly that number still does.
    for (auto& team : GetListTeams())
        if (IsManagedByComputer(team->Id, services.PlayerTeamId) && int(team->GetListAllPlayers().size()) <= Rules().FullSquad)
            FreeAgentFinder::SearchForPotentialFreeAgents(*team, freeAgents, OffseasonDay, false);
    ManageContractOffers(services);

    // What follows happens once in an offseason, on the call that brings the counter to this day.
    // The search and the offers above still use the day before the step.
    if (++OffseasonDay != GameConsts::OFFSEASON_FREE_AGENCY_DAY) return;
    if (IsCollegeMode()) return ChangeStudents(services);
    const bool isPlayerCoached = !SeasonConfig->IsMyFranchisePlayerMode;
    for (auto& team : GetListTeams()) {
        auto leaving = ExpiredPlayersGoToFreeAgency(*team, team->GetListAllPlayers(), team->Id);
        // Reserves are released under the club's own id, so that their LastTeamId leads to a club
        // GetTeamById can find.
        const auto minorTeam = team->Id == services.PlayerTeamId && Rules().DoReservesHaveContracts ? DataContainer::Instance().GetMinorTeam() : nullptr;
        if (minorTeam) std::ranges::move(ExpiredPlayersGoToFreeAgency(*minorTeam, minorTeam->GetListPlayers(), team->Id), std::back_inserter(leaving));
        OnContractsExpired(*team, IsManagedByComputer(team->Id, services.PlayerTeamId));
        if (team->Id == services.PlayerTeamId && isPlayerCoached) services.Postman.SendNewFreeAgentsMessage(*team, leaving);
    }
    if (!isPlayerCoached) return;
    auto best = GetFreeAgentsTeam()->GetListAllPlayers();
    // Sorted first, because the filter below keeps whoever comes first.
    std::ranges::stable_sort(best, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
    std::map<int, int> named;
    // Each player raises the count of his kind and is dropped once it passes the limit. With
    // BestFreeAgents at 3, three of each kind stay, or three in all if the kinds aren't named
    // apart, since everybody then counts under 0.
    std::erase_if(best, [&](auto& player) {
        return ++named[Rules().AreKindsNamedApart ? Sport::Current().Tables().KindOf(*player) : 0] > Rules().BestFreeAgents;
    });
    // Mixed after the choice, so the order of the message doesn't give away the ratings.
    ListExtensions::Shuffle(best);
    services.Postman.SendFreeAgencyOpeningMessage(best, Rules().IsMarketNews);

    // Read from the pool again, as the list above has been cut down to the best.
    auto watched = GetFreeAgentsTeam()->GetListAllPlayers();
    const auto& watchList = DataContainer::Instance().GetWatchList();
    std::erase_if(watched, [&](auto& player) { return !std::ranges::count(watchList, player->Id); });
    if (!watched.empty()) services.Postman.SendFreeAgentsFromWatchlistMessage(*GetTeamById(services.PlayerTeamId), watched);
}

// A contract year passes. Who is left without one is free, if anybody could want him.
Season::PlayerList Season::ExpiredPlayersGoToFreeAgency(ITeam& owner, const PlayerList& players, const QString& clubId) {
    // Two lists, as not everyone who leaves goes on playing: leaving is taken from the owner,
    // while newFreeAgents joins the pool and is returned to the caller.
    PlayerList leaving, newFreeAgents;
    for (auto& player : players) {
        player->addOneYearToContract();
        // A contract that still runs keeps the player, except a student who has reached the age
        // limit.
        if (player->CurrentContract && !(IsCollegeMode() && player->Age >= COLLEGE_MAX_AGE)) continue;
        player->LastTeamId = clubId;
        player->GoesToFreeAgency();
        leaving.push_back(player);
        // Who plays too badly ends his career here. In college and in the single player's mode he
        // becomes a free agent anyway.
        if (!player->ShouldRetireBecauseOfPerformance() || SeasonConfig->IsMyFranchisePlayerMode || IsCollegeMode()) newFreeAgents.push_back(player);
        else WillEngine::GetInstance().OnPlayerRetired(*player);
    }
    // Removed together after the loop, so that the squad doesn't change while its players are
    // being gone through.
    owner.RemoveGivenPlayers(leaving);

    const auto freeAgents = GetFreeAgentsTeam();
    for (auto& player : newFreeAgents) freeAgents->AddNewPlayer(player, false);
    auto pool = freeAgents->GetListAllPlayers();
    // The whole pool is sorted again with the dearest first, not only the newcomers.
    std::ranges::stable_sort(pool, std::greater(), [](auto& player) { return player->GetPlayerPrice(); });
    freeAgents->SetListAllPlayers(pool);
    return newFreeAgents;
}

// Only makes the club. GetFreeAgentsTeam calls this when it has none and stores the result.
std::shared_ptr<SportsTeam> Season::MakeFreeAgentsTeam() const {
    Logger::Log("Generating the free agent team!");
    const auto team = Sport::Current().MakeTeam(SportsTeam::FREE_AGENTS_NAME, SportsTeam::FREE_AGENTS_NAME, "#b0120a");
    team->GenerateTeam({}, *SeasonConfig);
    // The players are generated like those of a normal squad, so the contracts have to go: a free
    // agent has none.
    for (auto& player : team->GetListAllPlayers()) {
        player->CurrentContract = nullptr;
        player->Gender = GetPlayersGender();
    }
    return team;
}

void Season::EndOffseason(const LeagueServices& services) {
    // If the days aren't over yet, the loop below plays them one by one and handles each day's
    // offers. Only when it has nothing to do is this extra round needed, or today's offers would
    // stay unanswered.
    if (OffseasonDay >= GameConsts::OFFSEASON_MIN_DAYS) ManageContractOffers(services);        // today's: no other day comes
    while (OffseasonDay < GameConsts::OFFSEASON_MIN_DAYS) AdvanceOffseason(services);
    // Comes before the squads are filled up, since a club with no room left couldn't take a great
    // player.
    SignRemainingBigFreeAgents(services.PlayerTeamId);
    TellBiggestSignings(services);
    for (auto& team : GetListTeams()) {
        CompleteSquad(*team, IsManagedByComputer(team->Id, services.PlayerTeamId));
        for (auto& player : team->GetListAllPlayers()) player->Gender = GetPlayersGender();     // who joins an empty club has nobody to go by
    }
    IsOffseason = false;
    OffseasonDay = CurrentDay = 0;
    StartSpringTraining(services);
}

// The free agents who earn most from now on, if there are enough of them for a list.
void Season::TellBiggestSignings(const LeagueServices& services) const {
    constexpr std::size_t FEWEST = 3, MOST = 10;
    // Zero or less in the rules turns the message off.
    if (Rules().BigSigningMoney <= 0) return;
    IPostmanEngine::PlayersOfClubs signings;
    for (auto& team : GetListTeams())
        for (auto& player : team->GetListAllPlayers())
            if (const auto& contract = player->CurrentContract; contract && contract->IsRestrictedByFa && contract->money > Rules().BigSigningMoney) signings.push_back({team, player});
    std::ranges::stable_sort(signings, std::greater(), [](auto& signing) { return signing.second->CurrentContract->money; });
    // Two signings bring no message, three are named, and of fourteen only the ten dearest are.
    if (signings.size() < FEWEST) return;
    signings.resize(std::min(signings.size(), MOST));
    services.Postman.SendBiggestFaSignedMessage(std::move(signings), IsCollegeMode());
}

// The flag for a club run by the computer makes no difference here.
void Season::CompleteSquad(SportsTeam& team, bool) { team.FillEmptyPlayerSpots(DataContainer::Instance().GetListLastNames()); }

// No great player stays without a club while a rich one is there.
void Season::SignRemainingBigFreeAgents(const QString& playerTeamId) {
    TeamList rich = GetListTeams();
    // Only the computer's clubs with enough money take part; nobody is signed for a user who runs
    // his club himself.
    std::erase_if(rich, [&](auto& team) {
        return !IsManagedByComputer(team->Id, playerTeamId) || team->moneyForFreeAgents() < Rules().BigClubMoney;
    });
    std::ranges::stable_sort(rich, std::greater(), [](auto& team) { return team->moneyForFreeAgents(); });
    // Taken before the signings, which remove players from the pool one by one. The players are
    // served in the pool's order.
    PlayerList unsigned_ = GetFreeAgentsTeam()->GetListAllPlayers();
    std::erase_if(unsigned_, [&](auto& player) { return player->GetPlayerPrice() < Rules().BigPlayerPrice; });

    for (auto& player : unsigned_) {
        // The clubs are sorted by money, so this is the richest one that has room. If none has,
        // the player stays free.
        const auto found = std::ranges::find_if(rich, [&](auto& team) { return team->HasRoomFor(*player); });
        if (found == rich.end()) continue;
        const auto team = *found;
        // A club signs one great player at most, which also means that its money needn't be
        // counted again.
        rich.erase(found);
        // The player takes what the club can pay if that is less than his price: with 9 to spend
        // and a price of 12 he signs for 9.
        const double money = std::min<double>(team->moneyForFreeAgents(), player->GetPlayerPrice());
        player->AcceptContract(std::make_shared<SportsContract>(IsCollegeMode() ? GetYearsForContract(*player) : 1, money, false, false, team->Id), true);
        team->AddNewPlayer(player, true);
        // Without this he would be in the club and among the free agents at once.
        GetFreeAgentsTeam()->RemovePlayerById(player->Id);
        Logger::Log(QString("%1 had no team, so he signed for %2 for %3").arg(player->Name, team->City).arg(money));
    }
}

// The great ones of their time, and who was among the best for years.
bool Season::IsPlayerWorthyOfTheHall(const SportsPlayer& player) const {
    const auto& awarder = Sport::Current().GetAwarder();
    const auto titles = [&](LeagueDay::Event award) { return awarder.CountTitles(player, award); };
    // Five all-star titles, two most valuable ones or being a legend is enough alone. Everybody
    // else needs the long career, the rating above 90 and the all-star level together.
    if (titles(LeagueDay::AllStars) > 4 || titles(LeagueDay::MostValuable) > 1 || player.IsLegendary()) return true;
    const bool hasLongCareer = player.PlayedGames() > Rules().GamesForHall;
    return hasLongCareer && player.GetPlayerRating() > 90 && player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR;
}

void Season::AddPlayerToHallOfFame(const QString& teamId, const std::shared_ptr<SportsPlayer>& player) {
    // A club's first hero creates its list. Nothing checks for duplicates, so add a player once.
    MapHallOfFame[teamId].push_back(player);
}

void Season::AddPlayerToHallOfFame(SportsTeam& team, SportsTeam*, const std::shared_ptr<SportsPlayer>& player,
                                   IPostmanEngine& postmanEngine, bool sendMessage) {
    AddPlayerToHallOfFame(team.Id, player);
    // The player is in the hall by now; the flag only decides about the messages, the souvenir and
    // the reserves' part.
    if (!sendMessage) return;
    postmanEngine.SendHofMessage(team, *player);
    SouvenirEngine::GetInstance().AddSouvenir(Souvenir::HOF, player->Id, player->Name);
    DataContainer::Instance().GetPersonaEngine().AddHofMessages(team, *player);
    const auto minorTeam = DataContainer::Instance().GetMinorTeam();
    if (minorTeam && minorTeam->OnPlayerRetires(*player)) DataContainer::Instance().SaveMinorTeam();
}

// To whoever ends his career at the user's club. A student only changes universities.
void Season::SayGoodbye(const SportsTeam& team, const SportsPlayer& player, bool isHero) const {
    if (IsCollegeMode()) return;
    Remember(player, isHero);
    DataContainer::Instance().GetPersonaEngine().AddRetiringPlayerMessages(team, player);
}

void Season::RetirePlayer(SportsTeam& team, SportsTeam* coachTeam, const SportsPlayer& player, IPostmanEngine& postmanEngine, bool sendMessage) {
    // Holds its own share of the player, so he outlives his release from the squad below.
    const auto leaving = team.GetPlayerById(player.Id);
    if (!leaving) return;           // his age has been quicker
    const bool isHero = IsPlayerWorthyOfTheHall(*leaving);
    if (isHero) {
        // Judged and assigned while he still belongs to the club, before ReleasePlayer takes him
        // out.
        const auto club = FindClubOfHero(*leaving, GetTeamById(team.Id));
        // The news is sent only if the hall of fame is this club's own, even when the caller asked
        // for messages.
        AddPlayerToHallOfFame(*club, coachTeam, leaving, postmanEngine, sendMessage && club->Id == team.Id);
    }
    if (sendMessage) SayGoodbye(team, *leaving, isHero);
    team.ReleasePlayer(*leaving);
    if (IsCollegeMode()) {              // he goes on studying somewhere else
        leaving->CurrentContract = nullptr;
        // Back among the free agents without a contract, and WillEngine isn't told, since his
        // career isn't over.
        return GetFreeAgentsTeam()->AddNewPlayer(leaving, false);
    }
    WillEngine::GetInstance().OnPlayerRetired(*leaving);
}
