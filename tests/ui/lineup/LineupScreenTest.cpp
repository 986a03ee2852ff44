/*
 * Plays the lineup screen as a coach would, by taps, drags and keys, and checks the result in the
 * team's data as well as on the screen. The fixture founds a league and picks from it the coach's
 * team, another club and three players whom the tests move about. Some tests change the team
 * behind an open screen to see that it catches up. The wide-window tests follow how a list and a
 * player's page share the space.
 */
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

#include <QTest>

class LineupScreenTest : public ScreenTest {
protected:
    // Gives null when nobody matches. It hides the Find of the base class, so searches for items
    // in this class must be written ScreenTest::Find.
    static std::shared_ptr<SoccerPlayer> Find(const SoccerTeam& team, auto isWanted) {
        const auto found = std::ranges::find_if(team.ListPlayers, isWanted);
        return found == team.ListPlayers.end() ? nullptr : *found;
    }
    void Drag(QQuickItem* item, QQuickItem* onto) {
        // The point lies in the middle across and a third of the way down the item.
        const auto centre = [](QQuickItem* of) { return of->mapToScene(QPointF(of->width() / 2, of->height() / 3)).toPoint(); };
        const QPoint from = centre(item), to = centre(onto);
        QTest::mousePress(window, Qt::LeftButton, {}, from);
        // Moves in ten equal steps, the last of them exactly on the target: over 200 pixels the
        // pointer advances 20 at a time. A press and release without movement between them would
        // be no drag.
        for (int step = 1; step <= 10; ++step) QTest::mouseMove(window, from + (to - from) * step / 10);
        // Taken before the release, while the player is still held.
        SavePicture("LineupScreenDrag");
        QTest::mouseRelease(window, Qt::LeftButton, {}, to);
        Settle();
    }

    // The members below are initialised in this order and all draw on the season, so it has to
    // come first.
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0], other = season->ListTeams[3];
    const std::shared_ptr<SoccerPlayer> defender = Find(*coachTeam, [](auto& player) { return player->IsOnPitch() && player->Position == SoccerPlayer::Defense; });
    // Plays in the same position as defender, so that the two can change places.
    const std::shared_ptr<SoccerPlayer> substitute = Find(*coachTeam, [](auto& player) { return !player->IsOnPitch() && player->Position == SoccerPlayer::Defense; });
    const std::shared_ptr<SoccerPlayer> keeper = coachTeam->GetGoaliePlayers()[0];
};

TEST_F(LineupScreenTest, SwapsPlayersByTapsAndByDragging) {
    Open("Lineup/Lineup");
    // Copied now, since the swap changes the player's own value.
    const auto wing = defender->CurrentLineupWing;
    Tap(defender->Name);
    SavePicture("LineupScreenSwap");
    // Looks for the name inside the bench only.
    Tap(substitute->Name, ScreenTest::Find("Bench"));
    EXPECT_FALSE(defender->IsOnPitch());
    EXPECT_EQ(substitute->CurrentLineupWing, wing);

    // The defender sits on the bench after the taps, so this drag undoes the swap and both must be
    // back where they began.
    Drag(ScreenTest::Find(defender->Name, ScreenTest::Find("Bench")), ScreenTest::Find(substitute->Name));
    EXPECT_EQ(defender->CurrentLineupWing, wing);
    EXPECT_FALSE(substitute->IsOnPitch());

    Drag(ScreenTest::Find(defender->Name), ScreenTest::Find(keeper->Name));
    EXPECT_EQ(defender->CurrentLineupWing, wing) << "nobody but a goalkeeper stands in goal";
}

TEST_F(LineupScreenTest, FillsThePlaceOfWhoHasLeft) {
    Open("Lineup/Lineup");
    Tap(defender->Name), Tap("DetailsButton");
    // Released in the data while his details page lies over the lineup. On the way back the screen
    // must drop him and his button and still have eleven on the pitch.
    coachTeam->ReleasePlayer(*defender);
    GoBack();
    EXPECT_FALSE(Shows(defender->Name));
    EXPECT_FALSE(Shows("DetailsButton"));
    EXPECT_EQ(coachTeam->GetListPlayingPlayers().size(), 11u);
}

TEST_F(LineupScreenTest, SetsFormationMentalityAndCaptain) {
    Open("Lineup/Lineup");
    Tap("FormationButton"), Tap("3-5-2");
    EXPECT_EQ(coachTeam->GetListPlayingPlayersAtPosition(SoccerPlayer::Middle).size(), 5u);
    Tap("MentalityButton"), Tap("Attack first");
    EXPECT_EQ(coachTeam->Mentality, SoccerTeam::FocusOffense);
    const auto eleven = coachTeam->GetListPlayingPlayers();
    const auto captain = eleven.back(), namesake = eleven.front();
    // Two of the eleven now share a name, so a captain kept or looked up by name could be the
    // wrong one. The id has to be that of the last player.
    namesake->Name = captain->Name;
    Tap("CaptainButton"), Tap(captain->Name);
    EXPECT_EQ(coachTeam->TeamCaptainId, captain->Id);
    SavePicture("LineupScreen352");
    Tap("ListButton");
    SavePicture("LineupScreenList");
}

// In a wide window the squad stays beside whom the coach has chosen; in a narrow one a page covers it.
TEST_F(LineupScreenTest, KeysChooseNobodyWhoseRowClosesTheList) {
    Resize(1280, 800);
    // Gives the lineup a screen to return to, so that a list closed by a key press would show as
    // another current name.
    Open("Clubhouse");
    Open("Lineup/Lineup", LineupArgs{.TeamId = other->Id, .IsPlayerPicker = true});
    Press(Qt::Key_Down), Press(Qt::Key_Down);
    EXPECT_EQ(CurrentName(), "LineupScreen");
}

TEST_F(LineupScreenTest, StandsBesideThePlayerWhoWasChosen) {
    // True if a visible page among the screens is marked as standing beside another and shows the
    // name. The lineup itself also shows names, so searching the whole window would prove nothing.
    const auto isBeside = [&](const QString& name) {
        const auto pages = screens->childItems();
        return std::ranges::any_of(pages, [&](auto* page) { return page->isVisible() && page->property("isBeside").toBool() && Shows(name, page); });
    };
    const auto nameAt = [&](int row) { return Row("Players", row)->property("text").toString(); };
    Resize(1280, 800);
    Open("Clubhouse");
    Open("Lineup/Lineup", LineupArgs{.IsRosterMode = true});
    EXPECT_TRUE(isBeside(nameAt(0)));
    EXPECT_EQ(CurrentName(), "LineupScreen") << "nobody has chosen him";
    // Row 0 is shown to begin with, so two steps down lead to row 2.
    Press(Qt::Key_Down), Press(Qt::Key_Down);
    EXPECT_TRUE(isBeside(nameAt(2)));
    SavePicture("SquadBesidePlayer");

    // In the narrow window the player's page covers the list and needs a way back of its own.
    Resize(412, 892);
    EXPECT_FALSE(Shows("Players"));
    EXPECT_TRUE(Shows("BackButton"));
    Resize(1280, 800);
    Tap("TrainingButton");
    EXPECT_FALSE(Shows("Players")) << "what a player's page opens has the window to itself";
    GoBack();
    EXPECT_TRUE(isBeside(nameAt(2)));

    // Both names are read before the release, because the rows below move up once he is gone.
    const QString leaving = nameAt(2), next = nameAt(3);
    coachTeam->ReleasePlayer(*Find(*coachTeam, [&](auto& player) { return player->Name == leaving; }));
    // Tapped while the page still belongs to the player who has left; afterwards the one who
    // followed him must stand there.
    Tap("WatchButton");
    EXPECT_TRUE(isBeside(next));
    // One step back leaves list and player's page together.
    GoBack();
    EXPECT_EQ(CurrentName(), "ClubhouseScreen");
}

TEST_F(LineupScreenTest, TheUserPaysForAnotherClubsCrest) {
    // The other club has no points at all, so the crest can be paid for only from the coach's
    // 1000.
    coachTeam->TrainingPoints = 1000, other->TrainingPoints = 0;
    Open("Lineup/Lineup", LineupArgs{.TeamId = other->Id});
    Tap("ListButton"), Tap("MenuButton"), Tap("Name, crest and colour"), Tap("SelectLogoButton");
    Tap("Logo_octopus"), Tap("Unlock"), Tap("ValidateTeamButton");
    EXPECT_EQ(other->Logo, "octopus");
    EXPECT_LT(coachTeam->TrainingPoints, 1000);
}

TEST_F(LineupScreenTest, ShowsOtherClubsAndFreeAgentsOnlyToRead) {
    Open("Lineup/Lineup", LineupArgs{.TeamId = other->Id});
    EXPECT_FALSE(Shows("FormationButton"));
    SavePicture("LineupScreenOther");
    Tap("ListButton"), Tap("MenuButton"), Tap("Make them our rival");
    EXPECT_EQ(coachTeam->RivalTeamId, other->Id);
    Tap("MenuButton");
    EXPECT_TRUE(Shows("Our rival: 0 won, 0 lost"));
    SavePicture("LineupScreenRival");
    GoBack();
    Open("Lineup/Lineup", LineupArgs{.IsFreeAgents = true});
    SavePicture("LineupScreenFreeAgents");
    // A goalkeeper, so the filter for midfielders must hide him.
    const auto first = Find(*season->GetFreeAgentsTeam(), [](auto& player) { return player->IsGoalie(); });
    EXPECT_TRUE(Shows(first->Name));
    Tap("FilterButton"), Tap("Midfielder");
    EXPECT_FALSE(Shows(first->Name));
    // Scrolls the list down, since a list already at the top could not show that a new filter
    // takes it back there.
    ScreenTest::Find("Players")->setProperty("contentY", 200);
    Tap("FilterButton"), Tap("All positions");
    EXPECT_EQ(ScreenTest::Find("Players")->property("contentY"), 0) << "others are read from the first one on";
}
