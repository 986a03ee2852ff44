#include "MyPlayerEndScreen.h"
#include "Delay.h"
#include "Logger.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"
#include "ScreenManager.h"
#include "SoccerSeason.h"
#include "TeamUiUtils.h"

void MyPlayerEndScreen::UpdateUi() {
    const SoccerPlayer& player = *selectedPlayer;
    name = player.Name;
    portrait = TeamUiUtils::GetPortrait(player, coachTeam->Color);
    score = NumberExtensions::ToGrouped(MyPlayerEngine::GetInstance().GetCareerScore(*season));

    achievements.clear();
    if (season->IsPlayerWorthyOfTheHall(player)) achievements << GetString("my_player_end_hall");
    const std::pair<const char*, int> figures[] = {{"my_player_end_mvp", int(std::ranges::count(player.ListTitles, SoccerPlayer::TITLE_MVP))},
                                                   {"my_player_end_all_star", int(std::ranges::count(player.ListTitles, SoccerPlayer::TITLE_ALL_STAR))},
                                                   {"my_player_end_rings", player.CupTitles}};
    for (auto& [text, count] : figures)
        if (count > 0) achievements << GetString(text, count);
    achievements << GetString("my_player_end_games", int(player.PlayedGames())) << GetString("my_player_end_points", player.Goals())
                 << GetString("my_player_end_assists", player.Assists());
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
