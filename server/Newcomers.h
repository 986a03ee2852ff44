#pragma once
#include <QHash>
#include <QHostAddress>

// Whoever finds a world could fill it: from one address come only so many new coaches a day.
class Newcomers {
public:
    explicit Newcomers(int mostADay) : mostADay(mostADay) {}
    bool LetIn(const QHostAddress& address);    // always from this computer itself

private:
    const int mostADay;
    qint64 day = 0;
    QHash<QHostAddress, int> today;
};
