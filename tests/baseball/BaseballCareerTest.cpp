/*
 * Tests the career of a single baseball player, as a batter and as a pitcher, from his first
 * lesson through ten seasons and through the universities' cup before it. The fixture holds the
 * season and the engine, and the tests drive them as the program would, day by day or season by
 * season. Some steps restart the program in between, so what is checked afterwards must have been
 * saved and read again. Results of play are random, so skills and games are compared with ranges
 * instead of exact numbers.
 */
#include "BaseballTest.h"
#include "CareerTest.h"
#include "WorldCup.h"
#include "WorldCupEngine.h"

using BaseballCareerTest = CareerTest<BaseballTest, BaseballSeason, 4>;

// One past the last position of a batter, so a single int can name both kinds of player.
constexpr int PITCHER = BaseballBatter::POSITIONS_COUNT;

class BaseballCareerOfTest : public BaseballCareerTest, public testing::WithParamInterface<int> {};

// From the first lesson to a star, and what he can is what he does.
TEST_P(BaseballCareerOfTest, GoesFromABeginnerToAStar) {
    StartCareer({.Name = "Tolvanen", .Position = GetParam()});
    EXPECT_FALSE(engine.HasCollegeCupToPlay());
    EXPECT_TRUE(engine.TrainPlayer(*season, 0, 1)) << "the first lesson, on the first day";
    // The same lesson on the same day is refused, so training can't be repeated without playing.
    EXPECT_FALSE(engine.TrainPlayer(*season, 0, 1));
    const int beginner = Player()->GetPlayerRating();
    VoEngine::FinishGameDay(*season, false);
    EXPECT_EQ(Player()->SeasonGames, 1) << "he plays from the first day";
    const MyPlayerCareer career = MyPlayerEngine::Rules().GetCareer(*Player());
    EXPECT_LT(career.Points + career.Assists, 20) << "what he did at school is no part of it";
    // Season and expected skill, with 7 points of tolerance: 26 to 40 after the first, 54 to 68
    // after the fifth, 67 to 81 after the tenth.
    constexpr std::pair<int, int> WORTH[] = {{1, 33}, {5, 61}, {10, 74}};
    for (int year = 1; year <= 10; ++year) {
        PlaySeason();
        const int skill = engine.GetPlayer()->Stat1;
        // In the years between, the first half of the condition is true and nothing is checked.
        for (auto [when, worth] : WORTH) EXPECT_TRUE(when != year || std::abs(skill - worth) <= 7) << skill << " after season " << year;
        // Pitchers rest between starts, so far fewer games are asked of them.
        EXPECT_GT(Player()->SeasonGames, GetParam() == PITCHER ? 12 : 60) << "he plays, whatever he can do";
        // Not after the tenth year, so that the checks below see him as that season left him.
        if (year < 10) engine.StayForNextSeason(*season, *Team());
    }
    EXPECT_GT(Player()->GetPlayerRating(), beginner + 15);
    EXPECT_FALSE(engine.GetPlayer()->ListUnlockedBadges.empty());
}

INSTANTIATE_TEST_SUITE_P(Kinds, BaseballCareerOfTest, testing::Values(BaseballBatter::CenterField, PITCHER));

// A batter from a league of one's own, or a rival: what he was given is still there after a season without a hit.
TEST_F(BaseballCareerTest, GivenSkillsDontFade) {
    const auto batter = BaseballBatter::GenerateBatter("Tolvanen", BaseballBatter::Catcher, SportsPlayer::PLAYER_LEVEL_NORMAL);
    batter->UpdateFromFranchisePlayer(70, 80, 60, 50, 0);
    const double power = batter->SluggingAverageForRating(), speed = batter->StealPercentageForRating();
    // 82 games with four times at bat, no hit and one failed attempt to steal. If the given skills
    // were mixed with what he does, both values would sink clearly.
    for (int game = 0; game < 82; ++game) batter->FinishGame(true, true, BatterFigures{.AtBat = 4, .StealsAttempts = 1});
    EXPECT_NEAR(batter->SluggingAverageForRating(), power, 1e-9);
    EXPECT_NEAR(batter->StealPercentageForRating(), speed, 1e-9);
}

// Three games with the university, and nothing of them follows him to the club; nor does the real cup wait any longer.
TEST_F(BaseballCareerTest, BeginsWithTheCupOfTheUniversities) {
    for (const int position : {PITCHER, int(BaseballBatter::Catcher)}) {
        SCOPED_TRACE(position);
        StartCareer({.Name = "Tolvanen", .Position = position, .HasRandomTeam = true, .UniversityId = 4});
        ASSERT_TRUE(engine.HasCollegeCupToPlay());
        // The whole player as bytes, to be compared after the cup. Any figure the cup left on him
        // would show, even one no other line checks.
        const auto figures = SavedBinary::Write(Player());
        // The nations' cup is due now. The students' cup must neither take its place nor move this
        // counter, which is checked again at the end.
        season->SeasonsBeforeWorldCup = 0;
        auto& cups = WorldCupEngine::GetInstance();
        cups.CreateStudentsCup(*season);
        RestartProgram();
        // The restart loads new objects, so the old pointer would show a season that is no longer
        // the current one.
        season = std::dynamic_pointer_cast<BaseballSeason>(DataContainer::Instance().GetSeason());
        EXPECT_FALSE(cups.GetCurrentWorldCup()) << "the nations' page doesn't open it";
        auto cup = cups.GetCurrentStudentsCup();
        ASSERT_TRUE(cup);
        const auto own = cup->GetCoachTeam();
        EXPECT_TRUE(own->GetPlayerById(Player()->Id));
        // The wins are there before the cup starts and must survive StartCup, which is why the
        // same check comes twice.
        EXPECT_GE(cup->GetTeamStatsById(own->Id)->Wins, 8);
        cup->StartCup();
        EXPECT_EQ(cup->ListTeamStats.size(), 6u);
        EXPECT_GE(cup->GetTeamStatsById(own->Id)->Wins, 8) << "the year counts";

        // Taken before the day is played, because afterwards the current day may be another one.
        const auto first = cup->GetCurrentGameDay()->GetGames()[0];
        cups.PlayDay(*season);
        EXPECT_TRUE(MyPlayerEngine::Rules().FindGame(*first, *Player())) << "he plays from the first game on, a pitcher too";
        // Wins and losses of the year and of the first day add up to 12 for each team.
        for (auto& record : cup->ListTeamStats) EXPECT_EQ(record.Wins + record.Loses, 12);
        EXPECT_EQ(cup->CurrentStep, WorldCup::FIRST_ROUND);
        // Asking to finish too early must change nothing; the cup still has two days to go.
        engine.FinishCollegeCup(*season);
        EXPECT_TRUE(engine.HasCollegeCupToPlay()) << "it isn't over";
        cups.PlayDay(*season), cups.PlayDay(*season);
        EXPECT_EQ(cup->CurrentStep, WorldCup::FINISHED);
        // Two wins in the last two rounds make the champion.
        EXPECT_EQ(cup->GetTeamStatsById(cup->ChampionTeamId)->PlayoffsWins, 2);
        engine.FinishCollegeCup(*season);
        // Either team may win, so the flag is compared with the result instead of expecting a
        // victory.
        EXPECT_EQ(engine.GetPlayer()->HasWonCollegeCup, cup->ChampionTeamId == own->Id);
        EXPECT_EQ(SavedBinary::Write(Player()), figures);
        EXPECT_FALSE(Team()->hasAward(SportsTeam::AWARD_ALUMNI_CUP));
        EXPECT_EQ(season->SeasonsBeforeWorldCup, 0);
        // Once more from the saved data: a finished cup must not come back with the next start.
        RestartProgram();
        season = std::dynamic_pointer_cast<BaseballSeason>(DataContainer::Instance().GetSeason());
        EXPECT_FALSE(engine.HasCollegeCupToPlay());
        EXPECT_FALSE(cups.GetCurrentStudentsCup());
    }
}
