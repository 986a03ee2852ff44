#pragma once
#include <QDateTime>

#include <algorithm>

// Timestamps are milliseconds since 1970.
namespace TimeUtils {
inline constexpr double DAY_MS = 86'400'000;
double GetCurrentTimestamp();
inline double NotAfterNow(double time) { return std::min(time, GetCurrentTimestamp()); }      // of what has been: the clock may have been wrong
QDateTime TimestampToDateTime(double time);                         // local
bool IsAwaited(const QDateTime& end, int hours);                    // of what takes that long: further ahead a wrong clock has put it, and it is over
qint64 ConvertDateTimeToTimestampInSeconds(const QDateTime& value); // by the clock on the wall
inline int GetIso8601WeekNumber(const QDate& date) { return date.weekNumber(); }
}
