#pragma once
#include <QString>

class Season;

// Makes the league harder for who wins too much, and easier for who loses.
namespace AiDirector {
inline void OnSeasonDayEnded(Season&, const QString& /*playerTeamId*/) {}
inline bool CanReceivePayrollBonus(const Season&, const QString& /*playerTeamId*/) { return true; }
}
