#include "Clock.h"
#include "DataContainer.h"
#include "GameTest.h"
#include "JsonConverter.h"
#include "MpMatch.h"
#include "SoccerSeason.h"
#include "World.h"

#include <QTimeZone>

#include <map>
#include <set>

namespace {

constexpr qint64 MINUTE = 60'000, MONTH = 31 * 24 * 60 * MINUTE;

const QString KEY(36, 'k'), OTHER_KEY(36, 'o');

World::Account Join(World& world, const QString& key = KEY) {
    bool isNew = false;
    return world.FindByTicket(world.LogIn(key, isNew));
}

}

class WorldTest : public GameTest {};

TEST_F(WorldTest, AHundredClubsHavePlayedAmongThemselves) {
    const auto ranking = World().GetRanking(false);
    ASSERT_EQ(ranking.size(), 100);
    std::map<int, int> bestOfFranchise;
    for (auto& coach : ranking) {
        EXPECT_EQ(coach.isKing, coach.Elo == ranking.front().Elo);
        EXPECT_EQ(coach.isFranchiseKing, coach.Elo == bestOfFranchise.try_emplace(coach.franchiseId, coach.Elo).first->second);
    }
    EXPECT_EQ(ranking.front().leagueIndex, 4);
    EXPECT_EQ(ranking.back().leagueIndex, 0);
    EXPECT_EQ(World().GetRanking(false)[7].gamerTag, ranking[7].gamerTag);     // the same when it is read again
}

TEST_F(WorldTest, ANewClubWinsItsFirstMatchesAndIsAmongEqualsAfterAHundred) {
    World world;
    double place = 0;
    int firstWins = 0;                                  // of ten
    constexpr int CLUBS = 16, MATCHES = 100;
    for (int i = 0; i < CLUBS; ++i) {
        const auto season = FoundLeague();
        const auto coach = Join(world, KEY + QString::number(i));
        world.TakeTag(*coach, QString("NEWCL%1").arg(i + 10));
        world.SendClub(*coach, JsonConverter::ToJson(season->GetTeamById(DataContainer::Instance().getPlayerTeamId())), {});
        for (int match = 1; match <= MATCHES; ++match, Clock::Advance(20 * MINUTE)) {
            const QString opponent = world.DrawOpponent(*coach).gamerTag;
            const auto [own, other] = world.Play(coach->User.gamerTag, opponent, MpMatch::Rules());
            world.OnRankedGamePlayed(*coach, opponent, own, other);
            if (match == 10) firstWins += coach->User.Wins;
            if (match > MATCHES / 2) place += world.Describe(*coach).Ranking * 2.0 / MATCHES / CLUBS;
        }
    }
    EXPECT_GT(firstWins, 8 * CLUBS);
    EXPECT_GT(place, 24);
    EXPECT_LT(place, 54);
}

TEST_F(WorldTest, EnergyComesBackByAndBy) {
    World world;
    const auto coach = Join(world);
    const auto play = [&] { world.OnRankedGamePlayed(*coach, world.DrawOpponent(*coach).gamerTag, 1, 0); };
    for (int i = 0; i < 10; ++i) play();
    EXPECT_THROW(play(), World::Refusal);
    Clock::Advance(19 * MINUTE);
    EXPECT_EQ(world.Describe(*coach).energy, 0);
    Clock::Advance(22 * MINUTE);
    EXPECT_EQ(world.Describe(*coach).energy, 2);
    Clock::Advance(MONTH);
    EXPECT_EQ(world.Describe(*coach).energy, 10);
}

TEST_F(WorldTest, ADrawnOpponentWaitsForOneResultAndLosesNothing) {
    World world;
    const auto coach = Join(world);
    const auto opponent = world.DrawOpponent(*coach);
    EXPECT_EQ(world.DrawOpponent(*coach).gamerTag, opponent.gamerTag);
    EXPECT_EQ(world.Describe(*coach).energy, 9);

    EXPECT_THROW(world.OnRankedGamePlayed(*coach, "SOMEONE", 9, 0), World::Refusal);
    EXPECT_GT(world.OnRankedGamePlayed(*coach, opponent.gamerTag, 2, 1), 0);
    EXPECT_THROW(world.OnRankedGamePlayed(*coach, opponent.gamerTag, 2, 1), World::Refusal);
    EXPECT_EQ(world.Describe(*world.FindByTag(opponent.gamerTag)).Elo, opponent.Elo);
}

TEST_F(WorldTest, TakesNoClubThatNobodyCouldPlay) {
    World world;
    const auto coach = Join(world);
    const QString club = world.DrawOpponent(*coach).TeamAsJson;
    EXPECT_FALSE(world.SendClub(*coach, club, R"({"TackleStrategy":77})"));
    EXPECT_TRUE(world.SendClub(*coach, club, R"({"TackleStrategy":2})"));
}

TEST_F(WorldTest, WhoseClubCannotBePlayedAnyMoreIsNamedNoMore) {
    {
        World world;
        const auto coach = Join(world), other = Join(world, OTHER_KEY);
        world.TakeTag(*other, "ABC1234");
        world.SendClub(*other, world.DrawOpponent(*coach).TeamAsJson, {});
        coach->Opponent = "ABC1234";
        other->User.TeamAsJson = R"({"ListPlayers":[]})";
        world.Save(*coach), world.Save(*other);
    }
    World later;
    const auto coach = Join(later);
    EXPECT_NE(later.DrawOpponent(*coach).gamerTag, "ABC1234");
    EXPECT_EQ(coach->User.energy, 9) << "he has paid already";
    EXPECT_EQ(later.GetRanking(false).size(), 100);
}

// As they were before clubs had records of their own.
TEST_F(WorldTest, AClubThatLiesInItsCoachsAccountIsTakenOver) {
    QString club;
    {
        World world;
        const auto coach = Join(world);
        club = coach->User.TeamAsJson = world.DrawOpponent(*coach).TeamAsJson;
        coach->User.HasTeam = true;
        world.Save(*coach);
    }
    for (auto* start : {"first", "second"}) {
        World later;
        const auto coach = Join(later);
        EXPECT_EQ(later.DescribeWithClub(*coach).TeamAsJson, club) << start;
        EXPECT_TRUE(coach->User.TeamAsJson.isEmpty()) << "thousands have no room in memory";
    }
}

TEST_F(WorldTest, ATagIsItsFirstOwners) {
    World world;
    const auto first = Join(world), second = Join(world, OTHER_KEY);
    EXPECT_TRUE(world.TakeTag(*first, "ABC1234"));
    EXPECT_TRUE(world.TakeTag(*first, "ABC1234"));
    EXPECT_FALSE(world.TakeTag(*first, "ABC1235")) << "and stays his";
    EXPECT_FALSE(world.TakeTag(*second, "ABC1234"));
    for (auto* other : {"../../X", "ABC1234\n", "abc1235"}) EXPECT_FALSE(world.TakeTag(*second, other)) << other;
    EXPECT_EQ(world.FindByTag("abc1234"), first);
}

TEST_F(WorldTest, TheBestOfTheMonthGetAPrizeAndAllBeginAnew) {
    World world;
    const auto best = Join(world), last = Join(world, OTHER_KEY);
    world.UpdateStatistics(*best, {{"season_score", "99999"}});
    world.UpdateStatistics(*best, {{"season_score", "10"}});
    world.UpdateStatistics(*last, {{"season_score", "1"}});
    const auto page = world.GetLeaderboardAround(*last, "season_score");
    ASSERT_EQ(page.size(), 20);
    EXPECT_EQ(page.back().Position, 101);
    EXPECT_EQ(world.GetLeaderboardAround(*best, "season_score").front().StatValue, 1500);

    Clock::Advance(MONTH);
    const auto prizes = world.GetItems(*best);
    ASSERT_EQ(prizes.size(), 1);
    EXPECT_TRUE(world.GetItems(*last).empty());
    EXPECT_LE(world.GetLeaderboardAround(*best, "season_score").front().StatValue, 920);
    world.ConsumeItem(*best, prizes[0].ItemInstanceId);
    EXPECT_THROW(world.ConsumeItem(*best, prizes[0].ItemInstanceId), World::Refusal);
}

// The game itself never gives these.
TEST_F(WorldTest, ALegendIsWonByName) {
    World world;
    const auto coach = Join(world);
    std::set<QString> names;
    for (int i = 0; i < 200; ++i) World::GiveItem(*coach, "legend", "Tower", 1);
    for (auto& item : coach->Items) names.insert(item.ItemId);
    EXPECT_EQ(names.size(), 9u);
    for (auto& item : World::GetCatalog())
        EXPECT_EQ(names.contains(item.ItemId), item.CustomData.contains(item.ItemId)) << qPrintable(item.ItemId);
}

TEST_F(WorldTest, AClockThatIsSetRightEndsNoMonth) {
    World world;
    const auto coach = Join(world);
    Clock::Set(QDateTime({2031, 9, 1}, {0, 5}, QTimeZone::utc()).toMSecsSinceEpoch());
    world.UpdateStatistics(*coach, {{"season_score", "1400"}});
    Clock::Advance(-10 * MINUTE);
    EXPECT_TRUE(world.GetItems(*coach).empty());
    EXPECT_EQ(coach->Statistics["season_score"], 1400);
}
