#pragma once
#include <QPauseAnimation>

#include <coroutine>

// co_await Delay(300) goes on after 300 ms of the clock that all fades and loaders run on.
class Delay {
public:
    explicit Delay(int milliseconds) : milliseconds(milliseconds) {}

    bool await_ready() const { return milliseconds <= 0; }
    void await_suspend(std::coroutine_handle<> handler) const {
        auto* pause = new QPauseAnimation(milliseconds);
        QObject::connect(pause, &QAbstractAnimation::finished, [handler] { handler.resume(); });
        pause->start(QAbstractAnimation::DeleteWhenStopped);
    }
    void await_resume() const {}

private:
    const int milliseconds;
};
