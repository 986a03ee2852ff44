/*
 * Converts between timestamps and dates, and takes the present from Clock.
 */
#include "TimeUtils.h"
#include "Clock.h"

#include <QTimeZone>

double TimeUtils::GetCurrentTimestamp() { return double(Clock::NowMs()); }
QDateTime TimeUtils::TimestampToDateTime(double time) { return QDateTime::fromMSecsSinceEpoch(qint64(time)); }

bool TimeUtils::IsAwaited(const QDateTime& end, int hours) {
    const qint64 seconds = TimestampToDateTime(GetCurrentTimestamp()).secsTo(end);
    // With 2 hours, an end 3 hours ahead is 10,800 seconds away, more than 7,200: no.
    return seconds > 0 && seconds <= hours * 3600;
}

qint64 TimeUtils::ConvertDateTimeToTimestampInSeconds(const QDateTime& value) {
    // The zone is replaced, not converted: 18:00 anywhere counts as 18:00 UTC.
    return QDateTime(value.date(), value.time(), QTimeZone::utc()).toSecsSinceEpoch();
}
