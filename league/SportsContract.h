#pragma once
#include <QString>

// A contract that a player has, will have or is offered.
struct SportsContract {
    int duration = 0;
    double money = 0;               // a season
    bool isExtension = false;       // waits until the running contract ends
    bool isMinorTeam = false;       // doesn't count down
    bool isInternational = false;
    int remainingDuration = 0;
    QString teamId;
    int fanFactor = 50;             // the club's popularity when it made the offer
    bool IsScrubContract = false;
    bool IsRestrictedByFa = false;  // signed as a free agent

    SportsContract() = default;
    SportsContract(int duration, double money, bool isExtension, bool isMinorTeam, const QString& teamId = {}, int fanFactor = 50);

    bool isExpired() const { return remainingDuration == 0 && !isMinorTeam; }
    void addOneYear();
    bool ExpiresFaStatus();
    void SetHasForeverContract() { remainingDuration = 25; }
};
