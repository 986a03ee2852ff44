/*
 * Follows a player's page through strategy, training, renaming, release, sale, contracts, history
 * and portrait. OpenPage leads to the page by the ids of team and player; the tests then tap
 * through menus and check the player, the team's points or the name of the current screen. What a
 * page should show is mostly set on the player before it opens. The striker of the coach's team is
 * the usual subject, and another club and the free agents serve where the page must behave
 * differently.
 */
#include "DataContainer.h"
#include "MinorTeam.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerSeasonHistory.h"
#include "TeamUiUtils.h"

class PlayerDetailsScreenTest : public ScreenTest {
protected:
    void OpenPage(const SoccerTeam& team, const SoccerPlayer& player) { Open("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = team.Id, .PlayerId = player.Id}); }

    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0], other = season->ListTeams[3];
    // Takes the first attacker on the pitch, so the lineup must have at least one.
    const std::shared_ptr<SoccerPlayer> striker = coachTeam->GetListPlayingPlayersAtPosition(SoccerPlayer::Attack)[0];
};

TEST_F(PlayerDetailsScreenTest, TellsAndTrainsAPlayer) {
    // Exactly the price of one defence training: the first leaves 0 points and a second cannot be
    // paid.
    coachTeam->TrainingPoints = striker->GetNextTrainingLevelPriceOf(SoccerPlayer::TrainDefense);
    const int defence = striker->GetDefenseRating(false);
    OpenPage(*coachTeam, *striker);
    Tap("StrategyButton");
    SavePicture("PlayerDetailsStrategy");
    Tap("Shoot on sight");
    EXPECT_EQ(striker->Strategy, SoccerPlayer::OFFENSE_SHOT);

    Tap("TrainingButton");
    Tap("TrainButton3");
    SavePicture("PlayerTrainingQuestion");
    // The button only asks; this answer in the question does the training.
    Tap("Train");
    EXPECT_EQ(striker->GetDefenseRating(false), defence + 1);
    EXPECT_EQ(coachTeam->TrainingPoints, 0);
    Tap("TrainButton3");
    // Still the level from the first training, so the second tap has changed nothing.
    EXPECT_EQ(striker->TrainingDefenseLevel, 1) << "without points nobody trains";
}

TEST_F(PlayerDetailsScreenTest, AnAllStarWhoHasLearntEverythingGetsALastStar) {
    coachTeam->TrainingPoints = 2000, striker->Age = 30, striker->PlayerLevel = SportsPlayer::PLAYER_LEVEL_ALL_STAR;
    // All four trainings stand at 5, which together with the all-star level opens the last star.
    striker->TrainingBonus = striker->TrainingAssistsLevel = striker->TrainingTechnicityLevel = striker->TrainingDefenseLevel = 5;
    Open("Lineup/PlayerTraining", PlayerDetailsArgs{.TeamId = coachTeam->Id, .PlayerId = striker->Id});
    SavePicture("PlayerTrainingSixthStar");
    Tap("TrainButton4"), Tap("Train");
    EXPECT_TRUE(striker->HasReceivedSixthStarTraining());
    // The last star has cost 1900 of the 2000 points.
    EXPECT_EQ(coachTeam->TrainingPoints, 100);
    EXPECT_FALSE(Shows("The sixth star")) << "once";
}

TEST_F(PlayerDetailsScreenTest, RenamesAPlayerOnlyToAProperName) {
    OpenPage(*coachTeam, *striker);
    const QString name = striker->Name;
    // Quotes are dropped from a name, as O"Brien below shows, so the first leaves a single letter.
    // The second has 17 characters, counting the space.
    for (const QString wrong : {"\"X\"", "Seventeen letters"}) {
        Tap("MenuButton"), Tap("Name, number and picture");
        Type("PlayerNameInput", wrong);
        Tap("ValidateRenameButton");
        EXPECT_EQ(striker->Name, name);
        // A refused name leaves the input open, so it has to be closed before the menu can be
        // opened again.
        GoBack();
    }
    Tap("MenuButton"), Tap("Name, number and picture");
    SavePicture("PlayerRename");
    Type("PlayerNameInput", "O\"Brien <b>");
    Type("JerseyInput", "7");
    Tap("ValidateRenameButton");
    EXPECT_EQ(striker->Name, "OBrien <b>");
    EXPECT_EQ(striker->JerseyNumber, 7);
    // The name must appear letter for letter; read as markup, its last part would vanish.
    EXPECT_TRUE(Shows("OBrien <b>"));
}

TEST_F(PlayerDetailsScreenTest, LetsOnlyOldPlayersGo) {
    OpenPage(*coachTeam, *striker);
    Tap("MenuButton");
    EXPECT_FALSE(Shows("Let go"));
    // Once for the menu and once for the page, which is opened anew after his age has changed.
    GoBack(), GoBack();
    striker->Age = 36;
    OpenPage(*coachTeam, *striker);
    Tap("MenuButton"), Tap("Let go");
    SavePicture("PlayerRelease");
    // The first tap chose the menu entry; this one confirms the question.
    Tap("Let go");
    EXPECT_FALSE(coachTeam->HasPlayer(*striker));

    auto keepers = coachTeam->GetListPlayersAtPosition(SoccerPlayer::Goalkeeper);
    // Releases keepers from the back of this separate list until two are left, so keepers[0] stays
    // in the club. He is old enough to go, which leaves the number of keepers as the reason to
    // refuse.
    for (; keepers.size() > 2; keepers.pop_back()) coachTeam->ReleasePlayer(*keepers.back());
    keepers[0]->Age = 36;
    OpenPage(*coachTeam, *keepers[0]);
    Tap("MenuButton"), Tap("Let go");
    EXPECT_TRUE(coachTeam->HasPlayer(*keepers[0])) << "a club needs two";
}

TEST_F(PlayerDetailsScreenTest, PutsAPlayerUpForSaleByHisName) {
    // A name in capitals shows that the sentence takes it over unchanged.
    striker->Name = "SHEARER";
    OpenPage(*coachTeam, *striker);
    Tap("MenuButton"), Tap("Put up for sale");
    EXPECT_TRUE(Shows("Everybody knows that SHEARER may leave. He is not amused"));
}

TEST_F(PlayerDetailsScreenTest, SaysWhyThereIsNothingToBidFor) {
    // A club that is not rebuilding keeps its first eleven, and the player opened here is one of
    // them.
    other->EconomyIsRebuilding = false;
    OpenPage(*other, *other->GetListPlayingPlayers()[0]);
    SavePicture("PlayerDetailsNotForSale");
    EXPECT_TRUE(Shows(other->City + " don't sell players from their first eleven"));
    EXPECT_FALSE(Find("ContractButton")->isEnabled());
}

TEST_F(PlayerDetailsScreenTest, OpensTheWayToAContractThatThePlayerHas) {
    other->EconomyIsRebuilding = true;                  // no other club sells its first eleven
    OpenPage(*other, *other->ListPlayers[0]);
    SavePicture("PlayerDetailsOther");
    Tap("Make a bid");
    EXPECT_EQ(CurrentName(), "SoccerTradesScreen");
    const auto freeAgent = season->GetFreeAgentsTeam()->ListPlayers[0];
    // A free agent is found by the flag instead of a team id.
    Open("Lineup/PlayerDetails", PlayerDetailsArgs{.PlayerId = freeAgent->Id, .IsFreeAgents = true});
    Tap("Contract");
    SavePicture("PlayerDetailsFreeAgent");
    Tap("Offer a contract");
    EXPECT_EQ(CurrentName(), "ContractOfferScreen");
}

TEST_F(PlayerDetailsScreenTest, ShowsWhatHeHasDone) {
    // Set before the history is taken from the season below. 9 goals from 30 shots make the 30%
    // that the page must show, and the title 2 held twice makes the "× 2".
    striker->SeasonGames = 12, striker->SeasonGoals = 9, striker->SeasonShots = 30, striker->ListTitles = {2, 2, 15};
    striker->PastRatings = {48, 55, 63, 61, 70};
    DataContainer::Instance().SaveSeasonStatsHistory(5, std::make_shared<SoccerSeasonStatsHistory>(*season, 5, coachTeam->Id));
    // The sixth season is running, so the fifth is a past one with a history to show.
    DataContainer::Instance().GetPlayer()->SeasonsCount = 6;
    OpenPage(*coachTeam, *striker);
    EXPECT_TRUE(Shows("Player of the week × 2"));
    Tap("Statistics");
    EXPECT_TRUE(Shows("30%"));
    SavePicture("PlayerDetailsStatistics");
    Tap("HistoryButton");
    EXPECT_TRUE(Shows("9"));
    EXPECT_TRUE(Shows("Season 5, 2027") && Shows(coachTeam->teamCompleteName()) && Shows("Matches: 12"));
    // Five ratings end with season 5 in 2027, so the first of them, 48, belongs to 2023.
    EXPECT_TRUE(Shows("2023") && Shows("48")) << "how good he was in his first year";
    Tap("Point4");
    SavePicture("PlayerHistoryScreen");
}

TEST_F(PlayerDetailsScreenTest, GivesHimAnotherFace) {
    auto& container = DataContainer::Instance();
    // Draws the striker in the colour of the given team, so one face gives different pictures for
    // two clubs.
    const auto portraitAt = [&](const SoccerTeam& team) { return TeamUiUtils::GetPortrait(*striker, team.Color); };
    const QString before = portraitAt(*coachTeam);
    OpenPage(*coachTeam, *striker);
    Tap("MenuButton"), Tap("Change the face");
    Tap("Hair"), Tap("FacePart"), Tap("SaveAvatarButton");
    EXPECT_EQ(CurrentName(), "PlayerDetailsScreen");
    EXPECT_NE(portraitAt(*coachTeam), before);
    EXPECT_NE(portraitAt(*coachTeam), portraitAt(*other)) << "each club has its own shirt";
    SavePicture("PlayerDetailsFace");

    Tap("MenuButton"), Tap("Change the face");
    EXPECT_EQ(Current<AbstractScreen>().property("portrait"), portraitAt(*coachTeam)) << "the face he has can be changed further";
    Tap("RandomPortraitButton");
    SavePicture("AvatarPreview");
    Tap("Another one"), Tap("Take it");
    // The portrait taken at random has replaced the one put together by hand.
    EXPECT_TRUE(container.GetPlayerAvatar(striker->Id).startsWith("default/"));
}

TEST_F(PlayerDetailsScreenTest, SaysWhenHisPictureCannotBeFetched) {
    OpenPage(*coachTeam, *striker);
    Tap("MenuButton"), Tap("Name, number and picture");
    // Announced before the attempt, because the failed fetch is meant to log both.
    for (auto* part : {"Connection refused", "Custom image"}) ExpectWarning(part);
    // Points at a port of this very machine where normally nothing listens, so the fetch fails
    // quickly and without a network.
    Type("AvatarUrlInput", "https://127.0.0.1:1/face.png");
    Tap("ValidateRenameButton");
    EXPECT_TRUE(Shows("The picture could not be fetched. Try again"));
    // A failed fetch must not leave an avatar behind.
    EXPECT_TRUE(DataContainer::Instance().GetPlayerAvatar(striker->Id).isEmpty());
}
