#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "GameFxManager.h"
#include "MatchMoment.h"

#include <optional>

// A match that is watched: an action, a look at it, the next one. What is played, how it looks, and what becomes of its result is
// for others to say.
class WatchedMatchScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Each sport has its own")
    Q_PROPERTY(ClubView home MEMBER home NOTIFY Changed)
    Q_PROPERTY(ClubView away MEMBER away NOTIFY Changed)
    Q_PROPERTY(QString score MEMBER score NOTIFY Changed)
    Q_PROPERTY(QString period MEMBER period NOTIFY Changed)
    Q_PROPERTY(int progress MEMBER progress NOTIFY Changed)
    Q_PROPERTY(QString action MEMBER action NOTIFY Changed)
    Q_PROPERTY(MatchMoment moment MEMBER moment NOTIFY Changed)
    Q_PROPERTY(bool isPaused MEMBER isPaused NOTIFY Changed)
    Q_PROPERTY(bool isOver MEMBER isOver NOTIFY Changed)
public:
    static constexpr int GAMELOOP_DURATION = 500, GAMELOOP_DURATION_SLOW = 1000;
    static constexpr int GOAL_HELD = 2000, FULL_TIME_HELD = 1500;       // longer than any other action
    static constexpr int MOMENT_FADES = 150;                            // before anything happens below it

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    void OnNavigateFrom() override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_GAME"; }
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::NONE; }           // the crowd is heard

    Q_INVOKABLE void OnPauseOrResumeClick();
    Q_INVOKABLE void OnSkipGameClick();

protected:
    virtual bool OpenGame() = 0;                        // false: there is none to play
    virtual bool IsGameFinished() const = 0;
    virtual void PlayAction() = 0;
    virtual void PlayToTheEnd() = 0;
    virtual bool StopForBreak() { return false; }       // before the next action; true: it waits for the coach
    virtual void UpdateInGameUi() = 0;
    virtual const char* GetStandSound() const { return "stand"; }
    virtual const char* GetEndSound() const { return "full_time"; }
    virtual QString GetEndText() const { return GetString("match_full_time"); }
    virtual void CloseGame() = 0;                       // once, when its end has been seen

    void Pause();
    void Resume();
    void Hold(int milliseconds, const MatchMoment& newMoment = {}) { held = milliseconds, moment = newMoment; }
    void Hurry() { Hold(-actionDuration * 3 / 5); }                 // 200 ms are enough for what happens all the time

    ClubView home, away;
    QString score, period, action;
    MatchMoment moment;
    int progress = 0;
    bool isPaused = true, isOver = false, isHome = false;           // isHome: the user's club
    std::optional<GameFxManager> sounds;

private:
    Background PlayLoop();
    void GoOn();
    void End();

    int loop = 0;                           // the one that runs; an older one ends by itself
    int actionDuration = GAMELOOP_DURATION, held = 0;
    bool isFinishingGame = false, shouldResumeWhenComingBack = false;
};
