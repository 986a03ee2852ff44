#pragma once
#include <QDateTime>

// The time. Tests and the developers' programs set it, and move it on by hand.
namespace Clock {
qint64 NowMs();             // since 1970, UTC
QDateTime LocalNow();
void Set(qint64 ms);        // it stands still from now on
void Advance(qint64 ms);
void Release();             // the real time again
}
