/*
 * Plays basketball seasons day by day and checks what the calendar has brought about: titles,
 * playoff places, offers, drafted players and the history of a finished year. Each test founds its
 * own league and moves it on with FinishDay, which is wrapped in ASSERT_NO_FATAL_FAILURE because a
 * day that doesn't end would otherwise keep the loop running for ever. The tests of the seeding
 * and of training need no days and call the season directly.
 */
#include "BasketHistory.h"
#include "BasketballTables.h"
#include "BasketballTest.h"
#include "DraftClass.h"
#include "PlayerProfile.h"

using BasketballSeasonTest = BasketballTest;

TEST_F(BasketballSeasonTest, AYearHasItsHeroes) {
    // A static flag that the seasons share, so it is set before the first day is played.
    Season::HasAssistant = true;
    const auto season = FoundBasketballLeague();
    while (!season->IsInPlayoffs()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    const auto count = [&](int title) {
        int titles = 0;
        // Counts the men who hold a title, not the titles: somebody who has the same one twice
        // adds 1.
        for (auto& player : season->GetAllListPlayers()) titles += std::ranges::count(player->ListTitles, title) > 0;
        return titles;
    };
    EXPECT_EQ(count(BasketballPlayer::TITLE_ALL_STAR), 20);
    EXPECT_EQ(count(BasketballPlayer::TITLE_POSITION_YEAR), 5);
    EXPECT_EQ(count(BasketballPlayer::TITLE_MVP_CANDIDATE), 3);
    for (const int title : {BasketballPlayer::TITLE_MVP, BasketballPlayer::TITLE_ROOKIE_YEAR, BasketballPlayer::TITLE_DEFENDER_YEAR,
                            BasketballPlayer::TITLE_SCORING_TITLE, BasketballPlayer::TITLE_REBOUNDS_TITLE, BasketballPlayer::TITLE_AST_TITLE})
        EXPECT_EQ(count(title), 1) << title;
    // Sixteen ids make eight pairings, each club standing next to its opponent.
    EXPECT_EQ(season->ListPlayoffsWildcardTeamIds.size(), 16u);

    // Taken while the year still runs, as its name is compared with the history after the next
    // season has begun.
    const auto mvp = season->GetPlayerById(season->MvpPlayerId);
    ASSERT_TRUE(mvp);
    while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    // Closes the year: it adds the entry to the history that is read next, and sets the points of
    // the clubs back to 0.
    VoEngine::StartNextSeason(*season, *season->ListTeams[0]);
    const auto history = std::dynamic_pointer_cast<BasketHistory>(DataContainer::Instance().GetSeasonHistory().back());
    EXPECT_EQ(history->Mvp.Name, mvp->Name);
    EXPECT_GT(history->Points.Count, 1500);
    EXPECT_EQ(season->ListTeams[0]->PointsScored, 0);
}

// Lots decide: only the eighth place counts, not the first.
TEST_F(BasketballSeasonTest, TheBestTwoMayMeetAtOnce) {
    const auto season = FoundBasketballLeague();
    const auto table = season->GetStandings();
    // A reference to the season's own list, so each new seeding shows through it.
    const auto& clubs = season->ListPlayoffsWildcardTeamIds;
    int meetings = 0;
    for (int draw = 0; draw < 100; ++draw) {
        season->SeedPlayoffs();
        for (std::size_t i = 0; i < clubs.size(); i += 2) EXPECT_EQ(season->GetTeamById(clubs[i])->Conference, season->GetTeamById(clubs[i + 1])->Conference);
        // Neighbours are opponents, and ^ 1 turns an index into that of its partner: 6 becomes 7
        // and 7 becomes 6. The leader of the table has to be among the seeds for this to hold.
        meetings += clubs[(std::ranges::find(clubs, table[0]->Id) - clubs.begin()) ^ 1] == table[1]->Id;
    }
    // With even lots among eight clubs the second meets the first in one of seven draws, about 14
    // times in a hundred. A fixed order would give 0 or 100, and both bounds would notice.
    EXPECT_GT(meetings, 0);
    EXPECT_LT(meetings, 50);
}

// The clubs have gaps, and talk to the user first.
TEST_F(BasketballSeasonTest, OthersProposeSwaps) {
    const auto season = FoundBasketballLeague();
    int offers = 0;
    while (season->CurrentDay <= 43) {
        ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
        // Looked at once a week. From day 8 to day 43 these are six looks, so the bounds below
        // stand for one offer in two weeks up to three a week.
        if (season->CurrentDay % 7 == 1) offers += int(DataContainer::Instance().getListTradeOffers().size());
    }
    EXPECT_GE(offers, 3);
    EXPECT_LE(offers, 18);
}

TEST_F(BasketballSeasonTest, APickThatWasTradedIsUsedByWhoGotIt) {
    Season::HasAssistant = true;
    const auto season = FoundBasketballLeague();
    const auto club = season->ListTeams[0], other = season->ListTeams[1];
    other->GivePick(0, club->Id);
    while (season->CurrentDay < 64) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    const auto drafted = [](const BasketballTeam& team) {
        // The club that made the choice is what counts, so a drafted man who came from elsewhere
        // isn't included.
        return std::ranges::count_if(team.ListPlayers, [&](auto& player) { return player->DraftRound > 0 && player->DraftTeamId == team.Id; });
    };
    // Two picks are the usual number: one more makes 3 for the club that got it, one less leaves 1
    // for the other.
    EXPECT_EQ(drafted(*club), 3);
    EXPECT_EQ(drafted(*other), 1);
}

TEST_F(BasketballSeasonTest, FourSkillsAreTrainedAndOneIsACourse) {
    const auto season = FoundBasketballLeague();
    auto& club = *season->ListTeams[0];
    auto& player = *club.ListPlayers[0];
    player.DefenseRating = 50;                          // a course is worth ten, and nobody has more than 99
    const BasketballTables tables;
    for (const int skill : {BasketballTables::Shooting, BasketballTables::Rebounds, BasketballTables::Passing, BasketballTables::Defense, BasketballTables::DefenseCourse}) {
        // Filled up for each skill, so that the price of one can't keep the next from being
        // trained.
        club.TrainingPoints = 10000;
        // The course raises the same rating as the defense training, and the smaller of the two
        // numbers leads from one to the other. The other skills tested have to come before Defense
        // in the enum to stay as they are.
        const int raised = std::min<int>(skill, BasketballTables::Defense);
        const auto before = tables.Skills(player)[skill];
        const int rating = tables.Skills(player)[raised].Rating;
        ASSERT_TRUE(before.CanBeTrained) << skill;
        season->TrainSkill(player, club, skill);
        EXPECT_EQ(club.TrainingPoints, 10000 - before.Price) << skill;
        // Defense goes from 50 to 51 by training and then from 51 to 61 by the course.
        EXPECT_EQ(tables.Skills(player)[raised].Rating, rating + (skill == BasketballTables::DefenseCourse ? 10 : 1)) << skill;
    }
    // The course can be taken once only.
    EXPECT_FALSE(tables.Skills(player)[BasketballTables::DefenseCourse].CanBeTrained);
    EXPECT_FALSE(tables.Skills(player)[BasketballTables::Threes].CanBeTrained);
}
