/*
 * Counts the new coaches of each customer for one day, and saves after each one let in, so that
 * Load finds the same counts again.
 */
#include "Newcomers.h"
#include "Clock.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "TimeUtils.h"

SAVED(Newcomers, Day, ByAddress)

namespace {

constexpr const char* PREFS_NEWCOMERS = "WORLD_NEWCOMERS";

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

}

// Of IPv6 one customer has whole networks: the first 48 bits are his, or those of a few neighbours.
QString Newcomers::CustomerOf(const QHostAddress& address) {
    bool isIpv4 = false;
    const QHostAddress ipv4(address.toIPv4Address(&isIpv4));
    // An IPv4 address in IPv6 form counts as the plain one; cut to 48 bits, all of those would be
    // one customer.
    return (isIpv4 ? ipv4 : QHostAddress::parseSubnet(address.toString() + "/48").first).toString();
}

Newcomers Newcomers::Load() { return Saver().Load<Newcomers>(PREFS_NEWCOMERS, false); }

bool Newcomers::LetIn(const QHostAddress& address, int mostADay) {
    if (address.isLoopback()) return true;
    if (const qint64 today = Clock::NowMs() / qint64(TimeUtils::DAY_MS); std::exchange(Day, today) != today) ByAddress.clear();
    const QString customer = CustomerOf(address);
    const auto known = ByAddress.find(customer);
    // With a limit of 3 the third finds 2 and comes in, the fourth finds 3.
    if ((known == ByAddress.end() ? 0 : known->second) >= mostADay) return false;
    ++ByAddress[customer];
    Saver().Save(PREFS_NEWCOMERS, *this, false);
    return true;
}
