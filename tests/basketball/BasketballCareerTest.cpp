/*
 * Follows a basketball career through training, trade, approval, unlock conditions, age and the
 * child who takes over. The alias joins the general CareerTest to the basketball league and its
 * skills. Two tests live through a league with the player engine; the other two ask
 * MyPlayerEngine::Rules() for a lone player and check ratings and scores without playing a match.
 * Team() and Player() are asked afresh after a change of club, because a kept pointer would still
 * show the old one.
 */
#include "BasketballTest.h"
#include "CareerTest.h"

using BasketballCareerTest = CareerTest<BasketballTest, BasketballSeason, MyFranchisePlayer::SKILLS>;

TEST_F(BasketballCareerTest, TakesHisSkillPointsToAnotherClub) {
    StartCareer({.Name = "Tolvanen", .Position = BasketballPlayer::PointGuard});
    engine.AddTrainingPoints(*season, 500'000);
    Train();
    // The old club is kept to check afterwards that its points have gone with him and were not
    // merely copied.
    const auto before = Team();
    before->SkillPoints = 700;
    // Each club gets 40 above its payroll, to keep money from standing in the way of the trade.
    for (auto& team : season->ListTeams) team->SetTeamMoney(team->currentPayroll() + 40);
    ASSERT_TRUE(engine.AskForTrade(*season, *before));
    ASSERT_NE(Team(), before);
    EXPECT_EQ(std::pair(Team()->SkillPoints, before->SkillPoints), std::pair(700, 0));
}

// Whatever he trains, everybody sees him as he is; a centre too, whose threes are rated in another way.
TEST_F(BasketballCareerTest, HisRatingsAreWhatHeHasTrained) {
    for (const int position : MyPlayerEngine::Rules().GetPositions())
        for (const int skill : {1, 20, 45, 75, 99}) {
            SCOPED_TRACE(testing::Message() << "position " << position << ", skill " << skill);
            const auto sportsPlayer = MyPlayerEngine::Rules().GeneratePlayer(position);
            // sportsPlayer keeps the player alive; the reference gives access to what is
            // particular to basketball, and the cast would throw for a player of another sport.
            auto& player = dynamic_cast<BasketballPlayer&>(*sportsPlayer);
            player.UpdateFromFranchisePlayer(skill, skill, skill, skill, skill);
            EXPECT_EQ(player.GetShootingRating(), skill);
            EXPECT_EQ(player.Get3PtsShootingRating(), skill);
            EXPECT_EQ(player.GetReboundsRating(), skill);
            EXPECT_EQ(player.GetPassingRating(), skill);
            EXPECT_EQ(player.GetDefenseRating(), skill);
            player.Age = 37;
            player.UpdateFromFranchisePlayer(skill, skill, skill, skill, skill);
            // Age 37 counts five years, 33 to 37, which take 10 points: 45 becomes 35 and 20
            // becomes 10, while 1 stops at the floor of 1.
            EXPECT_EQ(player.GetPassingRating(), std::max(1, skill - 10)) << "two points a year from 33 on";
        }
}

TEST_F(BasketballCareerTest, AMatchIsWorthWhatHeDid) {
    const auto& rules = MyPlayerEngine::Rules();
    const auto player = rules.GeneratePlayer(BasketballPlayer::Center);
    auto& centre = dynamic_cast<BasketballPlayer&>(*player);
    EXPECT_EQ(rules.GetApprovalCoachScore(centre), 0) << "too early to tell";
    // The 15 is multiplied as well, so the match brings 120 and not 3 * 25 + 15 = 90.
    EXPECT_EQ(rules.GetGamePoints({.Score = 25}, {.GameScoreMultiplierForBonus = 3}), 3 * (25 + 15));

    // 125 field goals are 250 points in 10 matches, the 25 a match that fill the coach's score.
    // The same 250 serves as the season total in the table below.
    centre.SeasonGames = 10;
    centre.SeasonFigures.FieldGoalsMade = 125;
    centre.SeasonFigures.DefensiveRebounds = 150;
    EXPECT_EQ(rules.GetApprovalCoachScore(centre), 100) << "25 points a match";
    EXPECT_EQ(rules.GetApprovalTeammatesScore(centre), 51) << "a perfect half";

    const MyPlayerGame game{.Figures = {31, 12, 4, 1, 3}};
    const std::pair<UnlockCondition, int> reached[] = {{UnlockCondition::PointsScoredInGame, 31}, {UnlockCondition::ReboundsInGame, 12}, {UnlockCondition::AssistsInGame, 4},
                                                       {UnlockCondition::StealsInGame, 1}, {UnlockCondition::BlocksInGame, 3}, {UnlockCondition::SeasonTotalPoints, 250}};
    // Each condition is tried at the exact value, one above it, and without a match. Even the
    // season total needs a match to be met, while the title further down does not.
    for (const auto& [condition, value] : reached) {
        EXPECT_TRUE(rules.IsConditionMet(centre, condition, value, &game)) << int(condition);
        EXPECT_FALSE(rules.IsConditionMet(centre, condition, value + 1, &game)) << int(condition);
        EXPECT_FALSE(rules.IsConditionMet(centre, condition, value, nullptr)) << int(condition);
    }
    centre.AddTitle(BasketballPlayer::TITLE_MVP);
    EXPECT_TRUE(rules.IsConditionMet(centre, UnlockCondition::Mvp, 1, nullptr));
    EXPECT_EQ(rules.GetCareerScore(centre), 200);
}

// From the first lesson to the last match, then the child.
TEST_F(BasketballCareerTest, GoesFromABeginnerToAStar) {
    StartCareer({.Name = "Tolvanen", .Position = BasketballPlayer::SmallForward});
    season->AreInjuriesEnabled = true;
    // Asks for club and player anew at each call, since he changes clubs on the way and his child
    // takes his place at the end.
    const auto starts = [&] {
        const auto starters = Team()->GetStarters();
        return std::ranges::count(starters, Player()) > 0;
    };
    EXPECT_TRUE(starts());
    EXPECT_TRUE(engine.TrainPlayer(*season, 0, 1)) << "the first lesson, on the first day";
    EXPECT_FALSE(engine.TrainPlayer(*season, 0, 1));

    constexpr std::pair<int, int> WORTH[] = {{1, 27}, {5, 61}, {12, 79}};
    for (int year = 1; year <= 12; ++year) {
        PlaySeason();
        EXPECT_TRUE(starts() || Player()->IsInjured()) << "he plays, whatever he can do";
        const int skill = engine.GetPlayer()->GetAverageRating();
        // The bound applies just in the years listed: after season 5 the average must lie between
        // 56 and 66, in season 6 nothing is asked.
        for (auto [when, worth] : WORTH) EXPECT_TRUE(when != year || std::abs(skill - worth) <= 5) << skill << " after season " << year;
        if (year == 12) break;
        const auto clubs = season->GetListAvailableTeamsForFranchisePlayer(*DataContainer::Instance().GetPlayer(), *engine.GetPlayer());
        // He moves after seasons 5 and 10 and stays otherwise. The loop ends before a decision in
        // year 12, as the child follows from there.
        if (year % 5 == 0) engine.MoveForNextSeason(*season, *Team(), *clubs[0]);
        else engine.StayForNextSeason(*season, *Team());
    }
    EXPECT_GE(Player()->PlayerLevel, SportsPlayer::PLAYER_LEVEL_ELITE);
    EXPECT_GT(Player()->AllFigures().Points(), 10'000);

    // The age is set by hand to reach the end of the career without playing on.
    Player()->Age = 41;
    EXPECT_TRUE(engine.IsCareerFinished(*season));
    engine.PlayWithChild(*season, *Team());
    EXPECT_EQ(Player()->Name, "Tolvanen Jr.");
    EXPECT_EQ(Player()->Position, BasketballPlayer::SmallForward);
    EXPECT_TRUE(starts());
}
