/*
 * Tries out a single generated club: who stands where, who pitches next, what the coach is told
 * and what training changes. The order of listBatters matters throughout, since its first nine
 * play and the others sit on the bench, just as the first of listPitchers is the next to start.
 * Each club test gets a new club from its fixture and may change it freely. The tests of the
 * figures at the end need neither club nor engine.
 */
#include "BaseballGameStats.h"
#include "BaseballStatsEngine.h"
#include "BaseballTables.h"
#include "BaseballTest.h"

#include <set>

class BaseballTeamTest : public BaseballTest {
protected:
    // Made after the constructor of BaseballTest has run, so the sport is already baseball when
    // the club is generated.
    const std::shared_ptr<BaseballTeam> club = MakeClub("Boston");

    // The first nine must have a place and everybody after them none. The set drops duplicates, so
    // two men at one place leave it with eight.
    static void ExpectNineAtNinePlaces(const BaseballTeam& team) {
        std::set<int> places;
        for (std::size_t i = 0; i < team.listBatters.size(); ++i) {
            const int position = team.listBatters[i]->currentPosition;
            EXPECT_EQ(position != BaseballBatter::Bench, i < 9) << i;
            if (i < 9) places.insert(position);
        }
        EXPECT_EQ(places.size(), 9u);
    }
};

// In a founded club, after each of the four orders, when somebody leaves, and when two are swapped.
TEST_F(BaseballTeamTest, NineMenStandAtNinePlaces) {
    ExpectNineAtNinePlaces(*club);
    for (int order = 0; order < TeamStrategyLearner::ORDERS; ++order) {
        club->OrganizeBatters(TeamStrategyLearner::LineupOrder(order));
        ExpectNineAtNinePlaces(*club);
        int atHome = 0;
        for (auto& batter : club->BattingLineup()) atHome += batter->currentPosition == batter->preferedPosition;
        // An order may put two of the nine at a strange place at most, and the catcher is never
        // one of them.
        EXPECT_GE(atHome, 7);
        EXPECT_EQ(club->getBatterByPosition(BaseballBatter::Catcher)->preferedPosition, BaseballBatter::Catcher);
    }
    // One from the nine and one from the bench, so the swap has to hand over the spot in the order
    // and the place in the field.
    const auto second = club->listBatters[1], substitute = club->listBatters[10];
    const auto place = second->currentPosition;
    club->SwapBatters(*second, *substitute);
    EXPECT_EQ(club->listBatters[1], substitute);
    EXPECT_EQ(substitute->currentPosition, place);
    ExpectNineAtNinePlaces(*club);

    const auto gone = club->listBatters[4];
    // Kept before he leaves, to see that his successor takes over this very place.
    const auto open = gone->currentPosition;
    auto left = club->GetListAllPlayers();
    std::erase(left, std::static_pointer_cast<SportsPlayer>(gone));
    club->SetListAllPlayers(left);
    ExpectNineAtNinePlaces(*club);
    EXPECT_EQ(club->listBatters[4]->currentPosition, open) << "nobody else moves";
}

TEST_F(BaseballTeamTest, FiveStartInTurn) {
    std::set<QString> starters;
    for (int match = 0; match < 5; ++match) {
        starters.insert(club->listPitchers[0]->Id);
        EXPECT_TRUE(club->listPitchers[0]->IsInRotation());
        // A tired starter shouldn't be the next one again. Without this the rotation would have no
        // reason to pass him over.
        club->listPitchers[0]->Energy = 20;
        club->RotateStarters();
    }
    EXPECT_EQ(starters.size(), 5u);
    const auto reliever = club->ListRelievers()[0], other = club->ListRelievers()[1];
    club->SetCloser(*reliever);
    // There is one closer at a time, so naming the second takes the role from the first.
    club->SetCloser(*other);
    EXPECT_FALSE(reliever->IsSetAsCloser);
    EXPECT_TRUE(other->IsCloser());
}

// A starter needs 32 innings to be a regular, a reliever half as many.
TEST_F(BaseballTeamTest, RookiesGrowUp) {
    // 96 outs are 32 innings and enough for a starter. 48 outs are 16 innings, and there the
    // reliever is still a rookie: he needs one out more.
    for (const auto& [isStarter, outs, level] : {std::tuple(true, 95, SportsPlayer::PLAYER_LEVEL_ROOKIE), {true, 96, SportsPlayer::PLAYER_LEVEL_NORMAL},
                                                 {false, 48, SportsPlayer::PLAYER_LEVEL_ROOKIE}, {false, 49, SportsPlayer::PLAYER_LEVEL_NORMAL}}) {
        const auto rookie = BaseballPitcher::GeneratePitcher("Okafor", SportsPlayer::PLAYER_LEVEL_ROOKIE, isStarter);
        rookie->SeasonFigures.Outs = outs;
        rookie->EvolvePlayerIfNeeded();
        EXPECT_EQ(rookie->PlayerLevel, level) << outs;
    }
}

// Of six starters without a bullpen the two worst have to wait there.
TEST_F(BaseballTeamTest, SomebodyRelieves) {
    // First the relievers go, then the starters are filled up to six, so the bullpen is empty when
    // the positions are organized.
    std::erase_if(club->listPitchers, [](auto& pitcher) { return !pitcher->IsStarter; });
    while (club->listPitchers.size() < 6) club->AddRandomPitcher({"Okafor"}, true, SportsPlayer::PLAYER_LEVEL_NORMAL);
    club->OrganizePositions();
    EXPECT_EQ(club->ListStarters().size(), 4u);
    EXPECT_EQ(club->ListRelievers().size(), 2u);
}

TEST_F(BaseballTeamTest, AWeakCoachMisreadsTheGloves) {
    using namespace BaseballStatsEngine;
    // Everybody stands where he prefers to, so the gloves alone decide and not a man out of place.
    for (auto& batter : club->BattingLineup()) batter->preferedPosition = batter->currentPosition, batter->DefenseRating = 60;
    EXPECT_EQ(GetDefenseTeamLevel(*club, 100, false), Optimization);
    // The same gloves bring another level when the coach is worth 50 instead of 100. Below, with
    // gloves of 49, the two answers are the other way round.
    EXPECT_EQ(GetDefenseTeamLevel(*club, 50, false), High);
    for (auto& batter : club->BattingLineup()) batter->DefenseRating = 49;
    EXPECT_EQ(GetDefenseTeamLevel(*club, 100, true), High);
    EXPECT_EQ(GetDefenseTeamLevel(*club, 50, true), Optimization);
}

TEST_F(BaseballTeamTest, NineOfOneHandAreWarned) {
    using namespace BaseballStatsEngine;
    const auto pitcher = club->listPitchers[0];
    for (auto& batter : club->BattingLineup()) batter->hand = pitcher->hand, batter->IsSwitchHitter = false;
    EXPECT_EQ(GetPlatoonAdviceLevel(*club, *pitcher), High);
    // Three of the nine who can bat from either side are enough to lower the warning.
    for (int i : {0, 3, 5}) club->listBatters[i]->IsSwitchHitter = true;
    EXPECT_EQ(GetPlatoonAdviceLevel(*club, *pitcher), Optimization);
}

TEST_F(BaseballTeamTest, AnotherPositionIsLearntOnce) {
    const auto batter = club->getBatterByPosition(BaseballBatter::ShortStop);
    const int glove = batter->DefenseRating;
    club->TrainingPoints = 20000;
    // Nine places less those two are seven, so his own is among the choices.
    EXPECT_EQ(BaseballTables().Skills(*batter).back().Choices.size(), 7) << "nobody learns to catch, nor to bat alone";
    EXPECT_TRUE(club->ChangeBatterPosition(*batter, BaseballBatter::SecondBase));
    // The new place costs ten points of his glove, but never takes it below 10: 85 becomes 75 and
    // 15 becomes 10.
    EXPECT_EQ(batter->DefenseRating, std::max(10, glove - 10));
    EXPECT_LT(club->TrainingPoints, 20000);
    EXPECT_FALSE(club->ChangeBatterPosition(*batter, BaseballBatter::ThirdBase));
}

// A pitcher's first skill and his overall follow the same earned runs, however he has begun.
TEST_F(BaseballTeamTest, WhoAllowsLessIsShownAsBetter) {
    const auto pitcher = BaseballPitcher::GeneratePitcher("Okafor", SportsPlayer::PLAYER_LEVEL_NORMAL, true);
    // Reads both numbers anew at each call, so it can be asked before and after the bad season.
    const auto shown = [&] { return std::pair(pitcher->GetPlayerRating(), BaseballTables().Skills(*pitcher)[0].Rating); };
    const auto before = shown();
    // 200 innings with 140 runs make an earned run average of 140 * 27 / 600 = 6.3, bad enough to
    // pull down both.
    pitcher->SeasonFigures = {.Outs = 600, .Hits = 250, .Runs = 140};
    EXPECT_LT(shown().first, before.first);
    EXPECT_LT(shown().second, before.second);
}

// For the player of the week a strikeout is dearer than another out, but counts once, and an error is nobody's out.
TEST(BaseballFiguresTest, AMatchIsWorthWhatHappenedInIt) {
    // Builds a match out of one event and takes off the 40 which a batter has with nothing to his
    // name, so what is left is the worth of that event.
    const auto worth = [](GameHit::Result result) { return BaseballBoxscore({{{"pitcher", GameHit::PITCHING}, {"batter", result}}}).GetBatter("batter").GetMeritOfWeek() - 40; };
    // A strikeout is -3 in all and not -5, so the -2 of an out isn't added to it.
    constexpr std::pair<GameHit::Result, int> CASES[] = {{GameHit::OUT, -2}, {GameHit::STRIKEOUT, -3}, {GameHit::ERROR, 0}, {GameHit::WALK, 2}, {GameHit::DOUBLE, 2},
                                                         {GameHit::HOMERUN, 6}, {GameHit::RUN, 3}, {GameHit::STEAL, 2}};
    for (auto& [result, points] : CASES) EXPECT_EQ(worth(result), points) << result;
}

TEST(BaseballFiguresTest, RatesAreWhatFansKnow) {
    const BatterFigures batter{.AtBat = 400, .Hits = 120, .DoubleHits = 24, .TripleHits = 2, .Homeruns = 20, .Walks = 50};
    EXPECT_NEAR(batter.Average(), 0.3, 1e-9);
    EXPECT_NEAR(batter.Obp(), 170 / 450.0, 1e-9);
    // Total bases are 120 hits, one more for each of 24 doubles, two for each of 2 triples and
    // three for each of 20 home runs: 120 + 24 + 4 + 60 = 208.
    EXPECT_NEAR(batter.SluggingAverage(), 208 / 400.0, 1e-9);
    const PitcherFigures pitcher{.Outs = 190, .Hits = 60, .Runs = 20, .Walks = 20, .Strikeouts = 70};       // 63 innings and an out
    // Nine innings are 27 outs. Counting outs keeps the odd third of an inning, which 63 innings
    // would lose.
    EXPECT_NEAR(pitcher.Era(), 20 * 27 / 190.0, 1e-9);
    EXPECT_NEAR(pitcher.Whip(), 80 * 3 / 190.0, 1e-9);
    // Without at-bats or outs the rates have to be 0. A division by zero would give NaN, which
    // equals nothing.
    EXPECT_EQ(BatterFigures().Ops() + PitcherFigures().Era() + PitcherFigures().Whip(), 0);
}
