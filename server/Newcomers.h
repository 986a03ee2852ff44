#pragma once
#include "OrderedMap.h"

#include <QHostAddress>

// Whoever finds a world could fill it: from one address come only so many new coaches a day, whether it was started anew meanwhile or not.
struct Newcomers {
    qint64 Day = 0;
    OrderedMap<QString, int> ByAddress;         // of this day, and only where somebody has come from

    static Newcomers Load();
    static QString CustomerOf(const QHostAddress& address);
    bool LetIn(const QHostAddress& address, int mostADay);      // always from this computer itself
};
