/*
 * Handles the soccer season's business around the matches: contracts, injuries, trades, training,
 * nicknames, foreign prospects and job offers for careers. ManageContractOffers sends each player
 * with offers through ConsiderContract, which drops an offer, refuses, keeps bargaining or ends in
 * PlayerAcceptsContract. Trades between computer clubs are carried out at once, while those meant
 * for the user are stored and announced. Much of it depends on CurrentDay, OffseasonDay and the
 * phase flags, and on whether the user coaches the club or plays in it.
 */
#include "DataContainer.h"
#include "GameConsts.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "MyFranchisePlayer.h"
#include "MyPlayerEngine.h"
#include "MyPlayerSoccerEngine.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "ScoutingMetadata.h"
#include "SoccerGameConsts.h"
#include "SoccerGameScore.h"
#include "SoccerMinorTeam.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "SoccerTrader.h"

using SoccerGameConsts::DAYS_IN_SEASON;

namespace {

// Works on its own copy, so the caller's list keeps its order. With fewer than three entries all
// of them come back, and an empty list stays empty.
template <class List, class Key> auto BestThree(List list, const Key& key) {
    std::ranges::stable_sort(list, std::greater(), key);
    list.resize(std::min<std::size_t>(list.size(), 3));
    return list;
}

}

// Every player with offers on the table decides. One may leave the list that is walked; who slips past decides tomorrow.
void SoccerSeason::ManageContractOffers(const QString& playerTeamId, IPostmanEngine& postmanEngine) {
    // Copied so that the free agent pool can be added without becoming a club of the league.
    TeamList owners = ListTeams;
    owners.push_back(GetFreeAgentsTeam());
    for (auto& owner : owners)
        for (std::size_t i = 0; i < owner->ListPlayers.size(); ++i) {
            // A copy of the pointer and an index instead of an iterator: accepting a contract can
            // change this very list, and the player must outlive his removal from it.
            const auto player = owner->ListPlayers[i];
            if (!player->ListOfferedContract.empty()) ConsiderContract(player, *owner, playerTeamId, postmanEngine);
        }
}

// Expects at least one offer on the table. One call has four possible ends: the best offer is
// dropped as too expensive, all are refused, the best stays while bargaining goes on, or it is
// accepted.
void SoccerSeason::ConsiderContract(const std::shared_ptr<SoccerPlayer>& player, SoccerTeam& owner, const QString& playerTeamId,
                                    IPostmanEngine& postmanEngine) {
    const bool isFreeAgent = owner.IsFreeAgentsTeam();
    const auto best = player->EvaluateListOffers(isFreeAgent, IsOffseason, *SeasonConfig);
    // Copied because the branches below change the player's list, while the refusals and the log
    // still need the offers as they stood.
    const auto offers = player->ListOfferedContract;
    // He holds out for more only without a contract, with two offers or more, and up to day 30. At
    // a trade price of 12, a best offer of 15 keeps the bargaining open, as it is above 10 and
    // below 24; at 24 he takes it.
    const bool isNegotiating = best && !player->CurrentContract && best->money > 10 && best->money < 2 * player->GetPlayerPriceForTrade() &&
                               offers.size() >= 2 && OffseasonDay <= 30;

    // A club that has spent its money meanwhile is out, and the player chooses again tomorrow: nobody has been refused yet.
    const auto bidder = best ? getTeamById(best->teamId) : nullptr;
    // Extensions skip the budget test. Other offers have to fit into what the club has left, so 8
    // fails when only 7 remains.
    const bool canPay = bidder && (best->isExtension || best->money <= bidder->moneyForFreeAgents());
    if (best && !isNegotiating && !canPay) {
        if (bidder)
            Logger::Log(QString("%1 had a contract from %2 for %3 but it was more than their budget of %4")
                            .arg(player->Name, bidder->City).arg(best->money).arg(bidder->moneyForFreeAgents()));
        // Only the unaffordable offer goes; the rest stay on the table.
        std::erase(player->ListOfferedContract, best);
        return;
    }

    const auto playerTeam = getTeamById(playerTeamId);
    // The user hears about each of his offers that wasn't chosen, also while bargaining goes on.
    // This has to happen before an acceptance moves the player.
    if (playerTeam && !SeasonConfig->IsMyFranchisePlayerMode)
        for (auto& offer : offers)
            if (offer != best && offer->teamId == playerTeamId)
                postmanEngine.SendContractOfferRefusal(*player, owner.Id, *playerTeam, *offer, best.get(), bidder.get(), isNegotiating);

    if (!best) {
        Logger::Log(QString("%1 has refused %2 offers").arg(player->Name).arg(offers.size()));
        // Turning down an extension costs morale. offers[0] exists because ManageContractOffers
        // skips players without offers.
        if (offers[0]->isExtension) player->addOrRemoveMorale(-16);
        player->ListOfferedContract.clear();
    } else if (isNegotiating) {
        // The leading offer stays and the price to beat rises by one: after a best offer of 15 he
        // asks for at least 16.
        player->ListOfferedContract = {best};
        player->MinAskedPriceForContract = best->money + 1;
    } else PlayerAcceptsContract(player, owner, playerTeamId, postmanEngine, best);
}

void SoccerSeason::PlayerAcceptsContract(const std::shared_ptr<SoccerPlayer>& player, SoccerTeam& owner, const QString& playerTeamId,
                                         IPostmanEngine& postmanEngine, const std::shared_ptr<SportsContract>& offer) {
    // Not checked for null, because ConsiderContract only gets here after it has found the bidder.
    const auto team = getTeamById(offer->teamId);
    player->AcceptContract(offer, !offer->isExtension);
    // An extension leaves him in his squad; any other contract moves him from the free agent pool
    // to the new club.
    if (!offer->isExtension) {
        team->AddNewPlayer(player, false);
        GetFreeAgentsTeam()->RemovePlayerById(player->Id);
    }
    const bool concernsUser = owner.Id == playerTeamId || team->Id == playerTeamId;
    if (concernsUser && !SeasonConfig->IsMyFranchisePlayerMode) postmanEngine.SendContractOfferAcceptation(*player, owner.Id, *team, *offer);
}

// On most days somebody gets hurt. The first and the last days spare everybody, and legends are never hit.
void SoccerSeason::ManageInjuries(IPostmanEngine& postmanEngine, const QString& playerTeamId) {
    // A configuration of another type gives null here, which turns injuries off.
    const auto* config = dynamic_cast<const SoccerSeasonConfig*>(SeasonConfig.get());
    // At least five days must have passed and five remain: a season of 40 days would allow days 5
    // to 35.
    const bool canHappen = config && config->AreInjuriesEnabled && !IsOffseason && !IsPreseason && !IsInPlayoffs() && CurrentDay >= 5 &&
                           DAYS_IN_SEASON - CurrentDay >= 5;
    if (!canHappen || RandomExtension::RollD100() > 84) return;

    const auto team = ListExtensions::Sample(ListTeams);
    const auto player = ListExtensions::Sample(team->ListPlayers);
    // An unsuitable draw isn't repeated, so the day then passes without an injury.
    if (!player || player->IsLegendary() || player->IsInjured()) return;
    // Hard injuries double the base but not the extra for age: a base of 10 becomes 20, and a
    // player over 32 who draws 6 more is out for 26 days.
    int days = RandomExtension::NextInt(1, 20) * (config->AreHardInjuriesEnabled ? 2 : 1);
    if (player->Age > 32) days += RandomExtension::NextInt(1, 10);
    player->GetAnInjury(config->AreHardInjuriesEnabled, days);
    // A computer club replaces him at once; the user gets a report instead and his lineup is left
    // alone.
    if (IsManagedByComputer(team->Id, playerTeamId)) team->OrganizePositions();
    else postmanEngine.SendInjuryReport(*team, *player);
    Logger::Log(QString("%1 got an injury for %2 days").arg(player->Name).arg(player->InjuryDays));
}

void SoccerSeason::ManageRebuildingState() {
    // An exact match, so the check happens on a single day of the season: with 40 days, when
    // CurrentDay is 19.
    if (CurrentDay + 1 != DAYS_IN_SEASON / 2) return;
    for (auto& team : ListTeams) team->ConsiderRebuildAtMidSeason(*getTeamStatsById(team->Id));
}

// Two windows in the season, and the offseason once contracts have run out.
bool SoccerSeason::AreTradesOpen() const {
    // Both ends of each window count. The offseason test is strict, so trades are still closed on
    // the free agency day itself.
    const bool isWindow = CurrentDay <= 6 || (CurrentDay >= 20 && CurrentDay <= 24);
    return isWindow && (!IsOffseason || OffseasonDay > GameConsts::OFFSEASON_FREE_AGENCY_DAY);
}

void SoccerSeason::GenerateTradeOffers(const QString& playerTeamId, IPostmanEngine& postmanEngine) {
    const bool isQuietDay = CurrentDay == 0 || CurrentDay == 6 || CurrentDay == 7 || CurrentDay >= 24;
    // Returns before saveTradeOffers, so on such a day the stored offers aren't touched.
    if (isQuietDay || IsOffseason || IsPreseason) return;
    Logger::Log("Creating new trade offers");

    std::vector<TradeOffer> forUser;
    for (auto& offer : SoccerTrader::GenerateTradeOffersBetweenTeams(ListTeams, playerTeamId)) {
        const auto first = getTeamById(offer.proposingTeamId), second = getTeamById(offer.secondTeamId);
        if (offer.secondTeamId == playerTeamId) forUser.push_back(offer);
        else if (first && second) SoccerTrader::AcceptTrade(offer, *first, *second);
    }
    // A franchise player has no say in trades, so offers to his club are dropped, while those
    // between the other clubs have already gone through.
    if (SeasonConfig->IsMyFranchisePlayerMode) forUser.clear();
    // More than three offers are cut to a random number of at most three, taken from the front.
    if (forUser.size() > 3) forUser.resize(RandomExtension::NextInt(1, 3));

    auto& container = DataContainer::Instance();
    if (!forUser.empty() && IsAcceptingTradeNotifications) postmanEngine.SendTradeOffersMessage(*this, *getTeamById(playerTeamId), forUser);
    // Reached even when the list is empty or the user has switched the message off.
    container.saveTradeOffers(forUser);
}

void SoccerSeason::TrainPlayerFromTeam(SoccerPlayer& player, SoccerTeam& team, SoccerPlayer::TrainingType type) {
    // The price is read before the training, as it belongs to the level he is about to reach.
    team.AddTrainingPoints(-player.GetNextTrainingLevelPriceOf(type));
    player.TrainPlayer(type);
}

// One training sets off another at every other club: its best player who can still learn this
// skill gets the same type, which lets the league keep pace.
void SoccerSeason::TrainPlayer(SoccerPlayer& player, SoccerTeam& team, SoccerPlayer::TrainingType type) {
    TrainPlayerFromTeam(player, team, type);
    for (auto& other : ListTeams) {
        // The club that started it gets an empty list, so it doesn't train twice.
        auto candidates = other->Id == team.Id ? SoccerPlayerList() : other->ListPlayers;
        std::erase_if(candidates, [&](auto& candidate) { return !candidate->CanBeTrained(type); });
        const auto best = std::ranges::max_element(candidates, {}, [](auto& candidate) { return candidate->GetPlayerRating(); });
        if (best != candidates.end()) TrainPlayerFromTeam(**best, *other, type);
    }
    if (RandomExtension::RollD100() <= 5) DataContainer::Instance().GetPersonaEngine().AddTrainingMessage(player, team);
}

void SoccerSeason::FinishFranchisePlayerDay(SoccerTeam& playerTeam) {
    auto& engine = MyPlayerEngine::GetInstance();
    const auto player = engine.GetPlayerFromTeam(playerTeam);
    const auto game = GetTodayTeamGameScore(playerTeam.Id);
    if (!player || !game) return;
    const auto& stats = game->GetTeamStats(playerTeam.Id);
    const auto line = stats.find(player->Id);
    // A player without a line in the match stats leaves this empty, and OnGameEnd then receives a
    // null pointer. The optional must live until that call, because the pointer refers to its
    // content.
    const auto hisGame = line == stats.end() ? std::nullopt : std::optional(MyPlayerSoccerEngine::ToGame(line->second));
    engine.OnGameEnd(*this, playerTeam, *player, hisGame ? &*hisGame : nullptr);
    const bool isDraw = game->GetHomeTeamScore() == game->GetVisitorTeamScore();
    // The draw is ruled out first, so winner and loser are only asked for when there are any.
    if (!isDraw && game->GetWinnerTeamId() == playerTeam.Id) engine.OnWin(*getTeamById(game->GetLoserTeamId()), *player);

    // Who is fit again takes his place back.
    const auto footballer = playerTeam.GetSoccerPlayerById(player->Id);
    if (!footballer->IsOnPitch() && !footballer->IsInjured()) playerTeam.OrganizePositions();
}

void SoccerSeason::GiveNicknameToAllStars(IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine, SoccerTeam& playerTeam) {
    for (auto& team : ListTeams)
        for (auto& player : team->ListPlayers) {
            const bool isNamelessStar = player->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR && player->Nickname.isEmpty();
            if (!isNamelessStar || RandomExtension::RollD100() >= 3) continue;
            const auto nickname = personaEngine.GetNicknameForPlayer(*player);
            // If the engine has no name to give, he stays nameless and can be drawn again on a
            // later call.
            if (!nickname) continue;
            player->Nickname = nickname->first.name;
            if (team->Id == playerTeam.Id) postmanEngine.SendNicknameMessage(*player, *nickname);
            Logger::Log(player->Name + " gets a nickname!");
        }
}

void SoccerSeason::SendCoverAthleteMessage(IPostmanEngine& postmanEngine, SoccerTeam& playerTeam) {
    // Two draws: a club from the three most popular, then one of its three best players. The
    // league must have a club, since the result is used without a check.
    const auto team = ListExtensions::Sample(BestThree(ListTeams, [](auto& team) { return team->Popularity(); }));
    const auto player = ListExtensions::Sample(BestThree(team->ListPlayers, [](auto& player) { return player->GetPlayerRating(); }));
    if (!player) return;
    // The title applies to a player of any club; only the message is limited to the user's.
    player->BecomesCoverAthlete();
    if (team->Id == playerTeam.Id) postmanEngine.SendCoverMessage(*player, *team);
}

bool SoccerSeason::IsInternationalScoutingOpen() const {
    return !IsPreseason && !IsOffseason && !IsInPlayoffs() && CurrentDay >= 20 && !IsCollegeMode();
}

bool SoccerSeason::IsInternationalPickDay() const {
    // The flag set at the end of OnInternationalPickDone closes the day after one pick, even
    // though CurrentDay is still 0.
    return IsPreseason && CurrentDay == 0 && !hasPickedInternationalProspect && !IsCollegeMode();
}

// The user's pick joins his minor team; every other club finds a young player of its own.
void SoccerSeason::OnInternationalPickDone(SoccerTeam& playerTeam, const std::shared_ptr<SoccerPlayer>& prospect, const ScoutingMetadata& metadata) {
    auto& container = DataContainer::Instance();
    const auto minorTeam = std::dynamic_pointer_cast<SoccerMinorTeam>(container.GetMinorTeam());
    // Without a prospect, or without a soccer minor team, the user's part is skipped, but the
    // other clubs still get theirs.
    if (prospect && minorTeam) {
        prospect->Gender = GetPlayersGender();
        minorTeam->AddPlayerToMinorTeam(prospect);
        container.SaveMinorTeam();
    }
    for (auto& team : ListTeams) {
        if (team->Id == playerTeam.Id || metadata.ListContinents.empty()) continue;
        // Name, id and city are all drawn from this one continent, so that they fit together.
        const auto continent = ListExtensions::Sample(metadata.ListContinents);
        for (auto& player : team->AddFakeMinorPlayers(*SeasonConfig, 1, false)) {
            player->Name = ListExtensions::Sample(continent.ListNames);
            player->ContinentId = continent.Id;
            player->OriginCity = ListExtensions::Sample(continent.ListCities);
        }
    }
    hasPickedInternationalProspect = true;
}

// A good name opens the doors of better clubs.
SoccerSeason::TeamList SoccerSeason::GetListAvailableTeamsForCoachCareer(const PlayerProfile& player) const {
    TeamList teams = GetStandings();
    std::ranges::reverse(teams);
    // The list runs from the worst club up. With 20 clubs a reputation of 5 skips the last five
    // and offers places 15, 14 and 13; a reputation of 30 is held at 17, which leaves the top
    // three. The inner max keeps the range valid for fewer than three clubs.
    const int skipped = std::clamp(player.CoachReputation, 0, std::max(0, int(teams.size()) - 3));
    teams.erase(teams.begin(), teams.begin() + skipped);
    teams.resize(std::min<std::size_t>(teams.size(), 3));
    // Removed after the cut to three, so a coach whose own club was among them sees only two.
    std::erase_if(teams, [&](auto& team) { return team->Id == player.TeamId; });
    return teams;
}

SoccerSeason::TeamList SoccerSeason::GetListAvailableTeamsForFranchisePlayer(const PlayerProfile& player,
                                                                             const MyFranchisePlayer& franchisePlayer) const {
    TeamList teams = GetStandings();
    // An average of 30 opens the ten lowest clubs, and 32 does too, as the division drops the
    // rest. The minimum of two leaves another club to choose when his own is one of them.
    const std::size_t reachable = std::max(2, franchisePlayer.GetAverageRating() / 3);
    // Standings start with the best club, so erasing from the front drops those out of his reach.
    if (teams.size() > reachable) teams.erase(teams.begin(), teams.end() - reachable);
    std::erase_if(teams, [&](auto& team) { return team->Id == player.TeamId; });
    return teams;
}
