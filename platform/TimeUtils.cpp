#include "TimeUtils.h"
#include "Clock.h"

#include <QTimeZone>

double TimeUtils::GetCurrentTimestamp() { return double(Clock::NowMs()); }
QDateTime TimeUtils::TimestampToDateTime(double time) { return QDateTime::fromMSecsSinceEpoch(qint64(time)); }

qint64 TimeUtils::ConvertDateTimeToTimestampInSeconds(const QDateTime& value) {
    return QDateTime(value.date(), value.time(), QTimeZone::utc()).toSecsSinceEpoch();
}
