/*
 * Prints messages only while logging is switched on, but keeps the texts of warnings and
 * exceptions in either case, for ExceptionHandler to list.
 */
#include "Logger.h"

#include <QDebug>

#include <mutex>

namespace {

constexpr std::size_t KEPT = 10;
std::deque<QString> lastExceptions;

void Keep(const QString& message) {
    static std::mutex mutex;                // the server answers in a thread of its own
    const std::lock_guard lock(mutex);
    lastExceptions.push_back(message);
    // The eleventh message pushes out the oldest.
    if (lastExceptions.size() > KEPT) lastExceptions.pop_front();
}

}

bool Logger::CanLog() {
    // Looked up once, at the first call; setting the variable later changes nothing.
    static const bool canLog = qEnvironmentVariableIsSet("QUINDREL_LOG");
    return canLog;
}

void Logger::Log(const QString& message) {
    if (CanLog()) qInfo().noquote() << message;
}

void Logger::LogWarning(const QString& message) {
    Keep(message);
    if (CanLog()) qWarning().noquote() << message;
}

void Logger::LogException(const std::exception& error) {
    Keep(error.what());
    if (CanLog()) qCritical("%s", error.what());
}

const std::deque<QString>& ExceptionHandler::ListLastExceptions() { return lastExceptions; }
