/*
 * Checks how a basketball squad keeps its order and size, what a coach does for the affiliate, and
 * which swaps clubs propose. The order of ListPlayers carries the meaning: places 0 to 4 are the
 * starters, one for each position, and the bench follows. The fixture's club has men who are
 * alike, so a test decides by the few fields it changes who is better. Most steps upset the squad
 * and then look at the same places again.
 */
#include "BasketballMinorTeam.h"
#include "BasketballSeason.h"
#include "BasketballTest.h"
#include "Trader.h"

class BasketballTeamTest : public BasketballTest {
protected:
    // Built after the base class, whose constructor has switched the sport by then.
    const std::shared_ptr<BasketballTeam> club = MakeEvenClub("Boston");

    // Copies the ids, so that the order of before can be compared after the list has changed.
    std::vector<QString> Lineup() const {
        std::vector<QString> ids;
        for (auto& player : club->ListPlayers) ids.push_back(player->Id);
        return ids;
    }
};

TEST_F(BasketballTeamTest, TheBestFitManOfEachPositionStarts) {
    // The number of a position is also the place of its starter.
    for (int place = 0; place < 5; ++place) EXPECT_EQ(club->ListPlayers[place]->Position, place);
    const auto centre = club->ListPlayers[4];
    // An injured man loses his place to the other centre and goes to the very end, behind the
    // healthy bench.
    centre->InjuryDays = 5;
    club->OrganizePositions();
    EXPECT_EQ(club->ListPlayers[4]->Position, BasketballPlayer::Center);
    EXPECT_NE(club->ListPlayers[4], centre);
    EXPECT_EQ(club->ListPlayers.back(), centre);

    // The bench's star plays one position lower if nobody there is as good.
    for (auto& player : club->ListPlayers) player->TrainingBonus = -20;
    const auto forwards = BasketballPlayer::GeneratePlayer("Star", BasketballPlayer::SmallForward, SportsPlayer::PLAYER_LEVEL_NORMAL, 1);
    // Both are equally good and both belong at place 2. The one added first keeps it, and his twin
    // moves to place 1, where the lowered bonus of the others leaves nobody as good.
    const auto other = BasketballPlayer::GeneratePlayer("Twin", BasketballPlayer::SmallForward, SportsPlayer::PLAYER_LEVEL_NORMAL, 1);
    for (auto& star : {forwards, other}) {
        star->BasePointsPerGame = 36;
        star->BaseAssistsPerGame = 8;
        star->TrainingBonus = 30;
        club->AddNewPlayer(star, false);
    }
    club->OrganizePositions();
    EXPECT_EQ(club->ListPlayers[1], other);
    EXPECT_EQ(club->ListPlayers[2], forwards);
}

TEST_F(BasketballTeamTest, WhoLeavesIsReplacedInHisPlaceAndNobodyElseMoves) {
    // Puts two men at each other's places. A full reorganisation would undo this, so the
    // comparison below also shows that a removal fills one place and leaves the rest alone.
    club->SwapPlayers(*club->ListPlayers[0], *club->ListPlayers[1]);            // by hand
    const auto before = Lineup();
    const auto leaving = club->ListPlayers[2];
    club->RemovePlayerById(leaving->Id);
    // The even club has a second small forward on the bench, and he is the one who moves up.
    EXPECT_EQ(club->ListPlayers[2]->Position, BasketballPlayer::SmallForward);
    for (const int place : {0, 1, 3, 4}) EXPECT_EQ(club->ListPlayers[place]->Id, before[place]);
    club->AddNewPlayer(leaving, true);
    EXPECT_NE(club->ListPlayers[2], leaving) << "who comes begins on the bench";
}

TEST_F(BasketballTeamTest, ASquadNeverFallsBelowTen) {
    BasketballMinorTeam minorTeam;
    EXPECT_TRUE(minorTeam.SendDown(*club, club->ListPlayers[0]));
    // The club began with eleven. The first man sent down leaves ten, so the second has to stay.
    EXPECT_FALSE(minorTeam.SendDown(*club, club->ListPlayers[0]));
    // One man for nothing would leave nine, one for one keeps ten.
    EXPECT_FALSE(club->IsPlayable({club->ListPlayers[0]}, {}));
    EXPECT_TRUE(club->IsPlayable({club->ListPlayers[0]}, {minorTeam.ListPlayers[0]}));
    club->SetListAllPlayers({});
    // Starts from an empty list, so all ten men are newly made.
    club->FillEmptyPlayerSpots({"Frost"});
    EXPECT_EQ(club->ListPlayers.size(), 10u);
}

// He is paid for it.
TEST_F(BasketballTeamTest, ACoachOfTheAffiliateWinsAndTeaches) {
    // Fifty seasons are 4100 games, enough for the better coach to outweigh luck in the wins.
    constexpr int SEASON = 82, GAMES = 50 * SEASON;
    int wins[2], lessons[2];
    // The flag is also the index: false fills entry 0 and true entry 1.
    for (const bool isGood : {false, true}) {
        BasketballMinorTeam minorTeam;
        MinorCoach coach;
        if (isGood) coach.CoachingBonus = 10, coach.BatterBonus = coach.PitchingBonus = 100;
        minorTeam.RecruitCoach(coach);
        const auto rookie = BasketballPlayer::GeneratePlayer("Frost", BasketballPlayer::Center, SportsPlayer::PLAYER_LEVEL_ROOKIE);
        minorTeam.AddPlayerToMinorTeam(rookie);
        for (int game = 0; game < GAMES; ++game) {
            // Read when the games 0 to 81 have been handled, so the lessons are those of one
            // season, while the wins are those of the whole run.
            if (game == SEASON) lessons[isGood] = rookie->TrainingBonus;
            minorTeam.HandleMinorTeam(*club, game % 2 == 0, DataContainer::Instance().GetPostmanEngine());
        }
        wins[isGood] = minorTeam.Wins;
    }
    EXPECT_GT(wins[true], wins[false]);
    EXPECT_GT(lessons[true], lessons[false]);
}

// Whoever has one man for a position looks for another.
TEST_F(BasketballTeamTest, ClubsSwapWhatTheyNeed) {
    constexpr int GOOD = 83;
    const auto other = MakeEvenClub("Denver");
    for (auto& team : {club, other}) {
        team->SetTeamMoney(400);
        for (auto& player : team->ListPlayers) {
            // Has to come before the next line, which reads the rating that follows from these
            // values.
            player->BasePointsPerGame = 10, player->Age = 25;
            // Lifts or lowers each man towards the same rating: somebody at 75 gets a bonus of 8.
            player->TrainingBonus = GOOD - player->GetPlayerRating();       // two such men are enough
        }
    }
    auto& spare = *club->ListPlayers.back();
    // Turns the reserve centre into a point guard, so that the club has a single centre and a
    // surplus elsewhere, while the other club keeps two for that position.
    for (auto& player : club->ListPlayers)
        if (player->Position == BasketballPlayer::Center && player != club->ListPlayers[4]) player->Position = BasketballPlayer::PointGuard;
    BasketballSeason season;
    season.SetConfig(std::make_shared<SeasonConfig>());
    // The club in need is added last, so it isn't the proposer merely by coming first.
    for (auto& team : {other, club}) season.AddNewTeam(team);
    const auto offers = Trader::GenerateTradeOffersBetweenTeams(season, "nobody's");
    ASSERT_EQ(offers.size(), 1u);
    EXPECT_EQ(offers[0].proposingTeamId, club->Id);
    EXPECT_EQ(other->GetPlayerById(offers[0].listWantedPlayersId[0])->Position, BasketballPlayer::Center);
    // An offer is only a proposal, and nobody has changed clubs yet.
    EXPECT_TRUE(club->HasPlayer(spare));
}
