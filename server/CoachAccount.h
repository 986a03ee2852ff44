#pragma once
#include "OrderedMap.h"
#include "PlayfabService.h"
#include "PondleUser.h"

// A coach as his world keeps him. The keys of his computer and his session are kept as hashes alone.
struct CoachAccount {
    PondleUser User;
    QString CustomIdHash, TicketHash;           // none: the world itself plays him
    int BestElo = 0;
    qint64 EnergySince = 0;                     // ms: from when the next energy comes back
    QString Opponent;                           // drawn, and not played yet
    OrderedMap<QString, int> Statistics;        // this month's
    QString AvatarUrl;
    std::vector<ItemInstance> Items;
    std::vector<QString> Friends;               // their tags

    bool IsRival() const { return CustomIdHash.isEmpty(); }
};
