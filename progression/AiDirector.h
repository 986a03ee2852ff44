#pragma once
#include <QString>

class Season;

// Makes the league harder for who wins too much, and easier for who loses.
namespace AiDirector {
void OnSeasonDayEnded(Season& season, const QString& playerTeamId);
bool CanReceivePayrollBonus(const Season& season, const QString& playerTeamId);     // the more he wins, the less likely
}
