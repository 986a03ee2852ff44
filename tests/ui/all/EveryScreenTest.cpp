#include "ScreenTest.h"
#include "Screens.h"
#include "SoccerSeason.h"

class EveryScreenTest : public ScreenTest {};

// Also without anything to show a screen opens, says nothing wrong and closes.
TEST_F(EveryScreenTest, OpensWithNothingGiven) {
    FoundLeague();
    for (auto& [name, start] : screens->Scenes) start = [] {}; // the loading screen would go on to the game
    for (const QString& name : Screens::All()) {
        SCOPED_TRACE(qPrintable(name));
        screens->LoadScreen(name, {}, true);
        Advance(300);
        screens->GoBack(false, {});
    }
}

// The longest names, at the bottom of the table.
TEST_F(EveryScreenTest, HasRoomForLongNames) {
    const auto season = FoundLeague(nullptr, std::make_shared<SoccerTeam>("Wolverhampton", "Constructors United", "#1c2b5a"));
    season->ListTeams[0]->CoachName = "Bartholomew Featherstone";
    season->CurrentDay = 12;
    for (auto& stats : season->ListTeamsStats) stats.Wins = stats.TeamId == season->ListTeams[0]->Id ? 0 : 12;
    for (auto& player : season->ListTeams[0]->ListPlayers) player->Name = "Vandenbroeckehoven";
    for (auto* name : {"NextGame", "Season", "Schedule", "Lineup", "FrontOffice", "Clubhouse", "Search"}) {
        SCOPED_TRACE(name);
        Open(name);
        if (Shows("Skip")) Tap("Skip");
        CheckTexts();
        SavePicture(QString(name) + "Long");
    }
}
