#pragma once
#include <QString>

#include <deque>
#include <exception>

// The log of developers: it writes only when QUINDREL_LOG is set.
namespace Logger {
bool CanLog();
void Log(const QString& message);
void LogWarning(const QString& message);
void LogException(const std::exception& error);
}

// What goes wrong in there is logged, and doesn't hold up the rest.
template <class Work> void Guarded(const Work& work) {
    try {
        work();
    } catch (const std::exception& error) {
        Logger::LogException(error);
    }
}

// What went wrong last, for a report by the user.
namespace ExceptionHandler {
const std::deque<QString>& ListLastExceptions();
}
