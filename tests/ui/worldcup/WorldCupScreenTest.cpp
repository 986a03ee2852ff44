/*
 * Plays a world cup through its screens, once as the coach of a selection and once as somebody who
 * mostly watches. Each test founds a league, is set to the first day of the preseason and opens
 * the cup from there. The first calls a player up, wins the matches before the final, restarts the
 * program and then plays the final. The second skips a whole cup, makes the next one due at once,
 * and skips that after one match.
 */
#include "DataContainer.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"
#include "SoccerWorldCup.h"
#include "WorldCupEngine.h"

class WorldCupScreenTest : public ScreenTest {
protected:
    void Prepare() {
        // Also called after a restart, when the season held until then is no longer the one in the
        // container.
        season = std::dynamic_pointer_cast<SoccerSeason>(DataContainer::Instance().GetSeason());
        season->IsPreseason = true;
        season->CurrentDay = 1;
        Open("WorldCup/WorldCup");
    }
    // Asked for anew at each use, so no reference to a cup is kept over a restart.
    static SoccerWorldCup& Cup() { return dynamic_cast<SoccerWorldCup&>(*WorldCupEngine::GetInstance().GetCurrentWorldCup()); }

    std::shared_ptr<SoccerSeason> season = FoundLeague();
};

TEST_F(WorldCupScreenTest, ACoachLeadsASelectionToTheTitle) {
    Prepare();
    SavePicture("WorldCupInvitation");
    Tap("NextButton");
    SavePicture("WorldCupOffers");
    Tap("Offer0");
    SavePicture("WorldCupSquad");
    Tap("SeeSquadButton");
    EXPECT_TRUE(Shows("European Select"));
    SavePicture("WorldCupLineup");
    GoBack();

    // Somebody from the right part of the world is called.
    const auto club = season->ListTeams[1];
    // The whole club loses its continent and one player gets it back, so he alone fits, wherever
    // the others came from at the founding.
    for (auto& player : club->ListPlayers) player->ContinentId = -1;
    const auto called = club->ListPlayers[3];
    called->ContinentId = 0;
    Tap("AddPlayerButton"), Tap(club->City), Tap(called->Name);
    EXPECT_EQ(CurrentName(), "WorldCupScreen");
    EXPECT_TRUE(Shows("19 players"));
    EXPECT_TRUE(Cup().GetCoachTeam()->HasPlayer(*called));
    EXPECT_TRUE(season->GetPlayerById(called->Id)) << "his club only lends him";
    // The button carries the name and the short form of the position, so the text is put together
    // in the same way here.
    Tap("RemovePlayerButton"), Tap(called->Name + " (" + DataContainer::Instance().StringProvider->GetStringArray("player_positions_acronyms").value(called->Position) + ")");
    EXPECT_TRUE(Shows("18 players"));

    // With 99 in each skill, this selection is as good as sure of reaching the final.
    for (auto& player : Cup().ListTeams[0]->ListPlayers)
        for (int* skill : {&player->ShootingRating, &player->PassingRating, &player->TechnicityRating, &player->DefenseRating, &player->GoalkeeperRating}) *skill = 99;
    Tap("NextButton");
    SavePicture("WorldCupGames");
    // One match a round, until the final is next. A failure ends the loop too, or a screen that is
    // stuck would keep it going.
    while (Cup().CurrentStep != WorldCup::FINALE && !HasFailure()) {
        Tap("NextButton");
        EXPECT_EQ(CurrentName(), "GameScoreScreen");
        Tap("ContinueButton");
    }
    // The restart falls between the last match before the final and the final itself, so the cup
    // has to come back from what was saved.
    RestartProgram();
    Prepare();
    SavePicture("WorldCupFinal");
    Tap("NextButton"), SavePicture("WorldCupResult"), Tap("ContinueButton");
    EXPECT_TRUE(Shows("European Select"));
    SavePicture("WorldCupChampion");
    EXPECT_TRUE(season->GetTeamById(DataContainer::Instance().getPlayerTeamId())->hasAward(SportsTeam::AWARD_WORLD_CUP));
    Tap("NextButton");
    EXPECT_FALSE(WorldCupEngine::GetInstance().IsOpen(*season)) << "the next one is four years away";
}

TEST_F(WorldCupScreenTest, ACupCanBeWatchedOrLeftToTheOthers) {
    Prepare();
    Tap("NextButton"), Tap("SkipButton");
    EXPECT_TRUE(Shows("ChampionName"));
    Tap("BackButton");
    EXPECT_FALSE(WorldCupEngine::GetInstance().IsOpen(*season)) << "who has seen the champion needs no button to end it";

    // The cup just watched is closed, so the wait is set to nothing and the next one can open.
    season->SeasonsBeforeWorldCup = 0;
    Prepare();
    Tap("NextButton"), Tap("Offer0"), Tap("NextButton"), Tap("NextButton"), Tap("ContinueButton");
    // The id and the score are kept as values, to compare them once the rest of the cup has been
    // skipped.
    const QString first = Cup().listGameDays[0]->listGameScores[0]->id;
    const int goals = Cup().listGameDays[0]->listGameScores[0]->FinalHomeTeamScore;
    Tap("SkipButton");
    EXPECT_EQ(Cup().listGameDays.size(), 7u) << "it goes on from where it stands";
    EXPECT_EQ(Cup().listGameDays[0]->listGameScores[0]->id, first);
    EXPECT_EQ(Cup().listGameDays[0]->listGameScores[0]->FinalHomeTeamScore, goals);
    EXPECT_TRUE(Shows("ChampionName"));
}
