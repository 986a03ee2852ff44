#include "FxManager.h"
#include "NavigationArgs.h"
#include "RandomExtension.h"
#include "ScreenTest.h"
#include "Screens.h"
#include "SoccerSeason.h"
#include "Sport.h"
#include "ToySport.h"
#include "VoEngine.h"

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

// Whoever looks around plays the same season as whoever doesn't. Left out is where something is played, and what has no door in that sport.
TEST_F(EveryScreenTest, LeavesTheSeasonsDiceAlone) {
    const auto peek = [] {
        const RandomExtension::Undisturbed dice;
        return RandomExtension::NextDouble();
    };
    for (auto& [name, start] : screens->Scenes) start = [] {};
    for (const GameType type : Sport::All()) {
        QStringList others{"loading", "soccerscreen", "blacktop", "mp"};
        for (const GameType other : Sport::All())
            if (other != type) others << Sport::GetName(other);
        const auto season = FoundLeague(type);
        for (int day = 0; day < 5; ++day) VoEngine::FinishGameDay(*season, false);
        for (const QString& name : Screens::All()) {
            if (name.endsWith("gamescreen") || std::ranges::any_of(others, [&](auto& other) { return name.startsWith(other); })) continue;
            const double before = peek();
            screens->LoadScreen(name, {}, true);
            Advance(300);
            screens->GoBack(false, {});
            EXPECT_EQ(peek(), before) << qPrintable(name) << " in " << qPrintable(Sport::GetName(type));
        }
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

// A league of another sport is seen through the same pages, which leave out what it hasn't.
TEST_F(EveryScreenTest, ServesEverySport) {
    ToySport::Open();
    const auto season = FoundLeague(ToySport::TYPE);
    for (int day = 0; day < 3; ++day) VoEngine::FinishGameDay(*season, false);
    const auto club = season->GetListTeams()[0];
    const auto result = season->GetGameDay(1)->GetGames()[0];
    const PlayerDetailsArgs player{.TeamId = club->Id, .PlayerId = club->GetListAllPlayers()[0]->Id};
    const std::pair<const char*, INavigationArgs> PAGES[] = {
        {"NextGame", {}}, {"Season", {}}, {"Schedule", {}}, {"Lineup/Lineup", {}}, {"Lineup/Lineup", LineupArgs{.IsFreeAgents = true}},
        {"Lineup/PlayerDetails", player}, {"Lineup/PlayerTraining", player}, {"Lineup/PlayerHistory", player},
        {"Lineup/ContractNegotiation", player}, {"Lineup/Search", {}}, {"Lineup/Rankings", {}}, {"Lineup/TeamRankings", {}},
        {"Game/GameScore", GameScoreArgs{.GameDayId = season->GetGameDay(1)->id, .GameScoreId = result->id}},
        {"Clubhouse/FrontOffice", {}}, {"Clubhouse/Awards", {}}, {"Clubhouse/Hof", {}}, {"Clubhouse", {}}, {"EndSeason", {}}};
    for (auto& [name, args] : PAGES) {
        SCOPED_TRACE(name);
        Open(name, args);
        if (Shows("Skip")) Tap("Skip");
        CheckTexts();
        SavePicture(QString(name).section('/', -1) + "OfAnotherSport");
    }
}

// Nobody knows any more what was told of it; but that nothing has happened yet would be wrong.
TEST_F(EveryScreenTest, AMatchGoesOnAfterTheProgramHasEnded) {
    for (const GameType type : {GameType::Soccer, GameType::Hockey, GameType::Basketball, GameType::Football}) {
        SCOPED_TRACE(qPrintable(Sport::GetName(type)));
        FoundLeague(type);
        const QString quiet = QuindrelComponent::GetString("match_quiet");
        screens->LoadScreen("Game/Game", {}, false);
        EXPECT_TRUE(Shows(quiet));
        for (int i = 0; i < 20; ++i) Advance(1000);
        screens->GoBack(false, {});
        RestartProgram();
        screens->LoadScreen("Game/Game", {}, false);
        EXPECT_FALSE(Shows(quiet));
        screens->GoBack(false, {});
    }
}

// What opens over a page keeps its tune, a match has none, and afterwards the one from before goes on.
TEST_F(EveryScreenTest, IsHeardWithItsMusic) {
    FoundLeague();
    FxManager& fx = FxManager::Instance();
    fx.LoadSoundSettings();
    Open("NextGame");
    EXPECT_EQ(fx.GetCurrentMusic(), FxManager::MAIN);
    Open("Stadium/StadiumSouvenirs"), Open("More/Help");
    EXPECT_EQ(fx.GetCurrentMusic(), FxManager::SOUVENIRS);
    GoBack(), GoBack();
    EXPECT_EQ(fx.GetCurrentMusic(), FxManager::MAIN);
    screens->LoadScreen("Game/Game", {}, false);
    EXPECT_EQ(fx.GetCurrentMusic(), FxManager::NONE);
    GoBack();
    EXPECT_EQ(fx.GetCurrentMusic(), FxManager::MAIN);
    fx.PlayMusic(FxManager::NONE);
}
