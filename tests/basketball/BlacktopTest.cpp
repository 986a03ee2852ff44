/*
 * Checks the match in the street, which borrows its players from a league and has to leave that
 * league as it was. The fixture founds a league for each test and plays for its first club. Meet
 * builds the opponent of a given type from season and club, CanBePlayed tells whether there are
 * enough men, and BlacktopGame plays the match.
 */
#include "BasketballDataContainer.h"
#include "BasketballSeason.h"
#include "BlacktopGame.h"
#include "BlacktopTeams.h"
#include "GameTest.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SharedList.h"

// The court in the street.
class BlacktopTest : public GameTest {
protected:
    // Has to stay above the club, which is taken from it when the members are initialised in this
    // order.
    const std::shared_ptr<BasketballSeason> season = std::dynamic_pointer_cast<BasketballSeason>(FoundLeague(GameType::Basketball));
    const std::shared_ptr<BasketballTeam> club = season->ListTeams[0];

    // The type has to be in the list, as the result of the search is dereferenced at once.
    static const BlacktopTeam& Opponent(BlacktopTeam::TeamType type) { return *std::ranges::find(BlacktopTeams::Get().ListTeams, type, &BlacktopTeam::Type); }
    std::shared_ptr<BasketballTeam> Meet(BlacktopTeam::TeamType type) { return BlacktopTeams::CreateBlacktopTeam(*season, *club, Opponent(type)); }
};

// Neither the league nor its dice notice anything.
TEST_F(BlacktopTest, AMatchLeavesNoTrace) {
    for (auto& opponent : BlacktopTeams::Get().ListTeams) {
        SCOPED_TRACE(qPrintable(opponent.Name));
        const QByteArray before = SavedBinary::Write(season);
        // Notes the first number after this seed and then seeds again. If the match drew even one
        // number from the shared dice, the next one after it would differ.
        RandomExtension::Seed(1);
        const double next = RandomExtension::NextDouble();
        RandomExtension::Seed(1);

        ASSERT_TRUE(BlacktopGame::CanBePlayed(*season, *club, opponent));
        BlacktopGame match(*season, club, opponent);
        while (!match.Game().IsFinished) match.PlayNextAction();

        const int own = match.Game().Home.Score, theirs = match.Game().Visitor.Score;
        // The winner stops at 21, or at 22 when a basket for two falls at 20.
        EXPECT_TRUE(std::max(own, theirs) == 21 || std::max(own, theirs) == 22);
        EXPECT_NE(own, theirs);
        EXPECT_EQ(RandomExtension::NextDouble(), next);
        // Compared inside EXPECT_TRUE, as EXPECT_EQ would print both saved leagues on a failure.
        EXPECT_TRUE(SavedBinary::Write(season) == before);
    }
}

TEST_F(BlacktopTest, EachOpponentComesWithFivePlayersOfItsOwnKind) {
    const auto bench = Meet(BlacktopTeam::Bench);
    // Places 0 to 4 belong to the starters, who play for the user; the opponents have to come from
    // behind them.
    for (auto& player : bench->ListPlayers) EXPECT_GE(std::ranges::find(club->ListPlayers, player->Id, &SportsPlayer::Id) - club->ListPlayers.begin(), 5);

    const auto league = Meet(BlacktopTeam::Random);
    for (auto& player : league->ListPlayers) {
        EXPECT_TRUE(season->GetPlayerById(player->Id));
        EXPECT_FALSE(club->HasPlayer(*player));
    }
    const auto legends = Meet(BlacktopTeam::Legends);
    QSet<int> numbers;
    for (auto& player : legends->ListPlayers) {
        EXPECT_TRUE(player->IsLegendary());
        numbers.insert(player->JerseyNumber);
    }
    EXPECT_EQ(numbers.size(), 5) << "each has a number of his own";

    // Lowers the stars the league was founded with, so that the two made below are the only ones.
    for (auto& team : season->ListTeams)
        for (auto& player : team->ListPlayers) player->PlayerLevel = std::min(player->PlayerLevel, int(SportsPlayer::PLAYER_LEVEL_ELITE));
    const auto star = season->ListTeams[1]->ListPlayers[0];
    // One star plays elsewhere and one in the user's own club. Only the first can be an opponent,
    // which leaves four places to fill.
    star->PlayerLevel = club->ListPlayers[0]->PlayerLevel = SportsPlayer::PLAYER_LEVEL_ALL_STAR;
    const auto stars = Meet(BlacktopTeam::RandomStars);
    EXPECT_EQ(stars->ListPlayers.size(), 5u) << "the best of the others fill up";
    EXPECT_TRUE(stars->HasPlayer(*star));
}

// In summer a squad may be too small for two fives.
TEST_F(BlacktopTest, WithoutFiveASideNobodyPlays) {
    // Nine men are the own five and four more, one too few for the bench. Opponents from the
    // league need only the own five, and with four men not even that is there.
    club->ListPlayers.resize(9);
    EXPECT_FALSE(BlacktopGame::CanBePlayed(*season, *club, Opponent(BlacktopTeam::Bench)));
    EXPECT_TRUE(BlacktopGame::CanBePlayed(*season, *club, Opponent(BlacktopTeam::Random)));
    club->ListPlayers.resize(4);
    EXPECT_FALSE(BlacktopGame::CanBePlayed(*season, *club, Opponent(BlacktopTeam::Bench)));
    EXPECT_FALSE(BlacktopGame::CanBePlayed(*season, *club, Opponent(BlacktopTeam::Random)));
}
