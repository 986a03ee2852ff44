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

    achievements.clear();
    if (season->IsPlayerWorthyOfTheHall(player)) achievements << GetString("my_player_end_hall");
    const std::pair<const char*, int> figures[] = {{"my_player_end_mvp", career.MvpTitles},
                                                   {"my_player_end_all_star", career.AllStarTitles},
                                                   {"my_player_end_rings", player.CupTitles}};
    for (auto& [text, count] : figures)
        if (count > 0) achievements << GetString(text, count);
    achievements << GetString("my_player_end_games", int(player.PlayedGames())) << GetString(WordsOf("my_player_end_points"), career.Points)
                 << GetString(WordsOf("my_player_end_assists"), career.Assists);
}

void MyPlayerEndScreen::OnSeePlayerDetailsClick() { SeePlayerDetails(coachTeam.get(), selectedPlayer.get(), false); }

void MyPlayerEndScreen::GoOn(bool isChild) {
    isStartingSeason = true;
    emit Changed();
    co_await Delay(32);                                 // the veil is drawn first
    try {
        auto& engine = MyPlayerEngine::GetInstance();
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
