/*
 * Fills the closing page of a career and starts what follows it. UpdateUi turns the career totals
 * into two lists, names and figures. GoOn hands season and club to the engine, to play on with the
 * child or as a manager, and then opens the game scene. If the engine throws, the user stays on
 * this page and gets a toast.
 */
#include "MyPlayerEndScreen.h"
#include "Delay.h"
#include "Logger.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"
#include "ScreenManager.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void MyPlayerEndScreen::UpdateUi() {
    const SportsPlayer& player = *selectedPlayer;
    const MyPlayerCareer career = MyPlayerEngine::Rules().GetCareer(player);
    name = player.Name;
    portrait = TeamUiUtils::GetPortrait(player, coachTeam->Color);
    score = NumberExtensions::ToGrouped(MyPlayerEngine::GetInstance().GetCareerScore(*season));

    figureNames.clear(), figures.clear();
    // Adds to both lists at once, since entry i of one belongs to entry i of the other.
    const auto add = [&](const QString& name, int count) { figureNames << GetString(name), figures << NumberExtensions::ToGrouped(count); };
    // The hall has no number, but an empty figure goes in all the same. Without it each later
    // figure would stand beside the wrong name.
    if (season->IsPlayerWorthyOfTheHall(player)) figureNames << GetString("my_player_end_hall"), figures << QString();
    if (career.MvpTitles > 0) add("my_player_end_mvp", career.MvpTitles);
    if (career.AllStarTitles > 0) add("my_player_end_all_star", career.AllStarTitles);
    if (const int cups = MyPlayerEngine::CountCups(*season, player)) add("my_player_end_rings", cups);
    add("my_player_end_games", int(player.PlayedGames()));
    add(WordsOf("my_player_end_points"), career.Points);
    add(WordsOf("my_player_end_assists"), career.Assists);
}

void MyPlayerEndScreen::OnSeePlayerDetailsClick() { SeePlayerDetails(coachTeam.get(), selectedPlayer.get(), false); }

void MyPlayerEndScreen::GoOn(bool isChild) {
    isStartingSeason = true;
    emit Changed();
    co_await Delay(32);                                 // the veil is drawn first
    try {
        auto& engine = MyPlayerEngine::GetInstance();
        // The scene changes only if the engine has not thrown. The catch takes the flag back,
        // announces it and leaves the coroutine before DisplayScene.
        if (isChild) engine.PlayWithChild(*season, *coachTeam);
        else engine.StartCareerManager(*season, *coachTeam);
    } catch (const std::exception& error) {
        Logger::LogException(error);
        ToastWithTranslation("end_season_failed");
        isStartingSeason = false;
        emit Changed();
        co_return;
    }
    ScreenManager->DisplayScene("GameScene");
}
