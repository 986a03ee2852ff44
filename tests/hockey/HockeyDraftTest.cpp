/*
 * Checks whom hockey clubs choose in the draft and how many players they get from it. The first
 * two tests shape the club and the class by hand until one reason is left for the choice, then ask
 * a new HockeyDraftEngine. The last one plays a league past its draft and counts the result.
 */
#include "DraftClass.h"
#include "HockeyDraftClass.h"
#include "HockeyTest.h"

#include <map>

class HockeyDraftTest : public HockeyTest {};

// The best is taken wherever he plays, but not in goal.
TEST_F(HockeyDraftTest, AStarIsTakenBeforeWhoeverIsNeeded) {
    const auto club = MakeClub("Boston");
    // Without a single defenseman the club has a need that the choice must follow.
    std::erase_if(club->ListPlayers, [](auto& player) { return player->Position == HockeyPlayer::Defense; });
    HockeyDraftClass draft;
    draft.GeneratePlayers(false);
    ASSERT_EQ(draft.ListPlayers.size(), 100u);
    // Nobody is a star yet, or far better than who is needed.
    std::erase_if(draft.ListPlayers, [](auto& player) { return player->GetPlayerRating() > 84; });
    // The best draft rating among the defensemen becomes the upper limit, and whoever lies above
    // it is taken out. Nobody is then rated higher than the man who is needed.
    int needed = 0;
    for (auto& player : draft.ListPlayers)
        if (player->Position == HockeyPlayer::Defense) needed = std::max(needed, player->GetDraftRating());
    std::erase_if(draft.ListPlayers, [&](auto& player) { return player->GetDraftRating() > needed; });
    const auto choose = [&] { return std::dynamic_pointer_cast<HockeyPlayer>(HockeyDraftEngine().ChoosePlayerToDraft(draft, *club)); };
    EXPECT_EQ(choose()->Position, HockeyPlayer::Defense);

    const auto goalie = HockeyPlayer::GeneratePlayer("Ames", HockeyPlayer::Goalie, SportsPlayer::PLAYER_LEVEL_ALL_STAR, 4);
    const auto star = HockeyPlayer::GeneratePlayer("Bo", HockeyPlayer::Center, SportsPlayer::PLAYER_LEVEL_ALL_STAR, 4);
    // 120 points in 82 games lift him above 84, the limit by which the stars were removed before.
    // The club still lacks defensemen, so he has to win against the need, and the goalie beside
    // him must not be taken.
    star->InitialGames = 82, star->CareerFigures = {.Goals = 60, .Assists = 60};
    ASSERT_GT(star->GetPlayerRating(), 84);
    draft.ListPlayers.insert(draft.ListPlayers.end(), {goalie, star});
    EXPECT_EQ(choose(), star);
}

// Or the league would soon be full of goalkeepers, and poor in goals.
TEST_F(HockeyDraftTest, OnlyWhoLacksAGoodKeeperLooksForOne) {
    const auto club = MakeClub("Boston");
    HockeyDraftClass draft;
    const auto keeper = HockeyPlayer::GeneratePlayer("Ames", HockeyPlayer::Goalie, SportsPlayer::PLAYER_LEVEL_ROOKIE, 1);
    const auto forward = HockeyPlayer::GeneratePlayer("Bo", HockeyPlayer::Center, SportsPlayer::PLAYER_LEVEL_ROOKIE, 1);
    draft.ListPlayers = {keeper, forward};
    keeper->goalieDurability = 90;
    forward->BaseFieldGoalPercentage = 0.1;
    forward->BaseAssistsPerGame = 0.4;
    forward->BaseBlocksPerGame = 0.2;

    constexpr double GOOD = 0.94, POOR = 0.87;          // of the shots are stopped
    struct Case { double own, prospects; std::shared_ptr<HockeyPlayer> chosen; };
    // A keeper of 0.94 is chosen by a club that has 0.87. With 0.94 on both sides he isn't needed,
    // and with 0.87 on both he is no help, so the forward is taken.
    for (auto& [own, prospects, chosen] : {Case{POOR, GOOD, keeper}, Case{GOOD, GOOD, forward}, Case{POOR, POOR, forward}}) {
        // All keepers of the club get the same value, so it doesn't matter which of them the
        // engine compares with.
        for (auto& player : club->GetGoaliePlayers()) player->BaseGoalieSavesPercentage = own;
        keeper->BaseGoalieSavesPercentage = prospects;
        EXPECT_EQ(HockeyDraftEngine().ChoosePlayerToDraft(draft, *club), chosen) << own << " " << prospects;
    }
}

TEST_F(HockeyDraftTest, EveryClubHasTwoNewPlayersAYear) {
    const auto season = FoundHockeyLeague();
    while (season->CurrentDay < 64) FinishDay(*season);
    EXPECT_TRUE(season->HasDraftedPlayers);
    std::map<QString, int> drafted;
    for (auto& team : season->ListTeams)
        for (auto& player : team->ListPlayers) drafted[team->Id] += player->DraftRound > 0 && player->DraftTeamId == team->Id;
    for (auto& team : season->ListTeams) EXPECT_EQ(drafted[team->Id], 2);
}
