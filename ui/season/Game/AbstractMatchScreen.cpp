#include "AbstractMatchScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "Delay.h"
#include "GameScore.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "PlayerGoalsEngine.h"
#include "ScreenManager.h"
#include "Season.h"
#include "Sport.h"
#include "VoEngine.h"

void AbstractMatchScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return UpdateInGameUi();
    if (!OpenGame()) return Finish(true);
    const double speed = DataContainer::Instance().AnalyticsSender->GetRemoteConfigDouble("firebase_game_speed", 1);
    actionDuration = int((GetGameSettings().HasEnabledSlowGames ? GAMELOOP_DURATION_SLOW : GAMELOOP_DURATION) * speed);
    sounds.emplace(GetStandSound());
    UpdateInGameUi();
    DataContainer::Instance().AnalyticsSender->OnLevelStart(season->CurrentDay);
    Resume();
}

void AbstractMatchScreen::Finish(bool shouldEnablePreviousScreen) {
    Pause();
    AbstractPlayerScreen::Finish(shouldEnablePreviousScreen);
}

void AbstractMatchScreen::Pause() {
    ++loop;
    isPaused = true;
    Hold(0);
    emit Changed();
}

void AbstractMatchScreen::Resume() {
    if (!isPaused || isFinishingGame) return;
    isPaused = false;
    emit Changed();
    PlayLoop();
}

// It waits before each action, so that whoever pauses and goes on is never ahead of the clock.
Background AbstractMatchScreen::PlayLoop() {
    for (const int mine = ++loop; mine == loop;) {
        co_await Delay(actionDuration + std::exchange(held, 0));
        if (mine == loop) GoOn();
    }
}

// A break and the end come when what happened last has been seen.
void AbstractMatchScreen::GoOn() {
    moment = {};
    if (IsGameFinished()) {
        if (isOver) return CloseGame();
        isOver = true;
        action = GetString("match_full_time");
        Hold(FULL_TIME_HELD, {.title = action});
        sounds->OnWhistle(GetEndSound());
    } else if (!StopForBreak()) {
        PlayAction();
        UpdateInGameUi();
    }
    emit Changed();
}

void AbstractMatchScreen::OnPauseOrResumeClick() {
    if (isOver) return CloseGame();
    if (isPaused) return Resume();
    Pause();
    SendEvent("EVENT_GAME_PAUSE");
}

void AbstractMatchScreen::OnSkipGameClick() {
    Pause();
    PlayToTheEnd();
    SendEvent("EVENT_GAME_SKIP");
    CloseGame();
}

// The result counts for the league, and the match is no longer kept: both or neither.
void AbstractMatchScreen::CloseGame() {
    if (std::exchange(isFinishingGame, true)) return;
    GameScoreArgs args{.GameDayId = season->ListGamedaysIds[season->CurrentDay], .HasJustFinishedGame = true};
    if (!season->IsInPlayoffs() && !season->IsPreseason) args.PlaceBefore = GetPlaceInTable(*coachTeam);
    auto& container = DataContainer::Instance();
    {
        const IDataSaver::Together together(*container.DataSaver);
        const auto result = BookResult();
        args.GameScoreId = result->id;
        container.AnalyticsSender->OnLevelComplete(result->GetWinnerTeamId() == coachTeam->Id, season->CurrentDay);
        Guarded([&] {
            container.GetPersonaEngine().GenerateMessagesForGame(*container.StringProvider, *result, *season->GetTeamById(result->homeTeamId),
                                                                 *season->GetTeamById(result->visitorTeamId), season->IsInPlayoffs(), coachTeam->Id,
                                                                 coachTeam->GetListAllPlayers());
        });
        season->UpdateTeamsFromGame(*result, LeagueServices::Current());
        season->PrepareToFinishDay();
        AccomplishChallenges(*result);
        PlayerGoalsEngine::GetInstance().OnGamePlayed(*coachTeam, std::bind_front(&AbstractMatchScreen::CountForGoal, this, std::cref(*result)));
        VoEngine::SaveSeasonAndPlayer(*season, true);
        Sport::Current().DeleteCurrentGame();
    }
    auto* screens = ScreenManager;
    Finish(false);
    screens->LoadScreen("Game/GameScore", args, true);
}

void AbstractMatchScreen::AccomplishChallenges(const GameScore& result) const {
    auto& challenges = ChallengesEngine::GetInstance();
    challenges.AddProgressToChallengesOfType(ChallengeModel::PLAY_X_GAMES, 1, false);
    for (const auto& [type, count] : CountForChallenges(result)) challenges.AddProgressToChallengesOfType(type, float(count), false);
    challenges.AccomplishStarterChallenge(1);
    if (season->CurrentDay >= 7) challenges.AccomplishStarterChallenge(4);
    if (season->CurrentDay >= 20) challenges.AccomplishStarterChallenge(9);
    challenges.SaveChallenges();
}
