/*
 * Builds contracts and counts their years down; a new one has its whole duration left, and
 * negative pay becomes 0.
 */
#include "SportsContract.h"
#include "Saved.h"

SAVED(SportsContract, duration, money, isExtension, isMinorTeam, isInternational, remainingDuration, teamId, fanFactor, IsScrubContract,
      IsRestrictedByFa)

SportsContract::SportsContract(int duration, double money, bool isExtension, bool isMinorTeam, const QString& teamId, int fanFactor)
    : duration(duration), money(std::max(0.0, money)), isExtension(isExtension), isMinorTeam(isMinorTeam), remainingDuration(duration),
      teamId(teamId), fanFactor(fanFactor) {}

void SportsContract::addOneYear() {
    if (!isMinorTeam) --remainingDuration;
}

// Tells whether the mark was set and clears it, so asking again gives false.
bool SportsContract::ExpiresFaStatus() { return std::exchange(IsRestrictedByFa, false); }
