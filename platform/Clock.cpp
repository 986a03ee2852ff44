/*
 * Answers with the system time until Set or Advance stores a fixed one, which Release drops again.
 */
#include "Clock.h"

namespace {
std::optional<qint64> fixedMs;
}

qint64 Clock::NowMs() { return fixedMs ? *fixedMs : QDateTime::currentMSecsSinceEpoch(); }
QDateTime Clock::LocalNow() { return QDateTime::fromMSecsSinceEpoch(NowMs()); }
void Clock::Set(qint64 ms) { fixedMs = ms; }
void Clock::Advance(qint64 ms) { fixedMs = NowMs() + ms; }
void Clock::Release() { fixedMs.reset(); }
