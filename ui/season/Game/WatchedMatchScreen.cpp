#include "WatchedMatchScreen.h"
#include "DataContainer.h"
#include "Delay.h"
#include "IAnalyticsSender.h"

void WatchedMatchScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) {
        UpdateInGameUi();
        if (shouldResumeWhenComingBack) Resume();
        return;
    }
    if (!OpenGame()) return Finish(true);
    const double speed = DataContainer::Instance().AnalyticsSender->GetRemoteConfigDouble("firebase_game_speed", 1);
    actionDuration = int((GetGameSettings().HasEnabledSlowGames ? GAMELOOP_DURATION_SLOW : GAMELOOP_DURATION) * speed);
    sounds.emplace(GetStandSound());
    UpdateInGameUi();
    Resume();
}

// Whoever looks at something else misses nothing, and finds it running again if it ran.
void WatchedMatchScreen::OnNavigateFrom() {
    shouldResumeWhenComingBack = !isPaused;
    Pause();
}

void WatchedMatchScreen::Pause() {
    ++loop;
    isPaused = true;
    Hold(0);
    emit Changed();
}

void WatchedMatchScreen::Resume() {
    if (!isPaused || isFinishingGame) return;
    isPaused = false;
    emit Changed();
    PlayLoop();
}

// It waits before each action, so that whoever pauses and goes on is never ahead of the clock.
Background WatchedMatchScreen::PlayLoop() {
    for (const int mine = ++loop; mine == loop;) {
        co_await Delay(actionDuration + std::exchange(held, 0));
        if (mine == loop && !isOver && !moment.title.isEmpty()) {
            moment = {};
            emit Changed();
            co_await Delay(MOMENT_FADES);
        }
        if (mine == loop) GoOn();
    }
}

// A break and the end come when what happened last has been seen.
void WatchedMatchScreen::GoOn() {
    if (IsGameFinished()) {
        if (isOver) return End();
        isOver = true;
        action = GetEndText();
        Hold(FULL_TIME_HELD, {.title = action});
        sounds->OnWhistle(GetEndSound());
    } else if (!StopForBreak()) {
        PlayAction();
        UpdateInGameUi();
    }
    emit Changed();
}

void WatchedMatchScreen::OnPauseOrResumeClick() {
    if (isOver) return End();
    if (isPaused) return Resume();
    Pause();
    SendEvent("EVENT_GAME_PAUSE");
}

void WatchedMatchScreen::OnSkipGameClick() {
    Pause();
    PlayToTheEnd();
    SendEvent("EVENT_GAME_SKIP");
    End();
}

void WatchedMatchScreen::End() {
    if (!std::exchange(isFinishingGame, true)) CloseGame();
}
