/*
 * Plays tournament, tower and live events against a world that is kept between objects, while the
 * tests move the clock. Played opens the world, logs its coach in and calls GoOn, which brings all
 * three up to the present time. Building a second Played in a test therefore acts like a restart:
 * it finds the same coach and closes what has ended since. Where a test keeps its Played, it must
 * call GoOn itself after moving the clock.
 */
#include "Clock.h"
#include "GameTest.h"
#include "JsonConverter.h"
#include "LiveEvents.h"
#include "SoccerTeam.h"
#include "Tournament.h"
#include "Tower.h"

#include <QTimeZone>

namespace {

constexpr qint64 HOUR = 3'600'000, DAY = 24 * HOUR;
const QString KEY(36, 'k'), OTHER_KEY(36, 'o'), TAG = "ABC1234", OTHER_TAG = "XYZ1234";

// A world and a coach with a strong club in it. It is Thursday evening.
struct Played {
    // Stands first because the three below hold on to it and Join needs it.
    World world;
    Tournament tournament{world};
    Tower tower{world};
    LiveEvents events{world};
    World::Account coach;

    Played() : coach(Join(KEY, TAG)) { GoOn(); }
    World::Account Join(const QString& key, const QString& tag) {
        bool isNew = false;
        const auto joined = world.FindByTicket(world.LogIn(key, isNew));
        // Only a new coach gets a tag and a club. A later Played with the same key finds him as he
        // was stored, and his club is not replaced.
        if (isNew) {
            world.TakeTag(*joined, tag);
            world.SendClub(*joined, JsonConverter::ToJson(World::MakeClub({"Me", "London", "Lamplighters", "torch", "#c8102e"}, 1.2)), {});
        }
        return joined;
    }
    void GoOn() { tournament.GoOn(), tower.GoOn(), events.GoOn(); }
    // Draw runs first, as its result is an argument. If it refuses, for want of energy or because
    // he has not entered, nothing is counted. An empty result means that the game came too late.
    std::optional<int> PlayTournament(int ownScore, int otherScore) {
        return tournament.OnPlayed(*coach, tournament.Draw(*coach).gamerTag, ownScore, otherScore);
    }
};

}

class CompetitionTest : public GameTest {};

TEST_F(CompetitionTest, AWeekEndsWithAPlaceAPrizeAndATitle) {
    Clock::Advance(-3 * DAY);                               // to its Monday: nobody can play more than he
    {
        // Lives in a block of its own, so that what is checked further down comes from the stored
        // world.
        Played played;
        EXPECT_THROW(played.tournament.Draw(*played.coach), World::Refusal) << "who has not entered";
        played.tournament.Join(*played.coach);
        // 26 steps of 6 hours are six and a half days. Each step gives energy for two games, so he
        // plays 52 and has 260 points.
        for (int quarter = 0; quarter < 26; ++quarter, Clock::Advance(6 * HOUR)) {
            EXPECT_EQ(played.PlayTournament(9, 0), 5);
            EXPECT_EQ(played.PlayTournament(9, 0), 5);
            EXPECT_THROW(played.PlayTournament(9, 0), World::Refusal) << "no energy";
        }
        EXPECT_EQ(played.tournament.GetRanking().front().gamerTag, TAG);
    }
    Clock::Advance(DAY);
    // With the day added above, seven and a half days have passed since that Monday, so the GoOn
    // in this constructor finds the week over.
    Played later;
    const auto user = later.world.Describe(*later.coach);
    EXPECT_EQ(user.tournamentLastPosition, 1);
    EXPECT_FALSE(user.TournamentHasNotified);
    EXPECT_EQ(user.ContestTitles, 1);
    ASSERT_EQ(later.coach->Items.size(), 1);
    EXPECT_EQ(later.coach->Items[0].ItemId, "training_500");
    EXPECT_EQ(later.world.GetHistory().front().User.gamerTag, TAG);
    EXPECT_FALSE(later.tournament.Find(*later.coach)) << "he has to enter the next one";
    // One more start must not give the prize again.
    EXPECT_EQ(Played().coach->Items.size(), 1);
}

TEST_F(CompetitionTest, AResultAfterTheEndCountsForNothing) {
    Played played;
    played.tournament.Join(*played.coach);
    // Both opponents are drawn before the end, so that what is refused later is the result and not
    // the draw.
    const QString opponent = played.tournament.Draw(*played.coach).gamerTag, other = played.events.Draw(*played.coach).gamerTag;
    Clock::Advance(4 * DAY);
    played.GoOn();
    EXPECT_EQ(played.tournament.OnPlayed(*played.coach, opponent, 3, 0), std::nullopt);
    EXPECT_EQ(played.events.OnPlayed(*played.coach, other, 3, 0), std::nullopt);
    EXPECT_TRUE(played.coach->Items.empty());
}

TEST_F(CompetitionTest, GoesOnWithoutWhoIsLost) {
    for (const bool areRivalsLost : {false, true}) {
        SCOPED_TRACE(areRivalsLost);
        QString lost;
        {
            Played played;
            const auto other = played.Join(OTHER_KEY, OTHER_TAG);
            for (auto* coach : {played.coach.get(), other.get()}) played.tournament.Join(*coach);
            lost = areRivalsLost ? "WORLD_RIVALS" : "COACH_" + other->User.Id;
        }
        // Taken away while no Played is alive, so the next one has to manage with what is stored.
        // The second round goes on in the world that the first has left.
        LoseRecord(lost);
        Clock::Advance(DAY);
        Played later;
        const auto ranking = later.tournament.GetRanking();
        EXPECT_GT(ranking.size(), 50);
        EXPECT_TRUE(later.PlayTournament(1, 0));
        EXPECT_GT(later.tournament.Describe().endDate, 0);
    }
}

TEST_F(CompetitionTest, AClockThatIsSetRightEndsNothing) {
    Clock::Set(QDateTime({2031, 8, 18}, {0, 5}, QTimeZone::utc()).toMSecsSinceEpoch());         // a Monday
    Played played;
    played.tournament.Join(*played.coach);
    played.PlayTournament(3, 0);
    // From five past midnight on Monday back into Sunday, which belongs to the week before. The 5
    // points must outlast it.
    Clock::Advance(-HOUR);
    played.GoOn();
    EXPECT_EQ(played.tournament.Find(*played.coach)->Points, 5);
}

TEST_F(CompetitionTest, LeavesItsFranchiseWithTwentyFivePointsAtTheMost) {
    Played played;
    played.tournament.JoinFranchise(*played.coach, 2);
    EXPECT_THROW(played.tournament.JoinFranchise(*played.coach, 1), World::Refusal);
    played.tournament.Join(*played.coach);
    // Five wins do not yet keep him from leaving. The one after he has joined again does, though
    // it is his first for the new franchise, so the points from before count too.
    for (int win = 0; win < 5; ++win, Clock::Advance(6 * HOUR)) played.PlayTournament(3, 1);
    played.tournament.LeaveFranchise(*played.coach);
    EXPECT_EQ(played.coach->User.franchiseId, -1);
    EXPECT_THROW(played.tournament.JoinFranchise(*played.coach, 5), World::Refusal);
    played.tournament.JoinFranchise(*played.coach, 0);
    played.PlayTournament(1, 0);
    EXPECT_THROW(played.tournament.LeaveFranchise(*played.coach), World::Refusal);
}

TEST_F(CompetitionTest, AfterTenLevelsThereIsAChoiceToMake) {
    Played played;
    const auto describe = [&] {
        PondleUser user;
        played.tower.Describe(user, *played.coach);
        return user;
    };
    while (!describe().hasTowerChoiceToMake) {
        // The choice is asked for again here because a win may bring it while there is energy
        // left.
        while (describe().towerEnergy > 0 && !describe().hasTowerChoiceToMake) {
            // Read before the game, which raises the level by one if he wins and leaves it if he
            // loses.
            const int level = describe().towerLevel;
            const auto score = played.tower.Play(*played.coach);
            EXPECT_EQ(score.EarnedPoints, score.IsPlayerWin() ? 10 : 0);
            EXPECT_EQ(describe().towerLevel, level + score.IsPlayerWin());
        }
        Clock::Advance(DAY);
    }
    EXPECT_EQ(describe().towerLevel, 10);
    // Ten wins at 10 each. The bonus picked below leaves 20 of them, and a win is worth 20 from
    // then on.
    EXPECT_EQ(describe().towerMoney, 100);
    EXPECT_THROW(played.tower.Play(*played.coach), World::Refusal);
    EXPECT_EQ(played.tower.PickBonus(*played.coach, 2).TowerMoney, 20);
    EXPECT_THROW(played.tower.PickBonus(*played.coach, 0), World::Refusal) << "once";
    MpGameScore score;
    do score = played.tower.Play(*played.coach);
    while (!score.IsPlayerWin());
    EXPECT_EQ(score.EarnedPoints, 20);
}

TEST_F(CompetitionTest, EachEventHasItsOwnPoints) {
    const auto events = JsonConverter::FromResFile<std::vector<LiveEvent>>("Data/online/events");
    // The first number is the place in the events file, so a new order there breaks these cases.
    // The third event pays for each own goal even in a defeat: 4:5 gives 4.
    const struct { int event, own, other, points; } MATCHES[] = {{0, 1, 1, 3}, {0, 1, 2, 0}, {1, 2, 0, 5}, {1, 2, 1, 1}, {2, 4, 5, 4}, {2, 1, 0, 1}, {3, 2, 1, 5}, {3, 0, 3, 1}};
    for (auto& [event, own, other, points] : MATCHES) EXPECT_EQ(events[std::size_t(event)].GetPoints(own, other), points) << event << " " << own << ":" << other;
}
