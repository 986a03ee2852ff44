/*
 * Checks the economy of stadiums: what a home match brings in, what shops and extensions cost, and
 * how a ground grows over the years. The first tests hand a Stadium made on the spot to the engine
 * and compare exact numbers. Later ones play a real league through VoEngine and look at the
 * grounds in the engine's StadiumContainer, also after a restart. The last runs many years of home
 * matches without a league, to see that prices and income fit together.
 */
#include "StadiumEngine.h"
#include "DataContainer.h"
#include "GameTest.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "PostmanMessage.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "VoEngine.h"

#include <map>

class StadiumEngineTest : public GameTest {
protected:
    // One engine shared by the whole program, so stadiums put into its container are still there
    // after a test unless something clears them.
    StadiumEngine& engine = StadiumEngine::GetInstance();
    // Takes the letters of direct engine calls in tests that don't read any.
    IPostmanEngine nobody;

    // The id must exist, because the result of find is dereferenced without a check.
    const StadiumShop& Shop(int id) const { return *std::ranges::find(engine.StadiumData.ListShops, id, &StadiumShop::Id); }

    // Ids of so many shops of a level, or of decorations.
    std::vector<int> Ids(int count, int level, bool isDecoration = false) const {
        // Takes them in the order of the data and returns fewer if there aren't enough. For
        // decorations the level is ignored.
        std::vector<int> ids;
        for (auto& shop : engine.StadiumData.ListShops)
            if (int(ids.size()) < count && shop.IsDecoration() == isDecoration && (isDecoration || shop.Level == level)) ids.push_back(shop.Id);
        return ids;
    }
};

TEST_F(StadiumEngineTest, AHomeMatchFillsStandsAndTill) {
    const StadiumEvent concert{.Bonus = 4};
    const StadiumEngine::HomeGame game{.HomeTeamFans = 50, .VisitorTeamFans = 50};
    // Changes a copy, so each variant differs from the ordinary match in one thing only.
    const auto with = [&](auto change) { auto changed = game; change(changed); return changed; };
    const auto rivals = with([](auto& g) { g.IsRivalryOrPlayoffs = true; });
    const auto winners = with([](auto& g) { g.Streak = 9; }), losers = with([](auto& g) { g.Streak = -3; });
    // For two levels and a fountain, (5 + 30 + 1.5) × 1.1 gives 40.15. The guest raises only the
    // 35 from shops, so (38.5 + 1.5) × 1.1 is about 44. His factor is written as a float on
    // purpose: 1.1f differs from 1.1 by some 2e-8, and times 35 that is more than the tolerance of
    // 1e-9.
    const struct {
        const char* what;
        Stadium stadium;
        StadiumEngine::HomeGame game;
        int attendance;
        double money;
    } CASES[] = {
        {"a new ground", {}, game, 9'800, 1},
        {"rivals", {}, rivals, 13'800, 1},
        {"a long run of wins", {.ListShops = Ids(4, 0)}, winners, 15'200, 10.5},
        {"three lost in a row", {.ListShops = Ids(4, 0)}, losers, 7'200, 9.7},
        {"nobody's favourites", {.SeasonTicketHolders = 0}, {}, 7'000, 1},
        {"a concert", {.ListShops = Ids(4, 0), .UpcomingEvent = concert}, game, 14'200, 10.4},
        {"shops of two levels and a fountain", {.Size = 1, .ListShops = {1, 2, 21, 57}}, game, 10'500, (2 * 2.5 + 30 + 1.5) * 1.1},
        {"a guest with whom everybody buys, but no fountain", {.Size = 1, .ListShops = {1, 2, 21, 57}, .StadiumGuestId = "guest9"}, game, 10'500, ((2 * 2.5 + 30) * 1.1f + 1.5) * 1.1},
        {"a sold-out arena", {.Size = 4, .ListShops = Ids(6, 4), .UpcomingEvent = StadiumEvent{.Bonus = 60}}, game, 60'000, 48'000 * 2.0},
    };
    for (auto& [what, stadium, match, attendance, money] : CASES) {
        // Played on a copy, because the match uses up the event and the original is still needed
        // to tell whether there was one.
        Stadium played = stadium;
        // Set for every case to show that a match ends the building work.
        played.IsBuilding = true;
        EXPECT_NEAR(engine.OnGameEnded(played, match, nobody), money, 1e-9) << what;
        EXPECT_EQ(played.ListSeasonAttendances, std::vector{attendance}) << what;
        // A new stadium starts with 7, and what OnGameEnded returns must be exactly what it adds.
        EXPECT_NEAR(played.Money, 7 + money, 1e-9) << what;
        EXPECT_FALSE(played.IsBuilding || played.UpcomingEvent) << what;
        EXPECT_EQ(played.LastEvent.has_value(), stadium.UpcomingEvent.has_value()) << what;
    }

    // The upper limit is a tenth more than the 9'800 of the ordinary match.
    Stadium cheap{.TicketsPrice = Stadium::StadiumPrice::LOW};
    engine.OnGameEnded(cheap, game, nobody);
    EXPECT_TRUE(cheap.ListSeasonAttendances[0] > 9'800 && cheap.ListSeasonAttendances[0] <= 10'780) << "low prices bring more people";
}

TEST_F(StadiumEngineTest, EachShopMakesTheNextOfItsKindDearer) {
    Stadium stadium{.Size = 1, .Money = 100};
    EXPECT_EQ(engine.GetShopPrice(stadium, Shop(1)), 5);
    EXPECT_EQ(engine.GetShopExtraSpotPrice(stadium), 30);
    stadium.BuildShop(Shop(1), 5);
    // The second call must change nothing: the shop is listed once, and only one payment of 5
    // leaves 95.
    stadium.BuildShop(Shop(1), 5);
    EXPECT_EQ(stadium.ListShops, std::vector{1}) << "a shop stands only once";
    EXPECT_EQ(stadium.Money, 95);
    // One shop of this level stands already, so the price is 5 × 1.25. Shops of other levels and
    // decorations aren't affected by it.
    EXPECT_EQ(engine.GetShopPrice(stadium, Shop(2)), 6.25);
    EXPECT_EQ(engine.GetShopPrice(stadium, Shop(21)), 60) << "another level";
    EXPECT_EQ(engine.GetShopPrice(stadium, Shop(57)), 4) << "a decoration";

    // Exactly the price of a spot, which isn't enough: the purchase must leave something over.
    stadium.Money = 30;
    EXPECT_FALSE(engine.BuyExtraSpot(stadium)) << "one never spends the last coin on room";
    stadium.Money = 1'000;
    for (int spot = 0; spot < Stadium::MAX_EXTRA_SPOTS; ++spot) EXPECT_TRUE(engine.BuyExtraSpot(stadium));
    EXPECT_FALSE(engine.BuyExtraSpot(stadium));
    // All extra spots together took 150, and the refused purchase nothing.
    EXPECT_EQ(stadium.Money, 850);
    EXPECT_EQ(stadium.GetMaxShopsCount(), 25);
}

TEST_F(StadiumEngineTest, AnExtensionClearsTheOldShopsAndKeepsWhatIsBeautiful) {
    // One coin short of the 700 that an extension costs. The call then does nothing and reports no
    // error, so the size is what tells.
    Stadium stadium{.Money = 699, .UnlockedShopsSpots = 3, .IsBuilding = true, .ListShops = {1, 57, 2, 58}, .ListFoodItems = {5}};
    stadium.BuildExtension(engine.StadiumData);
    EXPECT_EQ(stadium.Size, 0);
    // Only the money is changed, so everything else is still there for the extension to clear.
    // Shops 1 and 2 go; the decorations 57 and 58 stay in their order.
    stadium.Money = 701;
    stadium.BuildExtension(engine.StadiumData);
    EXPECT_EQ(stadium.Size, 1);
    EXPECT_EQ(stadium.Money, 1);
    EXPECT_EQ(stadium.ListShops, (std::vector{57, 58}));
    EXPECT_TRUE(stadium.ListFoodItems.empty() && stadium.UnlockedShopsSpots == 0 && !stadium.IsBuilding);
}

TEST_F(StadiumEngineTest, PeopleLikeWhatIsInFashionAndTireOfLastYearsMenu) {
    Stadium stadium{.ListFoodItems = {34, 35}, .TrendyFood = FoodCategory::Cookies, .UntrendyFood = FoodCategory::Pastas};
    // Each dish is cut to a whole number before adding: 6.25 counts as 6.
    EXPECT_EQ(engine.GetFanPoints(stadium), 3 + 6);          // 4 × 0.75 and 5 × 1.25
    stadium.ListLassitudeFoodItems = {35};
    // Being on last year's menu takes the factor of dish 35 from 1.25 down to 1.15. 3.75 and 5.75
    // count as 3 and 5, which makes 8; cutting only the sum of 9.5 would give 9.
    EXPECT_EQ(engine.GetFamilyPoints(stadium), 3 + 5);       // 5 × 0.75 and 5 × 1.15
}

TEST_F(StadiumEngineTest, EveryClubOfALeagueHasAGround) {
    const auto league = FoundLeague();
    // A reference into the engine, which stays good over the restarts below while the list inside
    // is loaded anew.
    auto& stadiums = engine.StadiumContainer;
    ASSERT_EQ(stadiums.GetListStadiums().size(), 20u);
    EXPECT_EQ(stadiums.GetStadiumByTeamId(league->ListTeams[0]->Id)->Name, "Lamplighters Stadium");
    EXPECT_FALSE(stadiums.GetStadiumByTeamId("nobody"));

    // A game from before there were any.
    DataContainer::Instance().DataSaver->Delete("PREFS_STADIUMS", true);
    RestartProgram();
    EXPECT_TRUE(stadiums.GetListStadiums().empty());
    // Loading an old game has to create the missing grounds. The restart after it shows that they
    // were also saved and not just kept in memory.
    VoEngine::OnGameSaveLoaded();
    RestartProgram();
    EXPECT_EQ(stadiums.GetListStadiums().size(), 20u);

    const auto arcade = std::make_shared<SoccerSeasonConfig>();
    // In this mode clubs have no grounds, and loading the game mustn't add any either.
    arcade->SpecialSelectedGameMode = SeasonConfig::Arcade;
    FoundLeague(arcade);
    VoEngine::OnGameSaveLoaded();
    EXPECT_TRUE(stadiums.GetListStadiums().empty());
}

TEST_F(StadiumEngineTest, AYearBringsCrowdsMoneyAndAwards) {
    Season::HasAssistant = true;
    const auto league = FoundLeague();
    const QString club = league->ListTeams[0]->Id;
    auto& stadiums = engine.StadiumContainer;
    const auto hosts = league->GetHostOfLegendsContest();
    const auto* host = stadiums.GetStadiumByTeamId(hosts->Id);
    league->RenameTeam(*hosts, "Lower Marsh", "Herons");        // which changes nothing
    while (league->CurrentDay < 40) {
        // Both values are read before the day is finished, as that moves CurrentDay on and may add
        // earnings.
        const auto takings = host->ListSeasonEarnings.size();
        const bool isContest = league->CurrentDay == 11;
        VoEngine::FinishGameDay(*league, false);
        if (!isContest) continue;
        EXPECT_GE(host->Money, 100) << "for the contest";
        // The club may have had a home match of its own that day, so one new entry is fine; a
        // second would come from the contest.
        EXPECT_LE(host->ListSeasonEarnings.size(), takings + 1) << "which is no match";
    }

    std::size_t awards = 0, matches = 0;
    for (auto& stadium : stadiums.GetListStadiums()) {
        matches += stadium.ListSeasonAttendances.size();
        // Holds for every club, so those run by the computer must build as well.
        EXPECT_GE(engine.CountShops(stadium), 4) << qPrintable(stadium.Name);
        awards += stadium.ListAwards.size();
    }
    // Each match is counted only at the home ground: 20 clubs with 40 matches each make 400, not
    // 800.
    EXPECT_EQ(matches, 20u * 40 / 2);
    EXPECT_EQ(awards, 3u) << "nobody has shops worth one yet";
    const auto letters = DataContainer::Instance().GetPostmanEngine().GetListAllMessages();
    // The letter leads to the article by its tagId, and the article must name the club ground with
    // the highest attendance.
    const auto letter = std::ranges::find(letters, "Ballpark Awards", &PostmanMessage::tag);
    ASSERT_TRUE(letter != letters.end());
    const auto article = DataContainer::Instance().GetTavrelEngine().GetArticleById(letter->tagId);
    ASSERT_TRUE(article);
    EXPECT_TRUE(article->Content.contains(engine.GetRanking(StadiumEngine::ATTENDANCE)[0]->Name)) << qPrintable(article->Content);

    while (!league->IsSeasonComplete()) VoEngine::FinishGameDay(*league, false);
    // A copy from before the new season, which clears the year's figures and makes this menu the
    // one people are tired of.
    const auto menu = stadiums.GetStadiumByTeamId(club)->ListFoodItems;
    VoEngine::StartNextSeason(*league, *league->ListTeams[0]);
    RestartProgram();
    // Looked up again, because the restart has loaded the stadiums anew and older pointers no
    // longer count.
    const auto* stadium = stadiums.GetStadiumByTeamId(club);
    EXPECT_TRUE(stadium->ListSeasonAttendances.empty() && stadium->ListSeasonEarnings.empty() && stadium->FoodFansPoints == 0);
    EXPECT_EQ(stadium->ListLassitudeFoodItems, menu);
}

// The prices of shops and events are made for these years.
TEST_F(StadiumEngineTest, WhoBuysWhateverHeCanPayPlaysInAnArenaAfterFourteenYears) {
    constexpr int GROUNDS = 60, YEARS = 20, HOME_MATCHES = 21;
    // For each size, the years in which a ground grew out of it.
    std::map<int, std::vector<int>> extensions;
    // Grounds with default values and no league around them; sixty give a steadier median than
    // one.
    engine.StadiumContainer.GetListStadiums().resize(GROUNDS);
    for (int year = 1; year <= YEARS; ++year) {
        for (auto& stadium : engine.StadiumContainer.GetListStadiums()) {
            const int size = stadium.Size;
            for (int match = 0; match < HOME_MATCHES; ++match)
                engine.OnGameEnded(stadium, {.HomeTeamFans = 50, .VisitorTeamFans = 50, .ShouldBuild = true}, nobody);
            // A ground can grow more than once in a year. From size 0 to 2 in year 3, it enters a
            // 3 for both size 0 and size 1.
            for (int built = size; built < stadium.Size; ++built) extensions[built].push_back(year);
        }
        engine.OnSeasonEnded("nobody");
    }
    // First and last year allowed for the median of each extension, both included. There must be a
    // row for every size below MAX_SIZE.
    constexpr int MEDIANS[][2] = {{2, 4}, {4, 7}, {9, 12}, {12, 16}};
    for (int size = 0; size < Stadium::MAX_SIZE; ++size) {
        auto& years = extensions[size];
        // Every ground must have made this extension within the twenty years. It also makes sure
        // that the index of the median exists.
        ASSERT_EQ(years.size(), std::size_t(GROUNDS)) << size;
        std::ranges::sort(years);
        // Needs the sorted list. Of sixty values it takes the one at index 30, the upper of the
        // two in the middle.
        const int median = years[GROUNDS / 2];
        EXPECT_TRUE(median >= MEDIANS[size][0] && median <= MEDIANS[size][1]) << "extension " << size + 1 << " in year " << median;
    }
    // Takes the sixty grounds out of the shared engine, so that they don't turn up in a later
    // test.
    engine.StadiumContainer.RestartGame();
}
