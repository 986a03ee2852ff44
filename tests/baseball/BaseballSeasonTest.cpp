/*
 * Founds leagues and plays them day by day through the engine, then checks what the figures,
 * letters, contracts and supporters have come to. Most tests start with a founded league, move it
 * with FinishDay while the year lasts, and pass the summer with StartNextSeason, AdvanceOffseason
 * and EndOffseason in that order. Some set the situation by hand and call a single step such as
 * StartOffseason or ManageContractOffers instead. They share the DataContainer singleton and the
 * static Season::HasAssistant, so a test that needs the assistant on or off sets it before its
 * league is founded.
 */
#include "BaseballSeasonHistory.h"
#include "BaseballStatsEngine.h"
#include "BaseballTest.h"
#include "GameSaves.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "LeagueServices.h"
#include "PlayerProfile.h"
#include "PostmanMessage.h"
#include "Sport.h"

// Holds the careful coach and the three-year run which measures what his care is worth in wins.
class BaseballSeasonTest : public BaseballTest {
protected:
    // As a coach does it who reads every page, every other week.
    static void LookAfter(BaseballSeason& season, BaseballTeam& club) {
        club.OrganizePositions();
        // Bids one more than the player's price, against a limit that depends on the kind of
        // offer: extensions are held against moneyForExtension, new men against GetRemainingMoney.
        // For a price of 10 he bids 11, and a club with 10.5 left makes no offer.
        const auto offer = [&](SportsPlayer& player, bool isExtension) {
            const double price = player.GetPlayerPriceForTrade();
            if (price + 1 > (isExtension ? club.moneyForExtension() : club.GetRemainingMoney(season, false))) return;
            player.ListOfferedContract.push_back(std::make_shared<SportsContract>(player.GetYearsWantedForContract(), price + 1, isExtension, false, club.Id, club.Popularity()));
        };
        // Takes the list by value, so the sort leaves the caller's order alone, and being stable
        // it keeps men of equal rating in the order they came.
        const auto byRating = [](SportsTeam::PlayerList players) {
            std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetPlayerRatingForTrade(); });
            return players;
        };
        const auto own = byRating(club.GetListAllPlayers());
        // Extensions go to the sixteen best at most. He comes back every other week, so whoever
        // still has an offer from this club is passed over and gets no second one.
        for (std::size_t i = 0; i < 16 && i < own.size(); ++i)
            if (own[i]->isEligibleForExtension() && !own[i]->hasAlreadyReceivedOfferFromTeam(club.Id)) offer(*own[i], true);
        // The list is sorted, so the better men are trained first. This happens all year, which is
        // why it stands before the return for everything outside the summer.
        for (auto& player : own)
            for (int skill = 0; skill < 3; ++skill) season.TrainSkill(*player, club, skill);
        if (!season.IsOffseason) return;
        // Batters and pitchers are looked through separately, so that a summer full of good
        // batters doesn't hide the pitchers. One call makes six offers to free agents at most,
        // three of each kind.
        for (const bool isPitcher : {false, true}) {
            auto free = byRating(season.GetFreeAgentsTeam()->GetListAllPlayers());
            std::erase_if(free, [&](auto& player) { return dynamic_cast<BaseballPlayer&>(*player).IsPitcher() != isPitcher || player->hasAlreadyReceivedOfferFromTeam(club.Id); });
            // The eleventh best man of the club is the measure: a free agent has to be better than
            // he is. The club must therefore have at least eleven players.
            for (std::size_t i = 0; i < 3 && i < free.size(); ++i)
                if (free[i]->GetPlayerRatingForTrade() > own[10]->GetPlayerRatingForTrade()) offer(*free[i], false);
        }
    }

    // Plays three years from the same seed, so that the careful and the careless club begin alike,
    // and gives back the wins of the third.
    int WinInThirdYear(bool isCareful) {
        RandomExtension::Seed(7);
        const auto season = FoundBaseballLeague();
        const auto club = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());
        int wins = 0;
        for (int year = 1; year <= 3; ++year) {
            while (!season->IsSeasonComplete()) {
                // Day 0 counts too, so the club is looked after before its first match and then on
                // days 14, 28 and so on.
                if (isCareful && season->CurrentDay % 14 == 0) LookAfter(*season, *club);
                FinishDay(*season);
            }
            // Read before the next season is started, while the table is still that of the
            // finished year. Each year overwrites the one before, so the third remains.
            wins = season->GetTeamStatsById(club->Id)->Wins;
            VoEngine::StartNextSeason(*season, *club);
            // The careful club has up to eight weeks to bid and train, fewer if the summer ends
            // sooner. The careless one skips them and leaves the whole summer to EndOffseason.
            for (int week = 0; isCareful && week < 8 && season->IsOffseason; ++week) {
                LookAfter(*season, *club);
                VoEngine::AdvanceOffseason(*season);
            }
            VoEngine::EndOffseason(*season);
        }
        return wins;
    }
};

TEST_F(BaseballSeasonTest, ACareerStaysHealthy) {
    Season::HasAssistant = true;
    const auto season = FoundBaseballLeague();
    for (int year = 1; year <= 3; ++year) {
        SCOPED_TRACE(year);
        while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
        // Somebody has to prefer each place in the field. The loop stops before the designated
        // hitter, since he has no place there to be missed at.
        for (auto& club : season->ListTeams)
            for (int place = 0; place < BaseballBatter::DesignatedHitter; ++place)
                EXPECT_TRUE(std::ranges::count(club->listBatters, place, &BaseballBatter::preferedPosition)) << qPrintable(club->ToString()) << " has nobody for place " << place;

        int wins = 0, losses = 0;
        for (auto& stats : season->ListTeamsStats) wins += stats.Wins, losses += stats.Loses;
        // Thirty clubs with 82 matches each make 30 * 82 / 2 = 1230 matches, and each has one
        // winner and one loser. The playoffs are over by now as well, so the sum also shows that
        // their wins stay out of the table.
        EXPECT_EQ(wins, 30 * 41);
        EXPECT_EQ(losses, wins);
        ASSERT_TRUE(season->GetTeamById(season->PlayoffsChampionTeamId));

        PitcherFigures pitching;
        for (auto& pitcher : season->AllListPitchers()) pitching += pitcher->SeasonFigures;
        // Runs for nine innings, with those that weren't earned, so it is higher than the earned
        // run average: 400 earned and 50 others in 900 innings are 4.5.
        const double runs = (pitching.Runs + pitching.NotEarnedRuns) / pitching.Innings() * 9;
        EXPECT_GT(runs, 3.6);
        EXPECT_LT(runs, 5);

        // No week is advanced in between, so EndOffseason has to bring every club to a playable
        // squad by itself.
        VoEngine::StartNextSeason(*season, *season->ListTeams[0]);
        VoEngine::EndOffseason(*season);
        for (auto& club : season->ListTeams) EXPECT_TRUE(club->IsPlayable({}, {})) << qPrintable(club->ToString());
    }
}

TEST_F(BaseballSeasonTest, TheFirstCupPays) {
    const auto season = FoundBaseballLeague();
    // The playoffs are set by hand instead of played: the club needs its place among the
    // participants as well as the title.
    season->ListPlayoffsTeamIds = {season->ListTeams[0]->Id};
    season->PlayoffsChampionTeamId = season->ListTeams[0]->Id;
    EXPECT_EQ(season->GetPayrollBonus(*season->ListTeams[0]), 1.5);
}

// What the winner gains his opponent loses, and whoever is small already loses nobody.
TEST_F(BaseballSeasonTest, SupportersChangeClubs) {
    // Popularity before and after the match. In the first case two supporters change, between
    // rivals it is eleven, and in the last the winner still gains one though the loser keeps his
    // 19.
    const struct { int winner, loser; bool areRivals; int winnerAfter, loserAfter; } CASES[] = {
        {100, 59, false, 102, 57}, {100, 200, true, 111, 189}, {50, 19, false, 51, 19}};
    BaseballSeason season;
    const auto winner = std::make_shared<BaseballTeam>("Boston", "Lanterns", ""), loser = std::make_shared<BaseballTeam>("Denver", "Cyclists", "");
    season.AddNewTeam(winner), season.AddNewTeam(loser);
    BaseballGameScore game;
    game.homeTeamId = winner->Id, game.visitorTeamId = loser->Id;
    // The visitors' score stays as the game was made, so the home club is the winner throughout.
    game.homeTeamScore = 12;
    for (auto& one : CASES) {
        winner->SetPopularity(one.winner), loser->SetPopularity(one.loser);
        // Both clubs serve for all cases, so the rivalry has to be taken back when the next case
        // has none.
        loser->RivalTeamId = one.areRivals ? winner->Id : QString();
        season.UpdatePopularity(game, *winner, *loser);
        EXPECT_EQ(winner->Popularity(), one.winnerAfter);
        EXPECT_EQ(loser->Popularity(), one.loserAfter);
    }
    // The loser still has the 19 supporters and no rival from the last case. One new supporter a
    // match, as there, and a second one in half of them take the winner from 100 to 100 + 100 + 50
    // = 250.
    for (const int trend : {Season::FANS_TREND_OFFENSE, Season::FANS_TREND_DEFENSE}) {
        season.FansTrend = trend;
        winner->SetPopularity(100);
        for (int i = 0; i < 100; ++i) season.UpdatePopularity(game, *winner, *loser);
        EXPECT_NEAR(winner->Popularity(), 250, 25) << "half of these matches please somebody more";
    }

    // A new season brings the average back to 100 a club and keeps the shares: 10000 between two
    // clubs become 200, so 9000 turns into 180 and 1000 into 20.
    winner->SetPopularity(9000), loser->SetPopularity(1000);        // a league from before
    season.RestartSeason();
    EXPECT_EQ(winner->Popularity(), 180);
    EXPECT_EQ(loser->Popularity(), 20);
}

TEST_F(BaseballSeasonTest, InASmallLeagueOneRestsInEachSeries) {
    Season::HasAssistant = true;
    GameSaves::AddNewSave();
    GameSaves::ChooseSport(GameType::Baseball);
    const Sport& sport = Sport::Current();
    const auto config = sport.MakeConfig();
    // Has to be set before the cities are asked for and the league is founded, since both go by
    // this config.
    config->Is16TeamsLeague = true;
    const City city = sport.GetCities(*config)[0];
    const auto team = sport.MakeTeam(city.name, "Lanterns", city.color);
    team->Conference = city.conference;
    const auto season = std::dynamic_pointer_cast<BaseballSeason>(VoEngine::FoundLeague(team, config, false));
    while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    int wins = 0;
    for (auto& stats : season->ListTeamsStats) wins += stats.Wins;
    EXPECT_EQ(season->ListTeams.size(), 15u);
    // Of fifteen clubs fourteen can play at once, which makes seven matches a round, and 82 rounds
    // give 574 wins.
    EXPECT_EQ(wins, 82 * 7);
    EXPECT_TRUE(season->GetTeamById(season->PlayoffsChampionTeamId));
}

// On the first day, in the middle of the year and at its end coaches hear different things about their clubs.
TEST_F(BaseballSeasonTest, VerdictsTellClubsApart) {
    const auto season = FoundBaseballLeague();
    // One season goes on through all three days: the loop below plays just those still missing,
    // none for day 0 and forty for each of the others.
    for (const int day : {0, 40, 80}) {
        while (season->CurrentDay < day) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
        // Counts the clubs by verdict. The verdict is the index, so it has to lie between 0 and 4.
        int clubs[5] = {};
        for (auto& club : season->ListTeams) ++clubs[BaseballStatsEngine::GetAdviceType(*club, true)];
        // Of thirty clubs at least five must hear something else than the rest.
        EXPECT_LE(std::ranges::max(clubs), 25) << "day " << day;
    }
}

TEST_F(BaseballSeasonTest, WhoHasHadTheSameCareerPlaysAlike) {
    const auto season = FoundBaseballLeague();
    const auto batter = season->ListTeams[1]->listBatters[0], otherBatter = season->ListTeams[7]->listBatters[9];
    const auto pitcher = season->ListTeams[1]->listPitchers[0], otherPitcher = season->ListTeams[7]->listPitchers[3];
    // Has to come before the figures are copied, or the twins would lack the long career. 3000
    // outs are 1000 innings.
    batter->CareerFigures.AtBat = 3000, pitcher->CareerFigures.Outs = 3000;
    otherBatter->CareerFigures = batter->CareerFigures, otherBatter->preferedPosition = batter->preferedPosition, otherBatter->DefenseRating = batter->DefenseRating;
    otherPitcher->CareerFigures = pitcher->CareerFigures, otherPitcher->hand = pitcher->hand;
    for (const auto& [player, twin] : {std::pair<BaseballPlayer*, BaseballPlayer*>(batter.get(), otherBatter.get()), {pitcher.get(), otherPitcher.get()}}) {
        // Whatever the comparison may look at beyond the figures is made equal too, or another
        // player could come before the twin.
        twin->InitialGames = player->InitialGames;
        twin->PlayerLevel = SportsPlayer::PLAYER_LEVEL_NORMAL;
        const auto similar = BaseballStatsEngine::GetListSimilarPlayers(*season, *player, 3);
        ASSERT_EQ(similar.size(), 3u);
        EXPECT_EQ(similar[0]->Id, twin->Id);
        // He is like himself more than anybody, so he must be left out of his own list.
        EXPECT_FALSE(std::ranges::count(similar, player->Id, [](auto& one) { return one->Id; }));
    }
}

TEST_F(BaseballSeasonTest, CareIsWorthTenWins) {
    // Off in both runs, which also share their seed, so the difference comes from LookAfter alone.
    // If the careless club wins 35 matches, the careful one needs 45.
    Season::HasAssistant = false;
    const int careful = WinInThirdYear(true), careless = WinInThirdYear(false);
    EXPECT_GE(careful, careless + 10) << careful << " against " << careless;
}

// His order stays as he has left it: the physio writes to him when it has played too long.
TEST_F(BaseballSeasonTest, WhoNeverRestsHisBattersIsTold) {
    const auto season = FoundBaseballLeague();
    auto& club = dynamic_cast<BaseballTeam&>(*season->GetTeamById(DataContainer::Instance().getPlayerTeamId()));
    // Knows the physio's letters by a percentage at the end of a line, so a change in how they are
    // written has to be followed here.
    const auto countLetters = [] {
        const auto& all = DataContainer::Instance().GetPostmanEngine().GetListAllMessages();
        return std::ranges::count_if(all, [](auto& letter) { return letter.body.contains("%<br/>"); });
    };
    // A day that fails ends this lambda, not the test around it.
    const auto playUntil = [&](int day) {
        while (season->CurrentDay < day) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    };
    // Nobody changes the order in these weeks. The letter has to arrive with the day that takes
    // the calendar from 20 to 21, neither sooner nor twice.
    playUntil(20);
    EXPECT_EQ(countLetters(), 0);
    playUntil(21);
    EXPECT_EQ(countLetters(), 1);
    // With their energy back the same men can go on for ten more days without another letter.
    club.ApplyEnergyBonus(100);
    playUntil(31);
    EXPECT_EQ(countLetters(), 1);
    // Forty days, nearly twice as long as it took for the first letter, but with a new order
    // before each match.
    while (season->CurrentDay < 71) {
        club.OrganizePositions();
        ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    }
    EXPECT_EQ(countLetters(), 1) << "who sets the nine each day lets the rested play";
}

// To whoever leaves from his page, and to whoever has found no other club since.
TEST_F(BaseballSeasonTest, TheTownSaysGoodbye) {
    auto& container = DataContainer::Instance();
    const auto season = FoundBaseballLeague();
    const auto club = season->ListTeams[0];
    const auto released = club->listBatters[0], unwanted = club->listBatters[1];
    season->RetirePlayer(*club, club.get(), *released, container.GetPostmanEngine(), true);
    // Set before he is released, so that the summer knows which club has to say goodbye to him.
    unwanted->LastTeamId = club->Id;
    club->ReleasePlayer(*unwanted);
    // Replaces the whole list, so he is the one free agent whom the summer finds without a club.
    season->GetFreeAgentsTeam()->SetListAllPlayers({unwanted});
    season->StartOffseason(LeagueServices::Current());
    for (auto& player : {released, unwanted})
        EXPECT_TRUE(std::ranges::any_of(container.GetPersonaEngine().GetListMessages(), [&](auto& post) { return post.Content.contains(player->Id); }));
}

// Whoever ends somewhere else after a great career comes home.
TEST_F(BaseballSeasonTest, AHeroBelongsWhereHePlayedMost) {
    auto& container = DataContainer::Instance();
    // Of five years he has spent three or two at home, so once the first club has the majority and
    // once the last.
    for (const int yearsAtHome : {3, 2}) {
        SCOPED_TRACE(yearsAtHome);
        const auto season = FoundBaseballLeague();
        const auto home = season->ListTeams[3], last = season->ListTeams[4];
        const auto hero = last->listBatters[0];
        hero->PlayerLevel = SportsPlayer::PLAYER_LEVEL_ALL_STAR;
        for (int year = 1; year <= 5; ++year) {
            hero->AddTitle(BaseballPlayer::TITLE_ALL_STAR);
            const auto history = std::make_shared<BaseballSeasonStatsHistory>();
            // The history names the club of each year: the first years belong to home, the rest to
            // the club he ends with.
            history->MapPlayerIdAndHistory[hero->Id] = {*hero, year <= yearsAtHome ? home->Id : last->Id, 0, 0};
            container.SaveSeasonStatsHistory(year, history);
        }
        // Five years lie behind him, so the present one is the sixth and all the saved histories
        // are in the past.
        container.GetPlayer()->SeasonsCount = 6;
        hero->LastTeamId = last->Id;
        last->ReleasePlayer(*hero);
        season->GetFreeAgentsTeam()->SetListAllPlayers({hero});         // nobody has wanted him any more
        season->StartOffseason(LeagueServices::Current());
        const auto& club = yearsAtHome == 3 ? home : last;
        EXPECT_EQ(season->MapHallOfFame[club->Id].back()->Id, hero->Id);
        const auto& letters = container.GetPostmanEngine().GetListAllMessages();
        EXPECT_TRUE(std::ranges::any_of(letters, [&](auto& letter) { return letter.body.contains(hero->Id) && letter.body.contains(club->Name); }));
    }
}

// He may get less than he is worth from a careful club, and nothing from one that is building for later.
TEST_F(BaseballSeasonTest, ClubsOfferTheirBestManWhatTheirWayWithMoneyAllows) {
    BaseballTeam club;
    const auto star = BaseballBatter::GenerateBatter("Star", BaseballBatter::FirstBase, SportsPlayer::PLAYER_LEVEL_ALL_STAR, 1.3);
    star->CareerFigures.Hits = star->CareerFigures.AtBat / 2;
    // The base is taken again after the hits were raised, or it would still be that of the weaker
    // batter he was generated as.
    star->BaseCareerOps = star->CareerOps();
    star->DefenseRating = 95;
    star->AddTitle(BaseballPlayer::TITLE_MVP);
    // The sums below rest on this price: 32 is 80% of it and 24 is 60%. If the price moves, this
    // stops the test before seven cases fail for the same reason.
    ASSERT_EQ(star->GetPlayerPriceForTrade(), 40);
    star->ListSeasonWars = {3, 3, 3};
    star->CurrentContract = std::make_shared<SportsContract>(1, 20, false, false);
    club.AddNewPlayer(star, false);
    // More than enough for any of the offers, so it is the club's strategy that decides and not
    // its purse.
    club.SetTeamMoney(300);
    const LeagueRules& rules = Sport::Current().GetRules({});
    using Club = SportsTeam;
    // Strategy, whether the club is rebuilding, his age and the money he is offered, where 0
    // stands for no offer. A rebuilding club still pays 40 for a man of 29 and nothing for one of
    // 30.
    for (const auto& [economy, isRebuilding, age, money] : {std::tuple(Club::ECONOMY_STRATEGY_REGULAR, false, 30, 40), {Club::ECONOMY_STRATEGY_RESTRICTIVE, false, 30, 32},
                                                            {Club::ECONOMY_STRATEGY_VERY_RESTRICTIVE, false, 30, 24}, {Club::ECONOMY_STRATEGY_SABERMETRICS, false, 30, 14},
                                                            {Club::ECONOMY_STRATEGY_NEGOTIATE, false, 30, 32}, {Club::ECONOMY_STRATEGY_REGULAR, true, 29, 40},
                                                            {Club::ECONOMY_STRATEGY_REGULAR, true, 30, 0}}) {
        SCOPED_TRACE(testing::Message() << economy << " " << age);
        club.EconomyStrategy = economy, club.EconomyIsRebuilding = isRebuilding;
        star->Age = age;
        // Without this the offer of the case before would still be the first in the list, and that
        // one is compared.
        star->ListOfferedContract.clear();
        club.OffersExtensionToBestPlayers(rules);
        EXPECT_EQ(star->ListOfferedContract.empty() ? 0 : star->ListOfferedContract[0]->money, money);
    }
}

// What next year's payroll has no room for isn't signed.
TEST_F(BaseballSeasonTest, AnExtensionHasToFitIntoNextYear) {
    const auto season = FoundBaseballLeague();
    auto& club = *season->ListTeams[1];
    const auto player = club.listBatters[0];
    player->CurrentContract = std::make_shared<SportsContract>(1, 30, false, false);
    const double price = player->GetPlayerPriceForTrade() + 1;
    // The refusal comes first, because a signed NextContract would stay with him for the second
    // turn.
    for (const bool canPay : {false, true}) {
        // The flag takes off one when the club can't pay. With a payroll of 100 for next year and
        // a price of 20 it has 119 and is refused, then 120, which is just enough.
        club.SetTeamMoney(club.nextYearPayroll() + price - !canPay);
        player->ListOfferedContract = {std::make_shared<SportsContract>(1, price, true, false, club.Id)};
        season->ManageContractOffers(LeagueServices::Current());
        EXPECT_EQ(player->NextContract != nullptr, canPay);
        // The offer is gone in both cases, so a refused one doesn't wait for better times.
        EXPECT_TRUE(player->ListOfferedContract.empty());
    }
}

// With two offers on the table a man of average price signs, unless the league is a hard one: there he waits for three weeks.
TEST_F(BaseballSeasonTest, OnHardClubsHaveToOutbidEachOther) {
    constexpr int AVERAGE = 4;
    const auto season = FoundBaseballLeague();
    season->IsOffseason = true;
    for (const auto& [isHard, day, waits] : {std::tuple(true, 21, true), std::tuple(true, 22, false), std::tuple(false, 15, false)}) {
        SCOPED_TRACE(day);
        season->SeasonConfig->IsHardMode = isHard, season->OffseasonDay = day;
        const auto players = season->GetFreeAgentsTeam()->GetListAllPlayers();
        // Takes the free agent whose price is closest to the average. He is looked for in each
        // turn, since the man of the turn before may have signed.
        const auto player = *std::ranges::min_element(players, {}, [](auto& one) { return std::abs(one->GetPlayerPriceForTrade() - AVERAGE); });
        const double price = player->GetPlayerPriceForTrade();
        // The clubs bid one and two above his price and have money enough, so neither offer fails
        // for want of it.
        for (const int club : {1, 2}) {
            season->ListTeams[club]->SetTeamMoney(300);
            player->ListOfferedContract.push_back(std::make_shared<SportsContract>(1, price + club, false, false, season->ListTeams[club]->Id));
        }
        season->ManageContractOffers(LeagueServices::Current());
        EXPECT_EQ(player->CurrentContract == nullptr, waits);
        // Who waits asks for three more than the better bid: at a price of 4 he has offers of 5
        // and 6 and wants 9. Once he has signed he asks for nothing.
        EXPECT_EQ(player->MinAskedPriceForContract, waits ? price + 5 : 0);
    }
}
