/*
 * Takes the stadiums through matches and seasons: sets them up for a league, turns a home match
 * into attendance and money, compares them and gives awards. OnGameEnded adds to the totals of a
 * stadium, GetRankingValue reads them, and GetRanking, GetPlace and GiveAwards build on that
 * value. The stadiums live in StadiumContainer and are changed in place; of the functions here,
 * only GenerateStadiumsForTeams calls SaveListStadiums itself. OnSeasonEnded then prepares all of
 * them for the next year.
 */
#include "StadiumEngine.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "ExpeditionEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "StringExtensions.h"

StadiumEngine& StadiumEngine::GetInstance() {
    // Built on the first call; all who call this share its catalogue and its stadiums.
    static StadiumEngine engine;
    return engine;
}

// In the arcade nobody is at home.
void StadiumEngine::GenerateStadiumsForTeams(const Season& season) {
    auto& stadiums = StadiumContainer.GetListStadiums();
    // Pointers to stadiums handed out earlier are invalid from here on.
    stadiums.clear();
    const bool isArcade = season.SeasonConfig->SpecialSelectedGameMode == SeasonConfig::Arcade;
    const auto& names = season.Rules().StadiumNames;
    for (auto& team : isArcade ? Season::TeamList() : season.GetListTeams()) {
        Stadium stadium{.TeamId = team->Id, .Name = StringExtensions::Format(ListExtensions::Sample(names), team->Name)};
        stadium.DirectorName = ListExtensions::Sample(DataContainer::Instance().GetListLastNames());
        stadium.SeasonTicketHolders = int(1000 * RandomExtension::NextDouble(0.9, 1.1));
        stadium.DrawStrategy();
        stadiums.push_back(std::move(stadium));
    }
    StadiumContainer.SaveListStadiums();
}

void StadiumEngine::OnGameSaveLoaded() {
    const auto season = DataContainer::Instance().GetSeason();
    if (season && StadiumContainer.GetListStadiums().empty()) GenerateStadiumsForTeams(*season);
}

double StadiumEngine::OnGameEnded(Stadium& stadium, const HomeGame& game, IPostmanEngine& postmanEngine) {
    constexpr int MAX_STREAK = 5;
    constexpr double EMPTIEST = 0.35, FULLER_FOR_RIVALS = 0.2;
    const int streak = std::clamp(game.Streak, -MAX_STREAK, MAX_STREAK);
    const bool isCheap = stadium.GetAveragePrice() == Stadium::StadiumPrice::LOW;
    const auto* guest = GetGuest(stadium);
    // Gives 0 without a guest, or when his bonus is of another type, so the formulas below need no
    // checks of their own.
    const auto bonus = [&](StadiumGuest::StadiumGuestBonusType type) { return guest && guest->BonusType == type ? guest->BonusValue : 0; };
    const double event = stadium.UpcomingEvent ? stadium.UpcomingEvent->Bonus * (1 + bonus(StadiumGuest::EVENT_BONUS)) : 0;      // in thousands

    // With 1000 ticket holders, 50 for the fans of either side and a streak of 3, this is 800 +
    // 7000 + 2000 + 3000 = 12800 people. The clamped streak moves at most 5000.
    double people = stadium.SeasonTicketHolders * 0.8 + 140 * game.HomeTeamFans + 40 * game.VisitorTeamFans + 1000 * streak;
    // The percentage is taken of the crowd before the guest's flat number is added: 0.1 of 12800
    // brings 1280 more.
    people += int(bonus(StadiumGuest::ATTENDANCE)) + int(bonus(StadiumGuest::ATTENDANCE_PERCENTAGE) * people);
    if (isCheap) people *= RandomExtension::NextDouble(1.01, 1.1);
    people += GetShopsAttendanceBonus(stadium) + int(1000 * event);
    if (game.IsRivalryOrPlayoffs) people += FULLER_FOR_RIVALS * stadium.GetMaxAttendance();
    // However few or many want to come, the ground is at least 35 percent full and never over its
    // maximum.
    const int attendance = int(std::clamp(people, EMPTIEST * stadium.GetMaxAttendance(), double(stadium.GetMaxAttendance())));

    // Streak, event and low prices count in percent. Size 2, a streak of 3, an event of 5 and a
    // rival give 1 + 0.2 + 0.08 + 0.02 = 1.3; low prices would take off 0.01. Attendance itself
    // has no part in the money.
    const double factor = 1 + 0.1 * stadium.Size + 0.01 * (streak + event - isCheap) + (game.IsRivalryOrPlayoffs ? 0.02 : 0);
    const double revenue = GetMoneyMadeByShops(stadium) * (1 + bonus(StadiumGuest::SHOPPING_OVERALL_BONUS)) + GetMoneyMadeByDecorations(stadium);
    // Even a ground without shops earns 1, that is a thousand.
    const double money = std::max(1.0, revenue * factor * game.ShareOfMoney);

    stadium.AddMoney(money, true);
    stadium.ListSeasonAttendances.push_back(attendance);
    stadium.LastGameGameDayId = game.GameDayId;
    stadium.LastGameGamescoreId = game.GamescoreId;
    stadium.IsBuilding = false;
    stadium.FoodFansPoints += GetFanPoints(stadium);
    stadium.FoodFamilyPoints += GetFamilyPoints(stadium);
    // The upcoming event is still set while tourists and guests are handled. The bonuses above
    // were already used, so a guest who changes here counts from the next match.
    if (AreTouristsEnabled()) {
        ReceiveTourists(stadium);
        ManageSpecialGuests(stadium, game, postmanEngine);
    }
    if (stadium.UpcomingEvent) {
        postmanEngine.SendStadiumAfterEventMessage(stadium, stadium.UpcomingEvent->Name, stadium.UpcomingEvent->EventAttractionName, attendance);
        DataContainer::Instance().GetPersonaEngine().AddEventMessage(stadium.Name, stadium.UpcomingEvent->EventAttractionName);
        ChallengesEngine::GetInstance().SetProgressToChallengesOfType(ChallengeModel::STADIUM_EVENT, 1, true);
        // Comes last, because the messages above still read the event's name and attraction.
        stadium.OnEventEnded();
    }
    // Expeditions hear of the match only where the computer doesn't do the building.
    if (game.ShouldBuild) BuildSomethingIfNeeded(stadium);
    else ExpeditionEngine::GetInstance().OnGameEnd();
    return money;
}

void StadiumEngine::GiveMoneyForLegendsContest(const SportsTeam* host) {
    constexpr int MONEY = 100;
    // A null host, or one without a stadium, gets nothing.
    if (auto* stadium = host ? StadiumContainer.GetStadiumByTeamId(host->Id) : nullptr) stadium->AddMoney(MONEY, false);
}

int StadiumEngine::GetRankingValue(const Stadium& stadium, Ranking ranking) const {
    switch (ranking) {
    case ATTENDANCE: return stadium.GetAverageAttendance();
    case FOOD: return stadium.FoodFansPoints;
    case FAMILY: return stadium.FoodFamilyPoints;
    case TOURISTS: return stadium.TouristsValuePoints;
    case MUSEUM: return GetMuseumValue(stadium);
    case SHOPPING: break;
    }
    // Shopping is the sum of the levels of memorabilia shops; food shops and decorations are left
    // out. Two such shops of levels 1 and 3 give 4.
    int levels = 0;
    for (auto* shop : GetListStadiumShops(stadium))
        if (shop->Type == StadiumShop::TYPE_MEMORABILIA) levels += shop->Level;
    return levels;
}

// Nobody has counted what others show; they keep it for a season.
int StadiumEngine::GetMuseumValue(const Stadium& stadium) const {
    const auto player = DataContainer::Instance().GetPlayer();
    if (player && player->TeamId == stadium.TeamId) return ExpeditionEngine::GetInstance().GetMuseumAttractiveness();
    // Hashing the club's id with the count of seasons gives the same number on each call without
    // storing it, and a new draw when the count goes up. At size 2 the result lies between 1 and
    // 15, so it is never 0.
    const QString secret = stadium.TeamId + QString::number(player ? player->SeasonsCount : 0);
    return 1 + qChecksum(secret.toLatin1()) % (5 * (stadium.Size + 1));
}

std::vector<StadiumEngine::Ranking> StadiumEngine::GetRankings() const {
    std::vector<Ranking> rankings = {ATTENDANCE, FOOD, SHOPPING, FAMILY};
    if (AreTouristsEnabled()) rankings.push_back(TOURISTS);
    if (ExpeditionEngine::GetInstance().AreExpeditionsEnabled()) rankings.push_back(MUSEUM);
    return rankings;
}

std::vector<const Stadium*> StadiumEngine::GetRanking(Ranking ranking) {
    std::vector<const Stadium*> stadiums;
    for (auto& stadium : StadiumContainer.GetListStadiums()) stadiums.push_back(&stadium);
    // Stable, so stadiums with equal values stay in the league's order.
    std::ranges::stable_sort(stadiums, std::greater(), [&](auto* stadium) { return GetRankingValue(*stadium, ranking); });
    return stadiums;
}

int StadiumEngine::GetPlace(const Stadium& stadium, Ranking ranking) {
    const auto stadiums = GetRanking(ranking);
    // Values of 7, 7, 0 and 0 give the places 1, 2, 4 and 4: ties above zero follow the list,
    // while all with nothing share the last place.
    if (GetRankingValue(stadium, ranking) == 0) return int(stadiums.size());
    // Compares addresses, so the stadium must be the one held by StadiumContainer, not a copy.
    return int(std::ranges::find(stadiums, &stadium) - stadiums.begin()) + 1;
}

Stadium::Award StadiumEngine::GetAward(Ranking ranking) {
    // Indexed by Ranking, so the order here must follow that enum.
    static constexpr Stadium::Award AWARDS[] = {Stadium::AWARD_BEST_BALLPARK, Stadium::AWARD_BEST_FOOD, Stadium::AWARD_BEST_SHOPPING,
                                                Stadium::AWARD_BEST_FAMILY_VALUE, Stadium::AWARD_BEST_TOURIST_ATTRACTION, Stadium::AWARD_BEST_MUSEUM};
    return AWARDS[ranking];
}

// For what nobody has yet, such as good shops in a young league, there is no award.
void StadiumEngine::GiveAwards(const LeagueServices& services) {
    constexpr int AWARD_TRAINING_POINTS = 250, AWARD_MONEY = 50;
    const QStringList names = services.Strings.GetStringArray("stadium_award_names");
    ITavrelEngine::Awards winners;
    for (const Ranking ranking : GetRankings()) {
        const auto stadiums = GetRanking(ranking);
        // The best comes first, so a zero there means that nobody has earned this award.
        if (stadiums.empty() || GetRankingValue(*stadiums[0], ranking) == 0) continue;
        // The ranking holds pointers to const; the lookup by id gives the same stadium for
        // writing.
        Stadium& best = *StadiumContainer.GetStadiumByTeamId(stadiums[0]->TeamId);
        best.ListAwards.push_back(GetAward(ranking));
        const auto season = DataContainer::Instance().GetSeason();
        if (const auto club = season && season->Rules().DoStadiumAwardsPay ? season->GetTeamById(best.TeamId) : nullptr) {
            club->AddTrainingPoints(AWARD_TRAINING_POINTS);
            best.AddMoney(AWARD_MONEY, false);
        }
        if (ranking == FOOD && best.Chef) ++best.Chef->ChefStars;
        // The names are indexed by Ranking too; value() gives an empty string if the array is too
        // short.
        winners.emplace_back(names.value(ranking), stadiums[0]->Name);
    }
    if (!winners.empty())
        services.Postman.SendStadiumAwardsMessage(services.Tavrel.CreateArticleAboutStadiumAwards(services.Persona.GetRandomReporter(), winners));
}

// Some want the club's shirt, more that of somebody they love.
void StadiumEngine::ManageJerseySales(const Season& season) {
    constexpr double BUYERS = 0.05;
    constexpr int FEWEST = 50, MOST = 100;
    for (auto& stadium : StadiumContainer.GetListStadiums()) {
        const auto team = season.GetTeamById(stadium.TeamId);
        if (!team) continue;
        // An average of 20000 sells about 1000 shirts, give or take 5 percent, on top of those
        // sold before.
        stadium.JerseySalesGeneric += int(stadium.GetAverageAttendance() * BUYERS * RandomExtension::NextDouble(0.95, 1.05));
        // Sales grow with popularity: a player with 3 sells from 150 to about 300. Those without
        // any are skipped.
        for (auto& player : team->GetListAllPlayers())
            if (player->Popularity > 0) stadium.mapPlayerIdAndJerseySales[player->Id] += player->Popularity * RandomExtension::NextInt(FEWEST, MOST);
    }
}

// Next year everybody will want one thing to eat, and nobody another.
void StadiumEngine::OnSeasonEnded(const QString& playerTeamId) {
    // Drawn once before the loop, so that all stadiums share the same trends.
    const auto trendy = FoodCategory(RandomExtension::NextInt(int(FoodCategory::Fancy)));
    const auto untrendy = FoodCategory(RandomExtension::NextInt(int(FoodCategory::Fancy)));
    for (auto& stadium : StadiumContainer.GetListStadiums()) {
        if (stadium.TeamId != playerTeamId) {
            // The computer's clubs react to the attendance as it stands before the stadium's
            // OnSeasonEnded. With room for 40000, an average of 18000 leads to a new strategy,
            // while 22000 leads to an extension if there is money for it.
            if (stadium.GetAverageAttendance() < stadium.GetMaxAttendance() / 2) stadium.DrawStrategy();
            else if (stadium.CanPayExtension()) stadium.BuildExtension(StadiumData);
            ReorganizeStadiumMenu(stadium);
        }
        stadium.OnSeasonEnded();
        stadium.TrendyFood = trendy;
        stadium.UntrendyFood = untrendy;
        stadium.IsCuisineShowAvailable = stadium.IsCuisineShowFinished = false;
        for (auto& population : stadium.listPopulations) population.OnSeasonEnded();
        if (!stadium.Chef) continue;
        stadium.Chef->OnSeasonEnded();
        // Asked after the chef's own OnSeasonEnded, so whatever that changes counts. He goes once
        // his age reaches RetirementAge.
        if (!stadium.Chef->ShouldRetire()) continue;
        // Only the user is told, and before the reset, since the message reads the chef.
        if (stadium.TeamId == playerTeamId) DataContainer::Instance().GetPostmanEngine().SendChefRetiringMessage(*stadium.Chef, stadium.Chef->RestaurantName);
        stadium.Chef.reset();
    }
    // Runs after the loop, when the places of those who have just retired are empty as well.
    FillEmptyChefsSpot(playerTeamId);
    // A show doesn't carry over into the next season, even one that was left unfinished.
    if (StadiumContainer.GetChefChallenge()) StadiumContainer.ResetChefChallenge();
}
