/*
 * Runs the player's club through years at the head of a university and checks offers, budgets,
 * reputation and dismissal. The longer tests found a league, take over a university by its id,
 * then repeat a round of Decide and PlayYear: the budget has to be in before the ranking that
 * closes the year. State lives in the engine and data container singletons, so the static helpers
 * look it up at every call, and a RestartProgram in the middle of a run shows whether it was
 * saved.
 */
#include "BaseballTest.h"

#include "BasePostmanEngine.h"
#include "CommonDraftEngine.h"
#include "GameSave.h"
#include "LeagueServices.h"
#include "MinorTeam.h"
#include "Sport.h"
#include "UniversityEngine.h"

class UniversityTest : public BaseballTest {
protected:
    static constexpr int WEAKEST = 19;

    static UniversityEngine& Engine() { return UniversityEngine::GetInstance(); }
    // A season must exist before League, Club, TakeOver or Decide is called, since the pointers
    // are dereferenced directly; hence FoundBaseballLeague comes first in the tests that use them.
    static Season& League() { return *DataContainer::Instance().GetSeason(); }
    static SportsTeam& Club() { return *League().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    static void TakeOver(int university) { Engine().CoachTakesOwnership(Club(), university, DataContainer::Instance().GetPersonaEngine()); }
    static void Decide(const MyUniversityBudget& budget) { Engine().SetMyUniversityBudget(budget, Club(), LeagueServices::Current()); }

    // From one ranking to the next; the clubs forget whom they have drafted.
    static void PlayYear() {
        std::vector<SportsTeam::PlayerList> squads;
        // Squads are matched to their clubs again by position, so GetListTeams must give the same
        // order before and after the draft.
        for (auto& team : League().GetListTeams()) squads.push_back(team->GetListAllPlayers());
        Sport::Current().MakeDraftEngine()->HoldDraft(League(), LeagueServices::Current());
        for (int i = 0; auto& team : League().GetListTeams()) team->SetListAllPlayers(squads[i++]);
        Engine().GenerateUniversitiesRanking(Club(), {"Odric"}, DataContainer::Instance().GetPostmanEngine());
    }

    template <class Item> static void Spend(MyUniversityBudget& budget, std::vector<const Item*>& chosen, const Item* item) {
        // CanPay judges a whole budget, so the item is put in first and taken out again if
        // refused. For that, chosen must be a list inside the same budget. What was accepted
        // earlier stays, which makes the order of the offers a priority.
        chosen.push_back(item);
        if (!Engine().GetMyUniversityData()->CanPay(budget)) chosen.pop_back();
    }

    // Everything that is useful and can be paid, then something for next year, something to build with and, later on, players.
    static MyUniversityBudget PlanWell() {
        const auto& mine = *Engine().GetMyUniversityData();
        const auto [policies, buildings] = Engine().GetMyUniversityOffers();
        MyUniversityBudget budget;
        for (auto* building : buildings) Spend(budget, budget.Buildings, building);
        for (auto* policy : policies)
            if (policy->Price > 0 && policy->Type != MyUniversityPolicy::FireCoach) Spend(budget, budget.Policies, policy);
        // The steps add up to what is left after the purchases. With 9 points left and
        // ScholarYearsSpent 5, players get 9 / 2 = 4, building (9 - 4 + 1) / 2 = 3 and next year
        // the remaining 2. The added 1 gives a spare point to building in odd years; in even ones
        // it goes to next year.
        const int left = mine.CollegePoints - budget.GetCollegePoints(), players = mine.ScholarYearsSpent < 4 ? 0 : left / 2;
        const int toBuildWith = (left - players + mine.ScholarYearsSpent % 2) / 2;
        budget.Steps = {left - players - toBuildWith, players, 0, toBuildWith};
        return budget;
    }

    // Whatever brings points at once, and nothing for anybody.
    static MyUniversityBudget PlanBadly() {
        MyUniversityBudget budget;
        for (auto* policy : Engine().GetMyUniversityOffers().first)
            if (policy->Price < 0) budget.Policies.push_back(policy);
        return budget;
    }
};

TEST_F(UniversityTest, ADismissedFriendMayCoachTheAffiliate) {
    FoundBaseballLeague();
    for (int year = 0; year < 10; ++year) {
        // Set again in each round, so that every ranking starts from best friends, whatever the
        // last one changed. One coach in ten years is enough.
        for (auto& university : Engine().GetListUniversities()) university.SetFriendship(UniversityData::BEST_FRIEND);
        Engine().GenerateUniversitiesRanking(Club(), {"Odric"}, DataContainer::Instance().GetPostmanEngine());
    }
    const auto& coaches = DataContainer::Instance().GetMinorTeam()->GetListAvailableCoaches(false);
    EXPECT_TRUE(std::ranges::any_of(coaches, [](auto& coach) { return coach.Bio.contains("is a former coach from"); }));
}

TEST_F(UniversityTest, TeachesTheSameUnderAnotherCoach) {
    FoundBaseballLeague();
    const auto list = [] {
        std::vector<std::pair<int, int>> specialties;
        for (auto& university : Engine().GetListUniversities()) specialties.emplace_back(university.FirstStrategy, university.SecondStrategy);
        return specialties;
    };
    // The pairs are compared in list order, so the universities must also keep their places in
    // GetListUniversities, whatever the rankings do.
    const auto before = list();
    for (int year = 0; year < 5; ++year) Engine().GenerateUniversitiesRanking(Club(), {"Odric"}, DataContainer::Instance().GetPostmanEngine());
    EXPECT_EQ(list(), before);
}

// Ten years from the last place, several times: chance has its say in each of them.
TEST_F(UniversityTest, RisesWhenItIsRunWell) {
    constexpr int GAMES = 18, YEARS = 10, COMPARED = 3;
    double places = 0, drafted = 0, reputation = 0;
    for (int game = 0; game < GAMES; ++game) {
        FoundBaseballLeague();
        TakeOver(WEAKEST);
        for (int year = 0; year < YEARS && Engine().IsManagingUniversity(); ++year) {
            // The result is dropped: the call is there to have the offers drawn up before
            // ListAvailablePolicies is copied. The copy outlives the restart.
            Engine().GetMyUniversityOffers();
            const auto offered = Engine().GetMyUniversityData()->ListAvailablePolicies;
            // The restart falls in another year from game to game: games 0 to 9 try years 0 to 9,
            // games 10 to 17 years 0 to 7 again.
            if (year == game % YEARS) RestartProgram();
            EXPECT_EQ(Engine().GetMyUniversityData()->ListAvailablePolicies, offered) << "a restart must bring no others";
            Decide(PlanWell());
            PlayYear();
        }
        const auto& years = Engine().GetMyUniversityData()->ListYears;
        for (int i = 0; i < COMPARED; ++i) {
            // Three early years are set against three late ones, so that one lucky year weighs
            // less. A lower ranking is better, hence first minus last: from 19 to 15 is a gain of
            // 4.
            const auto &first = years[i], &last = years[years.size() - 1 - i];
            places += first.Ranking - last.Ranking, drafted += last.DraftedPlayers - first.DraftedPlayers, reputation += last.Reputation - first.Reputation;
        }
    }
    // The sums hold 18 * 3 = 54 differences, so places must exceed 108 in total and the other two
    // 54.
    EXPECT_GT(places / GAMES / COMPARED, 2);
    EXPECT_GT(drafted / GAMES / COMPARED, 1);
    EXPECT_GT(reputation / GAMES / COMPARED, 1);
}

// Sooner or later, also whoever never looks at the budget.
TEST_F(UniversityTest, PartsWithTheCareless) {
    constexpr int VERY_LONG = 1000;
    // The first round hands in a budget from PlanBadly, the second leaves it unmade; both must end
    // in dismissal.
    for (const bool decides : {true, false}) {
        FoundBaseballLeague();
        Club().OverallWins = 100;
        TakeOver(WEAKEST);
        int year = 0;
        for (; year < VERY_LONG && Engine().IsManagingUniversity(); ++year) {
            if (year % 5 == 4) RestartProgram();
            if (decides) Decide(PlanBadly());
            // Asked again because Decide may already have ended the job.
            if (Engine().IsManagingUniversity()) PlayYear();
        }
        ASSERT_LT(year, VERY_LONG);
        EXPECT_EQ(DataContainer::Instance().GetPostmanEngine().GetListAllMessages().back().tagId, QString::number(WEAKEST));
        RestartProgram();
        EXPECT_FALSE(Engine().IsManagingUniversity());
        EXPECT_FALSE(Engine().CanTakeOwnership(*Engine().GetUniversityById(WEAKEST), Club())) << "it has seen enough of him";
        const auto ranked = Engine().GetRankedListUniversities();
        // Another university must still accept him: the one at index 19 of the ranking, or at 18
        // if the one that dismissed him stands last.
        EXPECT_TRUE(Engine().CanTakeOwnership(*ranked[ranked.back()->Id == WEAKEST ? 18 : 19], Club()));
    }
}

TEST_F(UniversityTest, OnlyTheWeakestOffersItsJobAndOnlyToAWinner) {
    FoundBaseballLeague();
    const auto offers = [] { return std::ranges::count_if(Engine().GetListUniversities(), [](auto& university) { return Engine().IsJobOffered(university, Club()); }); };
    // 99 and 100 wins stand on the two sides of the limit.
    Club().OverallWins = 99;
    PlayYear();
    EXPECT_EQ(offers(), 0);
    Club().OverallWins = 100;
    for (int year = 0; year < 3; ++year) {
        PlayYear();
        EXPECT_EQ(offers(), 1);
        EXPECT_TRUE(Engine().IsJobOffered(*Engine().GetRankedListUniversities().back(), Club()));
    }
    TakeOver(WEAKEST);
    EXPECT_EQ(offers(), 0);
}

TEST_F(UniversityTest, SpendsOnlyWhatItHasAndOnlyOnceAYear) {
    FoundBaseballLeague();
    TakeOver(WEAKEST);
    const auto& mine = *Engine().GetMyUniversityData();
    // Refused budgets leave the decision open, so the test can go on trying. Once {1, 0, 0, 1} is
    // accepted, {2, 0, 0, 0} must be ignored, which the 2 college points and 1 facility point
    // show.
    Decide({.Steps = {0, 3, 0, 0}});
    EXPECT_FALSE(mine.HasDecidedTheBudget);
    Decide({.Steps = {2, 0, 0, 0}, .Buildings = {&Engine().UniversityMetadatas.ListBuildings[0]}});
    EXPECT_FALSE(mine.HasDecidedTheBudget) << "there's nothing yet to build with";
    Decide({.Steps = {1, 0, 0, 1}});
    Decide({.Steps = {2, 0, 0, 0}});
    EXPECT_EQ(mine.CollegePoints, 2);
    EXPECT_EQ(mine.FacilityPoints, 1);

    const GameSave copy(DataContainer::Instance().GetPlayer(), DataContainer::Instance().GetSeason());
    // Leaving after the copy is taken proves that Install brings the university back, rather than
    // finding it still in the engine.
    Engine().LeaveMyUniversity();
    copy.Install();
    ASSERT_TRUE(Engine().IsManagingUniversity()) << "it travels with the game";
    EXPECT_EQ(Engine().GetMyUniversityData()->FacilityPoints, 1);
}

TEST_F(UniversityTest, RemindsOnceOfABudgetThatNobodyHasMade) {
    const auto season = FoundBaseballLeague();
    TakeOver(WEAKEST);
    while (season->CurrentDay < 15) FinishDay(*season);
    EXPECT_EQ(std::ranges::count(DataContainer::Instance().GetPostmanEngine().GetListAllMessages(), QString::number(WEAKEST), &PostmanMessage::tagId), 1);
}

TEST_F(UniversityTest, GoodYearsMakeAGoodName) {
    struct Case {
        int ranking, lastRanking, draftedPlayers, change;
    };
    // Rank 0 is the best. Staying at 14 needs five drafted players for a gain; four cost a point.
    // Staying at 0 or rising from 4 to 2 is enough without any, while a fall from 8 to 11 costs a
    // point in spite of five.
    for (auto [ranking, lastRanking, draftedPlayers, change] : {Case{14, 14, 5, 1}, {14, 14, 4, -1}, {0, 0, 0, 1}, {2, 4, 0, 1}, {11, 8, 5, -1}}) {
        MyUniversityData mine;
        UniversityData university;
        university.Ranking = ranking, university.LastYearRanking = lastRanking, university.DraftedPlayers = draftedPlayers;
        mine.OnSeasonEnd(university, false, 10);
        EXPECT_EQ(mine.Reputation, 5 + change) << "from " << lastRanking << " to " << ranking << " with " << draftedPlayers;
    }
}
