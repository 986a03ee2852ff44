/*
 * Covers the kitchen with its chef show, the monuments, the expeditions with their museum, and the
 * names on won cups. The tests drive the stadium, souvenir and expedition engines directly, and
 * set points, money, days and the clock by hand to reach the limits they check. The engines
 * outlive a restart but season and club objects are replaced by it, so tests that go on with them
 * fetch them again.
 */
#include "BaseballTest.h"

#include "Clock.h"
#include "ExpeditionEngine.h"
#include "PlayerProfile.h"
#include "RandomEvents.h"
#include "SouvenirEngine.h"
#include "StadiumEngine.h"
#include "TimeUtils.h"

#include <set>

// What only baseball's grounds have: a kitchen, monuments, a museum.
class GroundTest : public BaseballTest {
protected:
    StadiumEngine& engine = StadiumEngine::GetInstance();
    std::shared_ptr<BaseballSeason> season = FoundBaseballLeague();
    std::shared_ptr<SportsTeam> club = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());
    // Looked up at each call, so no reference from before a restart is used.
    Stadium& ground() { return *engine.StadiumContainer.GetStadiumByTeamId(club->Id); }
};

TEST_F(GroundTest, AChefIsHiredAndWinsOrLosesTheShow) {
    club->TrainingPoints = 5000;
    // A copy, as hiring removes him from the list, and his price and id are still needed.
    const StadiumChef wanted = engine.GetListAvailableChefs()[1];
    ASSERT_TRUE(engine.RecruitChef(*club, wanted.Id));
    EXPECT_EQ(club->TrainingPoints, 5000 - wanted.GetPrice(750));
    EXPECT_FALSE(engine.RecruitChef(*club, wanted.Id)) << "who is hired has left the market";
    EXPECT_TRUE(std::ranges::all_of(engine.StadiumContainer.GetListStadiums(), [](auto& stadium) { return stadium.Chef.has_value(); }));

    season->CurrentDay = 7;
    // Also a copy: raising SeasonsCount below affects only the profile handed to the engine, not
    // the stored one.
    PlayerProfile coach = *DataContainer::Instance().GetPlayer();
    engine.ManageChefChallenge(*season, coach);
    EXPECT_FALSE(engine.IsChefChallengeAvailable(*season, club->Id)) << "nobody knows a new coach's kitchen";
    coach.SeasonsCount = 2;
    engine.ManageChefChallenge(*season, coach);
    ASSERT_TRUE(engine.IsChefChallengeAvailable(*season, club->Id));

    engine.StartChefChallenge(club->Id);
    std::vector<std::size_t> left;
    while (!engine.StadiumContainer.GetChefChallenge()->IsFinished()) {
        RestartProgram();                       // a round goes on where it was left, with the same dishes on offer
        const auto& show = *engine.StadiumContainer.GetChefChallenge();
        // Counted before the round is played. Two leave each time, which gives 10, 8, 6, 4 and 2
        // in five rounds.
        left.push_back(show.ListRemainingParticipants.size());
        // The club may be out of the show or have nothing to choose from, but the round still has
        // to be graded before it can end.
        engine.OnMealPickedByCoach(show.ListOfferedMeals.empty() ? "" : show.ListOfferedMeals[0], club->Id);
        ASSERT_TRUE(engine.StadiumContainer.GetChefChallenge()->IsGraded());
        engine.EndCurrentRound();
    }
    EXPECT_EQ(left, (std::vector<std::size_t>{10, 8, 6, 4, 2}));

    season = std::dynamic_pointer_cast<BaseballSeason>(DataContainer::Instance().GetSeason());
    // The id is read from the old club object before the new one takes its place.
    club = season->GetTeamById(club->Id);
    const auto& data = engine.StadiumData.StadiumChefData;
    // Asked before the show is closed, because it decides which of the two rewards is due.
    const bool hasWon = engine.StadiumContainer.GetChefChallenge()->IsRemaining(club->Id);
    const int before = club->TrainingPoints;
    EXPECT_TRUE(engine.CloseChefShow(*club));
    EXPECT_EQ(club->TrainingPoints - before, hasWon ? data.ShowRewardTp : data.ShowRewardFinalLossTp);
    EXPECT_FALSE(engine.IsChefChallengeAvailable(*season, club->Id)) << "once a season";
}

TEST_F(GroundTest, EachIngredientIsInThreeDishes) {
    // Relies on the ingredients being numbered without gaps from 0 to Marshmallow. One added after
    // that would not be covered.
    for (int ingredient = 0; ingredient <= int(FoodIngredient::Marshmallow); ++ingredient)
        EXPECT_EQ(engine.GetListAvailableMealsForTheme(FoodIngredient(ingredient)).size(), 3) << ingredient;
}

TEST_F(GroundTest, NoPitcherTakesUpTheOldBat) {
    const auto& events = RandomEvents::GetInstance();
    // The player is drawn at random, so a single event would prove little.
    for (int i = 0; i < 50; ++i) {
        const auto event = events.PrepareRandomEvent(*events.GetEventById("old-bat"), *DataContainer::Instance().GetPlayer(), *season, *club);
        EXPECT_FALSE(dynamic_cast<BaseballPlayer&>(*event->SelectedPlayer).IsPitcher());
    }
}

TEST_F(GroundTest, AMonumentIsPaidOnceAndTakesADay) {
    const auto player = club->GetListAllPlayers()[0];
    player->Nickname = "The Gate";
    // The title is what yields the one souvenir the monument is built from.
    player->AddTitle(BaseballPlayer::TITLE_MVP);
    const auto& souvenirs = SouvenirEngine::GetInstance().GetListSouvenirs();
    ASSERT_EQ(souvenirs.size(), 1);

    const float price = engine.StadiumData.GetSouvenirMetadataByType(Souvenir::MVP)->Price;
    // Gives the monument, or null if it can't be built.
    const auto build = [&] { return engine.BuildSouvenir(*season, ground(), souvenirs[0], StadiumSouvenir::CenterField, StadiumSouvenir::Statue); };
    // One short of the price is refused, and a little more than the price is accepted.
    ground().Money = price - 1;
    EXPECT_FALSE(build());
    ground().Money = price + 5;
    const auto* monument = build();
    ASSERT_TRUE(monument);
    EXPECT_TRUE(monument->Description.contains(player->Name)) << qPrintable(monument->Description);
    // The description is made from a template, and none of its placeholders may be left in the
    // text.
    for (const char* token : {"NAME", "POSITION", "SECTION", "<p>", "OWN"}) EXPECT_FALSE(monument->Description.contains(token)) << qPrintable(monument->Description);
    // Plenty of money, so the second refusal can only come from the monument under construction.
    ground().Money = 10'000;
    EXPECT_FALSE(build()) << "one at a time";
    // The amount is set by hand and saved, so the check after the restart shows that stored money
    // comes back unchanged.
    ground().Money = 5;
    engine.StadiumContainer.SaveListStadiums();

    RestartProgram();
    EXPECT_EQ(ground().Money, 5);
    EXPECT_TRUE(engine.GetCurrentlyBuildingSouvenir());
    Clock::Advance(qint64(TimeUtils::DAY_MS) + 1);
    EXPECT_FALSE(engine.GetCurrentlyBuildingSouvenir());
    // Now the clock stands long before building began, and a finished monument must not turn into
    // an unfinished one.
    Clock::Advance(-100 * qint64(TimeUtils::DAY_MS));
    EXPECT_FALSE(engine.GetCurrentlyBuildingSouvenir()) << "nor after a wrong clock";
}

TEST_F(GroundTest, ExpeditionsComeHomeOrDont) {
    auto& expeditions = ExpeditionEngine::GetInstance();
    int home = 0, failed = 0;
    std::set<QString> finds;
    for (int i = 0; i < 60; ++i) {
        club->TrainingPoints = 2000;
        std::set<QString> towns, promises;
        for (auto& offered : expeditions.GetAvailableListExpeditions()) {
            EXPECT_TRUE(towns.insert(offered.City).second);
            // Without the town's name, the same mystery offered in two towns becomes the same
            // text, and the insertion fails.
            EXPECT_TRUE(promises.insert(QString(offered.Name).remove(offered.City)).second) << "the same mystery twice";
        }
        const Expedition offer = expeditions.GetAvailableListExpeditions()[0];
        ASSERT_TRUE(expeditions.StartExpedition(*club, offer.Id, BudgetLevel::Medium));
        // A medium budget costs 300 of the 2000 points.
        EXPECT_EQ(club->TrainingPoints, 1700);
        EXPECT_FALSE(expeditions.StartExpedition(*club, offer.Id, BudgetLevel::Low)) << "one at a time";
        while (expeditions.GetCurrentExpedition()) {
            expeditions.OnGameEnd();
            // Even runs take the first choice of a story and odd runs the second, so both are
            // tried.
            if (expeditions.GetCurrentStory()) expeditions.PlayStoryChoice(i % 2);
            // An expedition ends by being finished or by the death of its crew, and
            // FinishExpedition tells which counts as home. It also clears the current one, which
            // ends the loop.
            if (const auto* now = expeditions.GetCurrentExpedition(); now->IsFinished() || now->IsDead()) ++(expeditions.FinishExpedition() ? home : failed);
        }
    }
    EXPECT_GT(home, 30);
    EXPECT_EQ(home + failed, 60);
    auto& crew = expeditions.GetExpeditionCrew();
    EXPECT_EQ(crew.ExpeditionsFinished, home);
    ASSERT_GT(crew.ListArtefactIds.size(), 12);
    for (auto& find : crew.ListArtefactIds) EXPECT_TRUE(finds.insert(find).second) << "each is found once";

    // Every find is put on show in turn, but the museum stops at its maximum. More than 12 finds
    // are demanded above, so there is enough to choose from.
    for (auto& find : crew.ListArtefactIds) expeditions.DisplayOrHideArtefact(find);
    EXPECT_EQ(int(crew.ListExposedArtefactIds.size()), expeditions.ExpeditionsData.MaxExposedArtefacts);
    EXPECT_GE(expeditions.GetMuseumAttractiveness(), 12);
}

// Its coach may leave it, and it may change its name. Older games know only which club it was.
TEST_F(GroundTest, ACupStaysTheClubsThatHasWonIt) {
    const auto league = FoundLeague(GameType::Baseball);
    const auto clubs = league->GetListTeams();
    const QString winner = clubs[0]->ToString();
    auto& souvenirs = SouvenirEngine::GetInstance();
    // The same cup twice, first with the club's id alone and then with its name as well.
    souvenirs.AddSouvenir(Souvenir::CUP, clubs[0]->Id);
    souvenirs.AddSouvenir(Souvenir::CUP, clubs[0]->Id, winner);
    // The user now coaches another club, so the name has to come from the souvenir and not from
    // his present team.
    DataContainer::Instance().GetPlayer()->TeamId = clubs[1]->Id;
    for (auto& souvenir : souvenirs.GetListSouvenirs()) EXPECT_EQ(StadiumEngine::GetSouvenirName(*league, souvenir), winner);
    clubs[0]->Name = "Newcomers";
    // Only the cup that carries a name is asked after the renaming.
    EXPECT_EQ(StadiumEngine::GetSouvenirName(*league, souvenirs.GetListSouvenirs().back()), winner);
}
