/*
 * Takes the league through one day. FinishCurrentGameDay plays the matches, then settles
 * contracts, news, injuries and trades, moves CurrentDay on, and only then looks whether the
 * preseason or the season is over. Work placed before that step sees the day just played, work
 * after it the day to come. The phase flags and CurrentDay are shared by nearly all methods here,
 * which return early when the phase isn't theirs. What the user should hear goes out through
 * LeagueServices.
 */
#include "AiDirector.h"
#include "Awarder.h"
#include "DataContainer.h"
#include "INeverendingEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "MinorTeam.h"
#include "MyPlayerEngine.h"
#include "PlayerProfile.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "Sport.h"
#include "Trader.h"
#include "UniversityEngine.h"

namespace {

// The list is taken by value, so sorting and cutting it leaves the caller's own order alone. A
// shorter list comes back whole, and equals keep their order.
template <class List, class Key> auto BestThree(List list, const Key& key) {
    std::ranges::stable_sort(list, std::greater(), key);
    list.resize(std::min<std::size_t>(list.size(), 3));
    return list;
}

}

void Season::FinishCurrentGameDay(const LeagueServices& services) {
    Logger::Log("finishCurrentGameDay " + QString::number(CurrentDay));
    const auto player = DataContainer::Instance().GetPlayer();
    const auto playerTeam = GetTeamById(services.PlayerTeamId);
    // Checked before anything has changed, as the club is dereferenced all the way down.
    if (!playerTeam) throw std::runtime_error("The user's club is not in the league");

    GenerateGamesForCurrentDay(player.get(), *playerTeam, services);
    // These steps share one guard, so a failure skips those after it, but the day is still counted
    // below.
    Guarded([&] {
        ManageContractOffers(services);
        SendNewsMessages(*playerTeam, services);
        ManageInjuries(services);
        if (!IsPreseason) {
            ManageTradeOffers(services);
            ManageDraftClass(*playerTeam, services);
            const auto rival = GetTeamById(playerTeam->RivalTeamId);
            if (player && HasRivalries() && services.Neverending.OnSeasonDayPassed(*player, *playerTeam, rival.get(), CurrentDay, DaysInSeason(), services.Postman))
                GiveSpecialPlayer(*playerTeam);
        }
        if (SeasonConfig->IsDynamicDifficultyOn) AiDirector::OnSeasonDayEnded(*this, services.PlayerTeamId);
        OnDayPlayed();
        if (SeasonConfig->IsMyFranchisePlayerMode) MyPlayerEngine::GetInstance().OnDayPlayed(*this, *playerTeam);
    });
    auto& container = DataContainer::Instance();
    const auto minorTeam = container.GetMinorTeam();
    if (minorTeam) minorTeam->OnDayPassed();
    Logger::Log("Gamescores are safe");
    // After day 37 has been played this becomes 38, and everything further down works with 38.
    ++CurrentDay;
    HasToFinishDay = false;

    // One branch at most runs in a day. EndSpringTraining sets the day back to 0 without the end
    // of the season being tested, and the day that starts the playoffs doesn't add to PlayoffsDay
    // here.
    if (IsInPlayoffs()) {
        ++PlayoffsDay;
        CheckIfPlayoffsDayIsNeeded();
    } else if (IsPreseason) {
        // With 5 PreseasonDays, days 0 to 4 are played and the preseason ends when the counter
        // reaches 5.
        if (CurrentDay >= Rules().PreseasonDays) EndSpringTraining(services);
    } else if (CurrentDay >= DaysInSeason()) {
        StartPlayoffs();
        if (minorTeam) services.Postman.SendMinorTeamReportMessage(*playerTeam, *minorTeam);
    }
    // Saved this late because both the passing day and the upgrade at the end of spring training
    // change the minor team.
    container.SaveMinorTeam();

    Guarded([&] { HoldDraftIfDue(services); });
    ManageAwardsForPlayers(services);
    if (IsInternationalScoutingOpen())
        Guarded([&] { ScoutingEngine::GetInstance().GenerateScoutingDay(*playerTeam, services.Postman, CurrentDay, DaysInSeason()); });
}

void Season::GenerateGamesForCurrentDay(PlayerProfile* player, SportsTeam& playerTeam, const LeagueServices& services) {
    const auto today = GetGameDay(CurrentDay);
    if (!today) return;
    // Marked before the first match: GetGameDay doesn't unload marked days, and SaveGamedays
    // writes only those.
    changedGamedays.insert(today->id);
    for (auto& game : today->GetGames()) {
        // A match that fails stays unplayed; the others go on.
        if (!game->HasBeenPlayed() && GetTeamById(game->homeTeamId) && GetTeamById(game->visitorTeamId))
            Guarded([&] {
                // The order matters: if the match fails, the clubs aren't updated from a result
                // that doesn't exist.
                PlayGame(*game);
                UpdateTeamsFromGame(*game, services);
            });

        // Who humiliates the user becomes his rival; the later in the year, the less it takes.
        const int margin = game->GetWinnerScore() - game->GetLoserScore();
        // Without a winner the margin is 0, and nobody counts as the loser.
        const bool hasLost = margin > 0 && game->GetLoserTeamId() == playerTeam.Id;
        // With a RivalMargin of 30 and 5 DaysPerRivalMargin, day 20 asks for a defeat by 30 - 20 /
        // 5 = 26. Days 0 to 3 don't count, and a club that has a rival keeps him.
        if (player && HasRivalries() && hasLost && playerTeam.RivalTeamId.isEmpty() && CurrentDay >= 4 && margin >= Rules().RivalMargin - CurrentDay / Rules().DaysPerRivalMargin)
            services.Neverending.CreateNewRival(*player, playerTeam, *GetTeamById(game->GetWinnerTeamId()), services.Postman);
    }
}

void Season::StartSpringTraining(const LeagueServices& services) {
    Logger::Log("isPreseason = true");
    IsPreseason = true;
    // The old days have to go first. AddGameDay appends, and GetGameDay takes the number of a day
    // as its place in the list, so leftovers would come before the new ones.
    DeleteAllGameDays();
    GenerateDaysForSeason(Rules().PreseasonDays);
    for (auto& team : GetListTeams())
        if (IsManagedByComputer(team->Id, services.PlayerTeamId)) team->OrganizePositions();
    if (IsCollegeMode()) return;
    services.Persona.AddEndOffseasonMessages();
    services.Postman.SendSpringTrainingBeginningMessage();
}

void Season::EndSpringTraining(const LeagueServices& services) {
    Logger::Log("This is the end of spring training");
    IsPreseason = false;
    services.Persona.CreateNewSeasonMessage();
    DeleteAllGameDays();
    // The season's days are a fresh list that is read from its start, so the counter must go back
    // as well.
    CurrentDay = 0;
    GenerateDaysForSeason(DaysInSeason());
    UpgradeTeamsAfterSeason(services.PlayerTeamId, true);
    if (const auto minorTeam = DataContainer::Instance().GetMinorTeam()) minorTeam->UpgradeTeamAfterSeason(true);
    if (!IsCollegeMode()) services.Postman.SendSpringTrainingEndMessage();
    for (auto& team : GetListTeams()) {
        const bool isManagedByComputer = IsManagedByComputer(team->Id, services.PlayerTeamId);
        if (IsCollegeMode()) CompleteSquad(*team, isManagedByComputer);
        else team->FillEmptyPlayerSpots(DataContainer::Instance().GetListLastNames());
        // Only after the squad has been filled, so that the newcomers are given a place too. The
        // user arranges his own club.
        if (isManagedByComputer) team->OrganizePositions();
    }
}

void Season::SendNewsMessages(SportsTeam& playerTeam, const LeagueServices& services) {
    if (IsOffseason || IsInPlayoffs()) return;
    if (IsPreseason) {
        if (CurrentDay == Rules().ForecastDay) SendForecast(services);
        if (CurrentDay == Rules().CoverDay) SendCoverAthleteMessage(playerTeam, services);
        return;
    }
    // Several events may fall on one day, and each is sent. Those in OnlyForCoaches are left out
    // when the user is a player himself.
    for (auto& day : Rules().Calendar) {
        const bool concernsUser = !SeasonConfig->IsMyFranchisePlayerMode || !std::ranges::count(Rules().OnlyForCoaches, day.What);
        if (day.IsOn(CurrentDay) && concernsUser) SendNews(day.What, playerTeam, services);
    }
    if (CurrentDay == Rules().ProspectsDay / 2) UniversityEngine::GetInstance().RemindOfBudget(playerTeam, services.Postman);
    SendOwnNews(playerTeam, services);
}

void Season::SendNews(LeagueDay::Event event, SportsTeam& playerTeam, const LeagueServices& services) {
    // About one time in ten, so most of the days marked for happy or angry players pass without a
    // message.
    const auto seldom = [] { return RandomExtension::NextDouble() < 0.1; };
    IPostmanEngine& postmanEngine = services.Postman;
    switch (event) {
    case LeagueDay::PlayersForSale: return Trader::AddBadPlayersToTeamBlock(*this, playerTeam.Id);
    case LeagueDay::WinterIsForgotten:
        for (auto& team : GetListTeams()) team->ResetFaContracts();
        if (const auto minorTeam = DataContainer::Instance().GetMinorTeam()) minorTeam->ResetFaContracts();
        return;
    case LeagueDay::PowerRankings: return SendPowerRankings(services);
    case LeagueDay::TradeDeadline: return postmanEngine.SendTradeDeadlineMessages(playerTeam);
    case LeagueDay::SoonRetiring: {
        // Stays null outside the player mode, and then nobody is passed over in the loop.
        const auto user = SeasonConfig->IsMyFranchisePlayerMode ? MyPlayerEngine::GetInstance().GetPlayerFromTeam(playerTeam) : nullptr;      // he knows
        for (auto& player : playerTeam.GetListAllPlayers())
            if (player != user && player->WillSoonRetireBecauseOfAge()) postmanEngine.SendSoonRetiringPlayerMessage(playerTeam, *player);
        return;
    }
    case LeagueDay::SeasonEnds:
        postmanEngine.SendPlayoffsMessage();
        return Sport::Current().GetAwarder().VoteForCoachOfTheYear(*this, services);
    case LeagueDay::ExpiringContracts: return playerTeam.SendMessagesForExpiringContract(postmanEngine, Rules());
    case LeagueDay::HappyPlayer:
        if (seldom()) postmanEngine.SendHappyPlayerMessage(playerTeam);
        return;
    case LeagueDay::AngryPlayer:
        if (seldom()) postmanEngine.SendAngryPlayerMessage(playerTeam);
        return;
    case LeagueDay::Nicknames: return GiveNicknameToAllStars(playerTeam, services);
    // Trades, for one, is also in the calendar but isn't news; ManageTradeOffers looks for it
    // there itself.
    default: return;
    }
}

void Season::SendPowerRankings(const LeagueServices& services) {
    // A copy is sorted, so the league keeps its own order of clubs.
    TeamList ranking = GetListTeams();
    std::ranges::stable_sort(ranking, std::greater(), [](auto& team) { return team->Elo; });
    const QString article = services.Tavrel.CreateArticleAboutPowerRankings(services.Persona.GetRandomReporter(), ranking, services.PlayerTeamId);
    services.Postman.SendPowerRankingsMessage(ranking, article);
    // Written last: the article and the message are made while the clubs still carry their ranks
    // from the time before.
    for (int rank = 1; auto& team : ranking) team->PreviousPowerRanking = rank++;
}

// By what its players promise a club is expected to finish.
void Season::SendForecast(const LeagueServices& services) {
    // Each strength is asked for once and kept beside its club, so the sort compares fixed
    // numbers. Equal clubs stay in league order.
    std::vector<std::pair<int, std::shared_ptr<SportsTeam>>> expected;
    for (auto& team : GetListTeams()) expected.emplace_back(team->GetProjectedStrength(), team);
    std::ranges::stable_sort(expected, std::greater(), [](auto& entry) { return entry.first; });
    TeamList ranking;
    for (auto& [rating, team] : expected) ranking.push_back(team);
    services.Postman.SendYearProjectionsMessage(ranking, services.PlayerTeamId);
}

void Season::GiveNicknameToAllStars(SportsTeam& playerTeam, const LeagueServices& services) {
    for (auto& team : GetListTeams())
        for (auto& player : team->GetListAllPlayers()) {
            const bool isNamelessStar = player->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR && player->Nickname.isEmpty();
            // A roll of 1 or 2 goes on, 3 or more doesn't. Who gets nothing remains without a
            // nickname and can be drawn another time.
            if (!isNamelessStar || RandomExtension::RollD100() >= 3) continue;
            const auto nickname = services.Persona.GetNicknameForPlayer(*player);
            if (!nickname) continue;
            player->Nickname = nickname->first.name;
            if (team->Id == playerTeam.Id) services.Postman.SendNicknameMessage(*player, *nickname);
            Logger::Log(player->Name + " gets a nickname!");
        }
}

void Season::SendCoverAthleteMessage(SportsTeam& playerTeam, const LeagueServices& services) {
    // Two draws, first one of the three most popular clubs, then one of its three best players. A
    // star of an unpopular club therefore has no chance.
    const auto team = ListExtensions::Sample(BestThree(GetListTeams(), [](auto& team) { return team->Popularity(); }));
    const auto player = ListExtensions::Sample(BestThree(team->GetListAllPlayers(), [](auto& player) { return player->GetPlayerRating(); }));
    if (!player) return;
    player->BecomesCoverAthlete();
    if (team->Id == playerTeam.Id) services.Postman.SendCoverMessage(*player, *team);
}

// On some days somebody gets hurt. The first and the last days spare everybody, and legends are never hit.
void Season::ManageInjuries(const LeagueServices& services) {
    const int spared = Rules().DaysWithoutInjuries;
    // With 5 days spared in a season of 82, injuries can happen from day 5 to day 77, as 82 - 77
    // is still 5.
    const bool canHappen = AreInjuriesEnabled && !IsOffseason && !IsPreseason && !IsInPlayoffs() && CurrentDay >= spared &&
                           DaysInSeason() - CurrentDay >= spared;
    if (!canHappen || RandomExtension::RollD100() > Rules().InjuryChance) return;

    const auto team = ListExtensions::Sample(GetListTeams());
    const auto player = ListExtensions::Sample(team->GetListAllPlayers());
    // Nobody is drawn in his place, so injuries are somewhat rarer than InjuryChance says.
    if (!player || player->IsLegendary() || player->IsInjured()) return;
    player->GetAnInjury(SeasonConfig->AreHardInjuriesEnabled, DrawInjuryDays(*player));
    // The computer rearranges its club at once; the user is told and has to do it himself.
    if (IsManagedByComputer(team->Id, services.PlayerTeamId)) team->OrganizePositions();
    else services.Postman.SendInjuryReport(*team, *player);
    Logger::Log(QString("%1 got an injury for %2 days").arg(player->Name).arg(player->InjuryDays));
}

std::vector<TradeOffer> Season::TradeBetweenClubs(const QString& playerTeamId) {
    std::vector<TradeOffer> forUser;
    for (auto& offer : Trader::GenerateTradeOffersBetweenTeams(*this, playerTeamId)) {
        const auto first = GetTeamById(offer.proposingTeamId), second = GetTeamById(offer.secondTeamId);
        // Offers to the user are only collected, for him to answer. The other clubs trade right
        // here, so squads may have changed by the time this returns.
        if (offer.secondTeamId == playerTeamId) forUser.push_back(offer);
        else if (first && second) Trader::AcceptTrade(offer, *first, *second);
    }
    return forUser;
}

void Season::ManageTradeOffers(const LeagueServices& services) {
    auto& container = DataContainer::Instance();
    if (!AreTradesOpen() || IsOffseason) {
        // Once trading is closed, old offers must not remain open. The test spares a needless save
        // on all the days after.
        if (!container.getListTradeOffers().empty()) container.saveTradeOffers({});
        return;
    }
    const auto isToday = [&](const LeagueDay& day) { return day.What == LeagueDay::Trades && day.IsOn(CurrentDay); };
    // On days without trades the stored offers are left as they are, and the user can still find
    // them.
    if (std::ranges::none_of(Rules().Calendar, isToday)) return;
    Logger::Log("Creating new trade offers");
    auto forUser = TradeBetweenClubs(services.PlayerTeamId);
    // The clubs have already traded with each other above; a user who is a player just gets no
    // offers of his own.
    if (SeasonConfig->IsMyFranchisePlayerMode) forUser.clear();
    Trader::CleanTradeOffers(*this, forUser);           // whom they offer may have gone elsewhere today
    std::erase_if(forUser, [&](auto& offer) { return std::ranges::count(listMadeTradeOffers, offer.GetOfferHash()) > 0; });
    // Up to three offers pass untouched. Of a longer list the first few remain, and how many is
    // drawn.
    if (forUser.size() > 3) forUser.resize(RandomExtension::NextInt(1, 3));
    // Remembered after the cut, so an offer that was dropped may still come another day.
    for (auto& offer : forUser)
        if (offer.TransferMoney == 0) listMadeTradeOffers.push_back(offer.GetOfferHash());       // money may come again: the bid can rise

    if (!forUser.empty() && IsAcceptingTradeNotifications)
        services.Postman.SendTradeOffersMessage(*this, *GetTeamById(services.PlayerTeamId), forUser);
    // Stored even if notifications are off. An empty list is stored too and replaces the offers of
    // the last trading day.
    container.saveTradeOffers(forUser);
}

// The day has already moved on: the vote of the 38th is held before the 38th is played.
void Season::ManageAwardsForPlayers(const LeagueServices& services) {
    // Day 0 is what EndSpringTraining has just set within the same call, before any match of the
    // season.
    if (IsInPlayoffs() || IsPreseason || CurrentDay == 0) return;
    Guarded([&] {
        for (auto& day : Rules().Votes)
            if (day.IsOn(CurrentDay)) Sport::Current().GetAwarder().Vote(*this, day.What, services);
    });
}
