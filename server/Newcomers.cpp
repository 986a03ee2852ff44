#include "Newcomers.h"
#include "Clock.h"
#include "TimeUtils.h"

namespace {

// Of IPv6 one customer has whole networks: the first 48 bits are his, or those of a few neighbours.
QHostAddress CustomerOf(const QHostAddress& address) {
    bool isIpv4 = false;
    const QHostAddress ipv4(address.toIPv4Address(&isIpv4));
    return isIpv4 ? ipv4 : QHostAddress::parseSubnet(address.toString() + "/48").first;
}

}

bool Newcomers::LetIn(const QHostAddress& address) {
    if (address.isLoopback()) return true;
    if (const qint64 now = Clock::NowMs() / qint64(TimeUtils::DAY_MS); std::exchange(day, now) != now) today.clear();
    int& newcomers = today[CustomerOf(address)];
    if (newcomers >= mostADay) return false;
    ++newcomers;
    return true;
}
