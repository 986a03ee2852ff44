#pragma once
#include <QString>

class SportsPlayer;
struct SportsContract;

// Players in a word or two: "Elite Midfielder".
namespace PlayerUiHelper {
QString GetLevelAndPositionLabel(const SportsPlayer& player);
QString GetPlayerPositionLabel(const SportsPlayer& player);
QString GetPlayerPositionAcronym(const SportsPlayer& player);
QString GetYearsLabel(int years);       // of a contract: "3 years"
bool IsInLastWeeks(const SportsContract& contract);         // it ends this summer, before all clubs may sign whoever is free
QString GetTimeLeftLabel(const SportsContract& contract);   // "3 years", "a few weeks"
QString GetWagesLabel(const SportsContract& contract);      // "€4m", or that there are none
}
