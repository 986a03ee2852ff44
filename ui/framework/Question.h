#pragma once
#include "QuindrelComponent.h"

#include <optional>
#include <utility>

class OpenQuestion : public QObject {
    Q_OBJECT
public:
    using QObject::QObject;
    virtual void Abandon() = 0;
};

// What a dialog asks; whoever shows it awaits the answer. The first one counts, later ones change nothing.
// Asking again dismisses whoever still waited. When its screen closes he ends right there, and so does who asks later.
template <class Answer> class Question : public OpenQuestion {
public:
    Question(QuindrelComponent* dialog, Answer dismissed) : OpenQuestion(dialog), dismissed(std::move(dismissed)) {}

    struct Awaiter {
        Question& question;
        bool await_ready() const { return question.isAbandoned; }
        void await_suspend(std::coroutine_handle<> handler) const {
            question.asker = handler;
            --Handler::Running;
        }
        Answer await_resume() const { return question.answer ? *question.answer : throw ScreenClosed(); }
    };
    [[nodiscard]] Awaiter Ask() {
        Dismiss();
        return {*this};
    }

    void Give(Answer given) { Resume(std::move(given)); }
    void Dismiss() { Resume(dismissed); }
    void Abandon() override {
        isAbandoned = true;
        answer.reset();
        Resume({});
    }

private:
    void Resume(std::optional<Answer> given) {
        const auto waiting = std::exchange(asker, nullptr);
        if (!waiting) return;
        answer = std::move(given);
        ++Handler::Running;
        waiting.resume();
    }

    const Answer dismissed;
    std::optional<Answer> answer;
    std::coroutine_handle<> asker;
    bool isAbandoned = false;
};
